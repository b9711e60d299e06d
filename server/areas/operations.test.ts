/*
 * Runs the operations area against one shared world and checks that its figures agree at each
 * depth: total, store, agent, single order. The helpers stack up: call sends a request as the
 * director unless told otherwise, ask wraps the filter in queryVO, and totals, rows, stores and
 * agents fix path and reply type. The last test changes an order of the shared world, so a test
 * added after it meets that change.
 */
import { DEFAULT_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type {
  OperationAgentRow,
  OperationCounts,
  OperationOrder,
  OperationStoreRow,
  OperationTotals,
  ProjectLogRecord,
} from '@/services/operationsRecords';
import { answersOf } from '../answersOf';
import type { Account } from '../world/people';
import { World } from '../world/world';
import { operationsArea } from './operations';

const world = new World();
const person = (name: string) => world.account(name)!;
/**
 * Only a person's first post is looked at, so someone who holds this role as a second post is not
 * found.
 */
const director = world.staff.find(({ posts: [{ role, region }] }) => role === 'SJL' && region === 'sz')!;
const manager = person('zhoumin');
const agent = person('luyuan');
const answer = answersOf(world, operationsArea);

const call = <T>(
  path: string,
  { body = {}, query = {}, user = director }: { body?: object; query?: object; user?: Account },
) => answer<T>(path, { user, body, query });
/**
 * The page size comes before the spread, so a test can override it. It has to exceed the longest
 * list, because the tests take the number of rows on the page for the full count.
 */
const ask = <T>(path: string, queryVO: object = {}, user = director) =>
  call<T>(path, { body: { queryVO: { size: 5000, ...queryVO } }, user });
const totals = (queryVO?: object, user?: typeof director) =>
  ask<OperationTotals>(DEFAULT_API.POST_NEW_HOUSE_OPERATION_COUNT_STEWARD_APP, queryVO, user);
const rows = <Row>(path: string, queryVO?: object, user?: typeof director) =>
  ask<PagedListReply<Row>>(path, queryVO, user).data!;
const stores = (queryVO?: object, user?: typeof director) =>
  rows<OperationStoreRow>(DEFAULT_API.POST_NEW_HOUSE_OPERATION_STEWARD_DATA_APP, queryVO, user);
const agents = (queryVO?: object, user?: typeof director) =>
  rows<OperationAgentRow>(DEFAULT_API.POST_NEW_HOUSE_OPERATION_STEWARD_DATA_AGENT, queryVO, user);

/**
 * Ties each figure of a row to the list of orders behind it. The order of the keys matters: totals
 * are compared by position through Object.values, so it has to match the order in which the area
 * writes its total fields.
 */
const lists = {
  reportCount: DEFAULT_API.POST_NEW_HOUSE_OPERATION_REPORT_DATA,
  takeLookCount: DEFAULT_API.POST_NEW_HOUSE_OPERATION_TAKELOOK_DATA,
  subscribeCount: DEFAULT_API.POST_NEW_HOUSE_OPERATION_SUBSCRIBE_DATA,
  signCount: DEFAULT_API.POST_NEW_HOUSE_OPERATION_SIGN_DATA,
  sellCount: DEFAULT_API.POST_NEW_HOUSE_OPERATION_SELL_DATA,
};
const fields = Object.keys(lists) as (keyof OperationCounts)[];
const countsOf = (row: OperationCounts) => fields.map((field) => row[field]);
const sumOf = (all: OperationCounts[]) => fields.map((field) => all.reduce((sum, row) => sum + row[field], 0));

/**
 * Works on a copy, so the world's own date stays put. setDate rolls over month ends: five days
 * before 3 March in a common year is day -2 of March, which becomes 26 February.
 */
const day = (daysAgo: number) => {
  const at = new Date(world.today);
  at.setDate(at.getDate() - daysAgo);
  return [at.getFullYear(), at.getMonth() + 1, at.getDate()].map((part) => String(part).padStart(2, '0')).join('-');
};

test.each([
  ['the last quarter', { startTime: day(90), endTime: day(0) }],
  ['one day', { startTime: day(0), endTime: day(0) }],
  ['a project', { searchText: world.newHomeOrders[0].project.name, startTime: day(200), endTime: day(0) }],
  ['an agent', { searchText: agent.name, startTime: day(200), endTime: day(0) }],
])('the figures of %s agree from the total to the single order', (_name, period) => {
  const all = stores(period);
  expect(Object.values(totals(period))).toEqual(sumOf(all));
  // The store with the most reports is taken, so that the comparisons below don't merely hold
  // between zeros; the check on reportCount makes sure of it.
  const [store] = all.toSorted((one, other) => other.reportCount - one.reportCount);
  const ofStore = { ...period, storeId: store.storeId };
  const team = agents(ofStore);
  expect(sumOf(team)).toEqual(countsOf(store));
  expect(Object.values(totals(ofStore))).toEqual(countsOf(store));
  expect(store.reportCount).toBeGreaterThan(0);
  // For each agent the five lists are fetched and their lengths set against his five counts. This
  // fails if a list and a count treat the period or the search text differently.
  for (const { agentId, ...row } of team)
    expect(fields.map((field) => rows(lists[field], { ...ofStore, agentId }).length)).toEqual(countsOf(row));
});

test('a manager sees his own store alone, an agent nothing', () => {
  expect(stores({}, manager).map(({ storeId }) => storeId)).toEqual([manager.posts[0].storeId]);
  expect(Object.values(totals({}, manager))).toEqual(sumOf(agents({ storeId: manager.posts[0].storeId }, manager)));
  expect(() => agents({ storeId: 'store-2' }, manager)).toThrow('暂无权限');
  expect(() => totals({}, agent)).toThrow('暂无权限');
  const path = DEFAULT_API.POST_NEW_HOUSE_OPERATION_REPORT_DETAIL;
  // One order from another store and one from his own: the first is refused to the manager, the
  // second to an agent but not to the manager.
  const foreign = world.newHomeOrders.find(({ storeId }) => storeId !== manager.posts[0].storeId)!;
  const own = world.newHomeOrders.find(({ storeId }) => storeId === manager.posts[0].storeId)!;
  expect(() => call(path, { query: { reportId: foreign.id }, user: manager })).toThrow('暂无权限');
  expect(() => call(path, { query: { reportId: own.id }, user: agent })).toThrow('暂无权限');
  expect(call(path, { query: { reportId: own.id }, user: manager })).toMatchObject({ reportNum: own.no });
});

test('stores are sorted by the figure that was asked for', () => {
  // orderType 3 selects the take-look figure; seq 1 sorts downwards and 0 upwards. Only the
  // figures are compared, so stores with equal figures may stand in either order.
  const takeLooks = (seq: number) =>
    stores({ orderByVO: { orderType: 3, seq } }).map(({ takeLookCount }) => takeLookCount);
  expect(takeLooks(1)).toEqual(takeLooks(1).toSorted((one, other) => other - one));
  expect(takeLooks(0)).toEqual(takeLooks(1).toReversed());
});

test('one filter means the same for reports and subscriptions, and finds how far a report has come', () => {
  const found = (path: string, status: number) =>
    rows<OperationOrder>(path, { agentId: agent.id, storeId: agent.posts[0].storeId, status });
  // The set must hold exactly one name, so an empty list fails here just as a mixed one does.
  const states = (path: string, status: number) => [
    ...new Set(found(path, status).map(({ statusName }) => statusName)),
  ];
  for (const path of [lists.reportCount, lists.takeLookCount, lists.subscribeCount]) {
    expect(states(path, 1)).toEqual(['审核通过']);
    expect(states(path, 2)).toEqual(['驳回']);
  }
  const signed = world.newHomeOrders.filter((order) => order.agent === agent && order.signing);
  // Ids are compared in sequence, so the world has to keep these orders in the same order as the
  // list, which puts the newest report first.
  expect(found(lists.reportCount, 6).map(({ reportId }) => reportId)).toEqual(signed.map(({ id }) => id));
  // Strictly fewer, so at least one signed order must not have reached status 7.
  expect(found(lists.reportCount, 7).length).toBeLessThan(signed.length);
});

test('the log names the state of those who have left', () => {
  const order = world.newHomeOrders.find(({ steps }) => steps.length > 3)!;
  // A copy of the agent is marked as gone and put into the step alone; the person among the staff
  // keeps his employment.
  const by = { ...order.agent, employment: 'gone' as const };
  order.steps[0].by = by;
  const { data } = call<{ data: ProjectLogRecord[] }>(DEFAULT_API.GET_NEW_HOUSE_OPERATION_PROJECT_LOG, {
    query: { reportId: order.id },
  });
  // The log comes newest first, so the first step stands at its end.
  expect(data.at(-1)).toMatchObject({ userName: by.name, userWorkState: '离职' });
  expect(data[0].userWorkState).toBe('');
});
