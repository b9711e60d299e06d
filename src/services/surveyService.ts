import { DEFAULT_API, path } from '@/core/api';
import { post, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import type { GiveUpType, SurveyStatus, SurveyStep } from '@/core/surveyStatus';
import type { SurveyCell } from './houseRecords';

type Id = string | number;

/** 0 photos of a house, 1 a VR tour. */
export type SurveyType = 0 | 1;

/** One photographer's appointment at one house; times are "YYYY-MM-DD HH:mm:ss". */
export interface SurveyClaim {
  surveyClaimId: string;
  surveyUserId: string;
  surveyUserName: string;
  claimStatus: SurveyStatus;
  /** The booked day. */
  orderDate: string;
  orderTimeStart: string;
  orderTimeEnd: string;
  houseId: string;
  houseName: string;
  estateName: string;
  rooms: number;
  parlor: number;
  bathroom: number;
  kitchen: number;
  houseArea: number;
  block?: string;
  cell?: string;
  floor?: string | number;
  doorplate?: string;
  houseAddress?: string;
  /** When it was booked. */
  maintainerTime: string;
  surveyNo?: string;
  /** Why there was no survey, in words. */
  giveUpTypeF?: string;
}

/** Why somebody sent a VR tour back. */
export interface VrRejection {
  agentName: string;
  /** 0 has not begun to work yet, 2 has left. */
  status: number;
  vrApprovalTime: string;
  rejectReason: string;
  agentPhone: string;
}

type BookingFacts = Pick<SurveyClaim, 'orderDate' | 'orderTimeStart' | 'orderTimeEnd' | 'surveyUserName'>;
type HouseFacts = Pick<SurveyClaim, 'houseName' | 'rooms' | 'parlor' | 'bathroom' | 'kitchen' | 'houseArea'>;

/** Of booking and house only the address is sure to be told. */
export interface SurveyClaimDetail
  extends Omit<SurveyClaim, keyof (BookingFacts & HouseFacts)>,
    Partial<BookingFacts & HouseFacts> {
  surveyType: SurveyType;
  /** Its time may still be changed. */
  canChangeSurveyClaim: boolean;
  /** The survey of the house, which feedback belongs to. */
  surveyInfoId: string;
  /** 0 a house for sale, else for rent. */
  businessType: number;
  orderNote?: string;
  maintainerName?: string;
  maintainerPhone?: string;
  maintainerPhotoId?: string;
  surveyUserPhone?: string;
  surveyUserPhotoId?: string;
  vrUrl?: string;
  vrShowUrl?: string;
  tradeSurveyImageTotalVO?: SurveyRoom[];
  vrRejectList?: VrRejection[];
}

export interface SurveyRoom {
  /** 0 holds the floor plans. */
  roomName?: number;
  images?: Pick<SurveyCell, 'cellImgUrl' | 'isTitle'>[];
}

export interface Photographer {
  surveyUserId: string;
  name: string;
  departmentName?: string;
  userPhone?: string;
  companyId?: string;
  brandId?: string;
  functionType?: string | number;
}

export interface SurveySlot {
  orderTimeStart: string;
  orderTimeEnd: string;
  /** It can still be taken, as far as the time goes. */
  isValid: boolean;
  isBooked: boolean;
  /** The community where the photographer is then. */
  houseName?: string;
}

export interface SurveySlots {
  today?: SurveySlot[];
  tomorrow?: SurveySlot[];
}

type BookedTime = Pick<SurveyClaim, 'orderTimeStart' | 'orderTimeEnd'>;

export interface SurveyBooking extends BookedTime {
  houseId: Id;
  orderNote: string;
  surveyUserId: string;
  surveyType: SurveyType;
  companyId: string;
  shooterBrandId: string;
  functionType: string | number;
}

/** Days are "YYYY-MM-DD", times of day "HH:mm:ss"; null asks for all. */
export interface SurveyOrderRequest extends PagedListRequest {
  surveyType?: SurveyType;
  searchText?: string | null;
  orderTime: string | null;
  orderTimeStart: string | null;
  orderTimeEnd: string | null;
  claimStatusList: readonly number[] | null;
}

export interface SurveyReportRequest extends PagedListRequest {
  timeType: 'day' | 'week' | 'month' | 'range';
  /** Of a range; else empty. */
  startTime: string;
  endTime: string;
  type: SurveyType;
  cityId: string;
}

/** What one photographer's orders came to. */
export interface SurveyFigures {
  surveyUserId: string;
  name: string;
  orderNum: number;
  /** Cancelled after their time was changed. */
  orderAlterNum: number;
  orderCancelNum: number;
  /** Cancelled by the platform. */
  sysNum: number;
}

export interface SurveyFeedback {
  createTime: string;
  name: string;
  feedbackNote: string;
}

export interface HouseSurveyState {
  /** The user may book a survey of the house. */
  isSurveyBooker: boolean;
  /** The user is to shoot it. */
  isSurveyUser: boolean;
  /** The open order. */
  surveyClaimId?: string;
  /** There are pictures already. */
  isSurveyOld: boolean;
  saleStatus: number;
}
const get = <Reply>(url: string, id: Id) => request<Reply>({ url: path(url, id) });

/** Photographers' orders: booking, shooting, feedback and figures. */
export const surveyApi = {
  /** The orders of one day. */
  surveyDayBookList: (
    params: PagedListRequest & {
      searchText: string | null;
      searchDay: string;
      surveyType: SurveyType;
      claimStatusList: readonly number[] | null;
    },
  ) => post<PagedListReply<SurveyClaim>>(DEFAULT_API.GET_DAY_LIST, params),

  /** The days that have orders. */
  querysSurveyDay: (params: BookedTime & { surveyType: SurveyType; claimStatusList: readonly number[] | null }) =>
    post<{ dayTime: string }[]>(DEFAULT_API.GET_DAYS_LIST, params),

  surveyBookList: (params: object) => post<PagedListReply<SurveyClaim>>(DEFAULT_API.SURVEY_LIST, params),
  surveyDetail: (surveyClaimId: Id) => get<SurveyClaimDetail>(DEFAULT_API.SURVEY_DETAIL_V2_3, surveyClaimId),

  surveyChangeClaimDetail: (params: { surveyClaimId: Id; status: SurveyStep }) =>
    post<void>(DEFAULT_API.SURVEY_CHANGE_V2_3, params),

  /** A photographer gives an order back another way than the others. */
  surveyGiveUpOrGiveSK: (params: { surveyClaimId: Id; giveUpType: GiveUpType }, role?: string | null) =>
    post<void>(role === 'SK' ? DEFAULT_API.SURVEY_GIVE_SK : DEFAULT_API.SURVEY_GIVE_UP, params),
  surveyChargebackMarkLog: (params: { applyUserId: Id; applyUserName: string; houseId: Id; fromType: 1 }) =>
    post<void>(DEFAULT_API.SURVEY_CHARGEBACK_MARK_LOG, params),
  /** The photographers' administrator cancels an order. */
  surveyGiveUpOrGiveSKM: (surveyClaimId: Id) =>
    request<void>({ url: path(DEFAULT_API.SURVEY_GIVE_SKM, surveyClaimId), isWrite: true }),

  surveyFeedBackList: (surveyInfoId: Id) => get<SurveyFeedback[]>(DEFAULT_API.SURVEY_FEEDBACK_LIST, surveyInfoId),
  surveyAddFeedBack: (params: { surveyInfoId: Id; feedbackNote: string }) =>
    post<void>(DEFAULT_API.SURVEY_FEEDBACK_ADD, params),

  surveyQueryEconomicList: (params: object) =>
    post<PagedListReply<SurveyClaim>>(DEFAULT_API.SURVEY_RESERVE_LIST, params),
  surveyClaimQueryEconomic: (params: SurveyOrderRequest) =>
    post<PagedListReply<SurveyClaim>>(DEFAULT_API.SURVEY_RESERVE_LIST_V2_3, params),
  surveyClaimQueryData: (params: object) =>
    post<PagedListReply<SurveyClaim>>(DEFAULT_API.SURVEY_RESERVE_LIST_SEARCH, params),

  /** Who may shoot a house. */
  surveyQueryUserList: (params: PagedListRequest & { houseType?: 0 | 1; houseId: Id }) =>
    post<PagedListReply<Photographer>>(DEFAULT_API.SURVEY_USER_LIST, params),
  surveyTimeQuantum: (surveyUserId: Id) => get<SurveySlots>(DEFAULT_API.SURVEY_TIME_QUANTUM, surveyUserId),
  /** Answers what the user is told, if anything. */
  surveyAddClaim: (params: SurveyBooking) => post<string | null>(DEFAULT_API.SURVEY_ADD, params),

  surveyStatusByHouseId: (houseId: Id) => get<HouseSurveyState>(DEFAULT_API.SURVEY_STATE_BY_HOUSE, houseId),
  surveyQualification: (id: Id) => get<boolean>(DEFAULT_API.SURVEY_RESERVE_BY_HOUSE, id),
  surveyGetSurveyButton: (id: Id) => get<boolean>(DEFAULT_API.SURVEY_RESERVE_BY_HOUSE_V2_3, id),

  /** The photographer's slots and the order's own time. */
  surveyClaimTime: (surveyClaimId: Id) =>
    get<SurveySlots & BookedTime>(DEFAULT_API.SURVEY_GETCHANGECLAIM_TIME, surveyClaimId),
  surveyChange: (params: BookedTime & { surveyClaimId: Id }) => post<void>(DEFAULT_API.SURVEY_CHANGE_TIME, params),

  surveyPostReportForm: (params: SurveyReportRequest) =>
    post<{ records: SurveyFigures[]; pages: number }>(DEFAULT_API.SURVEY_POST_REPORT_FORM, params),
  getSurveyClaimReport: (
    params: PagedListRequest & {
      searchDayStart: string;
      searchDayEnd: string;
      claimStatus: readonly number[];
      surveyUserId: Id;
      surveyType: SurveyType;
    },
  ) => post<PagedListReply<SurveyClaim>>(DEFAULT_API.SURVEY_CLAIM_REPORT, params),
};
