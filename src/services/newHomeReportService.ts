/*
 * Wraps the backend calls for reporting customers to new-home projects, for the take-looks and
 * subscriptions that follow, and for the follow-ups on them. Four small helpers give most calls
 * their form: `post` sends a change, `list` fetches a page of rows, `record` loads by an id placed
 * in the url, and `onAggregationHost` turns a call to the other host. No state is kept between
 * calls, and no error is caught here, so a failed request is left to the caller. The reply types
 * are claims to the compiler; nothing here checks them at runtime.
 */
import { BFF_API, DEFAULT_API, path } from '@/core/api';
import { config } from '@/core/config';
import { read, request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import type {
  CustomerRule,
  FollowUpTimelineRecord,
  NewReportRequest,
  ReportConfigEntry,
  ReportDetailRecord,
  ReportListQuery,
  ReportProgressRecord,
  ReportRow,
  SelfReportItem,
  SubscriptionRow,
  TakeLookRow,
} from './newHomeReportRecords';
import type {
  NewTakeRequest,
  SubscriptionAmounts,
  SubscriptionDetail,
  SubscriptionPass,
  SubscriptionRequest,
  TakeLookAgainDetail,
  TakeLookAgainItem,
  TakeLookAgainRequest,
  TakeLookDetail,
  TakeLookTime,
} from './newHomeTakeLookRecords';

type Send = { isShowLoading?: boolean; baseUrl?: string };

/**
 * The options are spread last and stay optional, so a plain write names neither a loading flag nor
 * a host and leaves both to `request`.
 */
const post = <T>(url: string, params: object, options: Send = {}) =>
  request<T>({ url, method: 'post', params, ...options });

const list = <Row>(url: string, params: object, options?: Send) => read<PagedListReply<Row>>(url, params, options);

/**
 * The default also covers an explicit undefined: `getReportDetailThird('7')` hands on undefined
 * for the flag, and the request still carries `isShowLoading: false`.
 */
const record = <T>(url: string, id: string, isShowLoading = false) => request<T>({ url: path(url, id), isShowLoading });

/**
 * A function rather than a constant, so the domain is looked up at each call and a later change of
 * it takes effect. Without a domain `baseUrl` is undefined.
 */
const onAggregationHost = () => ({ baseUrl: config.getDomain()?.BFF_API });

/** 1 passes, 2 sends back with a reason. */
type Review = { id: string; status: 1 } | { id: string; status: 2; checkRemark: string };

type ReportProgressQuery = PagedListRequest & { reportId: string; subscribeId?: string };

/** Customers reported to new-home projects, their take-looks and subscriptions. */
export const newHomeReportApi = {
  // Unused filters still have to be given as null, since the query type lets none of its own keys
  // be left out.
  getReportList: (query: ReportListQuery) => list<ReportRow>(DEFAULT_API.NEW_REPORT_LIST, query),
  getReportDetail: (id: string) => record<ReportDetailRecord>(DEFAULT_API.NEW_REPORT_DETAIL, id),
  // Resolves without a value, so a caller that wants to show the new report has to load it again.
  addReport: (report: NewReportRequest) => post<void>(DEFAULT_API.NEW_REPORT_ADD, report),
  // `Review` ties the reason to the decision: `{ id: '7', status: 2 }` without a `checkRemark`
  // does not compile.
  reviewReport: (review: Review) => post<void>(DEFAULT_API.REPORT_REVIEW_V2, review),
  getReportProgressList: (query: ReportProgressQuery) =>
    list<ReportProgressRecord>(DEFAULT_API.REPORT_PROGRESS_V2, query),
  /** Makes the report invalid. */
  editReport: (params: { reportId: string; isValid: false }) => post<void>(DEFAULT_API.REPORT_EDIT_V2, params),

  getNewTakeList: (query: ReportListQuery) => list<TakeLookRow>(DEFAULT_API.NEW_TAKE_LIST_V2, query),
  getNewTakeDetail: (id: string) => record<TakeLookDetail>(DEFAULT_API.NEW_TAKE_DETAIL_V2, id),
  addTakeLookAgain: (revisit: TakeLookAgainRequest) => post<void>(DEFAULT_API.TAKE_LOOK_AGAIN_SAVE, revisit),
  addNewTake: (takeLook: NewTakeRequest) => post<void>(DEFAULT_API.NEW_TAKE_SAVE, takeLook),
  // `NewTakeRequest` leaves `takeLookId` optional because adding needs none; the intersection
  // makes it mandatory here, where an existing take-look is changed.
  editNewTake: (takeLook: NewTakeRequest & { takeLookId: string }) => post<void>(DEFAULT_API.NEW_TAKE_EDIT, takeLook),
  getNewTakeTime: (id: string) => record<TakeLookTime[]>(DEFAULT_API.NEW_TAKE_TIME, id),
  reviewNewTake: (review: Review) => post<void>(DEFAULT_API.NEW_TAKE_REVIEW, review),

  // The numbers in `status` follow `SubscriptionStatus`, not `ReviewStatus`: [1] means passed for
  // reports but sent back here. Both are plain `number[]`, so the compiler will not notice a
  // mix-up.
  getSubscriptionList: (query: ReportListQuery & { reportNum?: string; customId?: string }) =>
    list<SubscriptionRow>(DEFAULT_API.DECLARATION_LIST_V2, query),
  getSubscriptionDetail: (id: string) => record<SubscriptionDetail>(DEFAULT_API.DECLARATION_DETAIL_V2, id),
  addSubscription: (subscription: SubscriptionRequest) => post<void>(DEFAULT_API.DECLARATION_ADD_V2, subscription),
  getSelfReportList: (query: PagedListRequest & { searchText: string }) =>
    list<SelfReportItem>(DEFAULT_API.DECLARATION_REPORT_LIST, query),
  // Passing and sending back are separate calls here, unlike the single review call of reports and
  // take-looks, so no status number is sent with either.
  passSubscription: (subscription: SubscriptionPass) => post<void>(DEFAULT_API.DECLARATION_PASS, subscription),
  backSubscription: (params: { id: string; checkRemark: string }) => post<void>(DEFAULT_API.DECLARATION_BACK, params),
  editSubscription: (amounts: SubscriptionAmounts) => post<void>(DEFAULT_API.DECLARATION_EDIT_BY_R, amounts),

  // The reply can be null, which callers have to handle before they go through the rules.
  getCustomerRules: (params: { newHouseIdList: string[] }) =>
    read<CustomerRule[] | null>(BFF_API.POST_CUSTOMER_RULES, params, onAggregationHost()),
  /** The follow-ups of a subscription. */
  getSubscribeList: (query: PagedListRequest & { sourceId: string; sourceType: 3 }) =>
    list<FollowUpTimelineRecord>(BFF_API.POST_CUSTOMER_SUBSCRIBE, query, onAggregationHost()),

  getTakeLookAgainList: (params: { takeLookInfoId: string }) =>
    read<TakeLookAgainItem[]>(DEFAULT_API.NEW_TAKE_LOOK_AGAIN_LIST, params),
  getTakeLookAgainDetail: (id: string) => record<TakeLookAgainDetail>(DEFAULT_API.NEW_TAKE_LOOK_AGAIN_Detail, id),
  // The type admits only status 3, invalid, so this call cannot pass a revisit or send it back,
  // yet the pictures and the time must still be sent along.
  editTakeLookAgainDetail: (revisit: TakeLookAgainRequest & { id: string; status: 3 }) =>
    post<void>(DEFAULT_API.NEW_TAKE_LOOK_AGAIN_EDIT, revisit),

  getReportDetailThird: (id: string, isShowLoading?: boolean) =>
    record<ReportDetailRecord>(DEFAULT_API.GET_REPORT_DETAIL_THIRD, id, isShowLoading),
  addHouseReportThird: (report: NewReportRequest, isShowLoading = false) =>
    post<void>(DEFAULT_API.ADD_HOUSE_REPORT_THIRD, report, { isShowLoading }),
  addReportFollowUp: (params: { content: string; reportId: string }, isShowLoading = false) =>
    post<void>(DEFAULT_API.ADD_HOUSE_REPORT_FOLLOW_UP, params, { isShowLoading }),
  getReportFollowUpList: (query: PagedListRequest & { reportId: string }, isShowLoading = false) =>
    list<FollowUpTimelineRecord>(DEFAULT_API.GET_HOUSE_REPORT_FOLLOW_UP_LIST, query, { isShowLoading }),
  /** The fields that these projects ask for. */
  getHouseReportConfigAdd: (params: { houseIds: string[] }, isShowLoading = false) =>
    read<ReportConfigEntry[] | null>(DEFAULT_API.GET_HOUSE_REPORT_CONFIG_ADD, params, { isShowLoading }),
  /** The fields that these reports show. */
  getHouseReportConfigDetail: (params: { reportIds: string[] }, isShowLoading = false) =>
    read<ReportConfigEntry[] | null>(DEFAULT_API.GET_HOUSE_REPORT_CONFIG_DETAIL, params, { isShowLoading }),
  /** Whether the user's reports carry the fields that each project asks for. */
  checkStoreModelEnable: (isShowLoading = false) =>
    request<boolean>({ url: DEFAULT_API.CHECK_STORE_MODEL_ENABLE, isShowLoading }),
};
