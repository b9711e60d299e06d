import dayjs from 'dayjs';

export interface StoredMessage {
  id: string;
  typeId: string;
  type: string;
  title: string;
  content: string;
  createTime: string;
  isRead: boolean;
}

const types: [type: string, messages: [title: string, content: string][]][] = [
  ['系统消息', [['版本更新', '新版本已发布，地图找房更快了。']]],
  [
    '房源',
    [
      ['房源降价', '您关注的湖滨四季花园三房降价 12 万，现价 428 万。'],
      ['实勘完成', '您预约的实勘已完成，照片已上传到房源。'],
    ],
  ],
  ['客源', [['客户回访提醒', '有 2 位客户超过 7 天未跟进，请及时联系。']]],
  ['签约', [['合同待签字', '您有一份二手房买卖合同等待客户签字。']]],
];

/** The system messages somebody finds at the start of the day, the newest first. */
export const createMessages = (userId: string, today: number): StoredMessage[] =>
  types
    .flatMap(([type, messages], typeIndex) =>
      messages.map(([title, content], index) => ({
        id: `${userId.slice(-4)}-${typeIndex + 1}-${index + 1}`,
        typeId: String(typeIndex + 1),
        type,
        title,
        content,
        createTime: dayjs(today)
          .subtract(typeIndex + index, 'day')
          .hour(9 + typeIndex)
          .minute(20)
          .format('YYYY-MM-DD HH:mm'),
        isRead: typeIndex + index > 2,
      })),
    )
    .sort((one, other) => other.createTime.localeCompare(one.createTime));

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
