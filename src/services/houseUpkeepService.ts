import { DEFAULT_API, path } from '@/core/api';
import type { ScoreAverageName, ScoreGroupName, ScoreItemName } from '@/core/houseScore';
import { post, read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import { houseKindCodes } from './houseKindCodes';

type BusinessType = 0 | 1;

/** Owner and facts of a house, as their form takes them. */
export interface HouseBaseDetail {
  name?: string;
  phoneNumber?: string;
  weChartId?: string;
  /** "-" means none. */
  telePhoneNumber?: string;
  rooms?: number | string;
  parlor?: number | string;
  bathroom?: number | string;
  kitchen?: number | string;
  orientations?: string | number[];
  area?: number | string;
  salePrice?: number | string;
  minimumPrice?: number | string;
  inspectType?: number;
  propertyOwnerName?: string;
  otherContactName?: string | null;
  otherContactTel?: string | null;
  otherContactRelation?: number | null;
  houseTypeImgUrl?: string | null;
  locationEstateId?: string;
  surveyType?: number;
  isHasHouseTypeUrl?: boolean;
}

export interface ScoreItem {
  score: number;
  maxScore: number;
}

/** One of the groups a house is rated by. */
export type ScoreGroup = {
  /** What it adds to the score of the house, 25 at most. */
  totalPercentScore?: number;
  /** Of 100. */
  totalScore?: number;
} & { [item in ScoreItemName]?: ScoreItem };

/** The groups, and what similar houses have in them. */
export type HouseScore = { [group in ScoreGroupName]?: ScoreGroup } & { [average in ScoreAverageName]?: number } & {
  /** "优秀" and so on. */
  text?: string;
};

/** How a house is offered on an outside portal. */
export interface HouseSyncRecord {
  logo?: string;
  platformName: string;
  platformType: number;
  /** 0 succeeded. */
  queryStatus?: number;
  queryStatusStr?: string;
  lastSyncTime?: string;
  lastQueryTime?: string;
  thirdHouseStatus?: string;
}

export interface HouseTag {
  id: string;
  title: string;
  isTagAble: boolean;
  ableTypeCondList?: { isTagAble: boolean; typeName: string }[];
}

export interface ProblemFeedback {
  houseId: string;
  houseType: BusinessType;
  estateId?: string;
  correctionType: number;
  /** Of the floor plan that is wrong, where one was chosen. */
  houseImageId: string | null;
  /** Of the one picture. */
  attachment: string | null;
  feedback: string;
}

export interface TipOff {
  caseTypeList: number[];
  caseText: string;
  houseId: string;
  uploadFileList: string[];
}

export interface HouseDoor {
  estateId: string;
  buildingCell: string;
  buildingNumberId: string;
  floor: string | number;
  doorplate: string;
  locationId: string;
}

const pathOf = (constant: string, isForSale: boolean, ...ids: string[]) =>
  path(constant, houseKindCodes(isForSale).searchKind, ...ids);

/** What keeps a house's record right and brings it before people. The last flag shows the loading toast. */
export const houseUpkeepRequests = {
  getHouseBaseDetail: (houseId: string, isForSale: boolean, isShowLoading = false) =>
    request<HouseBaseDetail>({ url: pathOf(DEFAULT_API.HOUSE_BASE_DETAIL, isForSale, houseId), isShowLoading }),
  /** The house's id is `hid` for a sale and `rid` for a rent. */
  saveHouseBaseDetail: (
    params: HouseBaseDetail & ({ hid: string } | { rid: string }),
    isForSale: boolean,
    isShowLoading = false,
  ) => post<void>(pathOf(DEFAULT_API.HOUSE_BASE_SAVE, isForSale), params, { isShowLoading }),
  /** Whether a house can be entered there; type 0 names the one that stands there already. */
  validByLocation: (params: HouseDoor, isForSale: boolean) =>
    read<{ isValid: boolean; type?: number; houseCode?: string }>(
      pathOf(DEFAULT_API.HOUSE_LOCATION_VALID, isForSale),
      params,
    ),

  getHouseScore: (houseId: string) => request<HouseScore>({ url: path(DEFAULT_API.HOUSE_SCORE, houseId) }),
  getHouseScoreChart: (params: { day: number; houseId: string }) =>
    read<{ createTime: string; totalScore: number }[]>(DEFAULT_API.HOUSE_SCORE_CHART, params),

  addProblemFeedback: (params: ProblemFeedback, isShowLoading = false) =>
    post<void>(DEFAULT_API.HOUSE_FEEDBACK, params, { isShowLoading }),
  addHouseCode: (
    params: { addressLink: string; houseId: string; operationStatus: 0 | 1; sufangCode: string },
    isForSale: boolean,
  ) => post<void>(pathOf(DEFAULT_API.HOUSE_CODE, isForSale), params),
  cleanHouseCode: (houseId: string, isForSale: boolean) =>
    post<void>(pathOf(DEFAULT_API.HOUSE_CODE_CLEAN, isForSale, houseId), {}),
  getHouseLabelList: (params: PagedListRequest & { houseId: string; type: BusinessType; isValid: true }) =>
    read<PagedListReply<HouseTag>>(DEFAULT_API.HOUSE_LABEL_LIST, params),
  postHouseTagSave: (params: { houseId: string; type: BusinessType; tagIds: string[]; remark: string }) =>
    post<void>(DEFAULT_API.HOUSE_LABEL_SAVE, params),
  postCertificateReport: (params: {
    certificateType: number;
    houseId: string;
    houseType: BusinessType;
    /** File ids joined by ",". */
    attachment: string;
    reportReason: string;
  }) => post<void>(DEFAULT_API.HOUSE_CERTIFICATE_REPORT, params),
  houseTipOffTrade: (params: TipOff) => post<void>(pathOf(DEFAULT_API.HOUSE_TIP_OFF, true), params),
  houseTipOffRent: (params: TipOff) => post<void>(pathOf(DEFAULT_API.HOUSE_TIP_OFF, false), params),

  postSnychThird: (params: { houseId: string; businessType: BusinessType; thirdTypeList: number[] }) =>
    post<void>(DEFAULT_API.HOUSE_SYNC, params),
  getHouseSnychThirdRecordList: (houseId: string, businessType: BusinessType) =>
    request<HouseSyncRecord[]>({ url: path(DEFAULT_API.HOUSE_SYNC_RECORDS, houseId, { businessType }) }),
  /** 1 asks all portals, 2 the one named. */
  getHouseSnychResult: (
    params: { queryType: 1 | 2; thirdType: number | null; houseId: string; businessType: BusinessType },
    isShowLoading = false,
  ) => post<void>(DEFAULT_API.HOUSE_SYNC_RESULT, params, { isShowLoading }),
  /** What the video-editing app knows the house by. */
  getHouseToZoziShareId: (params: { houseId: string; houseType: BusinessType }, isShowLoading = false) =>
    post<{ shareId: string }>(DEFAULT_API.HOUSE_ZOZI_SHARE, params, { isShowLoading }),
};
