/*
 * Tests who may see, seal and dismiss the staff of a store, and what must be handed over before
 * somebody leaves. The requests go through `answer`, which reaches the roster and also the
 * customer and new-home areas, because handing over happens there. One `world` serves the whole
 * run, so a test sees what earlier ones have changed; some put things back for that reason, while
 * dismissals remain.
 */
import { DEFAULT_API } from '@/core/api';
import { ORIGIN } from '@/core/customerOrigins';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { QuitCheckItem, RosterMember } from '@/services/rosterService';
import { answersOf, photoIn } from '../answersOf';
import { waitingStep } from '../world/approvals';
import { liveTakeLook } from '../world/newHomeOrders';
import { organizationOf, peopleIn, unitsIn } from '../world/organization';
import { type Account, takePost } from '../world/people';
import { askToLeave } from '../world/staffChanges';
import { World } from '../world/world';
import { customerArea } from './customer';
import { newHomeReportArea } from './newHomeReport';
import { newHomeSubscriptionArea } from './newHomeSubscription';
import { rosterArea } from './roster';

const world = new World();
const answer = answersOf(world, rosterArea, customerArea, newHomeReportArea, newHomeSubscriptionArea);
const person = (name: string) => world.account(name)!;
/**
 * The names on the left follow the order of the logins below; moving one alone gives the tests the
 * wrong person.
 */
const [owner, manager, agent, stranger, administrator, inBothCities] = [
  'shenguoping',
  'zhoumin',
  'xujianing',
  'chenjingyi',
  'yezhiqiu',
  'luyuan',
].map(person);
/**
 * Chosen by the first post: role S in store-9.
 */
const ownerInWuxi = world.staff.find(({ posts: [{ storeId, role }] }) => storeId === 'store-9' && role === 'S')!;

/**
 * The size of 1000 brings the whole list in one page, which the counts below rely on. An answer
 * without data counts as an empty list.
 */
const rosterOf = (user: typeof owner, body = {}) =>
  answer<PagedListReply<RosterMember>>(DEFAULT_API.POST_MEMBER_LIST, { user, body: { size: 1000, ...body } }).data ??
  [];
const detailOf = (user: typeof owner, userId: string) =>
  answer<RosterMember>(DEFAULT_API.GET_MEMBER_DATEIL, { user, query: { userId } });
/**
 * The same request seals and opens: it flips whatever state the account is in.
 */
const switchSeal = (user: typeof owner, { id }: typeof owner) =>
  answer(DEFAULT_API.GET_ROSTER_DISABLED_CHANGE, { user, query: { userId: id } });
const checksOf = (user: typeof owner, id: string) =>
  answer<QuitCheckItem[]>(DEFAULT_API.GET_ROSTER_QUIT_INFO, { user, ids: [id] });
const letGo = (user: typeof owner, id: string) => answer(DEFAULT_API.GET_ROSTER_QUIT_ACTION, { user, ids: [id] });

test('who leads a store sees the people that the tree shows in it, and those who have left; others see nobody', () => {
  const store = unitsIn(organizationOf(world, 'sz')).find(({ id }) => id === 'store-1')!;
  const working = rosterOf(manager, { status: 1, disabled: false }).map(({ id }) => id);
  // Both lists are sorted because only the members matter here, not the order in which the roster
  // and the tree give them.
  expect([...working].sort()).toEqual(
    peopleIn(store)
      .map(({ id }) => id)
      .sort(),
  );
  expect(rosterOf(manager, { status: 2 })).toHaveLength(1);
  expect(rosterOf(agent)).toEqual([]);
  expect(rosterOf(administrator).length).toBeGreaterThan(300);
  // Narrowed to store-1, the administrator must get as many rows as its owner gets without a
  // filter.
  expect(rosterOf(administrator, { storeId: 'store-1' })).toHaveLength(rosterOf(owner).length);
  expect(rosterOf(owner, { name: '佳宁' }).map(({ name }) => name)).toEqual(['许佳宁']);
});

test('identity numbers and papers are for those who look after somebody', () => {
  expect(detailOf(manager, agent.id)).toMatchObject({ certificateNumber: agent.certificateNumber });
  // Rows of the list must lack these fields altogether, not just leave them empty.
  expect(rosterOf(manager).some((row) => 'certificateNumber' in row || 'attachmentUrlList' in row)).toBe(false);
  // An agent is refused even his own details, since the roster is for those who look after others.
  expect(() => detailOf(agent, agent.id)).toThrow('暂无权限');
  expect(() => detailOf(manager, stranger.id)).toThrow('暂无权限');
});

// Three pairs expect the plain refusal, which is the default of the last parameter. The fourth
// expects the text that names the other store.
test.each<[string, Account, Account, string?]>([
  ['himself', owner, owner],
  ['the owner of his store', manager, owner],
  ['somebody of another store', owner, stranger],
  ['somebody whose first store is another one', ownerInWuxi, inBothCities, '该成员隶属湖东店'],
])('nobody seals or dismisses %s', (_whom, user, other, refusal = '暂无权限') => {
  expect(() => switchSeal(user, other)).toThrow(refusal);
  expect(() => letGo(user, other.id)).toThrow(refusal);
});

