import dayjs from 'dayjs';

const MONTHS_WITH_RANKING = 26;

/** The rankings of the months gone by, each published on the first of the next one. */
export const pastRankings = (today: number) =>
  Array.from({ length: MONTHS_WITH_RANKING }, (_, index) => {
    const published = dayjs(today).startOf('month').subtract(index, 'month');
    const month = published.subtract(1, 'month');
    return {
      id: `ranking-${month.format('YYYYMM')}`,
      title: `${month.format('YYYY年M月')}荣誉榜`,
      createTime: published.format('YYYY-MM-DD'),
    };
  });
