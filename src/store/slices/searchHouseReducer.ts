/*
 * Keeps the filters and results of a house search for three kinds, pre-owned, rent and new homes,
 * in one flat state. Filters are keyed by a `Para` prefix and results by a `Res` prefix, and most
 * actions name the prefix they write to, so that one handler serves the three kinds. A load begins
 * with a start action, which sets the page and the loading state, and ends with success or
 * failure. The filter resets have one action for each kind.
 */
import type { actionTypes as types } from '@/core/actionTypes';
import { nothingPicked } from '@/core/houseFilters/picks';
import { type FilterGroup, searchFilters } from '@/core/houseFilters/sections';
import { type ParaPrefix, type Prefixed, prefixed, type ResPrefix } from '@/core/houseKinds';
import { RefreshState } from '@/core/paging/RefreshState';
import { sliceReducer } from '@/core/sliceReducer';
import { HOUSE_SORTS, type SortOption } from './houseListReducer';
import { writePicks } from './houseMapReducer';

type Id = string | number;

/**
 * The state types are read from the default objects, so these casts widen a bare start value to
 * what the field may hold later.
 */
const empty = '' as Id;
const none = null as number | null;

const shared = {
  PageIndex: 1,
  PageSize: 10,
  CityAreaId: empty,
  CityAreaName: '',
  TradeAreaId: empty,
  TradeAreaName: undefined as string | undefined,
  PriceStart: empty,
  PriceStartFilter: empty,
  PriceEnd: empty,
  PriceEndFilter: empty,
  SourceStatus: 0,
  OrderByType: undefined as string | undefined,
  OrderByOrder: 'desc' as 'asc' | 'desc' | '',
  /** The district and the trade area that apply; a panel browses the two without `Filter`. */
  CityAreaIdFilter: undefined as Id | undefined,
  TradeAreaIdFilter: undefined as Id | undefined,
};

const house = {
  ...shared,
  RoleIndex: -1,
  Role: empty,
  AreaStart: empty,
  AreaStartFilter: empty,
  AreaEnd: empty,
  AreaEndFilter: empty,
  RoomStart: empty,
  RoomStartFilter: empty,
  RoomEnd: empty,
  RoomEndFilter: empty,
  DecorateTypeIndex: none,
  DecorateTypeFilter: none,
  ViewOutSideIndex: none,
  ViewOutSideFilter: none,
  RoleHouseRangeIndex: none,
  RoleHouseRange: false as boolean | number | null,
  SurveyStatusIndex: none,
  SurveyStatusFilter: none,
  FollowHouseTypeIndex: none,
  FollowHouseTypeFilter: none,
  EstateID: empty,
  FeatureLabel: null as { id: Id; title: string } | null,
};

/**
 * The later keys win over those of `house`: both district filters start as '' here but as
 * undefined for the other kinds, so a test for no district has to accept either.
 */
const preOwned = {
  ...house,
  CityAreaIdFilter: '' as Id | undefined,
  TradeAreaIdFilter: '' as Id | undefined,
  SourceIndex: 0,
  TagIndex: -1,
  TagFilter: undefined as number | undefined,
};

const rent = { ...house, SourceIndex: -1, RoomIndex: -1, RentType: none, RentTypeIndex: none };

/**
 * Builds on `shared`, not on `house`, so it has no area or decoration fields, and its room limits
 * start as undefined instead of ''.
 */
const newHome = {
  ...shared,
  SourceIndex: -1,
  RoomStart: undefined as Id | undefined,
  RoomEnd: undefined as Id | undefined,
  RoomIndex: -1,
  ShowIndex: -1,
  ShowOutside: true,
  FollowIndex: -1,
  FollowStatus: false,
  PriceIndex: -1,
  TagTypeIndex: [] as number[],
  TagType: [] as number[],
  HouseId: empty,
  _LabelData: [] as FilterGroup | [],
  EstateLevelIndex: -1 as number | null,
  EstateLevel: none,
  EstateLevelList: [] as FilterGroup | [],
  DirectSigningIndex: none,
  DirectSigning: none,
};

const results = {
  TotalRecords: 0,
  TotalPages: 0,
  ListData: [] as object[],
  ListLoading: RefreshState.Idle as RefreshState,
};

const sortData = (kind: keyof typeof HOUSE_SORTS): { _SortData: SortOption[] } => ({
  _SortData: HOUSE_SORTS[kind].map(([key, value]) => ({ key, value })),
});

export type SearchHouseState = { searchText: string } & Prefixed<'preOwnedPara', typeof preOwned> &
  Prefixed<'rentPara', typeof rent> &
  Prefixed<'newPara', typeof newHome> &
  Prefixed<ParaPrefix, { _SortData: SortOption[] }> &
  Prefixed<ResPrefix, typeof results>;

/**
 * Both prefixes must name the same kind, such as 'rentPara' with 'rentRes'. The types accept a
 * mixed pair, which would set the page of one kind and the loading state of another.
 */
interface ListStart {
  paraString: ParaPrefix;
  resString: ResPrefix;
  listLoading: RefreshState;
  pageIndex: number;
}

