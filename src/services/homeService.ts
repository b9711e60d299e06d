import type { LinkItem } from '@/core/AppLinkRouter';
import { AppStorage } from '@/core/AppStorage';
import { BFF_API, C_BFF_API, DEFAULT_API, MID_API } from '@/core/api';
import { config } from '@/core/config';
import { request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import type { ConsumerVideo } from './consumerVideoService';
import type {
  CustomerTripRow,
  CustomerTrips,
  HouseTripRow,
  HouseTrips,
  NewHomeTripPageQuery,
  NewHomeTripQuery,
  NewHomeTripRow,
  NewHomeTrips,
  PerformanceFigures,
  PerformanceQuery,
  PerformanceRow,
  RoleLevelEntry,
  TripQuery,
} from './performanceRecords';

export interface ApplicationType {
  type: number | string;
  name: string;
}

/** A picture at the top of the home page, and what a tap on it opens. */
export interface BannerItem {
  /** The picture's address. */
  path: string;
  /** 1 a screen of the app, 2 a web page, 3 a mini-program; without it the banner opens nothing. */
  linkType?: number | string;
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

export interface HomeVideo extends ConsumerVideo {
  playNumber?: number;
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

/** A request of the boards of trips and performance. */
const board =
  <Query extends object, Reply>(url: string, urlType?: string) =>
  (params: Query) =>
    request<Reply>({ url, method: 'POST', params, urlType });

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
      headers: { cityCode: AppStorage.get('regionCode') ?? '' },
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

  getRoleLevel: () => request<RoleLevelEntry[]>({ url: DEFAULT_API.REPORT_TAB }),
  getHonorList: board<object, unknown>(DEFAULT_API.HOME_AGENT_HONOR_LIST),
  getTopTrip: board<object, unknown>(DEFAULT_API.HOME_TRIP_PAIHANG),
  getTopStat: board<PerformanceQuery, PerformanceFigures>(MID_API.HOME_COMMISSON_NEW, config.URL_TYPE_COMMON),
  getGmvReport: board<PerformanceQuery, PagedListReply<PerformanceRow>>(
    MID_API.HOME_NEW_STAT_PERF_MORE,
    config.URL_TYPE_COMMON,
  ),
  getTradeReport: board<TripQuery, PagedListReply<HouseTripRow>>(DEFAULT_API.HOME_NEW_STAT_TRADE_MORE),
  getRentReport: board<TripQuery, PagedListReply<HouseTripRow>>(DEFAULT_API.HOME_NEW_STAT_RENT_MORE),
  getCustomReport: board<TripQuery, PagedListReply<CustomerTripRow>>(DEFAULT_API.HOME_NEW_STAT_CUSTOM_MORE),
  getNewReport: board<NewHomeTripPageQuery, PagedListReply<NewHomeTripRow>>(DEFAULT_API.HOME_NEW_STAT_NEWS_MORE),
  getTotalTradeReport: board<TripQuery, HouseTrips | null>(DEFAULT_API.HOME_NEW_STAT_TRADE_TOTAL),
  getTotalRentReport: board<TripQuery, HouseTrips | null>(DEFAULT_API.HOME_NEW_STAT_RENT_TOTAL),
  getTotalCustomReport: board<TripQuery, CustomerTrips | null>(DEFAULT_API.HOME_NEW_STAT_CUSTOM_TOTAL),
  getTotalNewReport: board<NewHomeTripQuery, NewHomeTrips | null>(DEFAULT_API.HOME_NEW_STAT_NEWS_TOTAL),
};
