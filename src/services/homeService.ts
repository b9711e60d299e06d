import type { LinkItem } from '@/core/AppLinkRouter';
import { AppStorage } from '@/core/AppStorage';
import { BFF_API, C_BFF_API, DEFAULT_API, MID_API } from '@/core/api';
import { config } from '@/core/config';
import { request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

export interface ApplicationType {
  type: number | string;
  name: string;
}

/** A picture at the top of the home page, and what a tap on it opens. */
export interface BannerItem {
  /** The picture's address. */
  path: string;
  /** 1 a screen of the app, 2 a web page, 3 a mini-program; without it the banner opens nothing. */
  linkType?: number;
  /** A route name, a web address or "LuckyCharm", or a mini-program's name. */
  link?: string;
  /** Of a screen the parameters themselves, of a mini-program JSON text. */
  params?: object | string;
}

/** What homes cost in the user's city, in 元 a square metre, and how that changed within a month. */
export interface Quotation {
  secondAvgPrice?: number | null;
  secondGrowth?: string;
  /** 1 rising, -1 falling. */
  secondTrend?: number | string;
  newHouseAvgPrice?: number | null;
  newHouseGrowth?: string;
  newTrend?: number | string;
}

export interface HomeVideo {
  id: string;
  thumb?: string;
  title?: string;
  playNumber?: number;
  avatar?: string;
  publishName?: string;
}

interface VideoRequest {
  page: number;
  cityCode: string | null;
  token: string;
}

interface VideoCategoryRequest extends PagedListRequest {
  type: string;
  cityCodes: (string | null)[];
}

/** The boards of trips and performance know what their figures mean. */
const board =
  (url: string, urlType?: string) =>
  <T>(params: object) =>
    request<T>({ url, method: 'POST', params, urlType });

const VERSION = '/V1_1';

export const homeApi = {
  getIconList: () => request<{ name: string }[] | null>({ url: DEFAULT_API.HOME_ICON }),

  getUserApplicationButtonList: () =>
    request<{ appList?: LinkItem[]; appTypeList?: ApplicationType[] }>({
      url: DEFAULT_API.HOME_APPLICATION_BUTTON_LIST,
    }),

  saveIconList: (homeIconDTOList: { name: string }[]) =>
    request<void>({ url: DEFAULT_API.HOME_ICON, method: 'POST', params: { homeIconDTOList } }),

  getBannerListBff: (params: object) =>
    request<{ banner?: BannerItem[] }>({
      url: BFF_API.GET_HOME_BANNER_LIST,
      method: 'POST',
      baseUrl: config.getDomain()?.BFF_API,
      params: { ...params, apiVersion: 'V1_1' },
    }),

  getQuotationAnalysisData: () => request<Quotation>({ url: DEFAULT_API.HOME_QUOTATION_ANALYSIS_DATA }),

  getPqVideoList: (params?: VideoRequest) =>
    request<PagedListReply<HomeVideo>>({
      url: DEFAULT_API.GET_PQ_VIDEO_LIST,
      params,
      headers: { cityCode: AppStorage.get<string>('regionCode') ?? '' },
    }),

  getCategirizeShortVideo: (params?: VideoCategoryRequest) =>
    request<PagedListReply<HomeVideo>>({
      url: C_BFF_API.POST_SHORT_VIDEO_CATEGORIZE,
      method: 'POST',
      baseUrl: config.getDomain()?.C_API,
      params,
    }),

  getDefaultIconOrder: () =>
    request<unknown>({ url: MID_API.DEFAULT_ICON_ORDER + VERSION, urlType: config.URL_TYPE_COMMON }),
  getBannerList: () => request<unknown>({ url: DEFAULT_API.HOME_IMAGE_LIST + VERSION }),

  getRoleLevel: () => request<{ queryType: number }[]>({ url: DEFAULT_API.REPORT_TAB }),
  getHonorList: board(DEFAULT_API.HOME_AGENT_HONOR_LIST),
  getTopTrip: board(DEFAULT_API.HOME_TRIP_PAIHANG),
  getTopStat: board(MID_API.HOME_COMMISSON_NEW, config.URL_TYPE_COMMON),
  getGmvReport: board(MID_API.HOME_NEW_STAT_PERF_MORE, config.URL_TYPE_COMMON),
  getTradeReport: board(DEFAULT_API.HOME_NEW_STAT_TRADE_MORE),
  getRentReport: board(DEFAULT_API.HOME_NEW_STAT_RENT_MORE),
  getCustomReport: board(DEFAULT_API.HOME_NEW_STAT_CUSTOM_MORE),
  getNewReport: board(DEFAULT_API.HOME_NEW_STAT_NEWS_MORE),
  getTotalTradeReport: board(DEFAULT_API.HOME_NEW_STAT_TRADE_TOTAL),
  getTotalRentReport: board(DEFAULT_API.HOME_NEW_STAT_RENT_TOTAL),
  getTotalCustomReport: board(DEFAULT_API.HOME_NEW_STAT_CUSTOM_TOTAL),
  getTotalNewReport: board(DEFAULT_API.HOME_NEW_STAT_NEWS_TOTAL),
};
