/*
 * Checks the wallet rules at their edges, with numbers and typed text: empty, zero, the highest
 * recharge and one above it.
 */
import { isQuantity, rechargeFault, stepped, totalOf } from './walletRules';

test.each([
  ['', '请输入充值金额'],
  ['0', undefined],
  [10_000, undefined],
  ['10001', '每次最多充值10000元'],
])('a recharge of %p is refused with %p', (amount, fault) => expect(rechargeFault(amount)).toBe(fault));

// An empty quantity counts as 0, so a step down gives -1, which is raised to 1. `as const` keeps
// the steps as the literals that `stepped` accepts.
test.each([
  ['', -1, 1],
  [1, -1, 1],
  ['3', -1, 2],
  ['', 1, 1],
  ['9', 1, 10],
] as const)('from the quantity %p a step of %p leads to %p', (quantity, by, next) =>
  expect(stepped(quantity, by)).toBe(next),
);

test('quotas cost what their cents add up to', () => {
  expect([totalOf(19.9, 3), totalOf(undefined, 1), totalOf(19.9, '')]).toEqual([59.7, 0, 0]);
  expect(['', '0', '1'].map(isQuantity)).toEqual([false, false, true]);
});
