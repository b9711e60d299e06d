import type { FeeState } from '@/core/feeRules';
import { orElse } from '@/core/http/request';
import { isCode } from '@/core/utils/isCode';
import { collectionApi, type UncollectedAmounts } from '@/services/collectionService';
import type { CollectionRecord } from '@/services/contractRecords';
import { contractCollectionApi } from '@/services/contractService';

type OwedAmounts = Partial<UncollectedAmounts>;
export type FeeAmounts = Omit<FeeState, 'isRental'> & OwedAmounts;

const cents = (amount: number) => Math.round(amount * 100);

/** What a contract's agency fee has brought so far, and what is owed. Only what is owed has to be known to collect some of it. */
export async function loadFeeAmounts(contractId: string): Promise<FeeAmounts> {
  const [unpaid, received, owed] = await Promise.all([
    collectionApi.getUnpaidAmount(contractId),
    orElse(contractCollectionApi.totalReceipts(contractId), undefined),
    orElse(collectionApi.getUncollectedAmount(contractId), undefined),
  ]);
  const { customerNoPayPrice, ownerNoPayPrice }: OwedAmounts = owed ?? {};
  const rest = customerNoPayPrice === undefined ? undefined : (cents(unpaid) - cents(customerNoPayPrice)) / 100;
  return { unpaid, received, customerNoPayPrice, ownerNoPayPrice: ownerNoPayPrice ?? rest };
}

export const CUSTOMER = 1;
export const OWNER = 2;

export const owedBy = ({ customerNoPayPrice, ownerNoPayPrice }: OwedAmounts, payRole: number) =>
  payRole === CUSTOMER ? customerNoPayPrice : ownerNoPayPrice;

/** The customer pays first. */
export const payerOf = ({ customerNoPayPrice, ownerNoPayPrice }: OwedAmounts) =>
  customerNoPayPrice === 0 && Number(ownerNoPayPrice) > 0 ? OWNER : CUSTOMER;

export interface ShownCodes {
  /** What each of them took, in 元. */
  prices: ReadonlySet<number>;
  payRole: number;
  /** What had come before them, if that is known. */
  receivedBefore?: number;
  /** What was still owed then. */
  restPrice: number;
}

/** What payment codes have brought: as much may have come before them, and colleagues collect meanwhile. */
export function broughtBy(
  { prices, payRole, receivedBefore = Infinity, restPrice }: ShownCodes,
  receipts: CollectionRecord[],
) {
  const isCustomers = isCode(payRole, CUSTOMER);
  let amount = 0;
  let received = -cents(receivedBefore);
  for (const receipt of [...receipts].sort((one, other) => one.payTime.localeCompare(other.payTime))) {
    received += cents(receipt.payPrice);
    const isTheirs = prices.has(receipt.payPrice) && isCode(receipt.payRole, CUSTOMER) === isCustomers;
    if (received > 0 && isTheirs) amount += cents(receipt.payPrice);
  }
  return { amount: amount / 100, isAllPaid: received >= cents(restPrice) };
}