export type SearchHouseAction =
  | { type: typeof types.SEARCH_HOUSE_LIST_CHANGE_PARA; paraString: string; paraType: string; paraValue: unknown }
  | { type: typeof types.SEARCH_HOUSE_LISE_PROOF_FILTER_INDEX; paraString: string; [field: string]: unknown }
  | ({ type: typeof types.SEARCH_HOUSE_LIST_START_REFRESH } & ListStart)
  | ({ type: typeof types.SEARCH_HOUSE_LIST_START_LOAD } & ListStart)
  | {
      type: typeof types.SEARCH_HOUSE_LIST_GET_SUCCESS;
      resString: ResPrefix;
      /**
       * Takes the place of the old rows, so for a further page it must hold the earlier ones too.
       */
      listData: object[];
      totalRecords: number;
      listLoading: RefreshState;
    }
  | { type: typeof types.SEARCH_HOUSE_LIST_GET_FAIL; resString: ResPrefix; listLoading: RefreshState }
  | { type: typeof types.SEARCH_HOUSE_LIST_RESET_PREOWNED_FILTER }
  | { type: typeof types.SEARCH_HOUSE_LIST_RESET_RENT_FILTER }
  | { type: typeof types.SEARCH_HOUSE_LIST_RESET_NEW_FILTER }
  | { type: typeof types.SEARCH_HOUSE_RESET_STATE };

const initialSearchHouse: SearchHouseState = {
  searchText: '',
  ...prefixed('preOwnedPara', { ...preOwned, ...sortData('preOwned') }),
  ...prefixed('rentPara', { ...rent, ...sortData('rent') }),
  ...prefixed('newPara', { ...newHome, ...sortData('new') }),
  ...prefixed('preOwnedRes', results),
  ...prefixed('rentRes', results),
  ...prefixed('newRes', results),
};

/**
 * With 'rentPara', 'rentRes' and page 3 this sets `rentParaPageIndex` to 3 and
 * `rentResListLoading`. The rows aren't touched, so the old ones stay until a success replaces
 * them.
 */
const start = (_: SearchHouseState, { paraString, resString, listLoading, pageIndex }: ListStart) => ({
  [`${resString}ListLoading`]: listLoading,
  [`${paraString}PageIndex`]: pageIndex,
});

/**
 * Taken by position, so `searchFilters` must keep the order sale, rent, new homes, or a reset
 * would write another kind's fields. `map` also passes the index, which a second parameter of
 * `nothingPicked` would receive.
 */
const [salePanel, rentPanel, newHomePanel] = searchFilters.map(nothingPicked);
/** Here no choice is null for some picks, as it is at the start. */
const noChoice = {
  DecorateTypeIndex: null,
  ViewOutSideIndex: null,
  SurveyStatusIndex: null,
  FollowHouseTypeIndex: null,
};

/** The results of a keyword search, with the filters of each house kind. */
export const searchHouseReducer = sliceReducer<SearchHouseState, SearchHouseAction>(initialSearchHouse, {
  // 'rentPara' with 'PriceStart' writes `rentParaPriceStart`; both parts are plain strings, so the
  // compiler doesn't check the joined name.
  SEARCH_HOUSE_LIST_CHANGE_PARA: (_, { paraString, paraType, paraValue }) => ({ [paraString + paraType]: paraValue }),
  SEARCH_HOUSE_LISE_PROOF_FILTER_INDEX: (_, { paraString, ...picks }) =>
    writePicks(paraString, picks, ['FollowIndex', 'RoleHouseRangeIndex']),
  SEARCH_HOUSE_LIST_START_REFRESH: start,
  SEARCH_HOUSE_LIST_START_LOAD: start,
  // The page number isn't written here, since the start action has already set it.
  SEARCH_HOUSE_LIST_GET_SUCCESS: (_, { resString, listData, totalRecords, listLoading }) => ({
    [`${resString}ListData`]: listData,
    [`${resString}TotalRecords`]: totalRecords,
    [`${resString}ListLoading`]: listLoading,
  }),
  SEARCH_HOUSE_LIST_GET_FAIL: (_, { resString, listLoading }) => ({ [`${resString}ListLoading`]: listLoading }),
  // Order matters: `noChoice` puts null over the panel's own values for its four fields. Results
  // and search text stay, so new rows need a load of their own.
  SEARCH_HOUSE_LIST_RESET_PREOWNED_FILTER: () =>
    prefixed('preOwnedPara', { ...salePanel, ...noChoice, SourceIndex: 0 }),
  SEARCH_HOUSE_LIST_RESET_RENT_FILTER: () => prefixed('rentPara', { ...rentPanel, ...noChoice, RentTypeIndex: null }),
  // `noChoice` is left out, as new homes have none of its fields. The sort order goes back to its
  // start as well, while `ShowIndex` becomes 0, not the -1 of the initial state.
  SEARCH_HOUSE_LIST_RESET_NEW_FILTER: () =>
    prefixed('newPara', {
      ...newHomePanel,
      ShowIndex: 0,
      PriceIndex: -1,
      OrderByType: undefined,
      OrderByOrder: 'desc' as const,
      EstateLevelIndex: -1,
      DirectSigningIndex: null,
    }),
  SEARCH_HOUSE_RESET_STATE: 'initial',
});
