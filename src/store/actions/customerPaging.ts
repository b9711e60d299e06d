/*
 * Sets up paging for the four lists of the customer tab by describing each one to slicePaging:
 * where its page, rows and loading state lie, how its query is built, which service call fetches a
 * page and which actions report start, success and failure. The shared paging code drives these
 * descriptions, so the lists differ only in field names, action types and query. The pool
 * description serves two lists, told apart by the number called half, while the others need no
 * key. Callers dispatch what the functions in customerPaging return.
 */
import { actionTypes } from '@/core/actionTypes';
import { customerListQuery, customerPrefix } from '@/core/customerFilters/listQuery';
import { slicePaging } from '@/core/paging/slicePaging';
import type {
  AllocatedRow,
  BusinessListQuery,
  CustomerListQuery,
  CustomerRow,
  LeadRow,
  PoolListQuery,
  SourceCustomerRow,
  SourceListQuery,
  UndistributedRow,
} from '@/services/customerRows';
import { customerApi } from '@/services/customerService';
import type { RootState } from '../rootReducer';
import type { CustomerListAction, PoolPara, PoolRes } from '../slices/customerListReducer';

/**
 * The page is left out because request receives it separately and adds it to the query.
 */
type Query<Whole> = Omit<Whole, 'page'>;

/** 0 those who wait for an agent, else those who were handed to one. */
export const poolParaOf = (half: number): PoolPara => (half === 0 ? 'undistributedPara' : 'allocatedPara');
/**
 * Each half has two groups of fields: the names with Para hold the query and the page, those with
 * Res the rows and the loading state. The test for 0 must agree with poolParaOf, or rows and query
 * would belong to different halves.
 */
const poolResOf = (half: number): PoolRes => (half === 0 ? 'undistributedRes' : 'allocatedRes');

const own = slicePaging<RootState, void, CustomerRow, Query<CustomerListQuery>>({
  read: ({ customerList }) => ({
    page: customerList[`${customerPrefix(customerList.requirementType)}Page`],
    rows: customerList.listData,
    refreshState: customerList.listLoading,
  }),
  parameters: ({ customerList }) => customerListQuery(customerList),
  request: (query, page) => customerApi.getCustomList({ ...query, page }),
  // The prefix comes from the parameters of the request, not from the state, so the page is
  // recorded for the kind that was asked for.
  startRefresh: (_, { page, listLoading, parameters }): CustomerListAction => ({
    type: actionTypes.CUSTOMER_LIST_START_REFRESH,
    listLoading,
    tabString: customerPrefix(parameters.requirementType),
    page,
  }),
  startLoad: (_, { page, listLoading, parameters }): CustomerListAction => ({
    type: actionTypes.CUSTOMER_LIST_START_LOAD,
    listLoading,
    tabString: customerPrefix(parameters.requirementType),
    page,
  }),
  // The result already has the field names this action uses and can be spread; the source and
  // business lists have to rename theirs.
  success: (_, loaded): CustomerListAction => ({ type: actionTypes.CUSTOMER_LIST_GET_SUCCESS, ...loaded }),
  fail: (_, listLoading): CustomerListAction => ({ type: actionTypes.CUSTOMER_LIST_GET_FAIL, listLoading }),
});

const pool = slicePaging<RootState, number, UndistributedRow | AllocatedRow, Query<PoolListQuery>>({
  // The field names are put together from the half: half 0 reads undistributedParaPageIndex and
  // undistributedResListData, any other number the allocated pair.
  read: ({ customerList }, half) => ({
    page: customerList[`${poolParaOf(half)}PageIndex`],
    rows: customerList[`${poolResOf(half)}ListData`],
    refreshState: customerList[`${poolResOf(half)}ListLoading`],
  }),
  // Half 0 asks for status 1 and sends no filters; the other half asks for status 2 with its three
  // filters. Spreading false adds no keys, so for half 0 these are absent rather than empty.
  parameters: ({ customerList }, half) => ({
    size: customerList[`${poolParaOf(half)}PageSize`],
    status: half === 0 ? 1 : 2,
    searchText: customerList[`${poolParaOf(half)}SearchText`],
    ...(half !== 0 && {
      requirementType: customerList.allocatedParaRequirementType,
      customerWishes: customerList.allocatedParaCustomerWishes,
      isDeal: customerList.allocatedParaCustomerStatus,
    }),
  }),
  request: (query, page) => customerApi.customerPoolList({ ...query, page }),
  // Starting touches both groups, the page under the Para name and the loading state under the Res
  // name, so both names are passed.
  startRefresh: (half, { page, listLoading }): CustomerListAction => ({
    type: actionTypes.CUSTOMERPOOL_LIST_START_REFRESH,
    paraString: poolParaOf(half),
    resString: poolResOf(half),
    listLoading,
    pageIndex: page,
  }),
  startLoad: (half, { page, listLoading }): CustomerListAction => ({
    type: actionTypes.CUSTOMERPOOL_LIST_START_LOAD,
    paraString: poolParaOf(half),
    resString: poolResOf(half),
    listLoading,
    pageIndex: page,
  }),
  // Here tabString is the Res name, since a finished request changes rows and loading state; the
  // Para name would address the query fields.
  success: (half, loaded): CustomerListAction => ({
    type: actionTypes.CUSTOMERPOOL_LIST_GET_SUCCESS,
    tabString: poolResOf(half),
    ...loaded,
  }),
  fail: (half, listLoading): CustomerListAction => ({
    type: actionTypes.CUSTOMERPOOL_LIST_GET_FAIL,
    tabString: poolResOf(half),
    listLoading,
  }),
});

