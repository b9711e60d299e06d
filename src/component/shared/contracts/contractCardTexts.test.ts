/*
 * Checks name and price together: 3_865_400 / 10_000 gives 386.54万, and the string '2' counts as a
 * rental.
 */
import { contractKindName, contractPriceText } from './contractCardTexts';

test.each([
  [1, 3_865_400, '买卖合同', '386.54万'],
  ['2', '3500', '租赁合同', '3500元/月'],
  [3, 50_000, '定金合同', '5.00万'],
  [4, undefined, '意向金合同', '暂无数据'],
])('a contract of kind %p for %p 元', (type, price, name, text) => {
  expect([contractKindName(type), contractPriceText(price, type)]).toEqual([name, text]);
});
