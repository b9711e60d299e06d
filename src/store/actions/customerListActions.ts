/*
 * Gathers the actions of the customer tab: filter fields, search texts, open panels and single-row
 * updates, joined with the paging and region actions of two neighbouring modules. Filter fields
 * are addressed by a prefix plus a field name, and the prefix selects the list they belong to. A
 * panel goes through a cycle: a proof action fills it from what applies, picking changes its own
 * fields, and applyCustomerFilter turns these into the values that the next request uses. Applying
 * does not load anything by itself, so a refresh has to follow.
 */
import { actionTypes } from '@/core/actionTypes';
import { customerFilterData } from '@/core/customerFilters/customerFilterData';
import { customerPrefix } from '@/core/customerFilters/listQuery';
import { customerFilterLists, customerFilters, poolFilters, sourceFilters } from '@/core/customerFilters/sections';
import { appliedOf, nothingPicked, picksOf } from '@/core/houseFilters/picks';
import type { FilterLists, FilterSection } from '@/core/houseFilters/sections';
import { fieldsUnder } from '@/core/houseKinds';
import { isSameId } from '@/core/utils/isSameId';
import { customerApi } from '@/services/customerService';
import type { AsyncAction } from '../appStore';
import type { RootState } from '../rootReducer';
import type { CustomerListAction, CustomerListState } from '../slices/customerListReducer';
import { customerListRegions } from './customerListRegions';
import { customerPaging, poolParaOf } from './customerPaging';

type Then = () => void;

/**
 * The position is the number that customerListChangeFilter takes, so the order must stay: 1 with
 * PriceStart addresses the PriceStart field of rentPara. Without a number the lookup at -1 finds
 * nothing and the prefix becomes empty, which leaves the field name as it is.
 */
const PREFIXES = ['preOwnedPara', 'rentPara', 'newPara', 'undistributedPara', 'allocatedPara'];

/** Every choice that the panels and chips of the customer tab know. */
export const customerTabLists = ({ app }: Pick<RootState, 'app'>): FilterLists => ({
  ...app.HouseFilterEnum,
  ...customerFilterLists,
});

/**
 * Writes several fields under one prefix in a single action, so subscribers don't see a
 * half-written panel.
 */
const writeAll = (tabString: string, fields: object): CustomerListAction => ({
  type: actionTypes.CUSTOMER_LIST_CHANGE_FIELDS,
  tabString,
  fields,
});

/** Writes a field of exactly this name, or one of a list by the number of its prefix. */
const customerListChangeFilter = (paraType: string, paraValue: unknown, prefix?: number): CustomerListAction => ({
  type: actionTypes.CUSTOMER_LIST_CHANGE_FILTER,
  tabString: PREFIXES[prefix ?? -1] ?? '',
  paraType,
  paraValue,
});

/** `then` finds the field written. */
const customerListChangePara =
  <Field extends keyof CustomerListState>(
    paraType: Field,
    paraValue: CustomerListState[Field],
    then?: Then,
  ): AsyncAction<void> =>
  (dispatch) => {
    // The reducer has run by the time dispatch returns, which is why the callback can follow
    // directly.
    dispatch<CustomerListAction>({ type: actionTypes.CUSTOMER_LIST_CHANGE_PARA, paraType, paraValue });
    then?.();
  };

/**
 * A panel missing from this list would neither be closed by hideCustomerModal nor be accepted as
 * its argument, since the CustomerPanel type is derived from it.
 */
const PANELS = [
  'searchModalVisible',
  'orderModalVisible',
  'filterModalVisible',
  'requirementTypeModalVisible',
  'regionModalVisible',
  'businessFilterModalVisible',
  'sourceFilterModalVisible',
  'customerPoolModalVisible',
] as const;
export type CustomerPanel = (typeof PANELS)[number];

/** Closes every panel; the named one opens if it was closed. */
const hideCustomerModal =
  (panel?: CustomerPanel, then?: Then): AsyncAction<void> =>
  (dispatch, getState) => {
    const { customerList } = getState();
    // With the region panel open, naming the order panel gives false for region and true for
    // order; naming the order panel again gives false for both. Without a name no entry matches
    // and all are closed.
    const flags = PANELS.map((name) => [name, name === panel && !customerList[name]]);
    const allModalVisible = Object.fromEntries(flags) as Pick<CustomerListState, CustomerPanel>;
    dispatch<CustomerListAction>({ type: actionTypes.HIDE_CUSTOMER_MODAL, allModalVisible });
    then?.();
  };

