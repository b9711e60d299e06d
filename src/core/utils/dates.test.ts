/*
 * Checks the date helpers against a fixed clock, mostly at the edges: a leap day, a Sunday,
 * midnight between two days, and missing dates.
 */
import {
  formatRealTimeInfo,
  getBeforeDate,
  getdiffdate,
  lastFollowTimeShow,
  splitStrings,
  timeTypeToStartTime,
} from './dates';

// Month 5 is June, so now is Sunday 2 June 2024, 10:30 local time; the expected texts below depend
// on it.
beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 5, 2, 10, 30) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['2024-02-28', '2024-03-01', ['2024-02-28', '2024-02-29', '2024-03-01']],
  ['2024-05-09', '2024-05-09', ['2024-05-09']],
  ['2024-05-09', undefined, ['2024-05-09']],
  ['2024-05-09', '2024-05-01', []],
  [undefined, undefined, []],
])('the days from %p to %p', (first, last, days) => expect(getdiffdate(first, last)).toEqual(days));

// Types 1, 2 and 3 give today, the Monday of this week and the first of the month. A week starting
// on Sunday would give 2024-06-02 for the second.
test('on a Sunday the week began on Monday', () => {
  expect([1, 2, 3].map(timeTypeToStartTime)).toEqual(['2024-06-02', '2024-05-27', '2024-06-01']);
});

test('the days before a date, the oldest first', () => {
  expect(getBeforeDate('2024-03-01', 3)).toEqual(['2024/2/28', '2024/2/29', '2024/3/1']);
});

test.each([
  ['2024-06-02 10:29:30', '刚刚'],
  ['2024-06-02 09:45:00', '45分钟前'],
  ['2024-06-01 23:30:00', '11小时前'],
  ['2024-05-30 10:00:00', '3天前'],
  ['2024-05-01 10:00:00', '2024-05-01'],
])('an article of %s is of %s', (time, shown) => expect(formatRealTimeInfo(time)).toBe(shown));

// 23:00 yesterday is under twelve hours ago but counts as one day, while 22 hours within one date
// count as none.
test('a customer waits by calendar days', () => {
  expect(lastFollowTimeShow('2024-06-01 23:00:00')).toBe('1天未跟进');
  expect(lastFollowTimeShow('2024-06-02 01:00:00', '2024-06-02 23:00:00')).toBe('今日已跟进');
  expect(lastFollowTimeShow(null)).toBe('暂未跟进');
});

test('splitStrings keeps the date of a time and any other text', () => {
  expect(['2024-05-09 10:00:00', '暂无', undefined].map(splitStrings)).toEqual(['2024-05-09', '暂无', '']);
});
