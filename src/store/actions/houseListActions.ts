/*
 * Ties the filter panels of the house tab to its lists. Picks in a panel are stored beside the
 * values that apply: opening a panel derives the picks from the applied fields, and applying turns
 * the picks back into fields under the tab's prefix. Both directions look the choices up in
 * `houseTabLists`. None of the filter actions here loads houses, so a refresh has to be dispatched
 * after them. The writers for paging, regions, community and single fields are merged into the
 * same object for the screens.
 */
import { AppStorage } from '@/core/AppStorage';
import { actionTypes } from '@/core/actionTypes';
import type { Authenticate } from '@/core/api/Authenticate';
import { appliedOf, nothingPicked, picksOf } from '@/core/houseFilters/picks';
import { type FilterGroup, type FilterLists, houseTabFilters } from '@/core/houseFilters/sections';
import { fieldsUnder, HOUSE_KINDS, kindAt, paraAt } from '@/core/houseKinds';
import { houseApi } from '@/services/houseService';
import type { AsyncAction } from '../appStore';
import type { RootState } from '../rootReducer';
import { commonHouseLists } from '../slices/appReducer';
import { type HouseListAction, initialHouseList } from '../slices/houseListReducer';
import { houseListEstate } from './houseListEstate';
import { houseListFields, writeField, writeFields } from './houseListFields';
import { houseListPaging } from './houseListPaging';
import { houseListRegions } from './houseListRegions';

type Then = () => void;

/**
 * `houseTabFilters` is read by a kind's position in `HOUSE_KINDS`, so the two must keep the same
 * order.
 */
const sectionsOf = (tabIndex: number) => houseTabFilters[HOUSE_KINDS.indexOf(kindAt(tabIndex))];

/** Every choice that the panels and chips of the house tab know. */
export const houseTabLists = ({ app, houseList }: Pick<RootState, 'app' | 'houseList'>): FilterLists => ({
  ...commonHouseLists(app),
  roleHouseRangeData: houseList.roleHouseRangeData,
  newSourceLabelData: houseList.newSourceLabelData,
  newEstateLevel: houseList.newEstateLevel,
});

/** Nothing chosen in the tab's panel; what applies stays. */
const houseListResetFilter =
  (tabIndex: number): AsyncAction<void> =>
  (dispatch) => {
    // Writes picks and no applied values: after a reset `SourceIndex` is -1 while `SourceStatus`
    // may still be 1, and the list goes on using that 1 until the panel is applied.
    dispatch(proofAction(tabIndex, nothingPicked(sectionsOf(tabIndex))));
  };

/**
 * `type` and `tabString` come after the spread, so a pick of the same name cannot replace them.
 */
const proofAction = (tabIndex: number, picks: Record<string, unknown>): HouseListAction => ({
  ...picks,
  type: actionTypes.HOUSE_LISE_PROOF_FILTER_INDEX,
  tabString: paraAt(tabIndex),
});

/** An opened panel shows what the list uses now. */
const proofFilterIndex =
  (tabIndex: number): AsyncAction<void> =>
  (dispatch, getState) => {
    const sections = sectionsOf(tabIndex);
    const fields = fieldsUnder(paraAt(tabIndex), getState().houseList);
    // Works back from value to position: an applied `SourceStatus` of 1 is found as the first
    // entry of its list, so `SourceIndex` becomes 0. Picks that were made but never applied are
    // overwritten.
    dispatch(proofAction(tabIndex, picksOf(sections, fields, houseTabLists(getState()))));
  };

/** Applies what the tab's panel holds. */
const applyHouseListFilter =
  (tabIndex: number): AsyncAction<void> =>
  (dispatch, getState) => {
    const sections = sectionsOf(tabIndex);
    const fields = fieldsUnder(paraAt(tabIndex), getState().houseList);
    // Goes from position to value: `SourceIndex` 0 becomes the status of the first entry. A price
    // typed as 150 to 100 reaches the request as 100 to 150.
    dispatch(writeFields(paraAt(tabIndex), appliedOf(sections, fields, houseTabLists(getState()))));
  };

