/*
 * Pins down how a level and a period become the queries for performance, trips and new homes, and
 * how the replies are added up. The clock is frozen because the presets are worked out from the
 * current day.
 */
import { thisDay } from '@/component/shared/pickers/period';
import { newHomeScope, performanceScope, tripScope } from './scope';
import { sumTrips } from './tripSums';

// This day is a Sunday, so a week that starts on Monday runs from the 14th to the 20th, while one
// that starts on Sunday would begin on the 20th itself. The time names no zone and is read as
// local, which keeps the day the same wherever the tests run.
beforeAll(() => {
  jest.useFakeTimers();
  jest.setSystemTime(new Date('2026-12-20T15:00:00'));
});
afterAll(() => jest.useRealTimers());

const range = ['2026-12-03', '2026-12-09'];

// Object.values makes the order of the returned properties part of the check: searchType,
// timeType, beginDate, endDate. In the last row the chosen day wins over preset 2 and serves as
// both first and last day.
test.each([
  ['today of agents', 2, thisDay, [1, 1, '2026-12-20', '2026-12-20']],
  ['a week on its Sunday', 3, { preset: 1, range: [] }, [2, 2, '2026-12-14', '2026-12-20']],
  ['a month that is not over', 4, { preset: 2, range: [] }, [3, 3, '2026-12-01', '2026-12-31']],
  ['one chosen day', 1, { preset: 2, range: ['2026-12-03'] }, [1, 0, '2026-12-03', '2026-12-03']],
])('performance of %s', (_name, level, period, asked) =>
  expect(Object.values(performanceScope({ level, period }))).toEqual(asked),
);

// The same level 4 is sent as 4 for trips and as 2 for new homes.
test.each([
  ['a preset', 4, { preset: 1, range: [] }, { queryType: 4, timeType: 2 }, [2, '2026-12-14', '2026-12-20']],
  [
    'chosen days',
    1,
    { preset: 1, range },
    { queryType: 1, timeType: 0, startTime: '2026-12-03 00:00:00', endTime: '2026-12-09 00:00:00' },
    [-1, ...range],
  ],
])('trips of %s', (_name, level, period, trips, [queryType, startDate, endDate]) => {
  expect(tripScope({ level, period })).toEqual(trips);
  expect(newHomeScope({ level, period })).toMatchObject({ queryType, startDate, endDate });
});

// The four house fields of 1 give 4 trips. The 3 VIP agreements reach tradeData and allData only
// when the flag is passed.
test('VIP agreements are data on the screen of its own alone, and a missing reply adds nothing', () => {
  const house = { addCount: 1, customer: 1, take: 1, signContract: 1 };
  const data = { maintain: 0, delegate: 0, keyCount: 0, survey: 0, telFollow: 0, vip: 3 };
  const replies = { trade: { ...house, ...data }, newHome: null };
  expect(sumTrips(replies)).toMatchObject({ allTrips: 4, tradeData: 0, allData: 0 });
  expect(sumTrips(replies, true)).toMatchObject({ allTrips: 4, tradeData: 3, allData: 3 });
});