/**
 * The customer list keeps separate filters for each kind of requirement; this finds the prefix for
 * the kind chosen now, which is empty when no kind has its own.
 */
const ownPrefix = ({ customerList }: RootState) => customerPrefix(customerList.requirementType);

const customerListResetFilter = (): AsyncAction<void> => (dispatch, getState) => {
  // The keys have to cover each prefix that customerPrefix can return, the empty one included, or
  // the lookup below would give no action type.
  const resets = {
    preOwnedPara: actionTypes.CUSTOMER_LIST_RESET_PREOWNED_FILTER,
    rentPara: actionTypes.CUSTOMER_LIST_RESET_RENT_FILTER,
    newPara: actionTypes.CUSTOMER_LIST_RESET__NEW_FILTER,
    '': actionTypes.CUSTOMER_LIST_RESET_FILTER,
  } as const;
  dispatch<CustomerListAction>({ type: resets[ownPrefix(getState())] });
};

const customerPoolResetFilter = (): AsyncAction<void> => (dispatch, getState) => {
  const tabString = poolParaOf(getState().customerList.customersPoolIndex);
  dispatch<CustomerListAction>({ type: actionTypes.CUSTOMERPOOL_LIST_RESET_FILTER, tabString });
};

const updateCustomerPoolSearchText =
  (paraValue: string, half: number): AsyncAction<void> =>
  (dispatch) => {
    const type = actionTypes.CUSTOMERPOOL_LIST_CHANGE_SEARCH_TEXT;
    dispatch<CustomerListAction>({ type, paraType: poolParaOf(half), paraValue });
  };

/**
 * Tab 0 is the business list; any other number reaches the source list.
 */
const updateCooperateSearchText = (text: string, cooperateTab: number): CustomerListAction =>
  cooperateTab === 0
    ? { type: actionTypes.BUSINESS_CHANGE_SEARCH_TEXT, businessSearchText: text }
    : { type: actionTypes.SOURCE_CHANGE_SEARCH_TEXT, sourceSearchText: text };

/**
 * Finds the lead by its position, not by an id, so the position must come from the list as it is
 * held now. A position outside the list leaves all leads unchanged.
 */
const updateBusinessListDataState =
  (position: number, state: number): AsyncAction<void> =>
  (dispatch, getState) => {
    const businessListData = getState().customerList.businessListData.map((lead, index) =>
      index === position ? { ...lead, state } : lead,
    );
    dispatch<CustomerListAction>({ type: actionTypes.BUSINESS_UPDATE_CHECK_STATE, businessListData });
  };

/** Shows a customer's newest follow-up in its row, without loading the list. */
const renewFollowUp =
  (rows: 'listData' | 'sourceListData', id: string): AsyncAction =>
  async (dispatch, getState) => {
    const isRow = (row: { id: string }) => isSameId(row.id, id);
    // Nothing is requested for an empty id or for a customer who is not among the held rows.
    if (!id || !getState().customerList[rows].some(isRow)) return;
    // A failed request becomes null and ends quietly at the check below, with the row left as it
    // was.
    const reply = await customerApi.getFollowUpList({ customId: id, page: 1, size: 2 }).catch(() => null);
    const newest = reply?.data?.[0];
    // The rows are read again after the wait, because another page may have arrived meanwhile;
    // writing back the earlier array would lose it. The customer may also be gone by now, hence
    // the second look.
    const held = getState().customerList[rows];
    if (!newest || !held.some(isRow)) return;
    const { memo = '', time: lastFollowTime = '' } = newest;
    const renewed = held.map((row) => (isRow(row) ? { ...row, memo, lastFollowTime } : row));
    // No prefix number is given, so the rows are written to the field of exactly this name.
    dispatch(customerListChangeFilter(rows, renewed));
  };

/**
 * Works backwards from the values held under a prefix to the positions that a panel marks as
 * chosen.
 */
const picksNow = (prefix: string, sections: FilterSection[], state: RootState) =>
  picksOf(sections, fieldsUnder(prefix, state.customerList), customerTabLists(state));

/** An opened panel shows what the list uses now. */
const proofCustomerFilterIndex = (): AsyncAction<void> => (dispatch, getState) => {
  // The same prefix serves for reading, for choosing the sections and for writing, so the three
  // must not be taken from different kinds.
  const prefix = ownPrefix(getState());
  dispatch(writeAll(prefix, picksNow(prefix, customerFilters[prefix], getState())));
};

