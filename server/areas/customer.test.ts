/*
 * Checks the customer lists, the rules for giving out phone numbers, the pool and the leads by
 * sending requests to the customer area. One world serves the whole file, and tests change it both
 * by request and by setting fields directly. Expected counts are therefore compared with other
 * counts taken at the same moment, not with fixed totals. The helpers `list` and `own` wrap `ask`,
 * which speaks for the agent unless another user is given.
 */
import { DEFAULT_API } from '@/core/api';
import type { AllocatedRow, CustomerRow, LeadRow, UndistributedRow } from '@/services/customerRows';
import { answersOf } from '../answersOf';
import { enterCustomer } from '../world/customers';
import { World } from '../world/world';
import { customerArea } from './customer';

const world = new World();
const agent = world.account('luyuan')!;
const manager = world.account('zhoumin')!;
const colleague = world.account('xujianing')!;
const answer = answersOf(world, customerArea);

/**
 * The body is sent as the query too, so the same helper serves requests that read their values
 * from the address, such as the one for a customer's state.
 */
const ask = <T>(path: string, body: object, user = agent, id = '') =>
  answer<T>(path, { user, body, ids: [id], query: body });
/**
 * The large page is meant to hold all rows, since several tests conclude from a row's absence that
 * it is not listed.
 */
const list = <Row>(path: string, body: object, user = agent) =>
  ask<{ data: Row[]; totalRecords: number }>(path, { size: 500, ...body }, user);
/**
 * Uses the total and not the length of the page, so the count does not depend on paging.
 */
const own = (query: object) => list<CustomerRow>(DEFAULT_API.CUSTOMER_LIST, query).totalRecords;

// One row for each filter of the list, sent as the client would send it. Some need a companion to
// take effect, such as a price that belongs to the buying demand.
test.each<[string, object]>([
  ['text', { searchText: '王' }],
  ['kind', { requirementType: 2 }],
  ['deals', { isDeal: 0 }],
  ['wishes', { customerWishes: [3] }],
  ['grade', { customGrade: [1, 2] }],
  ['take-looks', { takeLookState: [1] }],
  ['days without a take-look', { takeLookDate: 30 }],
  ['days without a follow-up', { fellowDate: '15' }],
  ['source', { customerSource: 2 }],
  ['who decides', { decisionMaker: 0 }],
  ['property', { houseProperty: 1 }],
  ['origin', { refId: 101 }],
  ['price', { isTrade: 1, customTradeSearchVO: { price: '-300' } }],
  ['area and rooms', { isRent: 1, customRentSearchVO: { square: '80-', rooms: '3-' } }],
  ['way of renting', { isRent: 1, customRentSearchVO: { rentMode: 1 } }],
  ['purpose', { isTrade: 1, purpose: '改善' }],
  ['cycle', { isTrade: 1, purchaseCycle: 2 }],
  ['new homes', { isNew: 1, customNewHouseSearchVO: { houseCheckoutType: 2 } }],
])('the own list by %s finds some customers and not all', (_what, query) => {
  // The two bounds catch opposite mistakes: a filter that matches nothing gives 0, and one that is
  // ignored gives as many as the list without a filter.
  expect(own(query)).toBeGreaterThan(0);
  expect(own(query)).toBeLessThan(own({}));
});

test('who was never followed up nor shown a house counts from his first day', () => {
  // Name and phone are replaced so that a search for the name meets this customer and not the one
  // he was copied from.
  const today = enterCustomer(world, { ...world.customers[0], name: '刚来的客户', phones: ['13700001111'] });
  // The search narrows the list to the one customer, so the count is 1 when he passes the filter
  // and 0 when he does not.
  const isOld = (query: object) => own({ ...query, searchText: today.name }) === 1;
  expect([isOld({}), isOld({ fellowDate: 7 }), isOld({ takeLookDate: 7 })]).toEqual([true, false, false]);
  // Eight days are 691,200,000 ms, one more than the 7 asked for. With neither a follow-up nor a
  // viewing to count from, both filters now measure from the day he was entered.
  today.createdAt -= 8 * 86_400_000;
  expect([isOld({ fellowDate: 7 }), isOld({ takeLookDate: 7 })]).toEqual([true, true]);
  // Takes him off the list again, because the world goes on to the tests below.
  today.isInvalid = true;
});

