/*
 * Joins the request groups of six sibling services into one object, `houseApi`, and adds the
 * requests that belong to none of them: lists, keyword searches, feature switches and labels. The
 * groups are spread first, so of two equal names the later group wins, and a method written here
 * wins over them all. A call builds its address from a constant, hands it to `read` or `request`
 * and returns the promise; nothing is kept between calls. Reply types are only declared, not
 * checked at run time.
 */
import { BFF_API, DEFAULT_API, path } from '@/core/api';
import { config } from '@/core/config';
import type { ResPrefix } from '@/core/houseKinds';
import { read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import { houseDetailRequests } from './houseDetailService';
import { houseEntryRequests } from './houseEntryService';
import { houseEstateRequests } from './houseEstateService';
import type { HouseRows } from './houseRows';
import { houseShareRequests } from './houseShareService';
import { houseSurveyRequests } from './houseSurveyService';
import { houseUpkeepRequests } from './houseUpkeepService';

export interface HouseRole {
  roleName: string;
  roleType: number;
  /** 1 second-hand, 2 rental. */
  houseType: number;
  isCompute: boolean;
}

export interface FeatureLabel {
  /**
   * May come in either form, and 5 === '5' is false, so bring both sides to one form before
   * comparing.
   */
  id: number | string;
  title: string;
}

export interface KeywordRequest extends PagedListRequest {
  searchText: string;
  /**
   * The same words as `searchKind` in `houseKindCodes`, so `houseKindCodes(true).searchKind` gives
   * 'trade'.
   */
  houseType: 'trade' | 'rent';
}

export interface FoundEstate {
  id: string;
  name: string;
  countyName?: string;
  tradeName?: string;
  description?: string;
}

export interface FoundAgent {
  name: string;
  storeName?: string;
  description?: string;
}

/**
 * Carries no id, unlike a found community or school; `houseCode` is what tells two houses of the
 * same name apart.
 */
export interface FoundHouse {
  name: string;
  houseCode: string;
  description?: string;
}

export interface FoundSchool {
  id: string;
  schoolName: string;
  schoolPeriodTextList?: string[];
  districtName?: string;
  tradeName?: string;
}

/**
 * Being a `Record` over `ResPrefix`, it stops compiling when a list key is added there without an
 * address here.
 */
const LISTS: Record<ResPrefix, string> = {
  preOwnedRes: DEFAULT_API.PREOWNED_LIST,
  rentRes: DEFAULT_API.RENT_LIST,
  newRes: DEFAULT_API.NEW_ES_LIST,
};

/** Features that the network turns on or off for everybody. */
type HouseSwitch =
  | 'house_union'
  | 'store_maintain_estate'
  | 'house_page_area'
  | 'house_minimum_price'
  | 'house_key_store'
  | 'vip_code_must';

/** Every request about houses for sale and for rent, and about their communities. */
export const houseApi = {
  ...houseDetailRequests,
  ...houseSurveyRequests,
  ...houseEstateRequests,
  ...houseUpkeepRequests,
  ...houseEntryRequests,
  ...houseShareRequests,

  // One key picks both address and row type: 'rentRes' reads `RENT_LIST` and types the rows as
  // `HouseListItem`.
  getESHouseList: <List extends ResPrefix>(query: object, list: List) =>
    read<PagedListReply<HouseRows[List]>>(LISTS[list], query),

  // Reads the same address as `getESHouseList` with 'newRes', but here the compiler checks the
  // paging and filter fields.
  getHouseList: (
    query: PagedListRequest & { searchText?: string; isShowOutSide?: boolean | null; isAllowReport?: boolean },
    _list: 'newRes',
  ) => read<PagedListReply<HouseRows['newRes']>>(DEFAULT_API.NEW_ES_LIST, query),

  getHouseRoleList: (params: PagedListRequest) => read<PagedListReply<HouseRole>>(DEFAULT_API.HOUSE_ROLE_LIST, params),

  /** Whether a feature of the house pages is on; an empty answer says no. */
  getHouseUnionStatus: (name: HouseSwitch) =>
    request<boolean>({ url: path(DEFAULT_API.HOUSE_UNION_STATUS, name) }).then(Boolean),

  /** 0 second-hand, 1 rental. */
  getFeatureLabelList: (houseType: number) =>
    request<{ data?: FeatureLabel[] }>({ url: path(DEFAULT_API.HOUSE_FEATURE_LABEL_LIST, { houseType }) }),

  // Following and unfollowing share one address; `follow` tells them apart.
  followHouseEstate: (estateId: string, follow: boolean) =>
    request<void>({ url: DEFAULT_API.HOUSE_ESTATE_FOLLOW, method: 'POST', params: { estateId, follow } }),

  /** What is asked for most: communities for the kinds 1 and 2, projects for 3. */
  getHotEstates: (houseType: number) =>
    request<HotEstate[]>({
      url: path(BFF_API.GET_HOUSE_HOT_ESTATE, { houseType }),
      baseUrl: config.getDomain()?.BFF_API,
    }),

  // Unlike `log`, it does not swallow a failure: the rejection reaches the caller.
  setHouseListVisited: (params: { houseId: string }) =>
    request<void>({ url: DEFAULT_API.HOUSE_LIST_VISITED, method: 'POST', params, isSilent: true }),

  // The four searches take the same parameters and differ in address and row type; the kind
  // travels in `houseType`, not in the path.
  houseSearchEstate: (params: KeywordRequest) =>
    read<PagedListReply<FoundEstate>>(DEFAULT_API.HOUSE_SEARCH_KEYWORD_ESTATE, params),
  houseSearchAgent: (params: KeywordRequest) =>
    read<PagedListReply<FoundAgent>>(DEFAULT_API.HOUSE_SEARCH_KEYWORD_AGENT, params),
  houseSearchHouseName: (params: KeywordRequest) =>
    read<PagedListReply<FoundHouse>>(DEFAULT_API.HOUSE_SEARCH_KEYWORD_HOUSE, params),
  houseSearchSchoolName: (params: KeywordRequest) =>
    read<PagedListReply<FoundSchool>>(DEFAULT_API.HOUSE_SEARCH_KEYWORD_SCHOOL, params),
};

export interface HotEstate {
  id: string;
  name: string;
}