/**
 * When no entry has the current requirement type as its status, findIndex gives -1 and no entry is
 * marked.
 */
const proofRequirementTypeFilterIndex = (): AsyncAction<void> => (dispatch, getState) => {
  const { requirementType } = getState().customerList;
  dispatch<CustomerListAction>({
    type: actionTypes.REQTYPE_PROOF_FILTER_INDEX,
    requirementTypeIndex: customerFilterData.requirementTypeData.value.findIndex(
      ({ status }) => status === requirementType,
    ),
  });
};

const proofSourceFilterIndex = (): AsyncAction<void> => (dispatch, getState) => {
  // The fields of this list begin with source; the action wants them under their full names, so
  // the three positions are handed over one by one.
  const picks = picksNow('source', sourceFilters, getState()) as Record<string, number>;
  dispatch<CustomerListAction>({
    type: actionTypes.SOURCE_LIST_PROOF_FILTER_INDEX,
    sourceRequirementTypeIndex: picks.RequirementTypeIndex,
    sourceCustomerWishesIndex: picks.CustomerWishesIndex,
    sourceCustomerStatusIndex: picks.CustomerStatusIndex,
  });
};

const proofCustomerPoolFilterIndex =
  (half: number): AsyncAction<void> =>
  (dispatch, getState) => {
    // For half 1, a wish of 2 with no type chosen gives the wishes position 2 and the type
    // position -1.
    const picks = picksNow('allocatedPara', poolFilters, getState()) as Record<string, number>;
    dispatch<CustomerListAction>({
      type: actionTypes.CUSTOMERPOOL_LIST_PROOF_FILTER_INDEX,
      paraType: poolParaOf(half),
      RequirementType: picks.RequirementTypeIndex,
      CustomerWishes: picks.CustomerWishesIndex,
      CustomerStatus: picks.CustomerStatusIndex,
    });
  };

/** What an open panel holds applies from now on; its fields begin with the prefix. */
const applyCustomerFilter =
  (prefix: string, sections: FilterSection[]): AsyncAction<void> =>
  (dispatch, getState) => {
    // Fields and choices are taken from one state, so a picked position is looked up in the lists
    // that belong to it.
    const state = getState();
    dispatch(writeAll(prefix, appliedOf(sections, fieldsUnder(prefix, state.customerList), customerTabLists(state))));
  };

/** An open panel holds nothing; what applies stays. */
const emptyCustomerPanel = (prefix: string, sections: FilterSection[]) => writeAll(prefix, nothingPicked(sections));

/** The customer tab: its lists, their filters and the words these are chosen from. */
export const customerListActions = {
  ...customerPaging,
  ...customerListRegions,
  // Plain actions and thunks stand side by side here, and both are passed to dispatch. The spread
  // groups come first, so a key of the same name further down would replace theirs.
  changeSearchText: (searchText: string): CustomerListAction => ({
    type: actionTypes.CUSTOMER_LIST_CHANGE_SEARCH_TEXT,
    searchText,
  }),
  customerClearScreen: (): CustomerListAction => ({ type: actionTypes.CUSTOMER_CLEAR_SCREEN }),
  customerListChangeFilter,
  customerListChangePara,
  customerListSwitchTab: (tabIndex: number): CustomerListAction => ({
    type: actionTypes.CUSTOMER_LIST_SWITCH_TAB,
    tabIndex,
  }),
  customersPoolListSwitchTab: (customersPoolIndex: number): CustomerListAction => ({
    type: actionTypes.CUSTOMERPOOL_LIST_SWITCH_TAB,
    customersPoolIndex,
  }),
  requirementTypeResetFilter: (): CustomerListAction => ({ type: actionTypes.REQTYPE_SOURCE_LIST_RESET_FILTER }),
  sourceListResetFilter: (): CustomerListAction => ({ type: actionTypes.SOURCE_LIST_RESET_FILTER }),
  customerListResetFilter,
  customerPoolResetFilter,
  updateCustomerPoolSearchText,
  updateCooperateSearchText,
  updateBusinessListDataState,
  renewFollowUp,
  hideCustomerModal,
  proofRequirementTypeFilterIndex,
  proofSourceFilterIndex,
  proofCustomerPoolFilterIndex,
  proofCustomerFilterIndex,
  applyCustomerFilter,
  emptyCustomerPanel,
  customerListChangeFields: writeAll,
};
