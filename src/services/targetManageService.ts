/*
 * Lists stores with their monthly targets, loads one store's record for a month and saves it
 * again. A loaded record holds the store, its targets and what it has achieved; `saveStoreTarget`
 * sends back only the part named in `SAVED_FIELDS`. The month is not part of the record, so the
 * caller passes it along both times.
 */
import { DEFAULT_API } from '@/core/api';
import { request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

export interface StoreTargetRow {
  storeId: string;
  storeName: string;
  photo?: string;
  /** The month, once its targets have been entered. */
  goalDate?: string;
}

interface StoreTargetQuery extends PagedListRequest {
  /** "2024-05". */
  goalDate: string;
  /** Of a store or a region. */
  name: string;
}

/** Loaded as a number, typed in as a text. */
type Target = number | string | null;

/** Numbers of deals, and commissions in 万元. */
export interface StoreTargets {
  summaryCommission?: Target;
  tradeOrderCount?: Target;
  tradeCommission?: Target;
  newOrderCount?: Target;
  newCommission?: Target;
  rentOrderCount?: Target;
  rentCommission?: Target;
}

interface TargetStore {
  storeId: string;
  storeName: string;
  regionId: string;
  regionName: string;
  businessDistrictId: string;
  businessDistrictIdName: string;
}

/** Commissions in 元. */
export interface StoreAchievements {
  commissionPrice?: number;
  tradeCount?: number;
  tradeCommissionPrice?: number;
  newHouseCount?: number;
  newHouseCommissionPrice?: number;
  rentCount?: number;
  rentCommissionPrice?: number;
}

/**
 * Targets and achievements differ in unit, so convert before comparing: a `tradeCommission` of 5
 * is reached at a `tradeCommissionPrice` of 50000.
 */
export type StoreTargetRecord = TargetStore & StoreTargets & StoreAchievements;

/**
 * Drives both the `TargetSave` type and the saved parameters, so a new target field has to be
 * added here or it is silently left out. `storeName` and the achievements are not sent.
 */
const SAVED_FIELDS = [
  'storeId',
  'regionId',
  'regionName',
  'businessDistrictId',
  'businessDistrictIdName',
  'summaryCommission',
  'tradeOrderCount',
  'tradeCommission',
  'newOrderCount',
  'newCommission',
  'rentOrderCount',
  'rentCommission',
] as const;

export type TargetSave = Pick<StoreTargetRecord, (typeof SAVED_FIELDS)[number]> & { goalDate: string };

export const targetManageApi = {
  getStoreList: (params: StoreTargetQuery) =>
    request<PagedListReply<StoreTargetRow>>({ url: DEFAULT_API.TARGET_MANAGE_LIST, method: 'POST', params }),

  getStoreTarget: (goalDate: string, storeId: string) =>
    request<StoreTargetRecord>({
      url: DEFAULT_API.GET_STORE_TARGET,
      params: { goalDate, storeId },
      isShowLoading: true,
    }),

  // Values go out as they stand in the record: a target typed as "12" stays a text, and null stays
  // null. `Object.fromEntries` loses the field types, so the compiler does not check the result
  // against `TargetSave`.
  saveStoreTarget: (record: StoreTargetRecord, goalDate: string) =>
    request<void>({
      url: DEFAULT_API.SAVE_STORE_TARGET,
      method: 'POST',
      params: { ...Object.fromEntries(SAVED_FIELDS.map((field) => [field, record[field]])), goalDate },
      isShowLoading: true,
    }),
};
