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
