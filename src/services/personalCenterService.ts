import { BFF_API, DEFAULT_API, path } from '@/core/api';
import type { cloudScoreAnalysis } from '@/core/cloudScore';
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
  phone?: string;
  onePhotoId?: string;
  photoId?: string;
  userCode?: string;
  /** False while the account is sealed. */
  isValid?: boolean;
  /** 0 has not begun yet, 1 works here, 2 has left. */
  status?: number;
  roleName?: string;
  /** 1 for somebody of a department, 2 for somebody of a store. */
  roleType?: number;
  /** The store alone. */
  storeGroupRole?: string;
  orgnzInfoVO?: { storeGroupInfo?: { ogzGroupName?: string } };
  /** Every post that he holds. */
  departmentList?: string[];
  /** Of the licence to practise; `status` 3 has one. */
  qualification?: { status: number };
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
  customerQty?: number;
  houseQty?: number;
  bargainQty?: number;
  surveyVrQty?: number;
  newHouseReportQty?: number;
  newHouseTakeLookQty?: number;
  newHouseSubscribeQty?: number;
}

/** Where most was sold or shown, the first before the others. */
export interface HouseTopList {
  storeName: string;
  storeAddress: string;
  /** Where the store lies; somebody without one has none. */
  latitude?: number;
  longitude?: number;
  hotHouseDetailVOS: { name: string; num?: number }[];
}

/** One dimension of the cloud score; beside these fields stand its items, each with a score and a change. */
export interface ScoreDimensionInfo {
  max?: number;
  totalSocre?: number;
  comments?: string;
  /** Against the month before. */
  hbDeclineScore?: number;
  [item: string]: number | string | null | undefined;
}

export type AgentScoreInfoRecord = Partial<Record<(typeof cloudScoreAnalysis)[number]['field'], ScoreDimensionInfo>>;

/** What an agent looks after in a district. */
export interface DistrictRecord {
  districtId: string;
  districtName: string;
  /** Of houses in total; then for sale, to let, and in new projects. */
  num?: number;
  two?: number;
  lease?: number;
  xin?: number;
}

/** 1 "二手", 2 "新房", 3 "租赁" */
export type HouseTopType = 1 | 2 | 3;

export interface TakeLookTopQuery {
  houseType: 1 | 2;
  /** 1 by community, 2 by trade area */
  searchScope: 1 | 2;
  agentId: string;
  /** 1 the last 7 days, 2 the last month */
  timeType: 1 | 2;
}

type TopRows = Pick<HouseTopList, 'hotHouseDetailVOS'>;

/** An agent's take-looks of the last month. */
export interface LookStatistics {
  two: number;
  lease: number;
  xin: number;
}

/** An agent's notes on houses and on customers, one entry for each day. */
export interface FollowUpTrend {
  xAxis: string[];
  houseValues: number[];
  customerValues: number[];
}

export interface DyLibraryQuery extends PagedListRequest {
  douyinUserId: string;
  cityCode: string;
}

