/*
 * Pins the edges of the money texts: a fee changes to 万 at exactly 10000, and zero is a real fee
 * but a missing sum.
 */
import { feeText, isAppraisalText, sumText } from './amounts';

test.each([
  [9999, '9999'],
  [10000, '1.00万'],
  [12345, '1.23万'],
  [-800, '800'],
  [0, '0'],
  [undefined, '-'],
])('a fee of %p reads %p', (value, text) => expect(feeText(value)).toBe(text));

test.each([
  [3_450_000, undefined, '¥3,450,000'],
  [0, undefined, '-'],
  ['-', undefined, '-'],
  [0, '无', '无'],
])('a sum of %p, or %p, reads %p', (value, missing, text) => expect(sumText(value, missing)).toBe(text));

test('an appraisal has no sign, no leading zero and two decimals at most', () => {
  // "12." must pass, or nobody could type on to "12.5".
  expect(['', '0', '12', '12.', '12.5', '12.50'].filter((text) => !isAppraisalText(text))).toEqual([]);
  expect(['012', '-1', '1.234', '1,5', '.5'].filter(isAppraisalText)).toEqual([]);
});
