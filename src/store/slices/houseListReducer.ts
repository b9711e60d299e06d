/*
 * Holds the three house lists, the search across houses and the region data in one flat object. A
 * key is made of a list's prefix and a field name: Para keys hold the request, Res keys the
 * answer, and the bare house kind the choices that belong to neither. Actions bring the prefix as
 * a string and the handlers join it to the field, so one handler serves all three lists. A list
 * runs through a start action, which sets loading state and page, and then a success or failure
 * action.
 */
import type { actionTypes as types } from '@/core/actionTypes';
import type { Authenticate } from '@/core/api/Authenticate';
import type { FilterGroup } from '@/core/houseFilters/sections';
import { type HouseKind, type ParaPrefix, type Prefixed, prefixed, type ResPrefix } from '@/core/houseKinds';
import { RefreshState } from '@/core/paging/RefreshState';
import { sliceReducer } from '@/core/sliceReducer';
import { type HouseParameters, houseParameters } from '../houseParameters';
import type { CityArea, MetroOption, TradeArea } from '../regions';

/**
 * One entry of a sort menu: key is the field to sort by, value the label.
 */
export interface SortOption {
  /** Absent: the server's own order. */
  key?: string;
  value: string;
}

interface KindFields {
  /** Buildings of the chosen community. */
  BlockList: { id: string; index: string }[];
  FloorList: { id: number; name: string }[];
  FloorListLoading: boolean;
  SearchBlockModalVisible: boolean;
  /**
   * The underscore is part of the joined key, as in rent_Sort.
   */
  _Sort: SortOption[];
}

interface Shared {
  tabIndex: number;
  /**
   * Starts as an empty object under a cast, so its fields may be undefined until an action has
   * written it, whatever the type says.
   */
  Authenticate: Authenticate;
  cityArea: CityArea[];
  cityAreaTrade: CityArea[];
  tradeArea: TradeArea[];
  metroLineData: MetroOption[];
  metroSiteData: MetroOption[];
  roleHouseRangeData: FilterGroup | undefined;
  newSourceLabelData: FilterGroup | undefined;
  newEstateLevel: FilterGroup | undefined;
  accurateSearchText: string;
  accurateSearchPage: number;
  accurateSearchSize: number;
  accurateSearchListData: object[];
  accurateSearchListLoading: RefreshState;
  /** The district of the user's own store, where the house pages begin. */
  userCountryId: string;
  userCountryName: string;
}

/**
 * Three families of prefixes keep equal names apart: rentParaPageIndex, rentResListData and
 * rentFloorList all belong to the rental list.
 */
export type HouseListState = Shared &
  Prefixed<ParaPrefix, HouseParameters> &
  Prefixed<ResPrefix, typeof results> &
  Prefixed<HouseKind, KindFields>;

/** A key is written by the prefix of its list and the field's name; a shared key has no prefix. */
interface KeyWrite {
  /**
   * An empty string addresses the shared keys, such as tabIndex.
   */
  tabString: string;
  paraType: string;
  paraValue: unknown;
}

interface SearchLoading {
  listLoading: RefreshState;
}

/**
 * paraString and resString must belong to the same house kind; the type does not enforce it.
 */
interface ListStart {
  paraString: ParaPrefix;
  resString: ResPrefix;
  listLoading: RefreshState;
  pageIndex: number;
}

/**
 * HOUSE_LISE_PROOF_FILTER_INDEX has an open index signature, so the compiler checks neither names
 * nor values of the picks it brings.
 */
