import type { PagedListRequest } from '@/core/paging/pageLoader';

/** By what figures are shown: 2 agents, 3 groups of a store, 4 stores; 1 is the user himself. */
export interface RoleLevelEntry {
  queryType: number;
  tabName: string;
}

/** 1 today, 2 this week, 3 this month, 0 the days that are named. */
type TimeType = 0 | 1 | 2 | 3;

export interface PerformanceQuery extends PagedListRequest {
  /** 1 the smallest first, 2 the greatest. */
  orderType: 1 | 2;
  orderField: keyof PerformanceFigures;
  /** 1 agents, 2 groups, 3 stores. */
  searchType: 1 | 2 | 3;
  timeType: TimeType;
  beginDate: string;
  endDate: string;
}

/** In 万元; `trade` is second-hand, `xf` new homes. */
export interface PerformanceFigures {
  commission: number;
  gmv: number;
  tradeCommission: number;
  tradeGmv: number;
  rentCommission: number;
  rentGmv: number;
  xfCommission: number;
  xfGmv: number;
}

/** Named by the level that was asked for. */
export interface PerformanceRow extends PerformanceFigures {
  userName?: string;
  groupName?: string;
  storeName?: string;
}

export interface TripQuery extends PagedListRequest {
  /** The field to sort by, and how: 1 the smallest first, 2 the greatest. */
  col: string;
  sc: 1 | 2;
  queryType: number;
  timeType: TimeType;
  startTime?: string;
  endTime?: string;
}

export interface NewHomeTripQuery {
  /** The level, counted from agents as 0. */
  queryType: number;
  sortItemVOList: { filed: number; type: number }[];
  startDate: string;
  endDate: string;
}

export type NewHomeTripPageQuery = NewHomeTripQuery & Pick<TripQuery, 'col' | 'sc' | 'page' | 'size'>;

export interface HouseTrips {
  addCount: number;
  customer: number;
  take: number;
  signContract: number;
  maintain: number;
  delegate: number;
  keyCount: number;
  survey: number;
  vip: number;
  telFollow: number;
}

export interface CustomerTrips {
  addCount: number;
  follow: number;
  take: number;
}

export interface NewHomeTrips {
  totalReportNum: number;
  totalTakeLookNum: number;
  totalSubscribeNum: number;
}

interface Named {
  /** Of an agent `userName`, else `groupName`, also that of a store. */
  info: { userName?: string; groupName?: string };
}

export type HouseTripRow = HouseTrips & Named;
export type CustomerTripRow = CustomerTrips & Named;

export interface NewHomeTripRow {
  username?: string;
  groupName?: string;
  storeName?: string;
  reportNum: number;
  takeLookNum: number;
  subscribeNum: number;
}
