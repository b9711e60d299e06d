import { refusalOfAmount } from '@/core/feeRules';
import { collectionApi } from '@/services/collectionService';
import { contractCollectionApi } from '@/services/contractService';
import { loadFeeAmounts } from './feeAmounts';

test.each([
  [{ customerNoPayPrice: 400.2 }, 599.9],
  [{ customerNoPayPrice: 400.2, ownerNoPayPrice: 0 }, 0],
])('of 1000.1 unpaid, %j leaves %p to the owner', async (owed, ofOwner) => {
  jest.spyOn(collectionApi, 'getUnpaidAmount').mockResolvedValue(1000.1);
  jest.spyOn(contractCollectionApi, 'totalReceipts').mockResolvedValue(0);
  jest.spyOn(collectionApi, 'getUncollectedAmount').mockResolvedValue(owed);
  expect((await loadFeeAmounts('1')).ownerNoPayPrice).toBe(ofOwner);
});

test('a fee can be collected while nobody can say what has come of it', async () => {
  jest.spyOn(collectionApi, 'getUnpaidAmount').mockResolvedValue(1000);
  jest.spyOn(contractCollectionApi, 'totalReceipts').mockRejectedValue({ code: -1 });
  jest.spyOn(collectionApi, 'getUncollectedAmount').mockRejectedValue({ code: -1 });
  const fee = await loadFeeAmounts('1');
  expect(refusalOfAmount(100, { isRental: false, ...fee })).toBeUndefined();
});
