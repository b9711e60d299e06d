import { BFF_API, DEFAULT_API, path } from '@/core/api';
import { config } from '@/core/config';
import { post, read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

/** Whether somebody has proved who he is: not yet, under review, certified, refused. */
type RealNameStatus = 0 | 1 | 2 | 3;

export interface PersonRecord {
  id: string;
  status: RealNameStatus;
  userName: string;
  identityNum?: string;
  /** The addresses of both sides of the identity card. */
  identityFront?: string;
  identityBack?: string;
  onePhotoId?: string;
  photoId?: string;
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

/** The profile as its owner has edited it. */
export interface PersonalInfo {
  id: string;
  /** The name of the account. */
  itCode: string;
  name: string;
  cellPhone: string;
  /** 1: the identity card. */
  certificateType: 1;
  certificateNumber: string;
  /** Of the upright portrait, and of the square one. */
  photoId: string;
  onePhotoId: string;
}

/** Where the user's earnings go. */
export interface BoundAccount {
  id: string;
  /** 1: Alipay. */
  type: number;
  nickName?: string;
}

export const personalCenterApi = {
  getUserDetailCardInfo: (userId: string) =>
    request<UserCardInfo>({ url: path(DEFAULT_API.GET_USER_DETAIL_CARD_INFO, userId) }),
  getPersonDetail: (userId: string) =>
    request<PersonRecord | null>({ url: path(DEFAULT_API.GET_PERSON_DETAIL, userId) }),

  savePersonalInfo: (params: PersonalInfo) => post(DEFAULT_API.SAVE_PERSONAL_INFO, params, { isShowLoading: true }),

  /** What the user has proved about himself. */
  getMyUserAuthenticate: () => request<{ key: string }[]>({ url: DEFAULT_API.GET_MY_USER_AUTHENTICATE }),

  /** How many companies of the user are still to be certified; -1 when all are, 0 when he has none. */
  getCompanyCertIcon: () =>
    request<number>({ url: BFF_API.GET_COMPANY_CERTICON, baseUrl: config.getDomain()?.BFF_API }),

  /** Makes the user a talent of his store. */
  agentChangeSage: (isShowLoading = false) => post(DEFAULT_API.AGENT_CHANGE_SAGE, {}, { isShowLoading }),

  /** The picture of the code that tells about the user's store. */
  getStoreQrcode: () => request<{ qrCodeUrl: string }>({ url: DEFAULT_API.GET_STORE_QRCODE }),

  getBrokerHomePagePermission: (userId: string) =>
    request<{ userType?: UserType } | null>({ url: path(DEFAULT_API.GET_BROKER_HOME_PAGE_PERMISSION, userId) }),

  getAgentScore: (userId: string, isShowLoading = false) =>
    request<CloudScore | null>({ url: path(DEFAULT_API.GET_AGENT_SCORE, userId), isShowLoading }),

  getSomeMyData: () => request<MyCounts>({ url: DEFAULT_API.GET_SOME_MY_DATA }),

  postSignNumTop: (params: { houseType: 1; agentId: string }, isShowLoading = false) =>
    read<HouseTopList>(DEFAULT_API.POST_SIGN_NUM_TOP, params, { isShowLoading }),

  getBindAccountList: (params: PagedListRequest) =>
    read<PagedListReply<BoundAccount>>(DEFAULT_API.GET_BIND_ACCOUNT_LIST, params),
  /** `status` 2 takes the account away. */
  unBindAccount: (params: { status: 2; id: string }) => post(DEFAULT_API.UNBIND_ACCOUNT, params),
};
