/*
 * Fetches how new-home orders stand, from totals through store and agent rows down to single
 * orders. The ids in one level's rows feed the next: a store row has the `storeId` and an agent
 * row the `agentId` that an order query needs, and an order has the ids for the detail calls. The
 * five order lists share `orders`, and the details and the project log share `record`, which turns
 * a null or undefined reply into an empty object. Failed requests are not caught in either helper.
 * `filterData` supplies the codes for the `status` of an order query.
 */
import { DEFAULT_API, path } from '@/core/api';
import { request } from '@/core/http/request';
import type { PagedListReply, PagedListRequest } from '@/core/paging/pageLoader';
import type { FollowUpTimelineRecord } from './newHomeReportRecords';
import type {
  OperationAgentRow,
  OperationOrder,
  OperationOrderQuery,
  OperationPageQuery,
  OperationQuery,
  OperationReportDetail,
  OperationSigningDetail,
  OperationStoreRow,
  OperationSubscriptionDetail,
  OperationTakeLookDetail,
  OperationTotals,
  ProjectLogRecord,
} from './operationsRecords';

/**
 * The envelope around a query: the server's filters and paging lie under `queryVO`, not at the top
 * level.
 */
interface Query<Sent> {
  queryVO: Sent;
}

/**
 * `isTest` and `sourceType` are literal types, so another value does not compile; callers choose
 * just the paging and `sourceId`.
 */
type FollowUpQuery = PagedListRequest & { isTest: false; sourceId: string; sourceType: 3 };

/**
 * One reply type serves all five kinds of order, which is why the ids and times of a single kind
 * are optional in `OperationOrder`.
 */
const orders = (url: string, params: Query<OperationOrderQuery>) =>
  request<PagedListReply<OperationOrder>>({ url, method: 'post', params, isNotCheckRequest: true });

/** An order that the server knows nothing of shows its rows without values. */
const record = async <T extends object>(url: string, id: Record<string, string>): Promise<T> =>
  (await request<T>({ url: path(url, id), method: 'get', isNotCheckRequest: true })) ?? {};

/** What became of the reports to new-home projects, by store, agent and order. */
export const OperationsService = {
  // `userOrgnzBrandList` stands beside `queryVO`, not inside it. This query has neither paging nor
  // sorting, since the reply is one set of totals.
  getOperationCountSteward: (params: Query<OperationQuery> & { userOrgnzBrandList: object[] }) =>
    request<OperationTotals>({
      url: DEFAULT_API.POST_NEW_HOUSE_OPERATION_COUNT_STEWARD_APP,
      method: 'post',
      params,
    }),
  // Paging and `orderByVO` travel inside `queryVO` together with the filters.
  getOperationStewardStoreData: (params: Query<OperationPageQuery>) =>
    request<PagedListReply<OperationStoreRow>>({
      url: DEFAULT_API.POST_NEW_HOUSE_OPERATION_STEWARD_DATA_APP,
      method: 'post',
      params,
    }),
  getOperationStewardAgentData: (params: Query<OperationPageQuery>) =>
    request<PagedListReply<OperationAgentRow>>({
      url: DEFAULT_API.POST_NEW_HOUSE_OPERATION_STEWARD_DATA_AGENT,
      method: 'post',
      params,
    }),

  getOperationStewardReportData: (params: Query<OperationOrderQuery>) =>
    orders(DEFAULT_API.POST_NEW_HOUSE_OPERATION_REPORT_DATA, params),
  getOperationStewardTakeLookData: (params: Query<OperationOrderQuery>) =>
    orders(DEFAULT_API.POST_NEW_HOUSE_OPERATION_TAKELOOK_DATA, params),
  getOperationStewardSubscribeData: (params: Query<OperationOrderQuery>) =>
    orders(DEFAULT_API.POST_NEW_HOUSE_OPERATION_SUBSCRIBE_DATA, params),
  getOperationStewardSignData: (params: Query<OperationOrderQuery>) =>
    orders(DEFAULT_API.POST_NEW_HOUSE_OPERATION_SIGN_DATA, params),
  getOperationStewardSellData: (params: Query<OperationOrderQuery>) =>
    orders(DEFAULT_API.POST_NEW_HOUSE_OPERATION_SELL_DATA, params),

  // The shorthand `{ reportId }` makes the parameter's name the key that `path` receives, so
  // renaming the parameter changes the call. The same holds for the other ids below.
  getOperationStewardReportDetail: (reportId: string) =>
    record<OperationReportDetail>(DEFAULT_API.POST_NEW_HOUSE_OPERATION_REPORT_DETAIL, { reportId }),
  getOperationStewardTakeLookDetail: (takeLookId: string) =>
    record<OperationTakeLookDetail>(DEFAULT_API.POST_NEW_HOUSE_OPERATION_TAKELOOK_DETAILl, { takeLookId }),
  getOperationStewardSubscribeDetail: (subscribeId: string) =>
    record<OperationSubscriptionDetail>(DEFAULT_API.POST_NEW_HOUSE_OPERATION_SUBSCRIBE_DETAILl, { subscribeId }),
  getOperationStewardSignDetail: (signId: string) =>
    record<OperationSigningDetail>(DEFAULT_API.POST_NEW_HOUSE_OPERATION_SIGNUP_DETAILl, { signId }),
  getOperationStewardSellDetail: (sellId: string) =>
    record<OperationSigningDetail>(DEFAULT_API.POST_NEW_HOUSE_OPERATION_SELL_DETAILl, { sellId }),
  // With an empty reply `record` gives `{}`, so `data` is then undefined and not an empty list.
  getOperationStewardProjectLog: (reportId: string) =>
    record<{ data: ProjectLogRecord[] }>(DEFAULT_API.GET_NEW_HOUSE_OPERATION_PROJECT_LOG, { reportId }),
  // `orders` does not fit here: the query goes out without the `queryVO` envelope, and the rows
  // are timeline entries.
  getOperationStewardFollowup: (params: FollowUpQuery) =>
    request<PagedListReply<FollowUpTimelineRecord>>({
      url: DEFAULT_API.POST_NEW_HOUSE_OPERATION_BTZ_WORKFLOW_FOLLOWUO,
      method: 'post',
      params,
      isNotCheckRequest: true,
    }),
};

/** How the orders of an agent are filtered: first how far a report has come, then what came to nothing. */
export const filterData = {
  name: 'role',
  nameCN: '筛选',
  value: [
    { value: 0, label: '待审核' },
    { value: 1, label: '审核通过' },
    { value: 4, label: '带看' },
    { value: 5, label: '认购' },
    { value: 6, label: '草网签' },
    { value: 7, label: '成销' },
    { value: 2, label: '驳回' },
    { value: 3, label: '无效' },
  ],
} as const;
