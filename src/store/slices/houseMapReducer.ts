/*
 * Holds the map search: one region panel for all house kinds, and for each kind its own filters,
 * page and rows under a prefix. Many filters exist twice, as the working value of an open panel
 * and as the one that applies, mostly with Index or no ending against Filter. Start, success and
 * failure actions drive the list in the sheet, while the reset actions return a panel to its
 * neutral picks. The start values are built from nested constants, from which the state type is
 * derived.
 */
import type { actionTypes as types } from '@/core/actionTypes';
import { nothingPicked } from '@/core/houseFilters/picks';
import { mapFilters } from '@/core/houseFilters/sections';
import { type ParaPrefix, type Prefixed, prefixed, type ResPrefix } from '@/core/houseKinds';
import { RefreshState } from '@/core/paging/RefreshState';
import { sliceReducer } from '@/core/sliceReducer';
import type { CityArea } from '../regions';

type Id = string | number;

/**
 * Coordinates are optional and may be '', as in the first trade area, so check them before use as
 * numbers.
 */
export interface MapPlace {
  id: Id;
  name: string;
  /** The district or the metro line it belongs to. */
  parentName?: string;
  latitude?: Id;
  longitude?: Id;
}

export interface MapMetroLine {
  id: Id;
  name: string;
  children: MapPlace[];
}

/**
 * These typed constants widen the fields derived from them: a bare '' would make the field a
 * string and shut out numbers.
 */
const empty = '' as Id;
const none = null as number | null;
/**
 * Three kinds of nothing are in use, '', null and undefined. A test for one does not catch the
 * others, so compare with the one the field starts with.
 */
const absent = undefined as Id | undefined;

const region = {
  metroLineList: [] as MapMetroLine[],
  cityAreaTrade: [] as CityArea[],
  cityArea: [] as CityArea[],
  tradeArea: [{ name: '不限', id: '', parentName: '不限', latitude: '', longitude: '' }] as MapPlace[],
  /** 0 by district, 1 by metro. */
  screenType: 0,
  screenTypeUsed: 0,
  metroLineId: empty,
  metroLineIdUsed: empty,
  screenMetroSiteId: empty,
  screenMetroSiteUsed: empty,
  screenCityAreaId: empty,
  screenCityAreaIdUsed: empty,
  screenTradeId: empty,
  screenTradeIdUsed: empty,
};

/**
 * The fields common to all three kinds; each kind spreads them and may override them.
 */
const place = {
  CityLat: empty,
  CityLng: empty,
  CityAreaId: empty,
  CityAreaName: '不限' as string,
  TradeLat: empty,
  TradeLng: empty,
  TradeAreaId: empty,
  TradeAreaName: undefined as string | undefined,
  SourceStatus: 0,
  SourceIndex: -1,
  PriceStart: empty,
  PriceStartFilter: empty,
  PriceEnd: empty,
  PriceEndFilter: empty,
  PageIndex: 1,
  PageSize: 10,
};

const house = {
  ...place,
  EstateID: empty,
  FollowHouseTypeIndex: none,
  FollowHouseTypeFilter: none,
  RoleIndex: -1,
  Role: empty,
  ViewOutSideIndex: none,
  ViewOutSideFilter: none,
  DecorateTypeIndex: none,
  DecorateTypeFilter: none,
  RoomStart: empty,
  RoomStartFilter: empty,
  RoomEnd: empty,
  RoomEndFilter: empty,
  AreaStart: empty,
  AreaStartFilter: empty,
  AreaEnd: empty,
  AreaEndFilter: empty,
};

const preOwned = {
  ...house,
  TagIndex: -1,
  TagFilter: undefined as number | undefined,
  SurveyStatusIndex: none,
  SurveyStatusFilter: none,
};

const rent = { ...house, RoomIndex: -1, RentType: none, RentTypeIndex: none };

/**
 * Builds on place and not on house, so new homes have no area bounds, and their room bounds start
 * as undefined where the other kinds start with ''.
 */
const newHome = {
  ...place,
  RoomStart: absent,
  RoomEnd: absent,
  RoomIndex: -1,
  HouseId: empty,
  ShowIndex: -1,
  ShowOutside: true,
  FollowIndex: -1,
  FollowStatus: false,
  PriceIndex: -1,
  TagTypeIndex: [] as number[],
  TagType: [] as number[],
  EstateLevelIndex: none,
  EstateLevel: none,
  DirectSigningIndex: none,
  DirectSigning: none,
};

/**
 * Holds no total, so the totalRecords of a success action is dropped.
 */
const results = { ListData: [] as object[], ListLoading: RefreshState.Idle as RefreshState };

export type HouseMapState = typeof region &
  Prefixed<'preOwnedPara', typeof preOwned> &
  Prefixed<'rentPara', typeof rent> &
  Prefixed<'newPara', typeof newHome> &
  Prefixed<ResPrefix, typeof results>;

interface ListStart {
  paraString: ParaPrefix;
  resString: ResPrefix;
  listLoading: RefreshState;
  pageIndex: number;
}

/**
 * MAP_CHANGE_PARA also takes the name as an array of one: joining it to a string yields its
 * element, so 'rentPara' + ['PageIndex'] is 'rentParaPageIndex'.
 */
