/*
 * Describes the lists of the customer tab through one shared interface, so that a screen can load,
 * search, reset and read filters knowing only a list's name. The table holds no state itself: its
 * readers are given the customerList slice and its actions are given dispatch. Loading is bound
 * from customerLoaders by loadedBy, while the text, loading state and filters point at each list's
 * own fields. shownList turns the tab indexes of the same slice into the name with which the table
 * is read.
 */
import { customerPrefix } from '@/core/customerFilters/listQuery';
import { customerFilters, poolFilters, sourceFilters } from '@/core/customerFilters/sections';
import type { FilterSection } from '@/core/houseFilters/sections';
import type { RefreshState } from '@/core/paging/RefreshState';
import { customerListActions } from '@/store/actions/customerListActions';
import { customerLoaders } from '@/store/actions/customerPaging';
import type { AppDispatch, AsyncAction } from '@/store/appStore';
import type { CustomerListState } from '@/store/slices/customerListReducer';

const { own, pool, source, business } = customerLoaders;
const { changeSearchText, updateCooperateSearchText, updateCustomerPoolSearchText } = customerListActions;

export type CustomerListName = 'own' | 'source' | 'leads' | 'undistributed' | 'allocated';

export interface ListFilters {
  /** With which the names of its fields begin. */
  prefix: string;
  sections: FilterSection[];
}

interface ListLoading {
  refresh: (dispatch: AppDispatch) => void;
  /** Keeps the user's place. */
  renew: (dispatch: AppDispatch) => void;
  /** The same, if anything was written since. */
  catchUp: (dispatch: AppDispatch) => void;
  loadNext: (dispatch: AppDispatch) => void;
}

interface CustomerList extends ListLoading {
  /** What its search field asks for. */
  hint: string;
  textOf: (state: CustomerListState) => string;
  search: (text: string, dispatch: AppDispatch) => void;
  stateOf: (state: CustomerListState) => RefreshState;
  /** Takes off every filter but the text. */
  reset: (dispatch: AppDispatch) => void;
  /** Where its filters are kept, and which they are. */
  filters: (state: CustomerListState) => ListFilters;
}

const COOPERATION_HINT = '请输入Pelqo合伙人、客源姓名、编号';
const POOL_HINT = '请输入客源姓名、编号';
/**
 * Spread into lists without filters, so callers can use filters and reset on every list without
 * checking that they exist: there are no sections to read, and a reset changes nothing.
 */
const unfiltered = { filters: () => ({ prefix: '', sections: [] }), reset: () => {} };

/**
 * Clears the city area and the trade area together. The own list's reset uses it, and so does the
 * city chip in listChips, because a trade area must not stay behind when its city area is taken
 * off.
 */
export const NO_PLACE = { cityAreaId: '', cityAreaIdUsed: '', tradeAreaId: '', tradeAreaIdUsed: '' };

/**
 * Keyed by ListLoading, so a new loading method there has to be added to the loaders and to
 * loadedBy before the code compiles.
 */
type Loader<List> = Record<keyof ListLoading, (list: List) => AsyncAction<Promise<unknown>>>;

/**
 * Fixes the loader's argument, leaving functions that need only dispatch. For example,
 * loadedBy(pool, 1).refresh(dispatch) dispatches pool.refresh(1), the allocated half of the pool,
 * and 0 stands for the undistributed half. The other loaders are given undefined.
 */
const loadedBy = <List>(loader: Loader<List>, list: List): ListLoading => ({
  refresh: (dispatch) => dispatch(loader.refresh(list)),
  renew: (dispatch) => dispatch(loader.renew(list)),
  catchUp: (dispatch) => dispatch(loader.catchUp(list)),
  loadNext: (dispatch) => dispatch(loader.loadNext(list)),
});

/** The five lists of the tab. */
export const customerLists: Record<CustomerListName, CustomerList> = {
  own: {
    hint: '请输入姓名、联系方式、客户编号、角色人、备注',
    textOf: ({ searchText }) => searchText,
    search: (text, dispatch) => dispatch(changeSearchText(text)),
    ...loadedBy(own, undefined),
    stateOf: ({ listLoading }) => listLoading,
    reset(dispatch) {
      dispatch(customerListActions.customerListResetFilter());
      // Place and sort type are cleared separately under an empty prefix, since these field names
      // are written in full and do not depend on the requirement type.
      dispatch(customerListActions.customerListChangeFields('', { ...NO_PLACE, orderType: undefined }));
    },
    filters({ requirementType }) {
      // The prefix follows the requirement type, and the sections follow the prefix. Read both
      // from the current state when they are needed, as a result kept from before a change of type
      // would name the wrong fields.
      const prefix = customerPrefix(requirementType);
      return { prefix, sections: customerFilters[prefix] };
    },
  },
  source: {
    hint: COOPERATION_HINT,
    textOf: ({ sourceSearchText }) => sourceSearchText,
    // The number tells the two cooperation lists apart: 1 is source and 0 is leads, which agrees
    // with cooperateTabIndex in shownList.
    search: (text, dispatch) => dispatch(updateCooperateSearchText(text, 1)),
    ...loadedBy(source, undefined),
    stateOf: ({ sourceListLoading }) => sourceListLoading,
    reset: (dispatch) => dispatch(customerListActions.sourceListResetFilter()),
    filters: () => ({ prefix: 'source', sections: sourceFilters }),
  },
  leads: {
    hint: COOPERATION_HINT,
    textOf: ({ businessSearchText }) => businessSearchText,
    search: (text, dispatch) => dispatch(updateCooperateSearchText(text, 0)),
    ...loadedBy(business, undefined),
    stateOf: ({ businessListLoading }) => businessListLoading,
    ...unfiltered,
  },
  undistributed: {
    hint: POOL_HINT,
    textOf: ({ undistributedParaSearchText }) => undistributedParaSearchText,
    search: (text, dispatch) => dispatch(updateCustomerPoolSearchText(text, 0)),
    ...loadedBy(pool, 0),
    stateOf: ({ undistributedResListLoading }) => undistributedResListLoading,
    ...unfiltered,
  },
  allocated: {
    hint: POOL_HINT,
    textOf: ({ allocatedParaSearchText }) => allocatedParaSearchText,
    search: (text, dispatch) => dispatch(updateCustomerPoolSearchText(text, 1)),
    ...loadedBy(pool, 1),
    stateOf: ({ allocatedResListLoading }) => allocatedResListLoading,
    reset: (dispatch) => dispatch(customerListActions.customerPoolResetFilter()),
    filters: () => ({ prefix: 'allocatedPara', sections: poolFilters }),
  },
};

/**
 * Only the index belonging to the open tab counts. With tabIndex 2 and customersPoolIndex 1 the
 * result is 'allocated', whatever cooperateTabIndex holds. Any tabIndex other than 0 and 1 is
 * taken as the pool.
 */
export function shownList({ tabIndex, cooperateTabIndex, customersPoolIndex }: CustomerListState): CustomerListName {
  if (tabIndex === 0) return 'own';
  if (tabIndex === 1) return cooperateTabIndex === 0 ? 'leads' : 'source';
  return customersPoolIndex === 0 ? 'undistributed' : 'allocated';
}

export const customerSorts = [
  { key: 'createTime', value: '委托时间' },
  { key: 'lastFollowTime', value: '维护情况' },
] as const;
