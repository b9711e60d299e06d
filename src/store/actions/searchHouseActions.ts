/*
 * Turns a kind number into the field prefixes of the `searchHouse` slice and builds on them the
 * filter actions and the paging of one result list per kind. Filter values travel both ways:
 * `applySearchHouseFilter` derives the applied fields from the panel's picks, and
 * `rectifySearchHouseFilterIndex` sets the picks back from the fields. Queries and chips are then
 * formed from the same prefixed fields. Applying or resetting a filter only writes to the store,
 * so a caller who wants new rows has to ask for a refresh afterwards.
 */
import { actionTypes } from '@/core/actionTypes';
import { chipsOf, type FilterTag } from '@/core/houseFilters/chips';
import { searchHouseQuery, searchNewHouseQuery } from '@/core/houseFilters/listQuery';
import { appliedOf, picksOf } from '@/core/houseFilters/picks';
import { type FilterGroup, type FilterLists, searchFilters } from '@/core/houseFilters/sections';
import { fieldsUnder, HOUSE_KINDS, type ParaPrefix, paraAt, type ResPrefix, resAt } from '@/core/houseKinds';
import { slicePaging } from '@/core/paging/slicePaging';
import { houseApi } from '@/services/houseService';
import type { AsyncAction } from '../appStore';
import type { RootState } from '../rootReducer';
import { type AppState, commonHouseLists } from '../slices/appReducer';
import type { SearchHouseAction, SearchHouseState } from '../slices/searchHouseReducer';

/** Here 1 is second-hand, 2 rental, 3 new homes. */
const paraOf = (kind: number) => paraAt(kind - 1);
const resOf = (kind: number) => resAt(kind - 1);
/**
 * Subtraction binds tighter than `in`, so kind 1 asks whether key 0 exists. `paraOf` and `resOf`
 * make no such check and expect a kind that is known.
 */
const isKind = (kind: number) => kind - 1 in HOUSE_KINDS;

/**
 * A kind left out counts as 1; an unknown one gives an empty prefix, which `getFilterTags` answers
 * with no chips.
 */
const getParaString = (kind = 1): ParaPrefix | '' => (isKind(kind) ? paraOf(kind) : '');
const getResString = (kind = 1): ResPrefix | '' => (isKind(kind) ? resOf(kind) : '');

/**
 * A kind without sections yields an empty list, so callers need no check of their own.
 */
const sectionsOf = (kind: number) => searchFilters[kind - 1] ?? [];

/**
 * The slice may hold an empty array in place of a group; that becomes undefined, so the lists
 * carry either a real group or nothing.
 */
const groupOf = (list: FilterGroup | []) => (Array.isArray(list) ? undefined : list);

/** Every choice that the panels and chips of the results know. */
export const searchLists = (searchHouse: SearchHouseState, app: AppState): FilterLists => ({
  ...commonHouseLists(app),
  newSourceLabelData: groupOf(searchHouse.newPara_LabelData),
  newEstateLevel: groupOf(searchHouse.newParaEstateLevelList),
});

/**
 * The paging key is the kind number. The parameters pair the query with its kind, because
 * `request` needs the kind again to name the list it asks for.
 */
const paging = slicePaging<RootState, number, object, { kind: number; query: object }>({
  read({ searchHouse }, kind) {
    const [para, res] = [paraOf(kind), resOf(kind)];
    return {
      page: searchHouse[`${para}PageIndex`],
      rows: searchHouse[`${res}ListData`],
      refreshState: searchHouse[`${res}ListLoading`],
    };
  },
  parameters({ searchHouse }, kind) {
    const fields = fieldsUnder(paraOf(kind), searchHouse);
    // There is one keyword for all kinds, so it is read without a prefix, unlike the filter
    // fields.
    const { searchText } = searchHouse;
    return {
      kind,
      query: kind === 3 ? searchNewHouseQuery(fields, searchText) : searchHouseQuery(fields, searchText, kind as 1 | 2),
    };
  },
  // `page` stands after the spread, so it wins over a field of that name in the query.
  request: ({ kind, query }, page) => houseApi.getESHouseList({ ...query, page }, resOf(kind)),
  // Both prefixes go along because the page index lies under the one and the loading state under
  // the other, as `read` shows.
  startRefresh: (kind, { page, listLoading }): SearchHouseAction => ({
    type: actionTypes.SEARCH_HOUSE_LIST_START_REFRESH,
    paraString: paraOf(kind),
    resString: resOf(kind),
    listLoading,
    pageIndex: page,
  }),
  startLoad: (kind, { page, listLoading }): SearchHouseAction => ({
    type: actionTypes.SEARCH_HOUSE_LIST_START_LOAD,
    paraString: paraOf(kind),
    resString: resOf(kind),
    listLoading,
    pageIndex: page,
  }),
  // No page index is carried here, so the prefix of the result fields is enough.
  success: (kind, loaded): SearchHouseAction => ({
    type: actionTypes.SEARCH_HOUSE_LIST_GET_SUCCESS,
    resString: resOf(kind),
    ...loaded,
  }),
  fail: (kind, listLoading): SearchHouseAction => ({
    type: actionTypes.SEARCH_HOUSE_LIST_GET_FAIL,
    resString: resOf(kind),
    listLoading,
  }),
});

