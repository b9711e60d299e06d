/*
 * Checks the price and count texts for each house kind, and how names are shortened.
 */
import { cut, detailsOf } from './suggestions';

test.each([
  [1, { tradeAveragePrice: 9999, tradeHouseNum: 3 }, '9999元/m²', '3套'],
  [1, { tradeAveragePrice: 15_999 }, '1.59万元/m²', '0套'],
  [1, { tradeAveragePrice: 30_000 }, '3万元/m²', '0套'],
  [1, {}, '价格待定', '0套'],
  [2, { rentAveragePrice: 12_000, rentHouseNum: 8 }, '1.2万元/月', '8套'],
  [3, { salePrice: 21_000 }, '21000元/m²', ''],
  [3, { salePrice: null }, '价格待定', ''],
] as const)('kind %p with %p shows %p and %p', (kind, fields, price, count) =>
  expect(detailsOf({ id: '1', ...fields }, kind)).toMatchObject({ price, count }),
);

test('names are whole up to their length', () => {
  // Without the spaces around it the name has 14 characters, exactly the limit, so it gets no
  // ellipsis.
  expect(cut(' 十三个字的小区名称正好放得下 ', 14)).toBe('十三个字的小区名称正好放得下');
  expect(cut('湖滨四季花园', 4)).toBe('湖滨四季…');
});
