/*
 * Fetches agent statistics as a paged reply by POST; the caller's `list` is put into the address,
 * and `params` goes along untouched.
 */
import { DEFAULT_API, path } from '@/core/api';
import { request } from '@/core/http/request';
import type { PagedListReply } from '@/core/paging/pageLoader';

/** What one agent has done for new-home projects. */
export const agentStatisticsApi = {
  getList: (list: string, params: object) =>
    request<PagedListReply<object>>({
      url: path(DEFAULT_API.AGENT_STATISTICS_LIST, list),
      method: 'POST',
      params,
      isNotCheckRequest: true,
    }),
};
