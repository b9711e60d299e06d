/*
 * Checks the ranges with a fixed today, so that the results do not hang on the day of the run.
 */
import dayjs from 'dayjs';
import { chosenRange, customText, rangeUntilToday, requestedDays } from './dateRange';

// 2026-12-24 is a Thursday, so its week starts on Sunday the 20th; on that Sunday the week is a
// single day.
test.each([
  ['day', '2026-12-24', ['2026-12-24', '2026-12-24']],
  ['week', '2026-12-24', ['2026-12-20', '2026-12-24']],
  ['week', '2026-12-20', ['2026-12-20', '2026-12-20']],
  ['month', '2026-12-24', ['2026-12-01', '2026-12-24']],
  ['month', '2026-12-01', ['2026-12-01', '2026-12-01']],
] as const)('%s on %s', (mold, today, date) => expect(rangeUntilToday(mold, dayjs(today)).date).toEqual(date));

// One day serves as start and end; no day falls back to the week, which has no custom text.
test.each([
  [['2026-12-03'], '2026.12.03', '2026-12-03', '2026-12-03'],
  [['2026-12-03', '2026-12-05'], '2026.12.03-2026.12.05', '2026-12-03', '2026-12-05'],
  [[], '', '2026-12-20', '2026-12-24'],
])('the days %j of the calendar', (days, text, startTime, endTime) => {
  const range = chosenRange(days, dayjs('2026-12-24'));
  expect(customText(range)).toBe(text);
  expect(requestedDays(range)).toEqual({ startTime, endTime, timeType: 'range' });
});
