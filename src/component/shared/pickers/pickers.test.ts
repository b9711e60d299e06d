/*
 * Checks the date wheel's limits, its opening position and the rules for tapping a range, all
 * without rendering anything.
 */
import { positionOf } from '@/component/PQComponent/wheel/wheelData';
import { type DateUnit, dateColumns, dateOf, openingParts } from './dateColumns';
import { completeRange, type DayRange, singleDay, stretchRange, type TapRule } from './range';

// Limits apply from left to right: from 2024-02-29, a wanted 2024-1-1 first has its month raised
// to 2, and only then its day to 29.
test.each<[string, string, DateUnit, string[], string]>([
  ['1950', '2026', 'day', ['1988', '2', '29'], '1988-02-29'],
  ['1950', '2026', 'day', ['1987', '02', '31'], '1987-02-28'],
  ['2024-02-29', '2033', 'day', ['2024', '1', '1'], '2024-02-29'],
  ['2021', '2026-06-15', 'day', ['2026', '12', '31'], '2026-06-15'],
  ['2021', '2026-06-15', 'day', ['2025', '12', '31'], '2025-12-31'],
  ['2015-03', '2026', 'month', ['2015', '1'], '2015-03'],
  ['2026-06-15 09:30', '2026-06-15 18:00', 'minute', ['2026', '6', '15', '18', '45'], '2026-06-15 18:00'],
  ['2026-06-15 09:30', '2026-06-15 18:00', 'minute', ['2026', '6', '15', '9', '5'], '2026-06-15 09:30'],
])('a wheel from %s to %s by the %s turned to %p gives %s', (from, to, unit, wanted, date) => {
  expect(dateOf(positionOf(dateColumns(from, to, unit), wanted).values, unit)).toBe(date);
});

// The unpadded "2026-3-1" has to be normalised before comparing; as plain text it would sort after
// "2026-03-15" and wrongly count as later.
test.each([
  ['2026-12-24 18:00', '2027-03-15', ['2027', '03', '15']],
  ['2026-3-1', '2026-03-15', ['2026', '03', '15']],
  ['2026-12-24', '2026-03-15', ['2026', '12', '24']],
  ['2026-12-24', '1980', ['2026', '12', '24']],
])('asked for %s, a wheel from %s on opens at %p', (date, from, parts) =>
  expect(openingParts(date, from)).toEqual(parts),
);

// Two digits are enough for a day here, as they sort like full dates. Each row lists the range
// expected after every tap.
test.each<[string, TapRule, string[], DayRange[]]>([
  ['the third tap starts over', completeRange, ['05', '03', '09'], [['05'], ['03', '05'], ['09']]],
  ['the same day twice is a range of one day', completeRange, ['05', '05'], [['05'], ['05', '05']]],
  [
    'a later tap moves one end',
    stretchRange,
    ['05', '09', '03', '07'],
    [
      ['05', '05'],
      ['05', '09'],
      ['03', '09'],
      ['03', '07'],
    ],
  ],
  ['one day replaces the other', singleDay, ['05', '03'], [['05'], ['03']]],
])('%s', (_name, rule, taps, ranges) => {
  let range: DayRange = [];
  // Each tap starts from the range that the previous one left.
  expect(taps.map((day) => (range = rule(range, day)))).toEqual(ranges);
});
