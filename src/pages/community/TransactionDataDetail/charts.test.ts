/*
 * Checks the names and data of the lines in the chart options, above all where figures are
 * missing.
 */
import { dealCycleOption, priceTrendOption } from './charts';

/**
 * ECharts allows one series or an array of them; wrapping and flattening handles both.
 */
const linesOf = ({ series }: ReturnType<typeof priceTrendOption>) =>
  [series].flat().map((line) => [line?.name, line?.data]);

test('a community without a trade area has one line, and one without deals of its own begins at 0', () => {
  const date = ['12.01', '12.08'];
  expect(linesOf(priceTrendOption({ date, estatePrice: [2.1, 2.2], areaName: '' }))).toEqual([
    ['小区均价', [2.1, 2.2]],
  ]);
  expect(linesOf(priceTrendOption({ date, areaPrice: [3, 3] }))).toEqual([
    ['小区均价', []],
    ['商圈均价', [3, 3]],
  ]);
  expect(linesOf(dealCycleOption({ date, inside: [null, null], outside: [40, null] }))).toEqual([
    ['内部成交周期', [0, null]],
    ['外网成交周期', [40, null]],
  ]);
});
