import type { FeeState } from '@/core/feeRules';
import { collectionApi, type UncollectedAmounts } from '@/services/collectionService';
import { contractCollectionApi } from '@/services/contractService';

export type FeeAmounts = Omit<FeeState, 'isRental'> & UncollectedAmounts;

/** What a contract's agency fee has brought so far, and what is owed. */
export async function loadFeeAmounts(contractId: string): Promise<FeeAmounts> {
  const [unpaid, received, bySide] = await Promise.all([
    collectionApi.getUnpaidAmount(contractId),
    contractCollectionApi.totalReceipts(contractId),
    collectionApi.getUncollectedAmount(contractId),
  ]);
  return { unpaid, received, ...bySide };
}

export const CUSTOMER = 1;
export const OWNER = 2;

export const owedBy = ({ customerNoPayPrice, ownerNoPayPrice }: UncollectedAmounts, payRole: number) =>
  payRole === CUSTOMER ? customerNoPayPrice : ownerNoPayPrice;

/** The customer pays first. */
export const payerOf = ({ customerNoPayPrice, ownerNoPayPrice }: UncollectedAmounts) =>
  customerNoPayPrice === 0 && ownerNoPayPrice > 0 ? OWNER : CUSTOMER;
