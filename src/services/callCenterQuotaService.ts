import { DEFAULT_API } from '@/core/api';
import { post, read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import type { FreeQuota, QuotaAgent, QuotaOperation, QuotaTaker, StoreQuotaStatistics } from './callCenterRecords';

/** Who of the store may call owners; its owner decides. */
export const callCenterQuotaService = {
  getStoreQuotaConfigureAgentList: (query: PagedListRequest & { name: string }) =>
    read<PagedListReply<QuotaAgent>>(DEFAULT_API.GET_STORE_QUOTA_CONFIGURE_AGENT_LIST, query),
  getStoreQuotaStatistics: () => request<StoreQuotaStatistics>({ url: DEFAULT_API.GET_STORE_QUOTA_STATISITICS }),
  getStorePurchasedQuotaList: () => request<FreeQuota[]>({ url: DEFAULT_API.GET_STORE_PURCHASED_QUOTA_LIST }),
  /** Who can take over the quota of that agent. */
  getStoreAgentList: (userId: string) =>
    request<QuotaTaker[]>({ url: DEFAULT_API.GET_STORE_QUOTA_AGENT_LIST, params: { userId } }),
  submitOpenQuota: (params: { userId: string; quotaId: string }, isShowLoading = false) =>
    post(DEFAULT_API.SUBMIT_STORE_OPEN_AGENT_QUOTA, params, { isShowLoading }),
  submitChangeBindAgentQuota: (params: { userId: string; newUserId: string }, isShowLoading = false) =>
    post(DEFAULT_API.SUBMIT_CHANGE_BIND_AGENT_QUOTA, params, { isShowLoading }),
  closeAgentQuota: (params: { type: 1; userId: string }, isShowLoading = false) =>
    post(DEFAULT_API.SUBMIT_STORE_CLOSE_AGENT_QUOTA, params, { isShowLoading }),
  getOperationRecordList: (query: PagedListRequest, isShowLoading = false) =>
    read<PagedListReply<QuotaOperation>>(DEFAULT_API.GET_STORE_QUOTA_OPERATION_RECORD_LIST, query, { isShowLoading }),
};
