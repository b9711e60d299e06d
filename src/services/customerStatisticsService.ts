import { DEFAULT_API, path } from '@/core/api';
import { read, request } from '@/core/http/request';

/** Five items, each up to 5, with what they come from. */
export interface CustomerScore {
  totalScore: number;
  takeLookActiveScore: number;
  takeLookActiveText: string;
  takeLookNumScore: number;
  takeLookNumText: string;
  cactiveScore: number;
  cactiveText: string;
  willingScore: number;
  willingText: string;
  informationScore: number;
  informationText: string;
}

/** Names and their figures, in the same order. */
export interface Distribution {
  nameList: string[];
  seriesData: number[];
}

export interface ViewingMonth {
  count: number;
  /** The difference to the month before. */
  compareLastMonth: number;
  month: string;
}

/** What is absent of these replies counts as empty. */
type Figures = Partial<Distribution>;

export interface ViewingStatistics {
  /** Both are absent when nothing was shown in the period. */
  highestLookHouseInfo?: ViewingMonth;
  lowestLookHouseInfo?: ViewingMonth;
  chartData?: Figures;
  desc?: string;
}

/** Shares in per cent. */
export interface ViewingDetails {
  tradeCharts?: Figures;
  estateCharts?: Figures;
  buildingsCharts?: Figures;
  priceCharts?: Figures;
  desc?: string;
}

/** The user's own customers of a period. */
export interface ChannelStatistics {
  customerCount: number;
  lookCount: number;
  dealCount: number;
  /** Customers by the channel they came through. */
  chartData?: Figures;
  desc?: string;
}

/** 1 the last year, 2 the last half year. */
export type StatisticsPeriod = 1 | 2;

/** Figures about one customer, and about all of the user's. */
export const customerStatisticsApi = {
  getCustomerScore: (customerId: string) =>
    request<CustomerScore | null>({ url: path(DEFAULT_API.GET_CUSTOM_SCORE, customerId) }),
  getHouseViewStatistics: (params: { customId: string; timeType: StatisticsPeriod }) =>
    read<ViewingStatistics | null>(DEFAULT_API.POST_CUSTOM_STATISTICS_LOOK_HOUSE_REPORT, params),
  getHouseViewDetails: (params: { customId: string; timeType: StatisticsPeriod }) =>
    read<ViewingDetails | null>(DEFAULT_API.POST_CUSTOM_STATISTICS_LOOK_HOUSE_DETAIL, params),
  getSourceChannelStatistics: (params: { timeType: StatisticsPeriod }) =>
    read<ChannelStatistics | null>(DEFAULT_API.POST_CUSTOM_STATISTICS_CHANNEL_REPORT, params),
};