export type HouseListAction =
  | ({ type: typeof types.HOUSE_LIST_CHANGE_PARA } & KeyWrite)
  | ({ type: typeof types.GET_FILTER_CONTENT } & KeyWrite)
  | { type: typeof types.HOUSE_LIST_CHANGE_FIELDS; tabString: string; fields: object }
  | { type: typeof types.HOUSE_LISE_PROOF_FILTER_INDEX; tabString: ParaPrefix; [field: string]: unknown }
  | ({ type: typeof types.HOUSE_LIST_START_REFRESH } & ListStart)
  | ({ type: typeof types.HOUSE_LIST_START_LOAD } & ListStart)
  | {
      type: typeof types.HOUSE_LIST_GET_SUCCESS;
      tabString: ResPrefix;
      listData: object[];
      totalRecords: number;
      listLoading: RefreshState;
    }
  | { type: typeof types.HOUSE_LIST_GET_FAIL; tabString: ResPrefix; listLoading: RefreshState }
  | {
      type: typeof types.HOUSE_SAVE_AVERAGE_PRICE;
      tabString: ResPrefix;
      estateAveragePrice: number | null;
      hasFollowEstate: boolean;
    }
  | {
      type: typeof types.HOUSE_SAVE_FLOOR_LIST;
      tabString: HouseKind;
      floorList: KindFields['FloorList'];
      floorListLoading: boolean;
    }
  | ({ type: typeof types.HOUSE_SEARCH_START_REFRESH; pageIndex: number } & SearchLoading)
  | ({ type: typeof types.HOUSE_SEARCH_START_LOAD; pageIndex: number } & SearchLoading)
  | ({ type: typeof types.HOUSE_SEARCH_GET_SUCCESS; listData: object[] } & SearchLoading)
  | ({ type: typeof types.HOUSE_SEARCH_GET_FAIL } & SearchLoading)
  | {
      type: typeof types.METRO_LINE_AND_SITE_DATA;
      paraType: 'metroLine' | 'metroSite';
      lineOrSiteData: MetroOption[];
    }
  | { type: typeof types.REGION_SAVE_CITY_AREA; cityArea: CityArea[] }
  | { type: typeof types.REGION_SAVE_CITY_AREA_TRADE; cityAreaTrade: CityArea[] }
  | { type: typeof types.REGION_SAVE_TRADE_AREA; tradeArea: TradeArea[] }
  | { type: typeof types.REGION_SHOW_USER_LOCATION; countryId: string; countryName: string };

/**
 * Start value of each list's answer. A null average price means that none is known, which differs
 * from a price of 0.
 */
const results = {
  ListData: [] as object[],
  ListLoading: RefreshState.Idle as RefreshState,
  TotalRecords: 0,
  EstateAveragePrice: null as number | null,
  HasFollowEstate: false,
};

/**
 * Puts the default order, which has no key, in front of the given sorts. The two pairs for new
 * homes thus give a menu of three entries, and index 0 is the default order.
 */
const kindFields = (...sort: [key: string, value: string][]): KindFields => ({
  BlockList: [],
  FloorList: [],
  FloorListLoading: false,
  SearchBlockModalVisible: false,
  _Sort: [{ value: '默认排序' }, ...sort.map(([key, value]) => ({ key, value }))],
});

/** Sort fields as the server names them; a search offers the same ones. */
export const HOUSE_SORTS: Record<HouseKind, [key: string, value: string][]> = {
  preOwned: [
    ['room', '户型'],
    ['area', '面积'],
    ['salePrice', '总价'],
    ['cellPrice', '单价'],
    ['score', '评分'],
    ['createTime', '挂牌'],
  ],
  rent: [
    ['room', '户型'],
    ['area', '面积'],
    ['rentPrice', '租金'],
    ['score', '评分'],
    ['createTime', '挂牌'],
  ],
  new: [
    ['startSaleTime', '开盘时间'],
    ['newCellPrice', '单价'],
  ],
};

/**
 * All three lists start from the same houseParameters; only the sort menus differ by kind.
 */
export const initialHouseList: HouseListState = {
  tabIndex: 0,
  Authenticate: {} as Authenticate,
  cityArea: [],
  cityAreaTrade: [],
  tradeArea: [],
  metroLineData: [],
  metroSiteData: [],
  roleHouseRangeData: undefined,
  newSourceLabelData: undefined,
  newEstateLevel: undefined,
  accurateSearchText: '',
  accurateSearchPage: 1,
  accurateSearchSize: 10,
  accurateSearchListData: [],
  accurateSearchListLoading: RefreshState.Idle,
  userCountryId: '',
  userCountryName: '',
  ...prefixed('preOwnedPara', houseParameters),
  ...prefixed('rentPara', houseParameters),
  ...prefixed('newPara', houseParameters),
  ...prefixed('preOwnedRes', results),
  ...prefixed('rentRes', results),
  ...prefixed('newRes', results),
  ...prefixed('preOwned', kindFields(...HOUSE_SORTS.preOwned)),
  ...prefixed('rent', kindFields(...HOUSE_SORTS.rent)),
  ...prefixed('new', kindFields(...HOUSE_SORTS.new)),
};

/**
 * 'rentPara' with 'PageIndex' writes rentParaPageIndex. Nothing checks that the joined key exists
 * in the state.
 */
