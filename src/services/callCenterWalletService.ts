import { DEFAULT_API } from '@/core/api';
import { post, read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

/** Amounts are in 元. */
export interface CallCenterStoreDetail {
  storeId: string;
  storeName?: string;
  callCenterBalance?: number;
  callCenterAllRecharge?: number;
  callCenterAllCustom?: number;
  /** What a quota costs for one person and one year. */
  quotaCapita?: number;
  allQuotaNum?: number;
  useQuotaNum?: number;
}

export interface WalletOperationRecord {
  id: string;
  /** 1 a call, 2 quotas, 3 a recharge. */
  type: number;
  operationTypeDesc?: string;
  agentName?: string;
  storerName?: string;
  amount?: number;
  /** What was left. */
  currentAmount?: number;
  /** 4: the network has paid it in. */
  payType?: number;
  payTypeDesc?: string;
  quotaNum?: number;
  quotaTimeStart?: string;
  quotaTimeEnd?: string;
  mp3Url?: string;
}

interface Recharge {
  storeId: string;
  /** 1 Alipay */
  payType: number;
  /** As the user has typed or chosen it. */
  price: string | number;
}

interface QuotaPurchase {
  quotaBuyNum: string | number;
  quotaCapita?: number;
  storeId: string;
}

/** What a store pays its calls and quotas from. */
export const callCenterWalletService = {
  getCallCenterStoreDetail: (isShowLoading = false) =>
    request<CallCenterStoreDetail>({ url: DEFAULT_API.GET_CALL_CENTER_STORE_DETAIL, isShowLoading }),
  purchaseQuota: (params: QuotaPurchase, isShowLoading = false) =>
    post(DEFAULT_API.VALUE_ADDED_SERVICES_PURCHASE_QUOTA, params, { isShowLoading }),
  /** Answers with the order for Alipay. */
  valueAddedServicesPay: (params: Recharge, isShowLoading = false) =>
    post<string>(DEFAULT_API.VALUE_ADDED_SERVICES_STORE_PAY, params, { isShowLoading }),
  valueAddedServicesPayIos: (params: Recharge, isShowLoading = false) =>
    post<string>(DEFAULT_API.VALUE_ADDED_SERVICES_STORE_PAY_IOS, params, { isShowLoading }),
  getOperationRecordList: (query: PagedListRequest & { storeId: string }) =>
    read<PagedListReply<WalletOperationRecord>>(DEFAULT_API.GET_VALUE_ADDED_SERVICES_STORE_RECHARGERECORD_LIST, query),
};
