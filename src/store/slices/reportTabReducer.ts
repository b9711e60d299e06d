/*
 * Keeps three lists, Report, NewTake and Subscribe, side by side in one flat state, where a list's
 * fields carry its name as a suffix. The defaults are written once without the suffix, and
 * `suffixed` builds the initial state from them while `Suffixed` derives the state type. List
 * actions bring unsuffixed payloads, and `writeTo` adds the suffix of the list that the action
 * type stands for.
 */
import type { actionTypes as types } from '@/core/actionTypes';
import { RefreshState } from '@/core/paging/RefreshState';
import { sliceReducer } from '@/core/sliceReducer';
import type { ReportRow, SubscriptionRow, TakeLookRow } from '@/services/newHomeReportRecords';

export type ReportList = 'Report' | 'NewTake' | 'Subscribe';

/** What follows the name of a field: that of a list, of what applies there, or nothing. */
export type ReportParaType = ReportList | `Used${ReportList}` | '';

/** Here the list's name follows the field: `pageReport`. */
type Suffixed<List extends string, Fields> = {
  [Field in keyof Fields & string as `${Field}${List}`]: Fields[Field];
};

/**
 * Does for values what `Suffixed` does for types: `{ page: 2 }` with 'NewTake' gives `{
 * pageNewTake: 2 }`. `Object.fromEntries` loses the key names, so the cast is unchecked and the
 * two must be changed together.
 */
function suffixed<List extends string, Fields extends object>(list: List, fields: Fields) {
  return Object.fromEntries(Object.entries(fields).map(([field, value]) => [field + list, value])) as Suffixed<
    List,
    Fields
  >;
}

interface StatusOption {
  code: number;
  label: string;
}

const statuses = (...options: [code: number, label: string][]): StatusOption[] =>
  options.map(([code, label]) => ({ code, label }));

/**
 * The spreads below are shallow, so the three lists start with the very same empty arrays. Replace
 * an array, never push to it.
 */
const list = {
  filterModalVisible: false,
  page: 1,
  size: 10,
  searchText: '',
  searchTextUsed: '',
  timeModalVisible: false,
  createTimeModalVisible: false,
  createTime: [] as string[],
  createTimeUsed: [] as string[],
  status: [] as number[],
  statusUsed: [] as number[],
  listLoading: RefreshState.Idle as RefreshState,
};

const review = statuses([0, '待审核'], [1, '审核通过'], [2, '驳回'], [3, '无效']);

const report = {
  ...list,
  filterArray: review,
  expectArriveTimeModalVisible: false,
  expectArriveTime: [] as string[],
  expectArriveTimeUsed: [] as string[],
  takeLookTime: '',
  listData: [] as ReportRow[],
};

/**
 * `takeLookTime` is an array here but a string in `report`, so `takeLookTimeNewTake` and
 * `takeLookTimeReport` differ in type.
 */
const visited = {
  ...list,
  takeLookTimeModalVisible: false,
  takeLookTime: [] as string[],
  takeLookTimeUsed: [] as string[],
};

const takeLook = { ...visited, filterArray: review, listData: [] as TakeLookRow[] };

/**
 * Codes 1 and 2 mean the reverse of what they mean in `review`, so a status code can be read only
 * together with its list.
 */
const subscribe = {
  ...visited,
  listData: [] as SubscriptionRow[],
  filterArray: statuses([0, '待审核'], [2, '审核通过'], [1, '驳回'], [3, '无效'], [5, '退单中'], [6, '已退单']),
};

export type ReportTabState = { tabIndex: number; pickerShow: boolean; timeModalShowData: unknown[] } & Suffixed<
  'Report',
  typeof report
> &
  Suffixed<'NewTake', typeof takeLook> &
  Suffixed<'Subscribe', typeof subscribe>;

/**
 * These names become state keys in `writeTo`, so they must match the default fields: `page` ends
 * up as `pageReport`.
 */
interface Start {
  page: number;
  listLoading: RefreshState;
}
interface Refresh extends Start {
  listData: object[];
}
/**
 * The rows replace the former ones and nothing is appended, so the sender of a further page must
 * include the earlier rows.
 */
interface Loaded {
  listData: object[];
  listLoading: RefreshState;
}
interface Failed {
  listLoading: RefreshState;
}