/**
 * Most names come in pairs, the draft that the panel shows and the `Used` one that applies. Both
 * must be emptied, or `proofAreaIndex` would copy a leftover `Used` place back into the panel.
 */
const NO_SEARCH = {
  SearchText: '',
  SearchTextUsed: '',
  SchoolObj: {},
  SchoolObjUsed: {},
  CityAreaId: '',
  CityAreaIdUsed: '',
  TradeAreaId: '',
  TradeAreaIdUsed: '',
  MetroLineName: '',
  MetroLineNameUsed: '',
  MetroSiteName: '',
  MetroSiteNameUsed: '',
  OrderByType: undefined,
};

/** Takes off everything that the tab shows as a chip. */
const resetSearchFilter =
  (tabIndex: number, then?: Then): AsyncAction<void> =>
  (dispatch) => {
    const sections = sectionsOf(tabIndex);
    // With no fields and no lists, `appliedOf` gives what an untouched panel would apply. It is
    // spread last, so it wins over `NO_SEARCH` where a name occurs in both.
    dispatch(writeFields(paraAt(tabIndex), { ...NO_SEARCH, ...appliedOf(sections, {}, {}) }));
    then?.();
  };

/**
 * The keys of `initialHouseList` are already full field names, so they are written without a tab
 * prefix.
 */
const houseListResetState = () => writeFields('', initialHouseList);

const houseSearchResetState = () => {
  // Picks the fields by how their names begin, so a new field of the community search is reset
  // only if its name starts with `accurateSearch` too.
  const search = Object.entries(initialHouseList).filter(([key]) => key.startsWith('accurateSearch'));
  return writeFields('', Object.fromEntries(search));
};

/** The ranges of roles that the user may choose among. */
const getHouseUnionStatus = (): AsyncAction => async (dispatch) => {
  const isInGroup = AppStorage.get('Authenticate')?.Thisgroup;
  // The second question waits for the first. If either one rejects, nothing is dispatched and the
  // ranges offered before stay.
  const hasUnion = await houseApi.getHouseUnionStatus('house_union');
  const hasMaintained = await houseApi.getHouseUnionStatus('store_maintain_estate');
  // "不限" is always offered, the others when they are open to the user. With a union but neither a
  // group nor maintained estates the choices are "不限" and "房源联卖".
  const value = [
    { name: '不限', value: null },
    ...(isInGroup ? [{ name: '本组角色房源', value: true }] : []),
    ...(hasUnion ? [{ name: '房源联卖', value: 1 }] : []),
    ...(hasMaintained ? [{ name: '维护盘房源', value: 2 }] : []),
  ];
  dispatch<HouseListAction>({
    type: actionTypes.GET_FILTER_CONTENT,
    tabString: '',
    paraType: 'roleHouseRangeData',
    paraValue: { name: 'roleHouseRange', nameCN: '范围', value },
  });
};

/** A list of choices that belongs to one kind: "SourceLabelData" of new homes is `newSourceLabelData`. */
const getFilterContent = (paraType: string, paraValue: FilterGroup, tabIndex: number): HouseListAction => ({
  type: actionTypes.GET_FILTER_CONTENT,
  tabString: kindAt(tabIndex),
  paraType,
  paraValue,
});

/** The house tab: its lists, their filters and the words these are chosen from. */
export const houseListActions = {
  ...houseListPaging,
  ...houseListRegions,
  ...houseListEstate,
  ...houseListFields,
  houseListSwitchTab: (tabIndex: number) => writeField('', 'tabIndex', tabIndex),
  houseListAuthenticate: (authenticate: Authenticate) => writeField('', 'Authenticate', authenticate),
  houseListResetFilter,
  resetSearchFilter,
  houseListResetState,
  houseSearchResetState,
  proofFilterIndex,
  applyHouseListFilter,
  getHouseUnionStatus,
  getFilterContent,
  getFeatureLabelList: houseApi.getFeatureLabelList,
};
