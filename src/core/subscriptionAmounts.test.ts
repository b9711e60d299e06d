/*
 * Checks that income depends on the role alone, while some roles see the commission only in state
 * 2.
 */
import { seesCommission, seesIncome } from './subscriptionAmounts';

test.each([
  ['BD', 0, true, true],
  ['XF', 1, true, true],
  ['A', 0, false, false],
  ['A', 2, true, false],
  ['CAD', 2, true, false],
  ['SA', 2, false, false],
  ['R', 2, false, false],
])('%s sees of a subscription in state %p: commission %p, income %p', (role, status, commission, income) => {
  expect([seesCommission(role, status), seesIncome(role)]).toEqual([commission, income]);
});
