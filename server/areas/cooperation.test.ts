/*
 * Drives partner invitations, pushed customers, the customer pool and viewing orders through their
 * request handlers against one simulated world. Requests go out through `ask` and `rowsOf`, while
 * the tests reach into `world` directly to age a record, decide an appeal, hand over a house or
 * seal an account. The world is built once and not reset, so what one test changes is still there
 * for the next. That is why the tests search for records by their present state before using them.
 */
import { BFF_API, DEFAULT_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { TakeLookOrder } from '@/services/clueOrderService';
import type { CustomerInvitation, FollowUpRecord } from '@/services/customerRecords';
import type { AllocatedRow, CustomerRow, UndistributedRow } from '@/services/customerRows';
import type { PushedCustomer, PushedFollowUp } from '@/services/pushedCustomerService';
import { answersOf } from '../answersOf';
import { seal, unseal } from '../world/accountSeals';
import { decideAppeal } from '../world/customerFeedback';
import { allocate, customerIn, enterCustomer, type Invitation, markInvalid, worksFor } from '../world/customers';
import { handOver } from '../world/houseDeals';
import { invitationStatus } from '../world/invitations';
import { anchorOf } from '../world/liveStreams';
import { type Account, takePost } from '../world/people';
import { World } from '../world/world';
import { cooperationArea } from './cooperation';
import { customerArea } from './customer';
import { viewingOrdersArea } from './viewingOrders';

/**
 * Shared and changed by all the tests below. A new test has to pick its records by condition, as
 * an earlier one may have given up, reassigned or expired them.
 */
const world = new World();
/**
 * The names are matched by position, so the two lists must keep the same order. The assertion
 * hides a missing account here, and it would surface later as an undefined user.
 */
const [agent, colleague, stranger, anchor] = ['luyuan', 'xujianing', 'jiangxin', 'suxiaoman'].map(
  (name) => world.account(name)!,
);
/**
 * The three areas are served together because the flows cross them: a push is noted in one area,
 * while follow-ups, giving up and handing out belong to the customer area.
 */
const answer = answersOf(world, viewingOrdersArea, cooperationArea, customerArea);

/**
 * `id` stands for the id carried by the path, which confirming an order needs. The other requests
 * name their record in the body.
 */
const ask = <T>(path: string, user: Account, body: object = {}, id = '') => answer<T>(path, { user, ids: [id], body });
/**
 * A size of 100 is meant to bring the whole list in one page, so that a row missing from the
 * result is really missing. The query is spread last and can override the paging.
 */
const rowsOf = <T>(path: string, user: Account, query: object = {}) =>
  ask<PagedListReply<T>>(path, user, { page: 1, size: 100, ...query }).data ?? [];

test('a colleague works for a customer once he has accepted the one invitation that he was sent', () => {
  // The customer has neither a partner nor an invitation from anybody, so a refusal for a pending
  // invitation further down can come from nothing but the one sent here.
  const customer = world.customers.find(
    (one) =>
      one.maintainerId === agent.id &&
      !one.partner &&
      !one.isInvalid &&
      !world.customerInvitations.some(({ customerId }) => customerId === one.id),
  )!;
  // Gives back a function instead of calling at once, so the same request can be handed to
  // `toThrow` or be run with a second pair of brackets.
  const invite = (by: Account, partnerId: string, partnerRate: number) => () =>
    ask(DEFAULT_API.CUSTOMER_PARTNER_INVITE, by, { customId: customer.id, partnerId, partnerRate });
  // The three refused invitations come before the valid one on purpose: had any of them left a
  // pending record, the valid one would be refused as already in progress.
  expect(invite(stranger, colleague.id, 30)).toThrow();
  expect(invite(agent, colleague.id, 100)).toThrow('分成比例为1至99的整数');
  expect(invite(agent, agent.id, 30)).toThrow('不能绑定自己为合作人');
  invite(agent, colleague.id, 30)();
  expect(invite(agent, colleague.id, 40)).toThrow('合作邀请正在处理中');

  // Type 2 asks for received invitations. They come newest first, so the first row is the one just
  // sent.
  const [{ id, status }] = rowsOf<CustomerInvitation>(DEFAULT_API.CUSTOMER_PARTNER_LIST, colleague, { type: 2 });
  const answer = (by: Account) => () => ask(DEFAULT_API.CUSTOMER_PARTNER_ANSWER, by, { id, status: 1 });
  expect(status).toBe(0);
  // An invitation addressed to somebody else is reported as not existing, so a stranger does not
  // learn that it is there.
  expect(answer(stranger)).toThrow('邀请不存在');
  answer(colleague)();
  expect(answer(colleague)).toThrow('邀请已处理');
  // The rate is the 30 of the accepted invitation; the refused second offer of 40 has left no
  // trace.
  expect(customer.partner).toEqual({ id: colleague.id, rate: 30 });
  expect(worksFor(customer, colleague.id)).toBe(true);
});

// Each case takes a pending invitation and makes it expire by a different road. The first moves
// the sending time back by 4 × 86,400,000 ms, which is four days and so past the three-day limit.
// The second ends with the same maintainer as before, which shows that comparing the maintainer
// alone would not be enough.
test.each<[string, (invitation: Invitation) => unknown]>([
  ['was left for three days', (invitation) => (invitation.sentAt -= 4 * 86_400_000)],
  [
    'is about somebody who was given up, and has come back to the same agent,',
    ({ customerId, inviterId }) => {
      const inviter = world.accountById(inviterId)!;
      // The next line takes the first entry of the pool, which relies on giving up a customer
      // putting his new entry at the front.
      markInvalid(world, customerIn(world, customerId)!, takePost(inviter), '');
      allocate(world, world.customerPool[0], inviter, inviter);
    },
  ],
])('an invitation that %s has expired', (_, change) => {
  // Looks for one that is still pending at this moment, so the second case passes over the
  // invitation that the first has expired.
  const invitation = world.customerInvitations.find((one) => invitationStatus(one) === 0)!;
  change(invitation);
  const invitee = world.accountById(invitation.inviteeId)!;
  const received = rowsOf<CustomerInvitation>(DEFAULT_API.CUSTOMER_PARTNER_LIST, invitee, { type: 2 });
  // Neither change sets a status on the invitation here; the list works out the 3 for expired when
  // it is read.
  expect(received.find(({ id }) => id === invitation.id)?.status).toBe(3);
  expect(() => ask(DEFAULT_API.CUSTOMER_PARTNER_ANSWER, invitee, { id: invitation.id, status: 1 })).toThrow(
    '邀请已过期',
  );
});

test('a pushed customer has one history, and counts as followed up once his agent has written about him', () => {
  // Asks anew at each call, so `isFresh` below sees the effect of the requests made in between.
  const fresh = () => rowsOf<PushedCustomer>(DEFAULT_API.GET_CUSTOMER_FOLLOW_UP_LIST, agent, { followStatus: 0 });
  const [{ pushId, customerId, customerPhone }] = fresh();
  const note = (by: Account) => () => ask(DEFAULT_API.ADD_CUSTOMER_FOLLOW_UP, by, { pushId, context: '已加微信' });
  expect(customerPhone).toMatch(/^\d{3}\*{4}\d{4}$/);
  expect(note(stranger)).toThrow('客户不存在');
  // The anchor belongs to the stream's crew and may write a note, but this does not make the
  // customer followed up: `isFresh` is still true further down.
  note(anchor)();
  const isFresh = () => fresh().some((row) => row.pushId === pushId);
  const notes = () => ask<PushedFollowUp[]>(DEFAULT_API.GET_CUSTOMER_SOURCE_FOLLOW_UP_INFO_LIST, agent, { pushId });
  expect(notes()[0]).toMatchObject({ userName: anchor.name, roleType: expect.any(Number), content: '已加微信' });
  const call = (by: Account) => () => ask(DEFAULT_API.GET_CUSTOMER_FOLLOW_UP_VIRTUAL_NUMBER, by, { pushId });
  // Asking for the number counts as a call and leaves a note of type 3 under the caller's name.
  // The agent's own call does not count as a follow-up either.
  for (const caller of [anchor, agent]) {
    expect(call(caller)()).toMatch(/^95013/);
    expect(notes()).toContainEqual(expect.objectContaining({ userName: caller.name, type: 3, content: '未接通' }));
  }
  // Text of nothing but white space is refused on both roads, through the push and through the
  // customer. `toThrow` with a string looks for a part of the message, so the shorter wording fits
  // too.
  expect(() => ask(DEFAULT_API.ADD_CUSTOMER_FOLLOW_UP, agent, { pushId, context: ' ' })).toThrow('请输入跟进内容');
  expect(() => ask(DEFAULT_API.CUSTOMER_FOLLOW_ADD, agent, { customId: customerId, memo: '\n' })).toThrow('跟进内容');
  expect(isFresh()).toBe(true);

  // This follow-up is written on the customer, not on the push, and still settles the push and
  // appears among its notes.
  ask(DEFAULT_API.CUSTOMER_FOLLOW_ADD, agent, { customId: customerId, memo: '约好周六看房' });
  expect(isFresh()).toBe(false);
  expect(notes()).toContainEqual(expect.objectContaining({ userName: agent.name, content: '约好周六看房' }));
  note(agent)();
  // The note made through the push has landed in the customer's own follow-ups as well. The newest
  // comes first, so the order is the reverse of writing.
  const followUps = rowsOf<FollowUpRecord>(DEFAULT_API.CUSTOMER_FOLLOW_LIST, agent, { customId: customerId });
  expect(followUps.slice(0, 2).map(({ memo }) => memo)).toEqual(['已加微信', '约好周六看房']);

  const invite = (by: Account, { id }: Account) =>
    ask(DEFAULT_API.CUSTOMER_PARTNER_INVITE, by, { customId: customerId, partnerId: id, partnerRate: 30 });
  invite(agent, colleague);
  // New invitations go to the front of the array, so the first is the one just sent.
  const [{ id }] = world.customerInvitations;
  ask(DEFAULT_API.CUSTOMER_PARTNER_ANSWER, colleague, { id, status: 1 });
  ask(DEFAULT_API.CUSTOMER_FOLLOW_ADD, colleague, { customId: customerId, memo: '已发三套房源' });
  customerIn(world, customerId)!.followUps[0].at -= 1;
  expect(notes()).toContainEqual(expect.objectContaining({ userName: colleague.name, content: '已发三套房源' }));

  // Giving up takes the push from the agent's list, while the crew reaches it through the stream
  // and can still call.
  ask(DEFAULT_API.CUSTOMER_INVALID, agent, { customerSourceId: customerId, reason: '暂无时间', type: 1 });
  expect(call(agent)).toThrow('客户不存在');
  expect(call(anchor)).not.toThrow();
  const manager = world.account('zhoumin')!;
  const newestOf = ({ id }: Account) => world.messages(id)[0].content;
  expect(newestOf(manager)).toMatch(`${agent.name}不再维护客户`);
  const push = world.pushedCustomers.find((one) => one.id === pushId)!;
  // The appeal is set on the push directly, since this test is about the decision. Approval is
  // told to the manager, who has to hand the customer out again, and not to the former agent.
  push.appeal = { at: Date.now(), text: '客户还想看房' };
  decideAppeal(world, anchorOf(push.stream), true, '');
  expect(newestOf(manager)).toMatch(/申诉已通过，请重新分配/);
  expect(newestOf(agent)).not.toMatch('申诉');
  const [inPool] = rowsOf<UndistributedRow>(DEFAULT_API.CUSTOMER_POOL_LIST, manager, { status: 1 });
  expect(inPool).toMatchObject({ id: world.customerPool[0].id, llcChannelDesc: '主播' });
  ask(DEFAULT_API.CUSTOMER_POOL_DISTRIBUTE, manager, { shareId: world.customerPool[0].id, agentId: colleague.id });
  // Handing out moves the push to the new agent, and it counts as not followed up again, although
  // the earlier agent's notes remain in its history.
  const ofColleague = rowsOf<PushedCustomer>(DEFAULT_API.GET_CUSTOMER_FOLLOW_UP_LIST, colleague, { followStatus: 0 });
  expect(ofColleague).toContainEqual(expect.objectContaining({ pushId, brokerName: colleague.name }));
  const history = ask<PushedFollowUp[]>(DEFAULT_API.GET_CUSTOMER_SOURCE_FOLLOW_UP_INFO_LIST, colleague, { pushId });
  expect(history).toContainEqual(expect.objectContaining({ userName: agent.name, content: '约好周六看房' }));
  // The invitation accepted under the former agent must not block a new one from the present
  // maintainer.
  expect(() => invite(colleague, agent)).not.toThrow();
});

test('who has entered a given-up customer anew gets no second record of him', () => {
  const push = world.pushedCustomers.find((one) => one.agent === agent && !one.customer.isInvalid)!;
  const { customer: givenUp, id: pushId } = push;
  ask(DEFAULT_API.ADD_CUSTOMER_FOLLOW_UP, agent, { pushId, context: '想看三房' });
  markInvalid(world, givenUp, takePost(agent), '');
  // The spread keeps the phones of the given-up customer and changes the name, so the agent now
  // has a valid record with the same numbers.
  const anew = enterCustomer(world, { ...givenUp, name: '老客户' });
  const manager = world.account('zhoumin')!;
  const [{ id: shareId }] = world.customerPool;
  ask(DEFAULT_API.CUSTOMER_POOL_DISTRIBUTE, manager, { shareId, agentId: agent.id });

  // Searching by the full number would show both records if handing out had revived the old one
  // beside the new.
  const own = rowsOf<CustomerRow>(DEFAULT_API.CUSTOMER_LIST, agent, { searchText: givenUp.phones[0] });
  expect(own.map(({ id }) => id)).toEqual([anew.id]);
  const [entry] = rowsOf<AllocatedRow>(DEFAULT_API.CUSTOMER_POOL_LIST, manager, { status: 2 });
  expect(entry).toMatchObject({ id: shareId, customId: anew.id, bindCustomId: anew.id });
  const pushed = rowsOf<PushedCustomer>(DEFAULT_API.GET_CUSTOMER_FOLLOW_UP_LIST, agent, { name: anew.name });
  // The push now points to the newer record, keeps its id and waits for a follow-up again. The
  // note written before giving up must have come along.
  expect(pushed).toEqual([expect.objectContaining({ pushId, customerId: anew.id, followStatus: 0 })]);
  const notes = ask<PushedFollowUp[]>(DEFAULT_API.GET_CUSTOMER_SOURCE_FOLLOW_UP_INFO_LIST, agent, { pushId });
  expect(notes).toContainEqual(expect.objectContaining({ content: '想看三房' }));
});

test('a viewing order gives the number to who looks after the house once it was accepted, and lapses when it was not', () => {
  // Status 1 lists orders waiting to be accepted, 2 those that have lapsed and 3 accepted ones.
  const list = (status: number) => rowsOf<TakeLookOrder>(BFF_API.POST_CLUE_TAKE_LOOK_LIST, agent, { status });
  const [first, second] = list(1);
  const numberOf = (relationId: string, user = agent) =>
    ask(BFF_API.POST_CLUE_CLUE_MOBILE, user, { type: 2, relationId });
  expect(numberOf(first.orderId)).toBe('');
  expect(() => ask(BFF_API.POST_CLUE_ORDER_CONFIRM, stranger, {}, first.orderId)).toThrow('订单不存在');
  ask(BFF_API.POST_CLUE_ORDER_CONFIRM, agent, {}, first.orderId);
  expect(numberOf(first.orderId)).toMatch(/^95013/);

  // One millisecond past the deadline is enough. The order shows up as lapsed at the next reading,
  // with no step in between to mark it.
  world.viewingOrders.find(({ id }) => id === second.orderId)!.acceptUntil = Date.now() - 1;
  expect(list(2).map(({ orderId }) => orderId)).toContain(second.orderId);
  expect(() => ask(BFF_API.POST_CLUE_ORDER_CONFIRM, agent, {}, second.orderId)).toThrow('订单已失效');
  // An order is finished once. A second request is refused even with a different status, so the
  // first result stands.
  ask(BFF_API.POST_CLUE_ORDER_FINISH, agent, { orderId: first.orderId, status: 5 });
  expect(() => ask(BFF_API.POST_CLUE_ORDER_FINISH, agent, { orderId: first.orderId, status: 4 })).toThrow(
    '订单已被处理',
  );

  const [taken] = list(3);
  // Access follows the house and not the agent who accepted: after the handover the colleague gets
  // the number, and for the former agent the order no longer exists.
  handOver(world, world.viewingOrders.find(({ id }) => id === taken.orderId)!.house, colleague);
  expect(numberOf(taken.orderId, colleague)).toMatch(/^95013/);
  expect(() => numberOf(taken.orderId)).toThrow('订单不存在');

  const manager = world.account('zhoumin')!;
  const administrator = world.account('yezhiqiu')!;
  const isTold = ({ id }: Account) =>
    world.messages(id).some(({ content }) => /^有\d+个带看预约由您跟进/.test(content));
  seal(world, colleague, administrator);
  // Sealing the colleague's account passes his order to the manager, with a message that counts
  // the orders. Message and access are compared as a pair, since one without the other would leave
  // the order unattended; unsealing has to restore both.
  expect([isTold(manager), numberOf(taken.orderId, manager)]).toEqual([true, expect.stringMatching(/^95013/)]);
  unseal(world, colleague, administrator);
  expect([isTold(colleague), numberOf(taken.orderId, colleague)]).toEqual([true, expect.stringMatching(/^95013/)]);
});
