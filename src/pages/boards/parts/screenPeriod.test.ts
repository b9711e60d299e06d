/*
 * Checks the functions of screenPeriod: how a filter reads for the user and for the platform, how
 * taps build up a choice of years, and what confirming makes of it. The helper period() turns a
 * fresh filter into a custom one, so a case names only the fields it is about.
 */
import dayjs from 'dayjs';
import { applied, customText, freshFilter, presetPeriod, requestOf, type ScreenFilter, tapYear } from './screenPeriod';

const year = dayjs().year();
const period = (fields: Partial<ScreenFilter>): ScreenFilter => ({ ...freshFilter(), DateIndex: 3, ...fields });

// In the last row "2026-10" does not come from month "12": requestOf puts "-10" behind the year
// whenever there is an end day.
test.each([
  ['a year', { DateYear: [2024] }, ['year', '2024', null, null], '2024'],
  ['several years', { DateYear: [2024, 2025, 2026] }, ['years', '2024,2025,2026', null, null], '2024,2025,2026'],
  ['a month', { DateYear: [2026], DateMonth: '05' }, ['month', '2026-05', null, null], '2026/05'],
  [
    'a day, which goes out as its month',
    { DateYear: [2026], DateMonth: '05', DateTime: ['2026-05-08'] },
    ['month', '2026-05', '2026-05-08', null],
    '2026/05/08',
  ],
  [
    'days',
    { DateYear: [2026], DateMonth: '12', DateTime: ['2026-12-14', '2026-12-20'] },
    ['week', '2026-10', '2026-12-14', '2026-12-20'],
    '2026/12/14—2026/12/20',
  ],
])('%s', (_name, fields, [timeType, timeTypeArg, startTime, endTime], text) => {
  expect(requestOf(period(fields))).toEqual({ cityCode: null, timeType, timeTypeArg, startTime, endTime });
  expect(customText(period(fields))).toBe(text);
});

test('this week may begin in the year before', () => {
  // 1 January 2026 is a Thursday, so (4 + 6) % 7 = 3 days back lead to Monday, 29 December.
  const week = { ...freshFilter(), ...presetPeriod(2, dayjs('2026-01-01')) };
  expect(requestOf(week)).toMatchObject({ startTime: '2025-12-29', endTime: '2026-01-04', timeTypeArg: '2026-10' });
  expect(customText(week)).toBe('');
});

test('taps on years give a row of them, one, or none', () => {
  let chosen: number[] = [];
  // The tap on 2026 also fills in 2025; the next one meets a row of three and starts anew with
  // 2025, and the last takes that single year away.
  const taps = [2024, 2026, 2025, 2025].map((year) => {
    chosen = tapYear(chosen, year);
    return chosen;
  });
  expect(taps).toEqual([[2024], [2024, 2025, 2026], [2025], []]);
});

test('the chosen year counts without a month, and no choice is this year', () => {
  expect(applied(freshFilter(), { DateYear: [2024], DateMonth: null })).toEqual(period({ DateYear: [2024] }));
  expect(applied(period({ DateYear: [2024] }), { DateYear: [], DateMonth: null })).toEqual(freshFilter());
  expect(freshFilter()).toMatchObject({ DateIndex: 0, DateYear: [year] });
});
