/*
 * Pins down the edges of the date and percentage helpers: rounding, missing hours, weeks and the
 * limits of a stream.
 */
import dayjs from 'dayjs';
import { calendarList, progressOf, stateOf, weekdayOf } from './streams';

// No target and no hours both give 0. The others are cut, not rounded: 100 of 88 is 113.6 and
// gives 113.
test.each([
  [20, 0, 0],
  [undefined, 88, 0],
  [15, 88, 17],
  [100, 88, 113],
  // 0.29 × 100 falls just short of 29.
  [29, 100, 28],
])('%p of %p hours are %p per cent', (liveTime, targetLiveTime, percent) => {
  expect(progressOf({ liveTime, targetLiveTime })).toBe(percent);
});

// A Sunday closes its week, so it goes back six days; the last row crosses a year.
test.each([
  ['2026-12-20', '2026-12-14', '日'],
  ['2026-12-21', '2026-12-21', '一'],
  ['2027-01-02', '2026-12-28', '六'],
])('%p lies in the week from %p on', (day, monday, weekday) => {
  const week = calendarList(dayjs(day));
  expect([week[0], weekdayOf(day)]).toEqual([monday, weekday]);
  expect(week).toHaveLength(7);
  expect(week).toContain(day);
});

// The start itself counts as live, the end itself as over.
test('a stream is on air from its first minute until its end', () => {
  const stream = { id: '1', startTime: '2026-12-24 20:00:00', endTime: '2026-12-24 22:00:00' };
  const states = ['19:59:59', '20:00:00', '21:59:59', '22:00:00'].map((time) =>
    stateOf(stream, dayjs(`2026-12-24 ${time}`)),
  );
  expect(states).toEqual(['before', 'live', 'live', 'over']);
});
