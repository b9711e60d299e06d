/*
 * Pins down the rules for typed targets, the total, the refusal to save and the percentages, with
 * figures at the edges of each.
 */
import { amountOf, countOf, inTenThousands, percentOf, refusalOf, withTotal } from './targetRules';

test.each([
  ['12.345', '12.34', '12345'],
  ['1.2.3', '1.2', '123'],
  ['0', '0', ''],
  ['一3', '3', '3'],
])('of the typed %s an amount keeps %s and a count %s', (typed, amount, count) => {
  expect(amountOf(typed)).toBe(amount);
  expect(countOf(typed)).toBe(count);
});

test('the total is exact to two decimals', () =>
  expect(withTotal({ tradeCommission: '1.15', newCommission: '', rentCommission: 2.3 }).summaryCommission).toBe(3.45));

test('the first target that is missing keeps all from being saved', () => {
  const targets = { tradeOrderCount: 3, tradeCommission: '8', newOrderCount: 1, newCommission: 5, rentOrderCount: '2' };
  expect(refusalOf({ ...targets, tradeOrderCount: 0 })).toBe('请正确输入二手目标单量');
  expect(refusalOf(targets)).toBe('请正确输入租赁目标业绩');
  expect(refusalOf({ ...targets, rentCommission: '0.5' })).toBeUndefined();
});

// The third row has no target: the division gives Infinity, which becomes 0. The last shows that
// more than 100 is allowed.
test.each([
  [123_456, 20, 12.34, 61.7],
  [0, 20, 0, 0],
  [500_000, '', 50, 0],
  [500_000, 40, 50, 125],
])('%p 元 of %p 万元', (amount, target, shown, percent) => {
  expect(inTenThousands(amount)).toBe(shown);
  expect(percentOf(inTenThousands(amount), target)).toBe(percent);
});
