/*
 * Checks that no seeded contract begins before its customer was pushed or, without a push,
 * created; equal times pass.
 */
import { World } from './world';

test('customers were there before their contracts, also those who came from a live stream', () => {
  const { contracts, pushedCustomers } = new World();
  const pushedAt = new Map(pushedCustomers.map((push) => [push.customer, push.pushedAt]));
  const tooEarly = contracts.filter(
    ({ customer, steps: [{ at }] }) => at < (pushedAt.get(customer) ?? customer.createdAt),
  );
  expect(tooEarly).toEqual([]);
});