export type ReportTabAction =
  | { type: typeof types.REPORT_SWITCH_TAB; tabIndex: number }
  | { type: typeof types.REPORT_CHANGE_PARA; paraType: ReportParaType; paraName: string; paraValue: unknown }
  | { type: typeof types.REPORT_SWITCH_MODAL; modalName: string; visible: boolean }
  | { type: typeof types.REPORT_CLOSE_ALL_MODAL }
  | ({ type: typeof types.REPORT_LIST_START_REFRESH } & Refresh)
  | ({ type: typeof types.REPORT_LIST_START_LOAD } & Start)
  | ({ type: typeof types.REPORT_LIST_GET_SUCCESS } & Loaded)
  | ({ type: typeof types.REPORT_LIST_GET_FAIL } & Failed)
  | ({ type: typeof types.NEW_TAKE_LIST_START_REFRESH } & Refresh)
  | ({ type: typeof types.NEW_TAKE_LIST_START_LOAD } & Start)
  | ({ type: typeof types.NEW_TAKE_LIST_GET_SUCCESS } & Loaded)
  | ({ type: typeof types.NEW_TAKE_LIST_GET_FAIL } & Failed)
  | ({ type: typeof types.SUBSCRIBE_LIST_START_REFRESH } & Refresh)
  | ({ type: typeof types.SUBSCRIBE_LIST_START_LOAD } & Start)
  | ({ type: typeof types.SUBSCRIBE_LIST_GET_SUCCESS } & Loaded)
  | ({ type: typeof types.SUBSCRIBE_LIST_GET_FAIL } & Failed)
  | { type: typeof types.REPORT_RESET_STATE };

const initial: ReportTabState = {
  tabIndex: 0,
  pickerShow: false,
  timeModalShowData: [],
  ...suffixed('Report', report),
  ...suffixed('NewTake', takeLook),
  ...suffixed('Subscribe', subscribe),
};

/**
 * Modals are found by name, with `includes` because the list's name comes last, as in
 * `filterModalVisibleReport`. A new modal is closed too if its field keeps that part; `pickerShow`
 * lacks it and is named by itself.
 */
const panelsClosed = Object.fromEntries(
  Object.keys(initial)
    .filter((key) => key.includes('ModalVisible') || key === 'pickerShow')
    .map((key) => [key, false]),
);

/** Each payload field goes to the field of that name of one list. */
const writeTo =
  (name: ReportList) =>
  (_: ReportTabState, { type: _type, ...fields }: { type: string } & (Refresh | Start | Loaded | Failed)) =>
    suffixed(name, fields);

/** The report tab: customers reported to projects, their take-looks and subscriptions. */
export const reportTabReducer = sliceReducer<ReportTabState, ReportTabAction>(initial, {
  REPORT_SWITCH_TAB: 'fields',
  // 'createTime' with 'UsedReport' writes `createTimeUsedReport`, and an empty type writes the
  // field `paraName` itself. The compiler doesn't check the joined name.
  REPORT_CHANGE_PARA: (_, { paraType, paraName, paraValue }) => ({ [paraName + paraType]: paraValue }),
  // Unlike `paraName`, `modalName` must already be the full key, suffix included.
  REPORT_SWITCH_MODAL: (_, { modalName, visible }) => ({ [modalName]: visible }),
  REPORT_CLOSE_ALL_MODAL: () => panelsClosed,
  REPORT_LIST_START_REFRESH: writeTo('Report'),
  REPORT_LIST_START_LOAD: writeTo('Report'),
  REPORT_LIST_GET_SUCCESS: writeTo('Report'),
  REPORT_LIST_GET_FAIL: writeTo('Report'),
  NEW_TAKE_LIST_START_REFRESH: writeTo('NewTake'),
  NEW_TAKE_LIST_START_LOAD: writeTo('NewTake'),
  NEW_TAKE_LIST_GET_SUCCESS: writeTo('NewTake'),
  NEW_TAKE_LIST_GET_FAIL: writeTo('NewTake'),
  SUBSCRIBE_LIST_START_REFRESH: writeTo('Subscribe'),
  SUBSCRIBE_LIST_START_LOAD: writeTo('Subscribe'),
  SUBSCRIBE_LIST_GET_SUCCESS: writeTo('Subscribe'),
  SUBSCRIBE_LIST_GET_FAIL: writeTo('Subscribe'),
  REPORT_RESET_STATE: 'initial',
});
