import { DEFAULT_API, path } from '@/core/api';
import { config } from '@/core/config';
import { request } from '@/core/http/request';
import type { PagedListReply } from '@/core/paging/pageLoader';

/** A city and a period, as every figure of the data screen is asked for. */
export interface DataScreenFilter {
  /** Null for all cities. */
  cityCode: string | null;
  startTime: string | null;
  endTime: string | null;
  timeType: 'year' | 'years' | 'month' | 'week';
  /** A year, several with commas between them, or a month "YYYY-MM". */
  timeTypeArg: string;
}

/** Amounts in 元, rates and changes in per cent. */
export interface BusinessLine {
  gmv: number;
  commission: number;
  rate: number;
}

export interface GmvAndCommission {
  allGmv: number;
  allCommission: number;
  /** On the same days a year before; missing when the network has no figures of them. */
  lastPeriodCommission?: number;
  chain?: number;
  tradeData: BusinessLine;
  rentData: BusinessLine;
  /** New homes through the network's own channel, and through others. */
  xfData: BusinessLine;
  xfOperateData: BusinessLine;
}

/** One entry for each category of the time axis, in 元. */
export interface CommissionTrend {
  xaxis: string[];
  totalValues: number[];
  tradeValues: number[];
  rentValues: number[];
  xfValues: number[];
  xfOperateValues: number[];
}

/** 1 "在售", 2 "资料盘" */
export type StockType = 1 | 2;

/** Of houses or of customers. */
export interface StockTotals {
  totalNum: number;
  addNum: number;
  lookNum: number;
  dealNum: number;
}

export interface StoreTotals {
  storeNum: number;
  addStoreNum: number;
  closedStoreNum: number;
  userNum: number;
  addUserNum: number;
  leaveUserNum: number;
}

/** How many stores and people there were at the end of each category. */
export interface StoreTrend {
  xaxis: string[];
  storeValues: number[];
  userValues: number[];
}

export interface ClientUserData {
  customerTotal: number | string;
  newCustomerNum: number;
  newCustomerNumRatio?: number;
  tradeHouseNum: number;
  newHouseNum: number;
  videoNum: number;
  signOnlineNum: number;
  pvNum: number;
  uvNum: number;
}

export interface ClientVideoData {
  videoTotal: number;
  addVideo: number;
  publishUserNum: number;
  viewUserNum: number;
  liveUserCount: number;
  liveDuration: number;
  personViewers: number;
}

/** `py` is "app", "xcx" for the mini-program or "dy" for Douyin; `seriesData` has a list for each of them. */
export interface ClientNewData {
  legendData: { py: string }[];
  xAxis: string[];
  summaryData: number[];
  seriesData: number[][];
}

export interface ClientActiveData {
  legendDataList: { name: string; ratio: number }[];
}

export interface ScreenCity {
  /** Null for all cities. */
  cityCode: string | null;
  cityName: string;
  cityId: string;
  tag?: string;
}

export interface CitySection {
  firstWord: string;
  orgCitys: ScreenCity[];
}

export type DataType = 'GMV分析' | '房源数据分析' | '门店数据分析' | '客源数据分析';

export interface GmvTotals {
  totalGmv: number;
  tradeGmv: number;
  rentGmv: number;
  xfGmv: number;
  xfOperateGmv: number;
}

export type DetailFigure = keyof StockTotals | keyof StoreTotals | keyof GmvTotals;

/** A store, trade area, region or brand; which figures it has follows from the data type. */
export type DetailRow = { name: string; code?: string; cityName: string } & Partial<Record<DetailFigure, number>>;

export interface DetailQuery extends DataScreenFilter {
  /** 1 by store, 2 by trade area, 3 by region, 4 by brand */
  tab: number;
  /** Of the table of houses; those on sale without it. */
  type?: StockType;
  storeName: string | null;
  districtName: string | null;
  regionName: string | null;
  brandName: string | null;
  page: number;
  size: number;
  orderType: 'asc' | 'desc' | null;
  orderName: string | null;
}

