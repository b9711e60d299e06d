import type { FeeState } from '@/core/feeRules';
import { collectionApi, type UncollectedAmounts } from '@/services/collectionService';
import { contractCollectionApi } from '@/services/contractService';

type OwedAmounts = Required<UncollectedAmounts>;
export type FeeAmounts = Omit<FeeState, 'isRental'> & OwedAmounts;

const cents = (amount: number) => Math.round(amount * 100);

/** What a contract's agency fee has brought so far, and what is owed. */
export async function loadFeeAmounts(contractId: string): Promise<FeeAmounts> {
  const [unpaid, received, { customerNoPayPrice, ownerNoPayPrice }] = await Promise.all([
    collectionApi.getUnpaidAmount(contractId),
    contractCollectionApi.totalReceipts(contractId),
    collectionApi.getUncollectedAmount(contractId),
  ]);
  const rest = (cents(unpaid) - cents(customerNoPayPrice)) / 100;
  return { unpaid, received, customerNoPayPrice, ownerNoPayPrice: ownerNoPayPrice ?? rest };
}

export const CUSTOMER = 1;
export const OWNER = 2;

export const owedBy = ({ customerNoPayPrice, ownerNoPayPrice }: OwedAmounts, payRole: number) =>
  payRole === CUSTOMER ? customerNoPayPrice : ownerNoPayPrice;

/** The customer pays first. */
export const payerOf = ({ customerNoPayPrice, ownerNoPayPrice }: OwedAmounts) =>
  customerNoPayPrice === 0 && ownerNoPayPrice > 0 ? OWNER : CUSTOMER;
