import { DEFAULT_API, path } from '@/core/api';
import { read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

/** An agent whose account the platform has closed for now. */
export interface SealedAccount {
  id: string;
  name?: string;
  cellPhone?: string;
  /** The name of the account. */
  itCode?: string;
  ogzStoreName?: string;
  photoUrl?: string;
}

/** When somebody opened the account again, and who. */
export interface Unsealing {
  id: string;
  createTime?: string;
  createBy?: string;
  roleName?: string;
}

export const accountUnsealingApi = {
  getListData: (params: PagedListRequest & { searchText: string }, isShowLoading = false) =>
    read<PagedListReply<SealedAccount>>(DEFAULT_API.GET_ACCOUNT_UNSEALING_LIST, params, { isShowLoading }),
  relieveBlockedAccount: (userId: string, isShowLoading = false) =>
    request<void>({ url: path(DEFAULT_API.RELIEVE_ACCOUNT_UNSEALING, userId), isShowLoading, isWrite: true }),
  getBlockedAccountLog: (params: PagedListRequest & { userId: string }, isShowLoading = false) =>
    read<PagedListReply<Unsealing>>(DEFAULT_API.GET_ACCOUNT_UNSEALING_LIST_LOG, params, { isShowLoading }),
};
