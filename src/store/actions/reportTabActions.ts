/*
 * Builds the redux actions and thunks for three paged lists that lie side by side in the
 * `reportTab` slice. The list name is the key throughout: it ends the names of the state fields,
 * picks the action type and picks the API call. One `slicePaging` instance serves all three
 * through callbacks that read the page, form the query, send it and make the start, success and
 * fail actions. Queries are built from the fields with `Used` in their names and from the page
 * size, so a change elsewhere in the slice does not alter a request.
 */
import { actionTypes } from '@/core/actionTypes';
import type { PagedListReply } from '@/core/paging/pageLoader';
import { slicePaging } from '@/core/paging/slicePaging';
import type { ReportListQuery, ReportRow, SubscriptionRow, TakeLookRow } from '@/services/newHomeReportRecords';
import { newHomeReportApi } from '@/services/newHomeReportService';
import type { AsyncAction } from '../appStore';
import type { RootState } from '../rootReducer';
import type { ReportList, ReportParaType, ReportTabAction, ReportTabState } from '../slices/reportTabReducer';

type Row = ReportRow | TakeLookRow | SubscriptionRow;
/**
 * The page is left out because paging supplies it with each request; `list` is carried along so
 * that `request` can tell which endpoint to call.
 */
type Query = Omit<ReportListQuery, 'page'> & { list: ReportList };

/**
 * Joined with an ending to form a key of `actionTypes`: NewTake and `_START_LOAD` give
 * NEW_TAKE_LIST_START_LOAD. `as const` keeps the literal types, so the compiler can check the
 * joined keys.
 */
const TYPES = { Report: 'REPORT_LIST', NewTake: 'NEW_TAKE_LIST', Subscribe: 'SUBSCRIBE_LIST' } as const;

const requests: Record<ReportList, (query: ReportListQuery) => Promise<PagedListReply<Row>>> = {
  Report: (query) => newHomeReportApi.getReportList(query),
  NewTake: (query) => newHomeReportApi.getNewTakeList(query),
  Subscribe: (query) => newHomeReportApi.getSubscriptionList(query),
};

/** The days that apply: one day alone is its own end. */
export const daysOf = (state: ReportTabState, list: ReportList) =>
  list === 'Report' ? state.createTimeUsedReport : state[`takeLookTimeUsed${list}`];

function queryOf(state: ReportTabState, list: ReportList): Query {
  // Defaults apply from left to right: no days give null and null, ['a'] gives 'a' for both ends,
  // ['a', 'b'] gives 'a' and 'b'.
  const [first = null, last = first] = daysOf(state, list);
  // An empty text is sent as null for Report but goes out unchanged for the other two lists.
  const searchText = state[`searchTextUsed${list}`];
  const status = state[`statusUsed${list}`];
  return {
    list,
    size: state[`size${list}`],
    searchText: list === 'Report' ? searchText || null : searchText,
    createTimeStart: first,
    createTimeEnd: last,
    status: status.length ? status : null,
  };
}

const paging = slicePaging<RootState, ReportList, Row, Query>({
  read: ({ reportTab }, list) => ({
    page: reportTab[`page${list}`],
    rows: reportTab[`listData${list}`],
    refreshState: reportTab[`listLoading${list}`],
  }),
  parameters: ({ reportTab }, list) => queryOf(reportTab, list),
  // `list` is taken out here, so it chooses the endpoint but is not sent as part of the query.
  request: ({ list, ...query }, page) => requests[list]({ page, ...query }),
  // A refresh hands over an empty `listData`, whereas `startLoad` carries no rows at all.
  startRefresh: (list, { page, listLoading }): ReportTabAction => ({
    type: actionTypes[`${TYPES[list]}_START_REFRESH`],
    page,
    listLoading,
    listData: [],
  }),
  startLoad: (list, { page, listLoading }): ReportTabAction => ({
    type: actionTypes[`${TYPES[list]}_START_LOAD`],
    page,
    listLoading,
  }),
  success: (list, { listData, listLoading }): ReportTabAction => ({
    type: actionTypes[`${TYPES[list]}_GET_SUCCESS`],
    listData,
    listLoading,
  }),
  fail: (list, listLoading): ReportTabAction => ({ type: actionTypes[`${TYPES[list]}_GET_FAIL`], listLoading }),
});

const reportChangeFilter = (paraType: ReportParaType, paraName: string, paraValue: unknown): ReportTabAction => ({
  type: actionTypes.REPORT_CHANGE_PARA,
  paraType,
  paraName,
  paraValue,
});

/** `then` finds the field written. */
const reportChangePara =
  (paraType: ReportParaType, paraName: string, paraValue: unknown, then?: () => void): AsyncAction<void> =>
  (dispatch) => {
    // Dispatching a plain action runs the reducer synchronously, so the new value is in the store
    // before `then` reads it.
    dispatch(reportChangeFilter(paraType, paraName, paraValue));
    then?.();
  };

/** The report tab: customers reported to projects, their take-looks and subscriptions. */
export const reportTabActions = {
  refreshReportList: () => paging.refresh('Report'),
  loadReportList: () => paging.loadNext('Report'),
  refreshNewTakeList: () => paging.refresh('NewTake'),
  loadNewTakeList: () => paging.loadNext('NewTake'),
  refreshSubscribeList: () => paging.refresh('Subscribe'),
  loadSubscribeList: () => paging.loadNext('Subscribe'),
  renewReportRows: (list: ReportList) => paging.renew(list),
  catchUpReportRows: (list: ReportList) => paging.catchUp(list),
  reportChangeFilter,
  reportChangePara,
  reportSwitchTab: (tabIndex: number): ReportTabAction => ({ type: actionTypes.REPORT_SWITCH_TAB, tabIndex }),
  // `modalName` is the state field itself, for example `filterModalVisibleNewTake`.
  switchReportModalView: (modalName: keyof ReportTabState, visible: boolean): ReportTabAction => ({
    type: actionTypes.REPORT_SWITCH_MODAL,
    modalName,
    visible,
  }),
  closeAllReportModal: (): ReportTabAction => ({ type: actionTypes.REPORT_CLOSE_ALL_MODAL }),
  reportResetState: (): ReportTabAction => ({ type: actionTypes.REPORT_RESET_STATE }),
};
