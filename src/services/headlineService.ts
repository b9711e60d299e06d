import { BFF_API } from '@/core/api';
import { config } from '@/core/config';
import { request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

export interface HeadlineRecord {
  /** 1 an article, 2 a video. */
  informationType: number;
  articleInfoVO?: {
    id: string;
    articleTitle: string;
    articleLink?: string;
    articleSourceType?: number;
    titleImg?: string;
  };
  videoInfoVO?: { id: string; videoTitle: string; videoTitleImg?: string };
}

export const headlineApi = {
  getPQHeadlinesList: (params: PagedListRequest) =>
    request<PagedListReply<HeadlineRecord>>({
      url: BFF_API.GET_PQ_HEADLINES_LIST,
      method: 'POST',
      baseUrl: config.getDomain()?.BFF_API,
      params,
    }),
};
