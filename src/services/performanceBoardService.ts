import { DEFAULT_API } from '@/core/api';
import { config } from '@/core/config';
import { post, request } from '@/core/http/request';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { BoardPeriod } from './dataBoardCards';

export interface ScopeQuery {
  /** Days of a range; empty for the periods that the platform works out itself. */
  startTime: string;
  endTime: string;
  timeType: BoardPeriod;
  page: number;
  size: number;
  orderBy: '';
}

/** In 万元, as all amounts of these boards. */
interface Amount {
  totalPrice?: number;
}

export type GmvKind = 'tradeGmvHouse' | 'newGmvHouse' | 'newHouseExternalChannelGMV' | 'rentGmvHouse';
export type GmvReply = Partial<Record<'summaryGmv' | GmvKind, Amount>>;

export type CommissionKind = 'trade' | 'newHouse' | 'rent';
export type CommissionReply = Partial<Record<'summary' | CommissionKind, Amount>>;

export interface ChartPoint {
  /** The area. */
  id: string;
  name: string;
  type: 'commission' | 'goal';
  value: number;
}

export interface AreaRank {
  id: string;
  name: string;
  commissionStr?: string;
}

/** Points of the chart and places of the ranking, for the whole performance and for each business. */
export interface ColumnReply {
  summaryList?: ChartPoint[];
  summaryRankList?: AreaRank[];
  tradeList?: ChartPoint[];
  tradeRankList?: AreaRank[];
  newList?: ChartPoint[];
  newRankList?: AreaRank[];
  rentList?: ChartPoint[];
  rentRankList?: AreaRank[];
}

/** How stores and staff of an area have changed. */
export interface AreaScale {
  businessDistrictId: string;
  businessDistrictName: string;
  countStore?: number;
  countAddStore?: number;
  countUser?: number;
  countAddUser?: number;
  countLeaveUser?: number;
  countGrownUser?: number;
}

interface AreaPage {
  records?: AreaScale[];
  pages: number;
  current: number;
}

export interface ScaleReport {
  allCountStore?: number;
  allCountAddStore?: number;
  offCountStore?: number;
  /** Changes against the same period before and the previous one; "true" marks a fall, "-" that there is none. */
  ratePeriodT?: string;
  ratePeriodTUp?: string;
  ratePeriodH?: string;
  ratePeriodHUp?: string;
  storesGroup?: number[];
  allCountUser?: number;
  allCountAddUser?: number;
  allCountLeaveUser?: number;
  allCountGrownUser?: number;
  usersGroup?: number[];
  storeAndUserDetailedResponseVOS?: AreaPage;
}

/** A community or project with the deals of the period. */
export interface HotPlace {
  id: string;
  name: string;
  districtName?: string;
  photoId?: string;
  dealCount?: number;
}

const postForChart = <Reply>(url: string, params: ScopeQuery) =>
  request<Reply>({ url, method: 'POST', params, baseUrl: config.getDomain()?.commonApi, isShowLoading: true });

export const performanceBoardApi = {
  getCommissionAreaChart: (query: ScopeQuery) =>
    postForChart<CommissionReply>(DEFAULT_API.POST_COMMISSION_AREA_CHART, query),
  getGmvCommissionAreaChart: (query: ScopeQuery) =>
    postForChart<GmvReply>(DEFAULT_API.POST_GMV_COMMISSION_AREA_CHART, query),
  getCommissionColumnChart: (query: ScopeQuery) =>
    postForChart<ColumnReply>(DEFAULT_API.POST_COMMISSION_COLUMN_CHART, query),

  getStoreAndUserReport: (query: ScopeQuery) => post<ScaleReport>(DEFAULT_API.GET_STORE_ADN_USERREPORT, query),

  /** The areas of that report alone, as a list that pages. */
  async getAreas(query: ScopeQuery): Promise<PagedListReply<AreaScale>> {
    const areas = (await performanceBoardApi.getStoreAndUserReport(query))?.storeAndUserDetailedResponseVOS;
    return { data: areas?.records, totalPages: areas?.pages, page: areas?.current };
  },

  getTradeHotHouseTop: (query: ScopeQuery) => post<HotPlace[]>(DEFAULT_API.GET_TRADE_HOTHOUSETOP, query),
  getNewHotHouseTop: (query: ScopeQuery) => post<HotPlace[]>(DEFAULT_API.GET_NEW_HOTHOUSETOP, query),
};