const postForScreen = <Reply>(url: string, params: object, isShowLoading = true) =>
  request<Reply>({
    url,
    method: 'POST',
    params,
    baseUrl: config.getDomain()?.commonApi,
    isShowLoading,
    isNotCheckRequest: true,
  });

const detailPaths: Partial<Record<DataType, string>> = {
  GMV分析: DEFAULT_API.POST_COMMISSION_GMV_DATA_DETAIL_SCREEN,
  客源数据分析: DEFAULT_API.POST_CUSTOMER_DATA_DETAIL_SCREEN,
  门店数据分析: DEFAULT_API.POST_STORE_DATA_DETAIL_SCREEN,
};

/** What the network earns, holds and wins, by city and period. */
export const dataScreenApi = {
  getDealCommissionStatistics: (filter: DataScreenFilter, isShowLoading?: boolean) =>
    postForScreen<CommissionTrend>(DEFAULT_API.POST_COMMISSION_ECHART_DATA_SCREEN, filter, isShowLoading),
  getGmvCommission: (filter: DataScreenFilter, isShowLoading?: boolean) =>
    postForScreen<GmvAndCommission>(DEFAULT_API.POST_GMV_ECHART_DATA_SCREEN, filter, isShowLoading),

  getHouseData: (filter: DataScreenFilter & { type: StockType }, isShowLoading?: boolean) =>
    postForScreen<StockTotals>(DEFAULT_API.POST_HOUSE_ECHART_DATA_SCREEN, filter, isShowLoading),
  getStoreData: (filter: DataScreenFilter, isShowLoading?: boolean) =>
    postForScreen<StoreTotals>(DEFAULT_API.POST_STORE_USER_STATISTICS_SCREEN, filter, isShowLoading),
  getStoreDataLine: (filter: DataScreenFilter, isShowLoading?: boolean) =>
    postForScreen<StoreTrend>(DEFAULT_API.POST_STORE_USER_DATA_SCREEN, filter, isShowLoading),
  getCustomerData: (filter: DataScreenFilter, isShowLoading?: boolean) =>
    postForScreen<StockTotals>(DEFAULT_API.POST_CUSTOMER_ECHART_DATA_SCREEN, filter, isShowLoading),

  getClientUserNum: (filter: DataScreenFilter, isShowLoading?: boolean) =>
    postForScreen<ClientUserData>(DEFAULT_API.POST_CLIENT_CUSTOMER_DATA_SCREEN, filter, isShowLoading),
  getClientVideoNum: (filter: DataScreenFilter, isShowLoading?: boolean) =>
    postForScreen<ClientVideoData>(DEFAULT_API.POST_CLIENT_VIDEO_DATA_SCREEN, filter, isShowLoading),
  getClientSurveyNewData: (filter: DataScreenFilter, isShowLoading?: boolean) =>
    postForScreen<ClientNewData>(DEFAULT_API.POST_CLIENT_SURVEY_NEW_DATA_SCREEN, filter, isShowLoading),
  getClientSurveyActiveData: (filter: DataScreenFilter, isShowLoading?: boolean) =>
    postForScreen<ClientActiveData>(DEFAULT_API.POST_CLIENT_SURVEY_ACTIVE_DATA_SCREEN, filter, isShowLoading),

  getCityList: (isShowLoading = true) =>
    request<CitySection[]>({
      url: DEFAULT_API.GET_CITY_LIST_FILTER_DATA_SCREEN,
      baseUrl: config.getDomain()?.commonApi,
      isShowLoading,
    }),
  getCityInfoByLocation: ({ longitude, latitude }: { longitude: number; latitude: number }) =>
    request<{ cityName?: string }>({
      url: path(DEFAULT_API.GET_CITY_NAME_BY_LA_LO, { longitude, latitude }),
    }),

  /** A page of the table of one data type. */
  getDataDetail: (query: DetailQuery, type: DataType, isShowLoading?: boolean) =>
    postForScreen<PagedListReply<DetailRow>>(
      detailPaths[type] ?? DEFAULT_API.POST_HOUSE_DATA_DETAIL_SCREEN,
      query,
      isShowLoading,
    ),
};
