import { feesOf } from './agencyFees';
import { type CommissionPart, commissionPartsOf } from './commission';
import { type Contract, feeOf, timeOfStep } from './contracts';
import { groupsBy } from './groupsBy';
import { postAt } from './organization';
import type { Account } from './people';
import { type Store, storeOf } from './stores';
import type { World } from './world';

/** What somebody of a store earns by one of his roles in a deal; amounts in cents, as everywhere here. */
interface DealShare {
  role: CommissionPart['role'];
  person: Account;
  rate: number;
  commission: number;
  /** What the network adds, so that stores work together. */
  rebate: number;
}

export interface StoreFinance {
  store: Store;
  shares: DealShare[];
}

interface BrandFinance {
  brandId: string;
  stores: StoreFinance[];
  brandFee: number;
  platformFee: number;
  surveyFee: number;
  warrantFee: number;
}

/** The part of what goes to the stores that comes as a rebate. */
const REBATE = 0.1;

const totalOf = <One>(all: One[], amountOf: (one: One) => number) => all.reduce((sum, one) => sum + amountOf(one), 0);

export const agencyFeeOf = ({ shares }: StoreFinance) => totalOf(shares, ({ commission }) => commission);
export const rebateOf = ({ shares }: StoreFinance) => totalOf(shares, ({ rebate }) => rebate);

/** The stores whose people had a part in a deal. Photographers of the office and partners outside belong to none. */
export function storesInDeal(world: Pick<World, 'accountById'>, contract: Contract): StoreFinance[] {
  const fees = new Map(feesOf(feeOf(contract)));
  const left = fees.get('Commission') ?? 0;
  const signedAt = timeOfStep(contract, 'signed') ?? Date.now();
  const shares = commissionPartsOf(contract, world).flatMap(({ role, person, rate }) => {
    if (!('posts' in person)) return [];
    const { region } = contract.house.community.area;
    const store = storeOf(role === 'agent' ? contract.storeId : (postAt(person, region, signedAt)?.storeId ?? ''));
    const amount = Math.round((left * rate) / 100);
    const rebate = Math.round(amount * REBATE);
    return store ? [{ store, share: { role, person, rate, commission: amount - rebate, rebate } }] : [];
  });
  return [...groupsBy(shares, ({ store }) => store)].map(([store, ofStore]) => ({
    store,
    shares: ofStore.map(({ share }) => share),
  }));
}

/** The fees of a deal by brand: each bears them by the part that its stores had in it, the first one what rounding leaves. */
export function brandsInDeal(world: Pick<World, 'accountById'>, contract: Contract): BrandFinance[] {
  const fees = new Map(feesOf(feeOf(contract)));
  const brands = [...groupsBy(storesInDeal(world, contract), ({ store }) => store.brandId)];
  const weights = brands.map(([, stores]) =>
    totalOf(
      stores.flatMap(({ shares }) => shares),
      ({ rate }) => rate,
    ),
  );
  const whole = totalOf(weights, (weight) => weight);
  const partOf = (name: Parameters<typeof fees.get>[0], index: number) => {
    const fee = fees.get(name) ?? 0;
    const parts = weights.map((weight) => Math.round((fee * weight) / whole));
    return index ? parts[index] : fee - totalOf(parts.slice(1), (part) => part);
  };
  return brands.map(([brandId, stores], index) => ({
    brandId,
    stores,
    brandFee: partOf('CompanyManagementFee', index),
    platformFee: partOf('PlatformUesFee', index),
    surveyFee: partOf('ExplorationServiceFee', index),
    warrantFee: partOf('ServiceFee', index),
  }));
}
