/*
 * Pins how a change in price and the prices per square metre are worded, with the fallbacks for
 * unknown values.
 */
import { averagePrice, dealChange, unitPrice } from './dealChange';

test.each([
  ['-2.35%', '2.35%', '#3CB298'],
  ['5%', '5%', '#E64340'],
  ['--%', '0.00%', '#000000'],
  [undefined, '0.00%', '#000000'],
])('a change of %s reads %s', (mom, text, color) => {
  expect(dealChange(mom)).toMatchObject({ text, color });
});

test('prices have two decimals at most, and none that cannot be told', () => {
  expect([30_000, 25_000.5, 25_000.126, 0, undefined].map(averagePrice)).toEqual([
    '30000',
    '25000.5',
    '25000.13',
    '--',
    '--',
  ]);
  // 300 × 10,000 / 100 = 30000, and here the zeros stay, unlike in `averagePrice`.
  expect(unitPrice({ dealPrice: 300, area: 100 })).toBe('30000.00');
  expect(unitPrice({ dealPrice: 300, area: 0 })).toBe('-');
});
