/*
 * Checks that 0 is an amount and only undefined and null are missing.
 */
import { moneyFormat } from './moneyFormat';

test.each([
  [1234567.89, '¥1,234,567.89'],
  [1234.5, '¥1,234.5'],
  [999, '¥999'],
  [0, '¥0'],
  [undefined, '暂无数据'],
  [null, '暂无数据'],
])('%p 元 reads %s', (amount, text) => expect(moneyFormat(amount)).toBe(text));
