import type { PagedListRequest } from '@/core/paging/pageLoader';

type DayFigure = 'video' | 'play' | 'comment' | 'fans' | 'content' | 'stars' | 'share' | 'visit';

/** What an account at Douyin has won on its latest day, or in so many days. */
export type AccountTrend = Record<DayFigure, number> & {
  /** The latest day, as YYYY-MM-DD. */
  date: string;
} & {
  /** Of the latest day alone: more than on the day before (1), fewer (-1), or as many (0). */
  [Figure in DayFigure as `${Figure}Trend`]?: number;
};

export interface AccountTrendQuery {
  id: string;
  /** 1 for the latest day, else a number of days. */
  dateType: number;
}

export const FANS_CHART = { increment: 1, total: 2 } as const;
export type FansChartKind = (typeof FANS_CHART)[keyof typeof FANS_CHART];

export interface FansChart {
  /** Days as YYYY-MM-DD. */
  xvalue: string[];
  yvalue: number[];
}

/** So many fans for one answer. */
export interface FansShare {
  item: string;
  value: number;
}

/** Who the fans of an account are; without any list while they are too few to tell. */
export interface FansPortrait {
  /** 1 men, 2 women. */
  genderDistributions?: FansShare[];
  ageDistributions?: FansShare[];
  interestDistributions?: FansShare[];
  geographicalDistributions?: FansShare[];
  allFansNum?: number;
}

export interface AgentVideosQuery extends PagedListRequest {
  /** Of an agent or a store. */
  name?: string;
  /** 0, 1 and 2 stand for 7, 15 and 30 days. */
  type: number;
}

interface VideoTotals {
  storeName: string;
  videoNum: number;
  fansNum: number;
  zanNum: number;
  /** Accounts at Douyin and at Kuaishou. */
  dyNum: number;
  ksNum: number;
}

/** What an agent has done with short videos. */
export interface AgentVideos extends VideoTotals {
  id: string;
  username: string;
}

export interface StoreVideos extends VideoTotals {
  id: string;
  userNum: number;
}
