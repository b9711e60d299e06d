import { DEFAULT_API, path } from '@/core/api';
import { post, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

/** What a talent has done and brought in this month. */
export interface TalentFigures {
  customerCount?: number;
  /** In hours. */
  liveTime?: number;
  followCount?: number;
  signingCount?: number;
}

/** An agent, or a talent, who brings customers in through live streams. */
export interface DirectoryMember extends TalentFigures {
  id: string;
  /** By which the chat knows him. */
  publicId?: string;
  name?: string;
  cellPhone?: string;
  userCode?: string;
  onePhotoId?: string;
  photoId?: string;
  superiorDepartment?: string;
  tags?: string[];
  /** Hold 抖音, 快手 or 线下. */
  channelNames?: string | string[];
  tradeDealCount?: number;
  rentDealCount?: number;
  recentTakeLookCount?: number;
  areaName?: string;
  tradeName?: string;
}

export interface DirectoryRequest extends PagedListRequest {
  /** 1 talents, 2 agents. */
  roleType: number;
  roleCode: number;
  /** A name or a number. */
  keyword: string;
}

/** One result of a talent beside what is expected of him. */
export interface TalentResult {
  reportType: number;
  maxValue: number;
  realValue: number;
  standardValue: number;
}

export interface TalentInfo extends TalentFigures {
  userId: string;
  publicId?: string;
  masterName?: string;
  /** 1 of the platform, 2 of a brand, any other of a store. */
  masterType?: number;
  onePhotoId?: string;
  onePhotoUrl?: string;
  fourPhotoUrl?: string;
  areaName?: string;
  tradeName?: string;
  channelNames?: string | string[];
  cellPhone?: string;
  reportData?: TalentResult[];
}

export const directoryApi = {
  getDataList: (params: DirectoryRequest) =>
    post<PagedListReply<DirectoryMember>>(DEFAULT_API.GET_USER_LIST_BY_AGENT_OR_TALENT, params),
  getTalentInfo: (userId: string) =>
    request<TalentInfo | null>({ url: path(DEFAULT_API.GET_USER_MEMBER_DAREN, userId) }),
};