test('an owner stays one for his manager while he works in another post', () => {
  const [post] = owner.posts;
  // Posts are changed on the shared account, so the old one is taken again at the end; later tests
  // still need the owner as he was.
  takePost(owner, { ...post, roleNum: '040' });
  expect(() => switchSeal(manager, owner)).toThrow('暂无权限');
  takePost(owner, post);
});

test('the account of somebody who has left is sealed and opened, and he stays away', () => {
  const [{ id }] = rosterOf(manager, { status: 2 });
  const gone = world.accountById(id)!;
  // The request only flips the seal, so the values must come in this order: the first call seals
  // an open account, the second opens it again.
  for (const isSealed of [true, false]) {
    switchSeal(manager, gone);
    expect(gone).toMatchObject({ isSealed, employment: 'gone' });
  }
});

test('papers are pictures that were uploaded or are there already, two at most', () => {
  const save = (attachmentUrlList: string[]) =>
    answer(DEFAULT_API.POST_MEMBER_UPDATA, { user: manager, body: { id: agent.id, attachmentUrlList } });
  const papers = () => detailOf(manager, agent.id).attachmentUrlList!;
  // Needs an agent who starts out with two papers.
  const [front, back] = papers();
  const upload = `http://platform/img/${photoIn(world)}`;
  save([back, upload]);
  expect(papers()).toEqual([back, upload]);
  // The save above has dropped `front`, so it is neither an upload nor among the papers there now.
  expect(() => save([front])).toThrow('图片上传有误');
  // The same upload twice still counts as two pictures, which makes three with `back`.
  expect(() => save([back, upload, upload])).toThrow('最多上传2张图片');
  save([]);
  expect(papers()).toEqual([]);
});

test('only who has handed over everything is let go, and is asked for it again at the end', () => {
  const isFree = ({ id }: RosterMember) => checksOf(manager, id).every(({ adopt }) => adopt);
  const agents = rosterOf(manager, { status: 1 }).filter(({ id }) => world.accountById(id)?.posts[0].role === 'A');
  // Exactly one agent of the store may be free to leave. Another one in the world's data would
  // land in `others` and fail the test.
  const [leaver, ...others] = agents.filter(isFree);
  expect(others).toEqual([]);

  const house = world.housesOf('trade').find(({ status }) => status === 0)!;
  const { maintainer } = house.roles;
  // Being maintainer of one house is enough to keep him. The role goes back after the refusal, or
  // the dismissal further down would fail too.
  house.roles.maintainer = leaver.id;
  expect(() => letGo(manager, leaver.id)).toThrow('该成员还有未交接的工作');
  house.roles.maintainer = maintainer;
  // His own request to leave is still waiting when the manager lets him go; the dismissal must
  // close it, so no step is left.
  const asked = askToLeave(world, world.accountById(leaver.id)!);
  letGo(manager, leaver.id);
  expect(waitingStep(asked)).toBeUndefined();
  expect(world.messages(owner.id)[0].title).toBe('员工离职');
  expect(detailOf(manager, leaver.id).status).toBe(2);
  expect(() => letGo(manager, leaver.id)).toThrow('该成员已离职');
});

test('no customer and no report keeps an agent who has given up and taken back all that he can', () => {
  // The counts under one heading of the checks; [0] means that the entry is still listed but
  // nothing is left in it.
  const left = (title: string) =>
    checksOf(manager, agent.id)
      .filter(({ pendingInfo }) => pendingInfo === title)
      .flatMap(({ agentResult = [] }) => agentResult.map(({ num }) => num));
  const send = (path: string, body: object) => answer(path, { user: agent, body });
  for (const { id, maintainerId, refId } of world.customers) {
    // Customers of the linkage origin are skipped, and the count must reach 0 even so.
    if (maintainerId === agent.id && refId !== ORIGIN.linkage)
      send(DEFAULT_API.CUSTOMER_INVALID, { customerSourceId: id, type: 2 });
  }
  expect(left('客源')).toEqual([0]);
  // Open subscriptions are withdrawn before the report itself. A report with a live take-look is
  // not given up, and it must not be counted either.
  for (const order of world.newHomeOrders.filter((one) => one.agent === agent && one.status < 2)) {
    for (const { id, status } of order.subscriptions) {
      if (status === 0) send(DEFAULT_API.DECLARATION_ADD_V2, { id, isValid: false });
    }
    if (!liveTakeLook(order)) send(DEFAULT_API.REPORT_EDIT_V2, { reportId: order.id, isValid: false });
  }
  expect(left('新房报备')).toEqual([0]);
});

test('a sealed agent can hand over nothing any more, and is let go with all that he has', () => {
  const sealed = person('wuhao');
  expect(() => letGo(manager, sealed.id)).toThrow('该成员还有未交接的工作');
  const counts = () =>
    checksOf(manager, sealed.id).flatMap(({ agentResult = [] }) => agentResult.map(({ num }) => num));
  // Taken before the seal, to show that sealing does not make the work disappear: the numbers
  // stay, and only `adopt` changes.
  const before = counts();
  switchSeal(manager, sealed);
  expect(counts()).toEqual(before);
  expect(
    checksOf(manager, sealed.id).every(({ adopt, agentResult }) => adopt && agentResult?.every((one) => one.adopt)),
  ).toBe(true);
  // The same call was refused at the start of this test; only the seal has changed since.
  letGo(manager, sealed.id);
  expect(sealed.employment).toBe('gone');
});