const searchHouseChangeFilter = (paraType: string, paraValue: unknown, kind: number): SearchHouseAction => ({
  type: actionTypes.SEARCH_HOUSE_LIST_CHANGE_PARA,
  paraString: getParaString(kind),
  paraType,
  paraValue,
});

const searchHouseChangePara =
  (paraType: string, paraValue: unknown, kind: number, then: () => void): AsyncAction<void> =>
  (dispatch) => {
    // The reducer has run by the time `dispatch` returns, so `then` sees the changed filter.
    dispatch(searchHouseChangeFilter(paraType, paraValue, kind));
    then();
  };

/**
 * The position is the kind less one: pre-owned, rental, new homes. The order must stay in step
 * with the kinds.
 */
const RESETS = [
  actionTypes.SEARCH_HOUSE_LIST_RESET_PREOWNED_FILTER,
  actionTypes.SEARCH_HOUSE_LIST_RESET_RENT_FILTER,
  actionTypes.SEARCH_HOUSE_LIST_RESET_NEW_FILTER,
];

const searchHouseResetFilter =
  (kind: number): AsyncAction<void> =>
  (dispatch) => {
    // A kind outside the table finds undefined, and nothing is dispatched.
    const type = RESETS[kind - 1];
    if (type) dispatch<SearchHouseAction>({ type });
  };

/** An opened panel shows what the list uses now. */
const rectifySearchHouseFilterIndex =
  (kind: number): AsyncAction<void> =>
  (dispatch, getState) => {
    const { searchHouse, app } = getState();
    const paraString = getParaString(kind);
    const fields: Record<string, unknown> = fieldsUnder(paraString, searchHouse);
    // These two picks are taken out because the action carries them under other names, `RentType`
    // and `EstateLevel`; the remaining picks keep theirs.
    const { RentTypeIndex, EstateLevelIndex, ...picks } = picksOf(
      sectionsOf(kind),
      fields,
      searchLists(searchHouse, app),
    );
    // For new homes the room bounds are passed on as they stand, and being spread after the picks
    // they win over bounds found there.
    const rooms = kind === 3 ? { RoomStart: fields.RoomStart, RoomEnd: fields.RoomEnd } : {};
    dispatch<SearchHouseAction>({
      ...picks,
      ...rooms,
      RentType: RentTypeIndex,
      EstateLevel: EstateLevelIndex,
      type: actionTypes.SEARCH_HOUSE_LISE_PROOF_FILTER_INDEX,
      paraString,
    });
  };

/** Applies what the kind's panel holds. */
const applySearchHouseFilter =
  (kind: number): AsyncAction<void> =>
  (dispatch, getState) => {
    const { searchHouse, app } = getState();
    const fields = fieldsUnder(getParaString(kind), searchHouse);
    // All values are worked out before the first dispatch, so they stem from one state although
    // every dispatch in the loop makes a new one.
    const applied = appliedOf(sectionsOf(kind), fields, searchLists(searchHouse, app));
    for (const [field, value] of Object.entries(applied)) dispatch(searchHouseChangeFilter(field, value, kind));
  };

/** One chip for each filter of a kind that applies. */
export function getFilterTags(kind: number, searchHouse: SearchHouseState, app: AppState): FilterTag[] {
  const prefix = getParaString(kind);
  if (!prefix) return [];
  const fields: Record<string, unknown> = fieldsUnder(prefix, searchHouse);
  // The two place names become chips here, since `chipsOf` is given no districts. A missing or
  // empty name, or "不限" (no limit), makes no chip.
  const places = (['CityAreaName', 'TradeAreaName'] as const)
    .map((key) => ({ key, value: String(fields[key] ?? '') }))
    .filter(({ value }) => value !== '' && value !== '不限');
  const chips = chipsOf(fields, {
    sections: sectionsOf(kind),
    lists: searchLists(searchHouse, app),
    districts: [],
    sortOptions: searchHouse[`${prefix}_SortData`],
  });
  // Places come first, so district and trade area lead the row of chips.
  return [...places, ...chips];
}

/** The results of a keyword search and their filters. */
export const searchHouseActions = {
  getFilterTags,
  getParaString,
  getResString,
  searchHouseChangeFilter,
  searchHouseChangePara,
  searchHouseResetFilter,
  searchHouseResetState: (): SearchHouseAction => ({ type: actionTypes.SEARCH_HOUSE_RESET_STATE }),
  rectifySearchHouseFilterIndex,
  applySearchHouseFilter,
  refreshSearchHouseList: (kind: number) => paging.refresh(kind),
  loadSearchHouseList: (kind: number) => paging.loadNext(kind),
  catchUpSearchHouseList: (kind: number) => paging.catchUp(kind),
};
