import { BFF_API, DEFAULT_API, path } from '@/core/api';
import { config } from '@/core/config';
import { read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';

export interface SchoolDistrict {
  schoolId: string;
  schoolName: string;
  schoolPeriodName: string;
}

export interface SchoolDetailRecord {
  schoolName?: string;
  /** Run by the state. */
  publicOrPrivate?: boolean;
  schoolPeriodTextList?: string[];
  featureTypeTextList?: string[];
  imagesList?: string[];
  contact?: string;
  address?: string;
  enrollmentScope?: string;
  enrollmentPlan?: string;
  enrollmentCondition?: string;
  enrollmentTime?: string;
}

export interface DealRecordInfo {
  estateName?: string;
  /** 元 a square metre. */
  price?: number;
  /** Against the period before, as "-1.2%". */
  mom?: string;
}

/** A home of a community that was sold. */
export interface EstateDeal {
  id: string;
  estateName?: string;
  imgId?: string;
  /** With that of the building, as "12/18". */
  floor?: string;
  roomType: string;
  area: number;
  face: string;
  /** In 万. */
  dealPrice: number;
  dealTime: string;
}

export interface PlaceNearby {
  name: string;
  address: string;
  /** In metres. */
  distance: number;
  /** "120.61,31.29", the longitude first. */
  location: string;
}

/** What lies around a house or project, by the type of places, the nearest first. */
export type EstateRound = Record<string, PlaceNearby[]>;

export interface PlaceType {
  typeCode: string;
  typeName: string;
}

/** Places of one sub-type. */
export interface PlaceGroup {
  typeName: string;
  roundList: PlaceNearby[];
}

/** What has changed from period to period, for a community and what lies around it. */
export interface PriceTrendSeries {
  date: string[];
  /** In 万元 a square metre, as is `areaPrice`. */
  estatePrice?: (number | null)[];
  areaName?: string;
  areaPrice?: (number | null)[];
}

export interface DealCycleSeries {
  date: string[];
  /** In days. */
  inside?: (number | null)[];
  outside?: (number | null)[];
}

export interface DealSummary {
  estateName?: string;
  /** Asked for a square metre this week, in 元. */
  price?: number;
  /** Against last week, as "-1.2%". */
  mom?: string;
  tradeCount?: number;
  rentCount?: number;
}

export interface AreaBucket {
  name: string;
  value: number;
}

/** Deals of the network, or those made elsewhere. */
export type DealTab = 0 | 1;

const fromDeals = <T>(url: string, params?: object) =>
  request<T>({
    url,
    baseUrl: config.getDomain()?.BFF_API,
    ...(params && { method: 'POST', params, isNotCheckRequest: true }),
  });

/** What lies around a house: its community's deals and schools, and the places nearby. */
export const houseEstateRequests = {
  getSchoolDistrictInfo: (estateId: string) =>
    request<SchoolDistrict[]>({ url: path(DEFAULT_API.ESTATE_SCHOOLS, estateId) }),
  getSchoolDistrictDetail: (schoolId: string) =>
    request<SchoolDetailRecord>({ url: path(DEFAULT_API.SCHOOL_DETAIL, schoolId) }),

  getDealRecordInfo: (estateId: string) => fromDeals<DealRecordInfo>(path(BFF_API.GET_DEAL_RECIRD_INFO, estateId)),
  getDealtList: (params: PagedListRequest & { estateId: string; tabIndex?: DealTab }) =>
    fromDeals<PagedListReply<EstateDeal>>(BFF_API.POST_DEAL_LIST, params),
  getDealRecordDetail: (estateId: string) => fromDeals<DealSummary>(path(BFF_API.GET_DEAL_RECORD_DETAIL, estateId)),
  getDealPriceTrendResponse: (params: { id: string; type: number }) =>
    fromDeals<PriceTrendSeries>(BFF_API.GET_DEAL_RECORD_PRICE_TREND, params),
  getDealCycle: (params: { id: string; type: number }) => fromDeals<DealCycleSeries>(BFF_API.GET_DEAL_CYCLE, params),
  getAreaDis: (estateId: string) => fromDeals<AreaBucket[]>(path(BFF_API.GET_AREA_DIS, estateId)),

  getPoiFatherType: () => request<PlaceType[]>({ url: DEFAULT_API.POI_FATHER_TYPE }),
  /** Of a house; with the type 2 of a community, with 3 of a new-home project. */
  getEstateRound: (params: { id: string; houseType: number }) => read<EstateRound>(DEFAULT_API.ESTATE_ROUND, params),
  getEstateRoundDetail: (params: { id: string }, houseType: number) =>
    read<Record<string, PlaceGroup[]>>(path(DEFAULT_API.ESTATE_ROUND_DETAIL, { houseType }), params),
};
