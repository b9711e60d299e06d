/*
 * Fetches the rankings of stores and of agents, both by POST with the same parameters and from the
 * `commonApi` host.
 */
import { DEFAULT_API } from '@/core/api';
import { config } from '@/core/config';
import { request } from '@/core/http/request';

export interface RankingRequest {
  cityCode: string;
  /** How many rows. */
  num: number;
  startTime?: string;
  endTime?: string;
}

export interface RankingRow {
  /** Of an agent, as his portrait is. */
  userName?: string;
  onePhotoId?: string;
  storeName?: string;
  cityAreaName?: string;
  totalAc: number;
  /** The amount as it is shown. */
  totalAcDesc: string;
}

/**
 * Read at each call and not once on loading, so a request uses the domain configured at that
 * moment.
 */
const baseUrl = () => config.getDomain()?.commonApi;

export const rankingApi = {
  getStoreRankingList: (params: RankingRequest) =>
    request<Omit<RankingRow, 'userName' | 'onePhotoId'>[]>({
      url: DEFAULT_API.GET_RANKING_STORE_LIST,
      method: 'POST',
      baseUrl: baseUrl(),
      params,
    }),

  // Unlike the store list, this one opts out of the duplicate guard.
  getAgentRankingList: (params: RankingRequest) =>
    request<RankingRow[]>({
      url: DEFAULT_API.GET_RANKING_AGENT_LIST,
      method: 'POST',
      baseUrl: baseUrl(),
      params,
      isNotCheckRequest: true,
    }),
};