test('a place counts for the demand of the list, without a kind for any', () => {
  // The key 2 is the renting demand, and the customer must belong to the agent, or his place might
  // not occur in the agent's list at all.
  const { demands } = world.customers.find(
    ({ demands: { 2: rent }, maintainerId }) => rent && maintainerId === agent.id,
  )!;
  const place = { tradeInfo: demands[2]!.tradeAreaIds[0] };
  const rented = own({ isRent: 1, customRentSearchVO: place });
  expect(rented).toBeGreaterThan(0);
  // Without a kind, the place may fit any demand, so there are at least as many matches as for
  // renting alone. The next line makes sure that the place still narrows the list.
  expect(own({ customTradeSearchVO: place })).toBeGreaterThanOrEqual(rented);
  expect(own({ customTradeSearchVO: place })).toBeLessThan(own({}));
});

test('numbers go to those who work for the customer', () => {
  const { data } = list<CustomerRow>(DEFAULT_API.CUSTOMER_LIST, {});
  const [{ id, tel }] = data;
  // The numbers arrive in one text parted by commas, and unmasked, as the agent works for this
  // customer.
  const phone = tel.split(',')[0];
  expect(phone).toMatch(/^1\d{10}$/);
  expect(ask(DEFAULT_API.CUSTOMER_VIRTUAL_NUMBER, { id, phone })).toMatch(/^95013\d{8}$/);
  // Being allowed to call the customer is not enough: the phone must be one of his.
  expect(() => ask(DEFAULT_API.CUSTOMER_VIRTUAL_NUMBER, { id, phone: '13800000000' })).toThrow('号码不存在');
  const stranger = world.account('jiangxin')!;
  expect(() => ask(DEFAULT_API.CUSTOMER_VIRTUAL_NUMBER, { id, phone }, stranger)).toThrow('暂无权限');
});

test('a masked number is found by all its digits alone', () => {
  // Status 2 asks for the half of the pool that is already handed out, where the asker may or may
  // not work for the customer.
  const found = (by: typeof manager, searchText: string) =>
    list<{ id: string }>(DEFAULT_API.CUSTOMER_POOL_LIST, { status: 2, searchText }, by).data.length;
  const entry = world.customerPool.find(
    ({ storeId, allocation }) => storeId === manager.posts[0].storeId && allocation,
  )!;
  const [phone] = world.customers.find(({ id }) => id === entry.customerId)!.phones;
  // The manager does not work for him, so ten of the eleven digits find nothing and all eleven
  // find one entry. Partial hits would let him piece a masked number together. The assignee sees
  // the number anyway and may search by a part of it.
  expect([found(manager, phone.slice(0, -1)), found(manager, phone)]).toEqual([0, 1]);
  const assignee = world.accountById(entry.allocation!.agentId)!;
  expect(found(assignee, phone.slice(0, -1))).toBe(1);
});