export type HouseMapAction =
  | { type: typeof types.MAP_CHANGE_PARAMS; paraType: string; paraValue: unknown }
  | { type: typeof types.MAP_CHANGE_PARA; tabString: ParaPrefix; paraType: string | [string]; paraValue: unknown }
  | { type: typeof types.MAP_PROOF_FILTER_INDEX; tabString: ParaPrefix; [field: string]: unknown }
  | ({ type: typeof types.MAP_START_REFRESH } & ListStart)
  | ({ type: typeof types.MAP_START_LOAD } & ListStart)
  | {
      type: typeof types.MAP_GET_SUCCESS;
      tabString: ResPrefix;
      listData: object[];
      totalRecords: number;
      listLoading: RefreshState;
    }
  | { type: typeof types.MAP_GET_FAIL; tabString: ResPrefix; listLoading: RefreshState }
  | { type: typeof types.MAP_RESET_PREOWNED_FILTER }
  | { type: typeof types.MAP_RESET_RENT_FILTER }
  | { type: typeof types.MAP_RESET_NEW_FILTER }
  | { type: typeof types.MAP_RESET_STATE };

export const initialHouseMap: HouseMapState = {
  ...region,
  ...prefixed('preOwnedPara', preOwned),
  ...prefixed('rentPara', rent),
  ...prefixed('newPara', newHome),
  ...prefixed('preOwnedRes', results),
  ...prefixed('rentRes', results),
  ...prefixed('newRes', results),
};

/** The working values of a panel; a field that the action does not carry becomes absent. */
const PICKS = [
  'RoleIndex',
  'PriceIndex',
  'AreaIndex',
  'RoomIndex',
  'SourceIndex',
  'TagIndex',
  'ShowIndex',
  'DecorateTypeIndex',
  'ViewOutSideIndex',
  'SurveyStatusIndex',
  'FollowHouseTypeIndex',
  'TagTypeIndex',
  'DirectSigningIndex',
  'PriceStart',
  'PriceEnd',
  'AreaStart',
  'AreaEnd',
  'RoomStart',
  'RoomEnd',
] as const;

/**
 * Writes them, and what else the action brings. `RentType` and `EstateLevel` bring picks, too, but name the fields that hold
 * what applies. Serves the keyword search as well, which knows a few picks more.
 */
export const writePicks = (
  prefix: string,
  { type: _type, RentType, EstateLevel, ...picks }: Record<string, unknown>,
  more: readonly string[] = [],
) => ({
  ...Object.fromEntries([...PICKS, ...more].map((pick) => [prefix + pick, undefined])),
  ...prefixed(prefix, picks),
  [`${prefix}RentTypeIndex`]: RentType,
  [`${prefix}EstateLevelIndex`]: EstateLevel,
});

/**
 * For 'rentPara', 'rentRes' and page 2 it sets rentResListLoading and rentParaPageIndex = 2; the
 * other kinds stay as they are.
 */
const start = (_: HouseMapState, { paraString, resString, listLoading, pageIndex }: ListStart) => ({
  [`${resString}ListLoading`]: listLoading,
  [`${paraString}PageIndex`]: pageIndex,
});

/**
 * Taken apart by position, so mapFilters must list sale, rental and new homes in this order. It is
 * worked out once, when the module loads.
 */
const [salePanel, rentPanel, newHomePanel] = mapFilters.map(nothingPicked);
/** Here no choice is null for some picks, as it is at the start. */
const noChoice = { DecorateTypeIndex: null, ViewOutSideIndex: null, FollowHouseTypeIndex: null };

/** The map search: its region panel, and for each house kind the filters and the list in the sheet. */
export const houseMapReducer = sliceReducer<HouseMapState, HouseMapAction>(initialHouseMap, {
  // For the region fields, which have no prefix; paraType is the whole key.
  MAP_CHANGE_PARAMS: (_, { paraType, paraValue }) => ({ [paraType]: paraValue }),
  MAP_CHANGE_PARA: (_, { tabString, paraType, paraValue }) => ({ [tabString + paraType]: paraValue }),
  // tabString is split off so that it is not stored as a pick. writePicks first sets the known
  // picks to undefined and then lays those of the action over them: with only PriceStart 100,
  // rentParaPriceStart is 100 and rentParaPriceEnd becomes undefined. Unlike in the house list, a
  // missing RentType clears its index.
  MAP_PROOF_FILTER_INDEX: (_, { tabString, ...picks }) => writePicks(tabString, picks),
  MAP_START_REFRESH: start,
  MAP_START_LOAD: start,
  // The given rows take the place of the old ones, so they have to include the pages loaded
  // before.
  MAP_GET_SUCCESS: (_, { tabString, listData, listLoading }) => ({
    [`${tabString}ListData`]: listData,
    [`${tabString}ListLoading`]: listLoading,
  }),
  MAP_GET_FAIL: (_, { tabString, listLoading }) => ({ [`${tabString}ListLoading`]: listLoading }),
  // The order of the spreads counts: the nulls come last and win over what the empty panel holds
  // for the same picks.
  MAP_RESET_PREOWNED_FILTER: () => prefixed('preOwnedPara', { ...salePanel, ...noChoice, SurveyStatusIndex: null }),
  MAP_RESET_RENT_FILTER: () => prefixed('rentPara', { ...rentPanel, ...noChoice, RentTypeIndex: null }),
  // noChoice is left out, as its three fields are not part of the new home filters. ShowIndex
  // becomes 0 here, though it starts at -1.
  MAP_RESET_NEW_FILTER: () =>
    prefixed('newPara', { ...newHomePanel, ShowIndex: 0, PriceIndex: -1, DirectSigningIndex: null }),
  MAP_RESET_STATE: 'initial',
});
