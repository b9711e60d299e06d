import { path } from '@/core/api/path';
import { postersBffPaths, postersPaths } from '@/core/api/postersPaths';
import { config } from '@/core/config';
import { read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

/** What a background is for: 0 one house, 1 a deal, 2 several houses. */
export interface PosterBackgroundRequest {
  subject: string;
  isValid: boolean;
  type: 0 | 1 | 2;
  version: number;
  /** 1 for sale, 2 for rent, 3 a project. */
  houseType?: 1 | 2 | 3;
}

export interface PosterBackground {
  imageUrl: string;
  /** Goes on below the picture. */
  posterBgColor?: string;
  /** On the posters of deals: of the day, and of all other lines. */
  dateColor?: string;
  textColor?: string;
}

/** Who gets a share of a deal. */
export interface CommissionSplitEntry {
  /** 2 looks after the house. */
  role: number;
  userName: string;
  storeName?: string;
  brandLogo?: string;
}

export const posterApi = {
  getPosterBackground: (params: PosterBackgroundRequest) =>
    read<{ data?: PosterBackground[] }>(postersPaths.POST_POSTER_BACKGROUND_IMAGE, params),
  contractPerformanceDetails: (id: string, isShowLoading = false) =>
    request<CommissionSplitEntry[]>({ url: path(postersPaths.GET_CONTRACTCOMMISSIONINFO, { id }), isShowLoading }),
};

/** A poster that the network has published. */
export interface MaterialItem {
  id: string;
  imageUrl: string;
}

/** A solar term or a festival. */
export interface CalendarEntry {
  id: string;
  name?: string;
  /** "2024-04-04" */
  calendarDate?: string;
  /** "星期四" */
  week?: string;
  /** Days until then. */
  dayCont: number;
  imageUrl?: string;
}

/** 1 festivals, 2 solar terms. */
export type CalendarType = 1 | 2;

export const materialApi = {
  /** Of a section, from 1, or for a day. */
  materialList: (params: PagedListRequest & { type?: number; isDelete?: 0; calendarTime?: string }) =>
    read<PagedListReply<MaterialItem>>(postersPaths.POST_MATERIAL_LIST, params),
  /** The words that go with it. */
  materialMark: (id: string) => request<string | null>({ url: path(postersPaths.GET_MATERIAL_MARK, { id }) }),
  postCalendarList: (params: PagedListRequest & { type: CalendarType }) =>
    read<PagedListReply<CalendarEntry>>(postersPaths.POST_MATERIAL_CALENDARLIST, params),
};

/** Somebody who came through an agent's poster. */
export interface LuckyCharmLogRow {
  avatar?: string;
  nickname?: string;
  houseName?: string;
  mobile?: string;
  viewDate?: string;
}

type LuckyCharmRequest = PagedListRequest & { agentId: string };

const onBff = () => ({ baseUrl: config.getDomain()?.BFF_API });

export const luckyCharmApi = {
  getLuckyCharmInviteUserNums: (params: LuckyCharmRequest) =>
    read<{ num?: number }>(postersBffPaths.GET_LUCKY_CHARM_INVITE_USER_NUMS, params, onBff()),
  getLuckyCharmLog: (params: LuckyCharmRequest) =>
    read<PagedListReply<LuckyCharmLogRow>>(postersBffPaths.GET_LUCKY_CHARM_LOG, params, onBff()),
};