test('a customer of the pool is handed out once, to an agent of the store, and again once that one gave him up', () => {
  // Status 1 is the waiting half of the pool and 2 the allocated one.
  const half = <Row>(status: number) => list<Row>(DEFAULT_API.CUSTOMER_POOL_LIST, { status }, manager).data;
  const row = half<UndistributedRow>(1).find(({ status }) => status === 1)!;
  const hand = (agentId: string, shareId = row.id) =>
    ask(DEFAULT_API.CUSTOMER_POOL_DISTRIBUTE, { shareId, agentId }, manager);
  // Tried first, because a refusal must leave the entry free for the colleague on the next line.
  expect(() => hand(world.account('jiangxin')!.id)).toThrow('经纪人不在本门店');
  hand(colleague.id);
  expect(() => hand(agent.id)).toThrow('已分配');

  // The allocated half is sorted by the time of allocation, latest first, so this is the entry
  // just handed out.
  const [allocated] = half<AllocatedRow>(2);
  expect(world.messages(colleague.id)[0].content).toContain(allocated.name);
  expect(allocated).toMatchObject({ id: row.id, status: 2, agentName: colleague.name, assignerName: manager.name });
  const isListed = (by = colleague) =>
    list<CustomerRow>(DEFAULT_API.CUSTOMER_LIST, {}, by).data.some(({ id }) => id === allocated.customId);
  expect(isListed()).toBe(true);

  // Type 2 picks the second cause of the list, which comes back further down as the remark of the
  // new entry.
  ask(DEFAULT_API.CUSTOMER_INVALID, { customerSourceId: allocated.customId, reason: '', type: 2 }, colleague);
  expect(isListed()).toBe(false);
  // The old entry stays behind as a record of the allocation. Giving up adds a new entry and does
  // not reopen this one.
  expect(half<AllocatedRow>(2).find(({ id }) => id === row.id)?.status).toBe(2);
  expect(ask(DEFAULT_API.CUSTOMER_STATE, { id: allocated.customId })).toEqual({ isDeleted: 1 });

  const [again] = half<UndistributedRow>(1);
  // The new entry keeps the channel by which the customer first came, although he arrives this
  // time from an agent.
  expect(again).toMatchObject({ name: row.name, status: 1, llcChannel: row.llcChannel, llcRemark: '暂不考虑' });
  hand(agent.id, again.id);
  // The same customer record is brought back to life for the new agent: it keeps its id, and its
  // state turns from 1 to 0 again.
  expect([isListed(), isListed(agent)]).toEqual([false, true]);
  expect(ask(DEFAULT_API.CUSTOMER_STATE, { id: allocated.customId })).toEqual({ isDeleted: 0 });
});

test('an own customer who was given up waits in the pool with the reason, and his partner leaves him too', () => {
  // This is the live object of the world, so the last check sees what the requests have done to
  // it.
  const customer = world.customers.find(({ maintainerId, partner }) => maintainerId === agent.id && partner)!;
  const { id, name } = customer;
  ask(DEFAULT_API.CUSTOMER_INVALID, { customerSourceId: id, reason: '已在外地购房', type: 1 });
  const [row] = list<UndistributedRow>(DEFAULT_API.CUSTOMER_POOL_LIST, { status: 1 }).data;
  // Type 1 gives the first cause, and the reason entered is added after a colon.
  expect(row).toMatchObject({ name, status: 1, llcRemark: '外公司成交：已在外地购房' });
  ask(DEFAULT_API.CUSTOMER_POOL_DISTRIBUTE, { shareId: row.id, agentId: colleague.id }, manager);
  // The partner must be gone as well, or he would go on working for a customer whose new
  // maintainer never invited him.
  expect(customer).toMatchObject({ maintainerId: colleague.id, partner: undefined, isInvalid: false });
});

test('whom a partner of the linkage has brought is not given up', () => {
  // Origin 101 marks a customer brought by the linkage. He has to be the agent's own, or the
  // request would fail for lack of access and prove nothing.
  const { id } = world.customers.find(({ refId, maintainerId }) => refId === 101 && maintainerId === agent.id)!;
  expect(() => ask(DEFAULT_API.CUSTOMER_INVALID, { customerSourceId: id, type: 1 })).toThrow('不能设为无效');
});

test('a lead is being proven from its first memo on, and over at its deadline', () => {
  const leads = (states: number[] | null = null) => list<LeadRow>(DEFAULT_API.CUSTOMER_BUSINESS_LIST, { states }).data;
  // With no states given all leads are listed, and between them they show each of the four.
  expect(new Set(leads().map(({ state }) => state))).toEqual(new Set([0, 1, 2, 3]));
  // Two untouched leads are needed, one to receive a memo and one to run out of time.
  const [first, second] = leads([0]);
  ask(DEFAULT_API.CUSTOMER_MEMO_ADD, { sourceId: first.sourceId, remark: '已联系' });
  expect(leads([1]).map(({ id }) => id)).toContain(first.id);

  // The state follows from the deadline at the moment of reading, so one millisecond in the past
  // moves the lead to 3 and closes it for memos.
  world.leads.find(({ id }) => id === second.id)!.deadline = Date.now() - 1;
  expect(leads([3]).map(({ id }) => id)).toContain(second.id);
  const late = { sourceId: second.sourceId, remark: '太晚' };
  expect(() => ask(DEFAULT_API.CUSTOMER_MEMO_ADD, late)).toThrow('线索已结束验真');
});
