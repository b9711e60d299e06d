/*
 * Answers how many reports, take-looks, subscriptions, signings and sales the new home orders led
 * to, in total, by store and by agent, and lists the single items behind each figure. Requests for
 * figures let findOrders choose the orders the user may see, group them with newHomeCountsBy, and
 * sort and page the rows. The lists spread the same orders into their parts and test each part
 * against the period, which keeps their lengths in step with the counts. Details and the log go
 * through found, which checks the right before it looks up an id.
 */
import { DEFAULT_API } from '@/core/api';
import type {
  OperationAgentRow,
  OperationOrderQuery,
  OperationPageQuery,
  OperationQuery,
  OperationStoreRow,
  OperationTotals,
} from '@/services/operationsRecords';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { need } from '../rights';
import { isWithin, type NewHomeKind, newHomeCountsBy, newHomeParts, noCounts, spanOf } from '../world/newHomeCounts';
import { roleIn, storeIn } from '../world/organization';
import { foundPart } from './newHomeOrderCalls';
import { followUpRow } from './newHomeReportRows';
import { findOrders, hasAny, isShown, sorted } from './operationQueries';
import {
  countsRow,
  dealRecord,
  logRow,
  orderRow,
  reportRecord,
  statusOf,
  storeFacts,
  subscriptionRecord,
  takeLookRecord,
} from './operationRows';

/**
 * Both the wrapper and each field in it may be absent, so handlers need defaults or optional
 * access.
 */
interface Query<Sent> {
  queryVO?: Partial<Sent>;
}

