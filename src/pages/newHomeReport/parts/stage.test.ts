/*
 * Checks which stage text follows from the statuses and the protection, including the cases that
 * give no chip.
 */
import type { ReviewStatus, SubscriptionStatus } from '@/services/newHomeReportRecords';
import { subscriptionStage, takeLookStage } from './stage';

// With a passed report, a take-look in status 0 or 1 outranks the expiry, while the expiry
// outranks a rejected one. Reports in status 0 or 2 show nothing.
test.each<[ReviewStatus, ReviewStatus | undefined, boolean, string | undefined]>([
  [1, undefined, false, undefined],
  [1, undefined, true, '超保护期'],
  [1, 0, true, '带看审核'],
  [1, 1, true, '带看通过'],
  [1, 2, true, '超保护期'],
  [1, 2, false, '带看驳回'],
  [1, 3, false, '带看无效'],
  [0, 1, false, undefined],
  [2, undefined, true, undefined],
])('a report in status %p with take-look %p, over time %p, shows %p', (status, takeLookStatus, isOverTime, text) => {
  expect(takeLookStage({ status, takeLookStatus, isOverTime })?.text).toBe(text);
});

// Here the expiry replaces only the rejection: status 1 turns into 超保护期, status 2 stays 认购通过.
test.each<[SubscriptionStatus, boolean, string | undefined]>([
  [0, false, '认购审核'],
  [1, false, '认购驳回'],
  [1, true, '超保护期'],
  [2, true, '认购通过'],
  [5, false, undefined],
])('subscription %p after a take-look, over time %p, shows %p', (subscribeStatus, isOverTime, text) => {
  expect(subscriptionStage({ status: 1, subscribeStatus, isOverTime })?.text).toBe(text);
});