const write = (_: HouseListState, { tabString, paraType, paraValue }: KeyWrite) => ({
  [tabString + paraType]: paraValue,
});

/**
 * Touches two families at once: the loading state under the Res prefix and the page under the Para
 * prefix. Rows already shown stay until the success action.
 */
const start = (_: HouseListState, { paraString, resString, listLoading, pageIndex }: ListStart) => ({
  [`${resString}ListLoading`]: listLoading,
  [`${paraString}PageIndex`]: pageIndex,
});

/**
 * The search has one list for all kinds, so its keys are fixed and need no prefix.
 */
const startSearch = (_: HouseListState, { listLoading, pageIndex }: SearchLoading & { pageIndex: number }) => ({
  accurateSearchListLoading: listLoading,
  accurateSearchPage: pageIndex,
});

/** The house tab: the filters, pages and rows of its three lists. */
export const houseListReducer = sliceReducer<HouseListState, HouseListAction>(initialHouseList, {
  HOUSE_LIST_CHANGE_PARA: write,
  GET_FILTER_CONTENT: write,
  HOUSE_LIST_CHANGE_FIELDS: (_, { tabString, fields }) => prefixed(tabString, fields),
  // type and tabString are taken out first, or they would be stored as fields of the list.
  // RentType and EstateLevel carry positions and go to the Index keys: RentType 2 for rentPara
  // gives rentParaRentTypeIndex = 2. If one is undefined, its index keeps its value, while 0 and
  // null are written.
  HOUSE_LISE_PROOF_FILTER_INDEX: (_, { type: _type, tabString, RentType, EstateLevel, ...picks }) => ({
    ...prefixed(tabString, picks),
    ...(RentType === undefined ? {} : { [`${tabString}RentTypeIndex`]: RentType }),
    ...(EstateLevel === undefined ? {} : { [`${tabString}EstateLevelIndex`]: EstateLevel }),
  }),
  HOUSE_LIST_START_REFRESH: start,
  HOUSE_LIST_START_LOAD: start,
  // Replaces the rows, so when a further page arrives the sender must pass the earlier rows along
  // with the new ones.
  HOUSE_LIST_GET_SUCCESS: (_, { tabString, listData, totalRecords, listLoading }) => ({
    [`${tabString}ListData`]: listData,
    [`${tabString}TotalRecords`]: totalRecords,
    [`${tabString}ListLoading`]: listLoading,
  }),
  // Only the loading state changes; the rows stay visible and the page stays at the one that
  // failed.
  HOUSE_LIST_GET_FAIL: (_, { tabString, listLoading }) => ({ [`${tabString}ListLoading`]: listLoading }),
  HOUSE_SAVE_AVERAGE_PRICE: (_, { tabString, estateAveragePrice, hasFollowEstate }) => ({
    [`${tabString}EstateAveragePrice`]: estateAveragePrice,
    [`${tabString}HasFollowEstate`]: hasFollowEstate,
  }),
  // List and flag are written together, so even a sender that only wants to raise the flag has to
  // pass a list, and that list replaces the present one.
  HOUSE_SAVE_FLOOR_LIST: (_, { tabString, floorList, floorListLoading }) => ({
    [`${tabString}FloorList`]: floorList,
    [`${tabString}FloorListLoading`]: floorListLoading,
  }),
  HOUSE_SEARCH_START_REFRESH: startSearch,
  HOUSE_SEARCH_START_LOAD: startSearch,
  // No total is kept for the search; whether more pages exist has to show in the loading state.
  HOUSE_SEARCH_GET_SUCCESS: (_, { listData, listLoading }) => ({
    accurateSearchListData: listData,
    accurateSearchListLoading: listLoading,
  }),
  HOUSE_SEARCH_GET_FAIL: (_, { listLoading }) => ({ accurateSearchListLoading: listLoading }),
  METRO_LINE_AND_SITE_DATA: (_, { paraType, lineOrSiteData }) => ({ [`${paraType}Data`]: lineOrSiteData }),
  REGION_SAVE_CITY_AREA: 'fields',
  REGION_SAVE_CITY_AREA_TRADE: 'fields',
  REGION_SAVE_TRADE_AREA: 'fields',
  // The names differ between action and state, so 'fields' would not fill the user keys.
  REGION_SHOW_USER_LOCATION: (_, { countryId, countryName }) => ({
    userCountryId: countryId,
    userCountryName: countryName,
  }),
});
