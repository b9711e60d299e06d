/*
 * Pins down yearRange: a first tap, filling the gap, starting anew outside or inside a range, and
 * clearing the choice.
 */
import { yearRange } from './yearRange';

test.each([
  [[], [2020], 2020, [2020]],
  [[2022], [2022, 2020], 2020, [2020, 2021, 2022]],
  [[2020, 2021, 2022], [2020, 2021, 2022, 2019], 2019, [2019]],
  [[2020, 2021, 2022], [2020, 2022], 2021, [2021]],
  [[2020], [], 2020, []],
])('from %j a tap that gives %j chooses %j', (before, next, tapped, expected) =>
  expect(yearRange(before, next, tapped)).toEqual(expected),
);
