import { DEFAULT_API, path } from '@/core/api';
import { read, request } from '@/core/http/request';

/** Whether somebody has proved who he is: not yet, under review, certified, refused. */
type RealNameStatus = 0 | 1 | 2 | 3;

export interface PersonRecord {
  id: string;
  status: RealNameStatus;
  userName: string;
}

/** Somebody else's card. */
export interface UserCardInfo {
  userName: string;
  phone: string;
}

/** How somebody's work is summed up: 1 by a cloud score, 2 by his store, 3 not at all. */
export type UserType = 1 | 2 | 3;

/** The cloud score of an agent; somebody without one has an empty record. */
export interface CloudScore {
  totalScore?: number;
  /** By dimension, in the order of the radar. */
  nums?: number[];
  /** How many agents of his city have less, in per cent. */
  beatPercent?: number;
  expectedImproveScore?: number;
  /** The dimension to work on. */
  studyCategory?: string;
  /** Since last month. */
  hbDeclineScore?: number;
  /** The dimension that has changed most. */
  changeCategory?: string;
}

/** What the signed-in user looks after, and what he has done this month. A count that is null is none of his. */
export interface MyCounts {
  customerQty: number | null;
  houseQty: number | null;
  bargainQty: number | null;
  surveyVrQty: number | null;
  newHouseReportQty: number | null;
  newHouseTakeLookQty: number | null;
  newHouseSubscribeQty: number | null;
}

/** Where most was sold or shown, the first before the others. */
export interface HouseTopList {
  storeName: string;
  storeAddress: string;
  hotHouseDetailVOS: { name: string; num: number }[];
}

export const personalCenterApi = {
  getUserDetailCardInfo: (userId: string) =>
    request<UserCardInfo>({ url: path(DEFAULT_API.GET_USER_DETAIL_CARD_INFO, userId) }),
  getPersonDetail: (userId: string) =>
    request<PersonRecord | null>({ url: path(DEFAULT_API.GET_PERSON_DETAIL, userId) }),

  getBrokerHomePagePermission: (userId: string) =>
    request<{ userType?: UserType } | null>({ url: path(DEFAULT_API.GET_BROKER_HOME_PAGE_PERMISSION, userId) }),

  getAgentScore: (userId: string, isShowLoading = false) =>
    request<CloudScore | null>({ url: path(DEFAULT_API.GET_AGENT_SCORE, userId), isShowLoading }),

  getSomeMyData: () => request<MyCounts>({ url: DEFAULT_API.GET_SOME_MY_DATA }),

  postSignNumTop: (params: { houseType: 1; agentId: string }, isShowLoading = false) =>
    read<HouseTopList>(DEFAULT_API.POST_SIGN_NUM_TOP, params, { isShowLoading }),
};