const source = slicePaging<RootState, void, SourceCustomerRow, Query<SourceListQuery>>({
  read: ({ customerList }) => ({
    page: customerList.sourcePage,
    rows: customerList.sourceListData,
    refreshState: customerList.sourceListLoading,
  }),
  // The page size is the same state field that the business list uses, so a change of it affects
  // both.
  parameters: ({ customerList }) => ({
    size: customerList.size,
    searchText: customerList.sourceSearchText,
    requirementType: customerList.sourceRequirementType,
    customerWishes: customerList.sourceCustomerWishes,
    isDeal: customerList.sourceCustomerStatusType,
  }),
  request: (query, page) => customerApi.getSourceList({ ...query, page }),
  // Hands over the loading state alone; the page number travels with startLoad.
  startRefresh: (_, { listLoading }): CustomerListAction => ({
    type: actionTypes.SOURCE_LIST_START_REFRESH,
    sourceListLoading: listLoading,
  }),
  startLoad: (_, { page, listLoading }): CustomerListAction => ({
    type: actionTypes.SOURCE_LIST_START_LOAD,
    sourceListLoading: listLoading,
    sourcePage: page,
  }),
  // Picks and renames the two fields, as this list is kept under names of its own.
  success: (_, { listData, listLoading }): CustomerListAction => ({
    type: actionTypes.SOURCE_LIST_GET_SUCCESS,
    sourceListData: listData,
    sourceListLoading: listLoading,
  }),
  fail: (_, listLoading): CustomerListAction => ({
    type: actionTypes.SOURCE_LIST_GET_FAIL,
    sourceListLoading: listLoading,
  }),
});

const business = slicePaging<RootState, void, LeadRow, Query<BusinessListQuery>>({
  read: ({ customerList }) => ({
    page: customerList.businessPage,
    rows: customerList.businessListData,
    refreshState: customerList.businessListLoading,
  }),
  // A status of null asks for all states. The comparison is strict, so a status of 0 still filters
  // and is sent as [0].
  parameters: ({ customerList }) => ({
    size: customerList.size,
    states: customerList.businessStatus === null ? null : [customerList.businessStatus],
    customerName: customerList.businessSearchText,
    startDate: customerList.businessStartTime,
    endDate: customerList.businessEndTime,
  }),
  request: (query, page) => customerApi.getBusinessList({ ...query, page }),
  startRefresh: (_, { listLoading }): CustomerListAction => ({
    type: actionTypes.BUSINESS_LIST_START_REFRESH,
    businessListLoading: listLoading,
  }),
  // The page to be loaded is recorded as the request starts, together with the loading state.
  startLoad: (_, { page, listLoading }): CustomerListAction => ({
    type: actionTypes.BUSINESS_LIST_START_LOAD,
    businessListLoading: listLoading,
    businessPage: page,
  }),
  success: (_, { listData, listLoading }): CustomerListAction => ({
    type: actionTypes.BUSINESS_LIST_GET_SUCCESS,
    businessListData: listData,
    businessListLoading: listLoading,
  }),
  fail: (_, listLoading): CustomerListAction => ({
    type: actionTypes.BUSINESS_LIST_GET_FAIL,
    businessListLoading: listLoading,
  }),
});

/** What loads the lists of the customer tab. */
export const customerLoaders = { own, pool, source, business };

/** The first and the next page of every list of the customer tab. */
export const customerPaging = {
  // Each call returns an action that still has to be dispatched; the returned promise can be
  // awaited, after which the state holds the outcome.
  refreshCustomerList: () => own.refresh(),
  loadCustomerList: () => own.loadNext(),
  // The same half must be given for refreshing and for loading on, as each half keeps its own page
  // and rows.
  refreshCustomerPoolList: (half: number) => pool.refresh(half),
  loadCustomerPoolList: (half: number) => pool.loadNext(half),
  refreshSourceList: () => source.refresh(),
  loadSourceList: () => source.loadNext(),
  refreshBusinessList: () => business.refresh(),
  loadBusinessList: () => business.loadNext(),
};
