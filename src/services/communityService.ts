import { BFF_API, DEFAULT_API, path } from '@/core/api';
import { config } from '@/core/config';
import { request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import type { ExpertCommunityItem } from './communityRecords';

export interface CommunityQuery extends PagedListRequest {
  name: string;
  tradeAreaId?: string;
  cityAreaId?: string;
  /** Only those that the user has claimed. */
  isMyEstate: boolean;
}

/** Claims a community, or gives it back. */
const change = <T>(url: string, query: Record<string, string>, isShowLoading?: boolean) => {
  const isNamed = Object.values(query).some(Boolean);
  return request<T>({
    url: isNamed ? path(`${url}/`, query) : url,
    baseUrl: config.getDomain()?.BFF_API,
    isShowLoading,
    isWrite: true,
  });
};

/** Agents claim communities as their experts. */
export const communityExpertApi = {
  getCommunityList: (params: CommunityQuery, isShowLoading = false) =>
    request<PagedListReply<ExpertCommunityItem>>({
      url: DEFAULT_API.GET_COMMUNITY_LIST,
      method: 'POST',
      params,
      isShowLoading,
      isNotCheckRequest: true,
    }),

  /** "0" claimed, "1" the community has all its experts; any other text is how many one expert may claim at most. */
  getCommunitySave: (id = '', isShowLoading = false) =>
    change<string>(BFF_API.GET_COMMUNITY_SAVE, { id }, isShowLoading),

  getCommunityCancel: (estateExpertId = '') => change<void>(BFF_API.GET_COMMUNITY_CANCEL, { estateExpertId }),
};
