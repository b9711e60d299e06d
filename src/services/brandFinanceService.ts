import { DEFAULT_API } from '@/core/api';
import { config } from '@/core/config';
import { read } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

/** What partner brands bring, in 元 but for their number. */
export interface BrandFinanceTotals {
  brandNum?: number;
  totalIncome?: number;
  totalStoreAgencyFee?: number;
  totalEncourageRebate?: number;
  totalBrandRebate?: number;
  totalPlatformRebate?: number;
}

export interface BrandFinanceStore {
  storeId: string;
  storeName?: string;
  companyName?: string;
  storeAgencyFee?: number;
  encourageRebate?: number;
}

export interface BrandFinanceBrand {
  brandName?: string;
  partnerBrandFee?: number;
  partnerPlatformFee?: number;
  partnerSurveyFee?: number;
  partnerWarrantFee?: number;
  /** How many stores it has below. */
  storeNum?: number;
  details?: BrandFinanceStore[];
}

export interface BrandFinanceContract {
  contractId: string;
  contractNo?: string;
  /** What both sides owe for it. */
  receivable?: number;
  address?: string;
  brandFins?: BrandFinanceBrand[];
}

/** What somebody was in a deal, and what that earns him. */
export interface StoreDealRole {
  roleDesc?: string;
  userName?: string;
  /** In all his roles together. */
  totalCommission?: number;
  commission?: number;
  rebate?: number;
}

export interface StoreDealRoles {
  storeName?: string;
  companyName?: string;
  storeAgencyFee?: number;
  roleInfos?: StoreDealRole[];
}

export interface FinanceRange {
  startTime: string | null;
  endTime: string | null;
  timeType: 'range';
}

const ofCommonHost = (isShowLoading: boolean) => ({ baseUrl: config.getDomain()?.commonApi, isShowLoading });

export const brandFinanceApi = {
  getBrandFinanceDataSummary: (params: FinanceRange & { cityCode: string; nameParm?: string }, isShowLoading = false) =>
    read<BrandFinanceTotals>(DEFAULT_API.GET_BRAND_FINANCE_SUMMARY_V2, params, ofCommonHost(isShowLoading)),
  getBrandFinanceDataList: (params: FinanceRange & PagedListRequest & { nameParm: string }, isShowLoading = false) =>
    read<PagedListReply<BrandFinanceContract>>(
      DEFAULT_API.GET_BRAND_FINANCE_LIST_DATA_V2,
      params,
      ofCommonHost(isShowLoading),
    ),
  /** Who of one store had a part in the deal. */
  getBrandFinanceDetail: (params: { contractId: string; storeId: string }, isShowLoading = false) =>
    read<StoreDealRole[]>(DEFAULT_API.GET_BRAND_FINANCE_DETAIL_V2, params, ofCommonHost(isShowLoading)),
  /** The same of every store. */
  getBrandFinanceStoreUserList: (params: { contractId: string | null }, isShowLoading = false) =>
    read<StoreDealRoles[]>(DEFAULT_API.GET_BRAND_FINANCE_STORE_USER_DETAIL_V2, params, ofCommonHost(isShowLoading)),
};
