import { DEFAULT_API, path } from '@/core/api';
import { request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

/** 11 to 13 are the store owner's to do, 15 and 16 those of the finance department; 18 is paid. */
export type SettlementStatus = 11 | 13 | 14 | 15 | 16 | 18;

/** What a store gets for its deals with new homes; amounts in 元. */
export interface ShopSettlement {
  settlementId: string;
  settlementNo: string;
  storeName: string;
  commissionTypeDesc: string;
  totalAmount: number;
  totalCommission: number;
  totalCurrentCommission: number;
  totalDealPrize: number;
  auditStatus: SettlementStatus;
  /** Only in the detail. */
  settlementList?: SettlementOrder[];
}

/** One deal of a statement. */
export interface SettlementOrder {
  reportNo: string;
  subscribeNum: string;
  agentName: string;
  agentPhone: string;
  storeName: string;
  subscribeTime: string;
  houseName: string;
  houseAddress: string;
  roomInfo: string;
  area: number;
  commission: number;
  currentCommission: number;
  dealPrize: number;
}

export interface SettlementQuery extends PagedListRequest {
  settlementNo: string;
  /** Days with " 00:00:00 " behind them, or empty. */
  startSellTime: string;
  endSellTime: string;
  auditStatus: SettlementStatus | null;
}

export const ShopSettlementService = {
  postSettlementList: (params: SettlementQuery) =>
    request<PagedListReply<ShopSettlement>>({ url: DEFAULT_API.POST_SHOPSETTLEMENT_LIST, method: 'post', params }),
  getSettlementDetail: (settlementId: string) =>
    request<ShopSettlement>({
      url: path(DEFAULT_API.GET_SHOPSETTLEMENT_DETAIL, { settlementId: settlementId || undefined }),
    }),
  postSettlementUpdate: (params: { settlementId: string; confirmStatus: 13 }) =>
    request<void>({ url: DEFAULT_API.POST_SHOPSETTLEMENT_UPDATE, method: 'post', params }),
};
