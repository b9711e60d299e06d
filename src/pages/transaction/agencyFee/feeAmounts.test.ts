/*
 * Checks how fee amounts are completed from partial replies and how receipts are credited to
 * payment codes. The services are mocked, while refusalOfAmount is the real rule.
 */
import { refusalOfAmount } from '@/core/feeRules';
import { collectionApi } from '@/services/collectionService';
import type { CollectionRecord } from '@/services/contractRecords';
import { contractCollectionApi } from '@/services/contractService';
import { broughtBy, CUSTOMER, loadFeeAmounts, OWNER } from './feeAmounts';

// The owner's share is worked out in cents: 100010 - 40020 = 59990, hence 599.9. A share that was
// reported, even 0, is kept.
test.each([
  [{ customerNoPayPrice: 400.2 }, 599.9],
  [{ customerNoPayPrice: 400.2, ownerNoPayPrice: 0 }, 0],
])('of 1000.1 unpaid, %j leaves %p to the owner', async (owed, ofOwner) => {
  jest.spyOn(collectionApi, 'getUnpaidAmount').mockResolvedValue(1000.1);
  jest.spyOn(contractCollectionApi, 'totalReceipts').mockResolvedValue(0);
  jest.spyOn(collectionApi, 'getUncollectedAmount').mockResolvedValue(owed);
  expect((await loadFeeAmounts('1')).ownerNoPayPrice).toBe(ofOwner);
});

// Only the unpaid sum is required; the two rejected requests must end as unknown amounts, not as a
// failure.
test('a fee can be collected while nobody can say what has come of it', async () => {
  jest.spyOn(collectionApi, 'getUnpaidAmount').mockResolvedValue(1000);
  jest.spyOn(contractCollectionApi, 'totalReceipts').mockRejectedValue({ code: -1 });
  jest.spyOn(collectionApi, 'getUncollectedAmount').mockRejectedValue({ code: -1 });
  const fee = await loadFeeAmounts('1');
  expect(refusalOfAmount(100, { isRental: false, ...fee })).toBeUndefined();
});

test.each([
  ['the code shown', [100], [[CUSTOMER, 100]], { amount: 100, isAllPaid: false }],
  [
    'a code and the one in its place',
    [100, 150.2],
    [
      [CUSTOMER, 100],
      [CUSTOMER, 150.2],
    ],
    { amount: 250.2, isAllPaid: false },
  ],
  [
    'a code, and a colleague the rest',
    [100],
    [
      [CUSTOMER, 200.2],
      [CUSTOMER, 100],
    ],
    { amount: 100, isAllPaid: true },
  ],
  ['nothing but what had come before', [50], [], { amount: 0, isAllPaid: false }],
  ['what a colleague collects from the other side', [100], [[OWNER, 100]], { amount: 0, isAllPaid: false }],
])('%s counts for a payment', (_what, prices, since, brought) => {
  // Each case starts with an earlier receipt of 50, and times rise with the index.
  const receipts = [[CUSTOMER, 50], ...since].map(([payRole, payPrice], index) => ({
    payRole,
    payPrice,
    payTime: `2026-12-16 10:0${index}:00`,
  }));
  // All is paid once 300.2 has come after the first 50, as with 200.2 + 100. The receipts go in
  // newest first, so the result depends on sorting by time.
  const codes = { prices: new Set(prices), payRole: CUSTOMER, receivedBefore: 50, restPrice: 300.2 };
  expect(broughtBy(codes, receipts.reverse() as CollectionRecord[])).toEqual(brought);
});
