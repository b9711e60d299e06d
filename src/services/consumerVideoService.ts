import { AppStorage } from '@/core/AppStorage';
import { C_BFF_API, path } from '@/core/api';
import { config } from '@/core/config';
import type { RequestOptions } from '@/core/http/RequestOptions';
import { request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

/** A video as customers see it. */
export interface ConsumerVideo {
  id: string;
  url: string;
  /** Address of the cover. */
  thumb?: string;
  /** Address of the creator's portrait. */
  avatar?: string;
  publishName?: string;
  /** By which customers know the creator. */
  publishId?: string;
  title?: string;
  videoTagsList?: string[];
}

export interface FoundVideo extends ConsumerVideo {
  publishTime?: string;
  /** In seconds. */
  duration?: number;
}

/** What many look for, or a suggestion for what is being typed. */
export interface KeywordItem {
  content?: string;
}

interface FeedQuery {
  /** From 1 on. */
  page: number;
  cityCode: string;
  token: string;
}

interface CityPage extends PagedListRequest {
  cityCode: string;
}

const ask = <Reply>(options: RequestOptions) =>
  request<Reply>({
    ...options,
    baseUrl: config.getDomain()?.C_API,
    headers: { cityCode: AppStorage.get('regionCode') ?? '' },
  });

/** The short videos of the platform's consumer side. */
export const consumerVideoApi = {
  /** The city's feed, which never ends. */
  getCShortVideoList: (params: Partial<FeedQuery> = {}, isSilent = false) =>
    ask<ConsumerVideo[]>({ url: C_BFF_API.GET_C_SHORT_VIDEO_LIST, method: 'POST', params, isSilent }),
  getHotKeyWords: (cityCode: string) =>
    ask<(KeywordItem | null)[]>({ url: path(C_BFF_API.GET_C_SHORT_VIDEO_HOT_KEY_WORDS, cityCode) }),
  searchShortVideo: (params: CityPage & { text: string }, isShowLoading = false) =>
    ask<PagedListReply<FoundVideo>>({
      url: C_BFF_API.POST_C_SEARCH_SHORT_VIDEO,
      method: 'POST',
      params,
      isShowLoading,
    }),
  searchShortVideoTags: (params: { text: string; cityCode: string }, isShowLoading = false) =>
    ask<KeywordItem[] | null>({
      url: C_BFF_API.POST_C_SEARCH_SHORT_VIDEO_TAGS,
      method: 'POST',
      params,
      isShowLoading,
    }),
  getHouseShortVideoList: (params: Partial<CityPage> = {}, isSilent = false) =>
    ask<PagedListReply<ConsumerVideo>>({
      url: C_BFF_API.GET_HOUSE_SHORT_VIDEO_LIST,
      method: 'POST',
      params,
      isSilent,
    }),
};
