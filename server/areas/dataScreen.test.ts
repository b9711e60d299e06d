/*
 * Tests the data screen by holding its replies against each other: tables against totals, charts
 * against totals, days against periods. The figures come from one generated world that the tests
 * share and only query, so few fixed numbers are expected. Each test starts from the filter for
 * this year and overrides what it needs. The last test also covers the search and the refusal of
 * users without the right.
 */
import dayjs from 'dayjs';
import { DEFAULT_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type {
  ClientNewData,
  ClientUserData,
  CommissionTrend,
  DataScreenFilter,
  DetailFigure,
  DetailQuery,
  DetailRow,
  GmvAndCommission,
} from '@/services/dataScreenService';
import { answersOf } from '../answersOf';
import { World } from '../world/world';
import { dataScreenArea } from './dataScreen';

const world = new World();
const answer = answersOf(world, dataScreenArea);
/**
 * Asks as an account that may see the screen unless another login name is given.
 */
const ask = <Reply>(path: string, body: object, loginName = 'penglixin') =>
  answer<Reply>(path, { user: world.account(loginName), body });

const year = dayjs().year();
/**
 * A cityCode of null takes in the stores of all cities.
 */
const thisYear: DataScreenFilter = {
  cityCode: null,
  startTime: null,
  endTime: null,
  timeType: 'year',
  timeTypeArg: String(year),
};
/**
 * Figures are optional in a row, so a missing one counts as 0.
 */
const sum = (values: readonly (number | undefined)[]) => values.reduce<number>((all, value) => all + (value ?? 0), 0);

// Each case pairs a table with the block of totals above it. The last item maps column names that
// differ between the two: totalGmv in the rows is compared with allGmv in the totals.
test.each([
  [DEFAULT_API.POST_COMMISSION_GMV_DATA_DETAIL_SCREEN, DEFAULT_API.POST_GMV_ECHART_DATA_SCREEN, { totalGmv: 'allGmv' }],
  [DEFAULT_API.POST_HOUSE_DATA_DETAIL_SCREEN, DEFAULT_API.POST_HOUSE_ECHART_DATA_SCREEN, {}],
  [DEFAULT_API.POST_CUSTOMER_DATA_DETAIL_SCREEN, DEFAULT_API.POST_CUSTOMER_ECHART_DATA_SCREEN, {}],
  [DEFAULT_API.POST_STORE_DATA_DETAIL_SCREEN, DEFAULT_API.POST_STORE_USER_STATISTICS_SCREEN, {}],
])('%s has the sum of its rows above it, whatever they stand for', (table, block, names: Record<string, string>) => {
  // Only the handlers for houses read type; for the other tables the third filter gives the same
  // figures as the first.
  for (const filter of [thisYear, { ...thisYear, cityCode: '320200' }, { ...thisYear, type: 2 }]) {
    const totals = ask<Record<string, number>>(block, filter);
    for (const tab of [1, 2, 3, 4]) {
      // The page is large enough to hold the whole table; with a normal page the sum would miss
      // the rows of later pages.
      const rows = ask<PagedListReply<DetailRow>>(table, { ...filter, tab, page: 1, size: 1000 }).data ?? [];
      const figures = Object.keys(rows[0]).filter((name) => !['name', 'code', 'cityName'].includes(name));
      // Columns without a counterpart in the totals are left out, as there is nothing to compare
      // them with.
      const own = figures.filter((name) => (names[name] ?? name) in totals) as DetailFigure[];
      // Without this the loop below could run over no columns and the test would pass without
      // comparing anything.
      expect(own.length).toBeGreaterThan(0);
      for (const name of own) {
        // Sums of fractions may differ in their last digits, so exact equality would be too
        // strict.
        expect(sum(rows.map((row) => row[name]))).toBeCloseTo(totals[names[name] ?? name]);
      }
    }
  }
});

test('the chart adds up to the total, and each of five years has earned something', () => {
  for (const back of [0, 1, 2, 3, 4]) {
    const filter = { ...thisYear, timeTypeArg: String(year - back) };
    const { allCommission, lastPeriodCommission, chain } = ask<GmvAndCommission>(
      DEFAULT_API.POST_GMV_ECHART_DATA_SCREEN,
      filter,
    );
    const { totalValues } = ask<CommissionTrend>(DEFAULT_API.POST_COMMISSION_ECHART_DATA_SCREEN, filter);
    expect(allCommission).toBeGreaterThan(0);
    // The chart cuts the year into categories, so a deal that falls between two or into both would
    // show up here.
    expect(sum(totalValues)).toBeCloseTo(allCommission);
    // Nothing is known of the year before the first: that is no standstill.
    expect([lastPeriodCommission === undefined, chain === undefined]).toEqual([back === 4, back === 4]);
  }
});

test('a month and a week are shown by days, whose users add up', () => {
  // Last month is over on whatever day the test runs, so its days are all in the past.
  const month = dayjs().subtract(1, 'month').startOf('month');
  const day = (number: number) => month.date(number).format('YYYY-MM-DD');
  // Each period comes with the number of days expected. Both ends count, so the 2nd to the 8th
  // makes 7; a start without an end stands for that single day.
  const periods: [Partial<DataScreenFilter>, number][] = [
    [{ timeType: 'month', timeTypeArg: month.format('YYYY-MM') }, month.daysInMonth()],
    [{ timeType: 'week', timeTypeArg: `${year}-10`, startTime: day(2), endTime: day(8) }, 7],
    [{ timeType: 'month', timeTypeArg: month.format('YYYY-MM'), startTime: day(2) }, 1],
  ];
  for (const [period, days] of periods) {
    const filter = { ...thisYear, ...period };
    const { xAxis, summaryData } = ask<ClientNewData>(DEFAULT_API.POST_CLIENT_SURVEY_NEW_DATA_SCREEN, filter);
    const { newCustomerNum } = ask<ClientUserData>(DEFAULT_API.POST_CLIENT_CUSTOMER_DATA_SCREEN, filter);
    expect(xAxis).toHaveLength(days);
    expect(sum(summaryData)).toBe(newCustomerNum);
  }
});

test('a search finds stores by any of their names, and only those who lead the network get an answer', () => {
  // The search term is part of a store's name, while tab 4 groups by brand. The row found
  // therefore bears the brand's name, not the store's.
  const query: Partial<DetailQuery> = { ...thisYear, tab: 4, storeName: '湖东', page: 1, size: 15 };
  const { data } = ask<PagedListReply<DetailRow>>(DEFAULT_API.POST_STORE_DATA_DETAIL_SCREEN, query);
  expect(data).toMatchObject([{ name: '如择房产', cityName: '苏州', storeNum: expect.any(Number) }]);
  for (const loginName of ['luyuan', 'zhoumin']) {
    expect(() => ask(DEFAULT_API.POST_STORE_DATA_DETAIL_SCREEN, query, loginName)).toThrow('暂无权限');
  }
});
