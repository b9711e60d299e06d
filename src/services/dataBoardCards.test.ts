/*
 * Pins the texts that raw figures turn into: first amounts and comparisons by themselves, then
 * whole lines through cellsOf, where the kind of a line and its option decide on units and
 * fallbacks.
 */
import { cellsOf, comparisonOf, moneyOf } from './dataBoardCards';

test.each([
  [99.994, '99.99元'],
  [100, '0.01万元'],
  [10_050, '1.01万元'],
  [12_345_678, '1234.57万元'],
  [99_999_999, '10000.00万元'],
  [250_000_000, '2.50亿元'],
  [-250, '-250.00元'],
  [-1.005, '-1.01元'],
  [undefined, '0'],
  ['暂无', '暂无'],
])('the amount %p reads %s', (amount, text) => {
  const { value, unit } = moneyOf(amount);
  expect(`${value}${unit}`).toBe(text);
});

test.each([
  ['12.50%', '12.50%', true],
  ['-3.40', '3.4%', false],
  ['%-0.5%', '0.5%', false],
  ['0.00%', '-', undefined],
  [undefined, '-', undefined],
  [7.5, '7.5%', true],
])('the comparison %p reads %s', (field, text, trend) => expect(comparisonOf(field)).toEqual({ text, trend }));

test('what a line shows of a rate and of an amount below zero', () => {
  const lines = [
    ['外网呈现率', 'rate', 'rate', 'change', 'mean'],
    ['VR房源覆盖率', 'rate', 'rate', 'change', 'missing'],
    ['买卖费率', 'fee', 'negative', 'change', 'zeroText'],
    ['租赁费率', 'fee', 'negative', 'change', 'missing', 'hidesNegative'],
    ['租赁应收佣金', 'money', 'negative', 'change', 'mean', 'hidesNegative'],
  ] as const;
  const cells = cellsOf(lines, { rate: 0, negative: -2, mean: 0, zeroText: '0' }, 'week');
  // The mean "0" is a text and so truthy, which gives it a %, while the number 0 stands bare. A
  // missing mean becomes 0 for a fee but stays undefined for a rate, hence the "-".
  expect(
    cells.map((cell) => `${cell.dataNumber}${cell.dataNumberUnit} ${cell.dataAvgValue ?? '-'}${cell.dataAvgUnit}`),
  ).toEqual(['0 0', '0 -', '-2 0%', '0 0', '-2.00 0']);
  expect(cells[0].dataCompareName).toBe('较上周');
});