/** A video that the user has at Douyin. */
export interface DyLibraryVideo {
  id: string;
  /** Names it where `id` is missing. */
  attachId?: string;
  /** Address of the cover; it may bear either of the names below as well. */
  thumb?: string;
  videoThumbUrl?: string;
  videoThumb?: string;
  /** In seconds. */
  duration?: number;
  /** Of its streaming version, which is played first. */
  m3u8Url?: string;
  videoUrl?: string;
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

/** The code by which others add the user in WeChat, and whether his card shows it. */
export interface WeChatCode {
  id: string;
  isShow: 0 | 1;
  /** Address of its picture; empty without one. */
  weChatUrl: string;
}

/** Where the user's earnings go. */
export interface BoundAccount {
  id: string;
  /** 1: Alipay. */
  type: number;
  nickName?: string;
}

/** A part of the organisation. */
export interface OrgLevelNode {
  mainId: string;
  name: string;
  /** Has people and no further levels. */
  isLeaf: boolean;
}

/** A colleague in his part of the organisation. */
export interface OrgMember {
  id: string;
  publicId?: string;
  userName: string;
  phone?: string;
  onePhotoId?: string;
  photoId?: string;
  onePhotoUrl?: string;
  photoUrl?: string;
  /** Where `certification` is true he has the licence to practise. */
  qualificationVo?: { certification: boolean };
  roleName?: string;
  /** What he is in this part; at present he may work in another role. */
  structureRole?: string;
  /** 0 has not begun yet, 1 works here, others have left. */
  status: number;
}

/** A region, a store or a group, with whoever leads it. */
export interface AddressBookUnit {
  id: string;
  /** Of a region. */
  regionName?: string;
  /** Of a store or a group. */
  name?: string;
  userCount?: number;
  userId?: string;
  userName?: string;
  /** "010" leads a region. */
  roleCode?: string;
  photoUrl?: string;
  onePhotoId?: string;
  photoId?: string;
  publicId?: string;
  cellPhone?: string;
}

export const personalCenterApi = {
  getUserDetailCardInfo: (userId: string) =>
    request<UserCardInfo>({ url: path(DEFAULT_API.GET_USER_DETAIL_CARD_INFO, userId) }),
  getPersonDetail: (userId: string) =>
    request<PersonRecord | null>({ url: path(DEFAULT_API.GET_PERSON_DETAIL, userId) }).then(
      (person) => person && { ...person, status: Number(person.status ?? 0) as RealNameStatus },
    ),

  savePersonalInfo: (params: PersonalInfo) => post(DEFAULT_API.SAVE_PERSONAL_INFO, params, { isShowLoading: true }),

  saveWechatInfo: (params: WeChatCode) => post(DEFAULT_API.SAVE_WECHAT_INFO, params, { isShowLoading: true }),

  /** The number by which Douyin knows the user. */
  bindDyAccount: (params: { douyinUserId: string }, isShowLoading = false) =>
    post(DEFAULT_API.BIND_DY_ACCOUNT, params, { isShowLoading }),
  myDyVideoList: (params: DyLibraryQuery) => read<PagedListReply<DyLibraryVideo>>(DEFAULT_API.MY_DY_VIDEO_LIST, params),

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
    request<{ userType?: UserType } | null>({ url: path(DEFAULT_API.GET_BROKER_HOME_PAGE_PERMISSION, userId) }).then(
      (permission) => permission && { userType: Number(permission.userType ?? 3) as UserType },
    ),

  getAgentScore: (userId: string, isShowLoading = false) =>
    request<CloudScore | null>({ url: path(DEFAULT_API.GET_AGENT_SCORE, userId), isShowLoading }),

  /** What his score consists of. */
  getAgentScoreInfo: (userId: string, isShowLoading = false) =>
    request<AgentScoreInfoRecord | null>({ url: path(DEFAULT_API.GET_AGENT_SCORE_INFO, userId), isShowLoading }),

  /** The districts where he looks after most. */
  getAgentTopDistrict: (userId: string, isShowLoading = false) =>
    request<DistrictRecord[] | null>({ url: path(DEFAULT_API.GET_AGENT_TOP_DISTRICT, userId), isShowLoading }),
  /** The same by the trade areas of one district. */
  getAgentTopTradeArea: (
    params: { houseType: HouseTopType; agentId: string; districtId: string },
    isShowLoading = false,
  ) => read<TopRows>(DEFAULT_API.POST_AGENT_TRADE_AREA_TOP, params, { isShowLoading }),
  /** Where he shows most. */
  postTackLookTop: (params: TakeLookTopQuery, isShowLoading = false) =>
    read<TopRows | null>(DEFAULT_API.POST_TACK_LOOK_TOP, params, { isShowLoading }),
  getAgentLookStatistics: (userId: string) =>
    request<LookStatistics>({ url: path(DEFAULT_API.GET_AGENT_LOOK_STATISTICS, userId) }),
  getAgentFollowUps: (userId: string) =>
    request<FollowUpTrend>({ url: path(DEFAULT_API.GET_AGENT_FOLLOW_UPS, userId) }),

  getSomeMyData: () => request<MyCounts>({ url: DEFAULT_API.GET_SOME_MY_DATA }),

  postSignNumTop: (params: { houseType: HouseTopType; agentId: string }, isShowLoading = false) =>
    read<HouseTopList>(DEFAULT_API.POST_SIGN_NUM_TOP, params, { isShowLoading }),

  getBindAccountList: (params: PagedListRequest) =>
    read<PagedListReply<BoundAccount>>(DEFAULT_API.GET_BIND_ACCOUNT_LIST, params),
  /** `status` 2 takes the account away. */
  unBindAccount: (params: { status: 2; id: string }) => post(DEFAULT_API.UNBIND_ACCOUNT, params),

  getOrganizationalStructureLevel: (params: PagedListRequest & { parentId: string }) =>
    read<PagedListReply<OrgLevelNode>>(DEFAULT_API.ORGANIZATIONAL_STRUCTURE_LEVEL, params),
  /** `storeId` is the id of any part without further levels. */
  getOrganizationalStructureUsers: (params: PagedListRequest & { storeId: string }) =>
    read<PagedListReply<OrgMember>>(DEFAULT_API.ORGANIZATIONAL_STRUCTURE_USERS, params),

  storeAddressList: (params: PagedListRequest & { storeName: string | null; regionId: string }) =>
    read<PagedListReply<AddressBookUnit>>(DEFAULT_API.STORE_ADDRESS_LIST, params),
  storeGroupAddressList: (params: PagedListRequest & { storeId: string }) =>
    read<PagedListReply<AddressBookUnit>>(DEFAULT_API.STORE_GROUP_ADDRESS_LIST, params),
};
