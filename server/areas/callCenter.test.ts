/*
 * Plays the call center of one store through its requests: clues and calls, the wallet, quotas and
 * call records. Each test starts with a new world, from which the owner, the callers of the store
 * and a stranger from another store are picked by role. Tests act through requests where they can
 * and reach into the world's own clues and movements to set up what a request can't, such as a
 * nearly empty wallet or calls of yesterday. The customer forms are registered too, because a clue
 * becomes a customer there.
 */
import { DEFAULT_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type {
  ClueAnswerNumber,
  ClueLogEntry,
  CustomerClue,
  FreeQuota,
  HouseClue,
  QuotaAgent,
  StoreQuotaStatistics,
} from '@/services/callCenterRecords';
import type { CallCenterStoreDetail, WalletOperationRecord } from '@/services/callCenterWalletService';
import type { OwnerCallRecord } from '@/services/phoneRecordService';
import { answersOf } from '../answersOf';
import { callCenter } from '../world/callCenter';
import { CONTACT } from '../world/callOutcome';
import { clueStateOf, contactOf } from '../world/clues';
import { follow } from '../world/links';
import type { Account } from '../world/people';
import { stores } from '../world/stores';
import { World } from '../world/world';
import { callCenterArea } from './callCenter';
import { customerFormsArea } from './customerForms';

/**
 * Large enough for the lists here to fit on one page; a filter can still replace it.
 */
const ALL = { page: 1, size: 1000 };

let world: World;
let answer: ReturnType<typeof answersOf>;
let owner: Account;
let callers: Account[];
let stranger: Account;

// Calls, purchases and edits change the world, so every test gets its own and none depends on
// another.
beforeEach(() => {
  world = new World();
  answer = answersOf(world, callCenterArea, customerFormsArea);
  // Role and store are read from the first post. The first caller is the one who rings in the
  // tests below, so he has to hold a quota in the seeded world.
  const ofStore = world.staff.filter(({ posts: [{ storeId }] }) => storeId === 'store-1');
  owner = ofStore.find(({ posts: [{ role }] }) => role === 'S')!;
  callers = ofStore.filter(({ posts: [{ role }] }) => role === 'A');
  stranger = world.staff.find(({ posts: [{ role, storeId }] }) => role === 'A' && storeId === 'store-2')!;
});

const list = <Row>(path: string, user: Account, body: object = {}) =>
  answer<PagedListReply<Row>>(path, { user, body: { ...ALL, ...body } }).data ?? [];
const houses = (user: Account, filter?: object) =>
  list<HouseClue>(DEFAULT_API.GET_CALL_CENTER_HOUSE_LIST, user, filter);
const houseLog = (id: string) =>
  list<ClueLogEntry>(DEFAULT_API.GET_CALL_CENTER_HOUSE_CLUE_OPERATION_LOG, callers[0], { id });
/**
 * Returns no state: what a call has done is read afterwards from the log, the list or the wallet.
 */
const call = (id: string, user: Account) => answer(DEFAULT_API.CALL_CENTER_HOUSE_CLUE_CALL_OWNER, { ids: [id], user });
const wallet = () => answer<CallCenterStoreDetail>(DEFAULT_API.GET_CALL_CENTER_STORE_DETAIL, { user: owner });
/**
 * Wallet amounts are compared in whole cents, since sums of decimals needn't be exact: 12.5
 * becomes 1250. A missing amount counts as 0.
 */
const cents = (amount = 0) => Math.round(amount * 100);

test('every store has clues in all states, which only its own people see', () => {
  const clues = [...callCenter(world).clues.values()];
  for (const { id } of stores) {
    // Each store needs clues of both types in all four contacts and all four states, or filters
    // would have nothing to show in some of them.
    for (const type of ['house', 'customer']) {
      const own = clues.filter((clue) => clue.storeId === id && clue.type === type);
      expect(own.length).toBeGreaterThan(10);
      expect(new Set(own.map((clue) => contactOf(clue))).size).toBe(4);
      expect(new Set(own.map(clueStateOf)).size).toBe(4);
    }
  }
  const [clue] = houses(callers[0]);
  expect(clue.mobile).toMatch(/^137\*{4}\d{4}$/);
  // The stranger is told that the clue doesn't exist, not that he lacks the right to it.
  expect(() => answer(DEFAULT_API.GET_CALL_CENTER_HOUSE_DETAIL, { ids: [clue.id], user: stranger })).toThrow('不存在');
  expect(() => houses(world.staff.find(({ posts: [{ role }] }) => role === 'PG')!)).toThrow('暂无权限');
  const phone = answer<string>(DEFAULT_API.QUERY_HOUSE_CLUE_OWNER_PHONE, { ids: [clue.id], user: callers[0] });
  expect(phone).toMatch(/^137\d{8}$/);
  // Asking for the full number leaves an entry in the log under the name of who asked. The newest
  // entry comes first.
  expect(houseLog(clue.id)[0]).toMatchObject({ operateType: 4, userId: callers[0].id });
});

test('a call shows in log, states and wallet, and an owner is rung three times a day, whoever calls him', () => {
  // Takes the world's own clue objects by id. Changing the rows of a reply wouldn't reach the
  // world.
  const [clue, twin] = houses(callers[0], { houseLinkStatus: 1 }).map(({ id }) => callCenter(world).clues.get(id)!);
  clue.ownerPhone = '13700000001';
  // Two clues with one owner's phone: the limit has to count by phone and not by clue.
  twin.ownerPhone = clue.ownerPhone;
  const before = cents(wallet().callCenterBalance);

  call(clue.id, callers[0]);
  expect(houseLog(clue.id)[0]).toMatchObject({
    operateType: 6,
    operateContent: 'http://platform/img/recording-37',
    userName: callers[0].name,
  });
  // One call costs 15 cents.
  expect(before - cents(wallet().callCenterBalance)).toBe(15);
  const stateFor = (user: Account) => {
    const { houseLinkStatusName, userStatusName } = houses(user).find(({ id }) => id === clue.id)!;
    return [houseLinkStatusName, userStatusName];
  };
  // The clue's state is shared by the store, while the second state belongs to each agent: the
  // other caller sees the clue as reached but not yet rung by himself.
  expect(stateFor(callers[0])).toEqual(['已接通', '已接通']);
  expect(stateFor(callers[1])).toEqual(['已接通', '未拨打']);

  // Second and third call to the same phone, by another caller and through both clues. A fourth is
  // refused even to somebody who hasn't rung yet.
  call(twin.id, callers[1]);
  call(clue.id, callers[1]);
  // The clue was reached in the first call and missed in this one, so the latest call decides its
  // contact.
  expect(contactOf(clue)).toBe(CONTACT.missed);
  expect(() => call(clue.id, callers[2])).toThrow('今日已被拨打3次');
  // Moves every logged event back by one day, 24 × 60 × 60 × 1000 ms, so today's count starts at
  // nothing while the 30 days still include the three calls.
  for (const { log } of callCenter(world).clues.values()) for (const event of log) event.at -= 86_400_000;
  // These are calls four and five. The sixth would be just the third of this day, so the refusal
  // has to come from the limit for 30 days.
  call(clue.id, callers[0]);
  call(twin.id, callers[0]);
  expect(() => call(clue.id, callers[0])).toThrow('30日内已被拨打5次');
});

test('only who holds a quota calls, and nobody on an empty wallet', () => {
  const [{ id }] = houses(callers[0]);
  // Somebody of the same store without a quota, so that nothing but the quota can be the reason
  // for the refusal.
  const without = callers.find((agent) => !callCenter(world).accountOf('store-1').quotaOf(agent))!;
  expect(() => call(id, without)).toThrow('配额');
  const { movements } = callCenter(world).accountOf('store-1');
  // The balance is the sum of the movements. Lowering the first by all but 14 cents leaves 14, one
  // less than a call costs.
  movements[0].amount -= cents(wallet().callCenterBalance) - 14;
  expect(() => call(id, callers[0])).toThrow('余额不足');
});

test('the answer number is each agent’s own, for all his clues', () => {
  const [house] = houses(callers[0]);
  const [customer] = list<CustomerClue>(DEFAULT_API.GET_CALL_CENTER_CUSTOMER_LIST, callers[0]);
  // Asks through a house clue, while the change below goes through a customer clue. The new number
  // shows here only if it belongs to the agent and not to the clue.
  const numberOf = (user: Account) =>
    answer<ClueAnswerNumber>(DEFAULT_API.QUERY_HOUSE_CLUE_ANSWER_NUMBER, { ids: [house.id], user }).answerPhone;
  const change = (answerNo: string) =>
    answer(DEFAULT_API.EDIT_CALL_CENTER_CUSTOMER, {
      user: callers[0],
      body: { id: customer.id, editType: 1, answerNo },
    });
  expect(() => change('12345')).toThrow('请输入正确的电话');
  change('0512-65881234');
  // The other caller has set nothing and keeps his own phone as the answer number.
  expect([callers[0], callers[1]].map(numberOf)).toEqual(['0512-65881234', callers[1].phone]);
});

test('an edit takes the fields of the form alone', () => {
  const [clue] = houses(callers[0], { houseStatus: 1 });
  // Five fields are changed, and the remark is the only one that may be taken over.
  const body = { ...clue, remark: '看房提前约', mobile: '1', houseStatus: 4, ownerName: '别人', storeId: 'store-2' };
  answer(DEFAULT_API.EDIT_CALL_CENTER_HOUSE_BASIC_INFOS, { user: callers[0], body });
  expect(houses(callers[0])[0]).toEqual(expect.objectContaining({ ...clue, remark: '看房提前约' }));
  // The log names the field that has changed and none of the others that were sent.
  expect(houseLog(clue.id)[0]).toMatchObject({ operateType: 2, operateContent: '备注' });
});

test('a clue becomes one customer, and a second one is refused before anybody fills in the form', () => {
  const clue = list<CustomerClue>(DEFAULT_API.GET_CALL_CENTER_CUSTOMER_LIST, callers[0], { customerStatus: 1 })[0];
  const ask = () =>
    answer<Record<'callCenterCustomerId' | 'name' | 'tel' | 'sex', string>>(
      DEFAULT_API.GET_CALL_CENTER_CUSTOMER_CLUE_TO_FORMAL_CUSTOMER_INFOS,
      { ids: [clue.id], user: callers[0] },
    );
  // The id goes back under another name, as the reference to the clue; what remains of the reply
  // is the customer part of the form.
  const { callCenterCustomerId: callCenterLogId, ...custom } = ask();
  const tradeDetail = { tradeId: world.communities.values().next().value!.tradeArea.id };
  const body = { custom, tradeDetail, callCenterLogId, callCenterLogType: 2 };
  answer(DEFAULT_API.CUSTOMER_ADD, { user: callers[0], body });
  // The refusal comes when the form's data is asked for, before a second form could be sent.
  expect(ask).toThrow('已转客源');
  // Read by another caller, so the new state belongs to the clue and not to the agent who made the
  // customer.
  const after = answer<CustomerClue>(DEFAULT_API.GET_CALL_CENTER_CUSTOMER_DETAIL, { ids: [clue.id], user: callers[1] });
  expect(after.customerStatusStr).toBe('已转客源');
});

test('movements add up to the balance, and what a request says of store and price counts for nothing', () => {
  const rowsOf = () =>
    list<WalletOperationRecord>(DEFAULT_API.GET_VALUE_ADDED_SERVICES_STORE_RECHARGERECORD_LIST, owner);
  const before = wallet();
  // The price and the store in the body are false on purpose. The checks below show that the
  // owner's own store pays the regular price.
  const buy = (quotaBuyNum: unknown) =>
    answer(DEFAULT_API.VALUE_ADDED_SERVICES_PURCHASE_QUOTA, {
      user: owner,
      body: { quotaBuyNum, quotaCapita: 0.01, storeId: 'store-2' },
    });
  buy('3');
  const after = wallet();
  // Three quotas cost 59,970 cents, which is 19,990 each and not the 0.01 sent.
  expect(cents(before.callCenterBalance) - cents(after.callCenterBalance)).toBe(59_970);
  expect(after.allQuotaNum).toBe((before.allQuotaNum ?? 0) + 3);
  for (const count of [0, 1.5, -1, 'x', 900]) expect(() => buy(count)).toThrow();

  const pay = (price: unknown) =>
    answer<string>(DEFAULT_API.VALUE_ADDED_SERVICES_STORE_PAY, { user: owner, body: { price, storeId: 'store-2' } });
  for (const price of [0, -5, '10000.01', '1e3', 0.001]) expect(() => pay(price)).toThrow();
  const order = world.links.at(pay('12.50'))!;
  // Ordering alone moves no money. The balance changes when the payment link is followed.
  expect(wallet()).toEqual(after);
  follow(order);
  // Following the link a second time must not pay the amount in again: the difference below is
  // 1250 cents, not 2500.
  follow(order);
  expect(cents(wallet().callCenterBalance) - cents(after.callCenterBalance)).toBe(1250);

  const rows = rowsOf();
  expect(rows.reduce((total, { amount }) => total + cents(amount), 0)).toBe(cents(wallet().callCenterBalance));
  // The newest movement comes first and carries the balance reached with it.
  expect(rows[0]).toMatchObject({ type: 3, amount: 12.5, currentAmount: wallet().callCenterBalance });
  // A row without a balance falls back to -1 and fails, instead of slipping through.
  expect(rows.every(({ currentAmount = -1 }) => currentAmount >= 0)).toBe(true);
  expect(() => answer(DEFAULT_API.GET_CALL_CENTER_STORE_DETAIL, { user: callers[0] })).toThrow('暂无权限');
});

test('a quota is opened, moved and closed, and never held twice', () => {
  const agents = () => list<QuotaAgent>(DEFAULT_API.GET_STORE_QUOTA_CONFIGURE_AGENT_LIST, owner);
  const free = () => answer<FreeQuota[]>(DEFAULT_API.GET_STORE_PURCHASED_QUOTA_LIST, { user: owner });
  const used = () => answer<StoreQuotaStatistics>(DEFAULT_API.GET_STORE_QUOTA_STATISITICS, { user: owner }).used!;
  const send = (path: string, body: object) => answer(path, { user: owner, body });
  // Status 1 marks an agent without a quota, so the holders are all the others.
  const holders = () => agents().flatMap(({ userId, status }) => (status === 1 ? [] : [userId]));
  // Two agents without a quota, one to open it for and one to move it to. The owner is left out so
  // that both are other people.
  const [first, second] = agents().filter(({ status, userId }) => status === 1 && userId !== owner.id);
  const before = used();

  const open = { userId: first.userId, quotaId: free()[0].quotaId };
  send(DEFAULT_API.SUBMIT_STORE_OPEN_AGENT_QUOTA, open);
  expect(() => send(DEFAULT_API.SUBMIT_STORE_OPEN_AGENT_QUOTA, open)).toThrow('已有配额');
  send(DEFAULT_API.SUBMIT_CHANGE_BIND_AGENT_QUOTA, { userId: first.userId, newUserId: second.userId });
  expect(holders()).toContain(second.userId);
  expect(holders()).not.toContain(first.userId);
  // Moving hands on the same quota, so the number in use stays one above the start.
  expect(used()).toBe(before + 1);
  expect(() => send(DEFAULT_API.SUBMIT_STORE_CLOSE_AGENT_QUOTA, { userId: stranger.id })).toThrow('不在本门店');
  send(DEFAULT_API.SUBMIT_STORE_CLOSE_AGENT_QUOTA, { type: 1, userId: second.userId });
  expect(used()).toBe(before);
  // Whoever loses the quota is told by a message, the newest in his list.
  expect(world.messages(second.userId)[0].title).toBe('呼叫中心配额关闭');
});

test('a store’s leaders hear its calls about houses, quality management all of them', () => {
  // Finds the first person with the role, in any store for PG and otherwise in store-1.
  const rowsFor = (role: string, filter: object = { type: 'tradeHouse' }) =>
    list<OwnerCallRecord>(
      DEFAULT_API.POST_PHONE_LIST,
      world.staff.find(
        (person) => person.posts[0].role === role && (role === 'PG' || person.posts[0].storeId === 'store-1'),
      )!,
      filter,
    );
  const own = rowsFor('M');
  expect(own.length).toBeGreaterThan(10);
  // A leader's rows all come from a single store, while PG gets more than five with the same
  // filter.
  expect(new Set(own.map(({ storeName }) => storeName)).size).toBe(1);
  expect(new Set(rowsFor('PG').map(({ storeName }) => storeName)).size).toBeGreaterThan(5);
  const missed = rowsFor('S', { type: 'rentHouse', status: 0 });
  // `every` is true for an empty list, so there must be missed calls before the next check says
  // anything. A missed call has no recording to play.
  expect(missed.length).toBeGreaterThan(0);
  expect(missed.every(({ status, voiceUrl }) => status === 0 && !voiceUrl)).toBe(true);
  expect(() => rowsFor('A')).toThrow('暂无权限');
});