/** What became of the reports, by store, agent and order. */
export const operationsArea: Area = ({ get, post }) => {
  post<Query<OperationQuery>>(DEFAULT_API.POST_NEW_HOUSE_OPERATION_COUNT_STEWARD_APP, (call): OperationTotals => {
    const { queryVO } = call.body;
    const { orders } = findOrders(call, queryVO);
    // The constant key gathers all orders into one group. When the map has no such group, zero
    // counts are sent instead of missing fields.
    const all = newHomeCountsBy(orders, () => '', spanOf(queryVO?.startTime, queryVO?.endTime)).get('') ?? noCounts();
    return {
      reportTotalCount: all.report,
      takeLookTotalCount: all.takeLook,
      subscribeTotalCount: all.subscription,
      signTotalCount: all.signing,
      sellTotalCount: all.sale,
    };
  });

  post<Query<OperationPageQuery>>(DEFAULT_API.POST_NEW_HOUSE_OPERATION_STEWARD_DATA_APP, (call) => {
    const { queryVO = {} } = call.body;
    const { stores: led, named, orders } = findOrders(call, queryVO);
    const counts = newHomeCountsBy(orders, ({ storeId }) => storeId, spanOf(queryVO.startTime, queryVO.endTime));
    // The store object stays beside its counts until paging, because the filter and storeFacts
    // need it. A store whose figures are all zero remains only if it is in named.
    const rows = led
      .map((store) => ({ store, ...countsRow(counts.get(store.id) ?? noCounts()) }))
      .filter(({ store, ...row }) => named.has(store.id) || hasAny(row));
    // Sorting has to come before paging, or only the rows of one page would be in order.
    return pageOf(
      sorted(rows, queryVO.orderByVO),
      queryVO,
      ({ store, ...row }): OperationStoreRow => ({
        ...storeFacts(store, call),
        ...row,
      }),
    );
  });

  /** Who works in the store, and who has left it after he brought something. */
  post<Query<OperationPageQuery>>(DEFAULT_API.POST_NEW_HOUSE_OPERATION_STEWARD_DATA_AGENT, (call) => {
    const { queryVO = {} } = call.body;
    // Without a store there is no team to list, so the request stops before orders are searched.
    if (!queryVO.storeId) fail('请选择门店');
    const { stores, orders, text } = findOrders(call, queryVO);
    const [store] = stores;
    const counts = newHomeCountsBy(orders, ({ agent }) => agent.id, spanOf(queryVO.startTime, queryVO.endTime));
    // The team is who holds role A in this store now. Stores are compared as objects, so both
    // sides must come from the same world data.
    const team = call.world.staff.filter(
      (person) => storeIn(person, store.region) === store && roleIn(person, store.region)?.role === 'A',
    );
    // The set drops people who appear twice. If one member has two orders here and a former one
    // has a single order, two rows result, the member's first. The former member then stays only
    // with a figure in the period or a name that matches the search; a member with zeros stays
    // unless a search text misses his name.
    const rows = [...new Set([...team, ...orders.map(({ agent }) => agent)])]
      .map(
        ({ id, name, phone }): OperationAgentRow => ({
          agentId: id,
          agentName: name,
          agentPhone: phone,
          ...countsRow(counts.get(id) ?? noCounts()),
        }),
      )
      .filter(
        (row) => hasAny(row) || (text ? row.agentName.includes(text) : team.some(({ id }) => id === row.agentId)),
      );
    return pageOf(sorted(rows, queryVO.orderByVO), queryVO);
  });

  // One handler serves all five lists; kind decides which parts of an order become rows and how
  // orderRow writes them.
  function ordersOfKind<Kind extends NewHomeKind>(path: string, kind: Kind) {
    post<Query<OperationOrderQuery>>(path, (call) => {
      // The period is taken out here and not handed to findOrders, since it applies to the single
      // part, not to the order. Without an agentId no agent matches and the list is empty.
      const { agentId, storeId, searchText, startTime, endTime, status, ...paging } = call.body.queryVO ?? {};
      const span = spanOf(startTime, endTime);
      // An order gives one row for each part that passes: with three take-looks, two of them in
      // the period, it appears twice. The sort goes by the part's own time, newest first.
      const found = findOrders(call, { storeId, searchText })
        .orders.filter(({ agent }) => agent.id === agentId)
        .flatMap((order) => newHomeParts(order, kind).map((part) => ({ order, part })))
        .filter(({ order, part }) => isWithin(span, part) && isShown(order, kind, statusOf(part), status))
        .sort((one, other) => other.part.at - one.part.at);
      return pageOf(found, paging, ({ order, part }) => orderRow(kind, order, part, call));
    });
  }
  ordersOfKind(DEFAULT_API.POST_NEW_HOUSE_OPERATION_REPORT_DATA, 'report');
  ordersOfKind(DEFAULT_API.POST_NEW_HOUSE_OPERATION_TAKELOOK_DATA, 'takeLook');
  ordersOfKind(DEFAULT_API.POST_NEW_HOUSE_OPERATION_SUBSCRIBE_DATA, 'subscription');
  ordersOfKind(DEFAULT_API.POST_NEW_HOUSE_OPERATION_SIGN_DATA, 'signing');
  ordersOfKind(DEFAULT_API.POST_NEW_HOUSE_OPERATION_SELL_DATA, 'sale');

  // Returns the part with this id together with its order. The general right is checked first; the
  // user goes on to foundPart as well, because an order of a foreign store has to be refused too.
  function found<Kind extends NewHomeKind>(kind: Kind, id: unknown, call: Pick<Call, 'world' | 'user'>) {
    need(call.user, 'homeModulesstatement');
    return foundPart((order) => newHomeParts(order, kind), id, call);
  }

  get(DEFAULT_API.POST_NEW_HOUSE_OPERATION_REPORT_DETAIL, (call) =>
    reportRecord(found('report', call.query.reportId, call).order, call),
  );
  get(DEFAULT_API.POST_NEW_HOUSE_OPERATION_TAKELOOK_DETAILl, (call) => {
    const { order, part } = found('takeLook', call.query.takeLookId, call);
    return takeLookRecord(order, part, call);
  });
  get(DEFAULT_API.POST_NEW_HOUSE_OPERATION_SUBSCRIBE_DETAILl, (call) => {
    const { order, part } = found('subscription', call.query.subscribeId, call);
    return subscriptionRecord(order, part, call);
  });
  // Signings and sales differ only in the part that is looked up; both are sent in the same record
  // shape.
  get(DEFAULT_API.POST_NEW_HOUSE_OPERATION_SIGNUP_DETAILl, (call) => {
    const { order, part } = found('signing', call.query.signId, call);
    return dealRecord(order, part, call);
  });
  get(DEFAULT_API.POST_NEW_HOUSE_OPERATION_SELL_DETAILl, (call) => {
    const { order, part } = found('sale', call.query.sellId, call);
    return dealRecord(order, part, call);
  });
  get(DEFAULT_API.GET_NEW_HOUSE_OPERATION_PROJECT_LOG, (call) => {
    const { steps } = found('report', call.query.reportId, call).order;
    // toSorted returns a new array, so the order of the steps in the world is left alone.
    return { data: steps.toSorted((one, other) => other.at - one.at).map(logRow) };
  });

  /** The notes that the page of the subscription shows too. */
  post<Paged & { sourceId: string }>(DEFAULT_API.POST_NEW_HOUSE_OPERATION_BTZ_WORKFLOW_FOLLOWUO, (call) => {
    const { notes } = found('subscription', call.body.sourceId, call).part;
    // Shows the last note first, reversing a copy so that the stored notes keep their order.
    return pageOf(notes.toReversed(), call.body, (note) => followUpRow(note, call));
  });
};
