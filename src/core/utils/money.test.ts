/*
 * Checks grouping by thousands, the cutting of decimals and the shortening to larger units. Price
 * and unit come from separate functions, so the tests join them to prove that they match.
 */
import {
  formatAmountThousand,
  numberFormat,
  numberFormatPrice,
  numberFormatUnit,
  numberWithComma,
  tenThousandsPrice,
  tenThousandsUnit,
  unitConversion,
} from './money';

test.each([
  [999, 999],
  [1000, '1,000'],
  [10000.25, '10,000.25'],
  ['1234567.125', '1,234,567.125'],
  [undefined, undefined],
])('numberWithComma of %p is %p', (value, text) => expect(numberWithComma(value)).toBe(text));

// An undefined amount takes the default 0, whereas null and an empty text come back as they are.
test.each([
  [10000.256, false, '10,000.25'],
  [1.999, false, '1.99'],
  [1.5, true, '1.5'],
  [1000, false, '1,000'],
  [1000, true, '1,000.00'],
  [-123456, false, '-123,456'],
  [undefined, true, '0.00'],
  [null, true, null],
  ['', true, ''],
])('formatAmountThousand of %p, zeros %p, is %p', (value, withZeros, text) =>
  expect(formatAmountThousand(value, withZeros)).toBe(text),
);

// 250,000,000 takes two steps down to 2.5 for counts and amounts; views have a single step and
// stop at 25000.
test.each([
  [9999, '9999', '9,999元', '9999'],
  [12345, '1.23万', '1.23万', '1.23w'],
  [-20000, '-2万', '-2万', '-2w'],
  [250_000_000, '2.5亿', '2.5亿', '25000w'],
  [undefined, '0', '0元', '0'],
])('%p is shortened to %p, as an amount to %p, as views to %p', (value, count, amount, views) => {
  expect(numberFormat(value)).toBe(count);
  expect(numberFormatPrice(value) + numberFormatUnit(value)).toBe(amount);
  expect(unitConversion(value)).toBe(views);
});

// 123,456,789 takes two steps to 1.2346, which rounds to 1.23.
test.each([
  [9999.5, '9,999.5万元'],
  [10_000, '1亿元'],
  [123_456_789, '1.23万亿元'],
  [undefined, '0万元'],
])('%p, which came in 万元, is shown as %s', (amount, text) =>
  expect(tenThousandsPrice(amount) + tenThousandsUnit(amount)).toBe(text),
);
