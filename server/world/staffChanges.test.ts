/*
 * Tests how people join, leave and come back, and what then becomes of their rights and of the
 * work they had in hand. A request is opened, somebody entitled decides it, and the tests read the
 * outcome from the accounts, messages and records of the world. They share one `world` that is not
 * reset, so later tests find what earlier ones have changed; the one about past work builds worlds
 * of its own.
 */
import { createSessions } from '../sessions';
import { closeAccount } from './accountClosing';
import { APPLICATION_STATUS, type Application } from './applications';
import { type Approval, askedBy, concerns, hasDecided, waitingStep } from './approvals';
import { hasConsumerAccount, sendContract } from './contractSigning';
import { carriersOf, hasFailed, hasOpenDeal } from './contracts';
import { leadState, POOL_STATUS } from './customers';
import { firstStaff } from './firstStaff';
import { withdrawals } from './houseApprovals';
import { maySeeProtected } from './houseRights';
import { DAY, HOUSE_STATUS } from './houses';
import { loanOf } from './keys';
import { leavingChecksOf } from './leavingChecks';
import { follow } from './links';
import { decideSubscription, liveSubscription } from './newHomeOrders';
import { type Account, takePost } from './people';
import { drawUpSale } from './saleDrafting';
import { askToJoin, askToLeave, letGo, staffChanges } from './staffChanges';
import { World } from './world';

const world = new World();
const { approvals, applications } = world;
/**
 * The `!` is for the type checker alone: the result is undefined for a phone without an account,
 * and some tests check just that.
 */
const person = (name: string) => world.account(name)!;
const [owner, manager, administrator] = ['shenguoping', 'zhoumin', 'yezhiqiu'].map(person);
const applicationOf = (phone: string) => applications.ofPhone.get(phone)!;
/**
 * Copies the form of an applicant who is there from the start, with another phone and certificate
 * number, so that it counts as somebody else's. Given the phone of a colleague, it asks for one
 * more role.
 */
const apply = (role: Application['role'], cellPhone: string) =>
  applications.hold(role, {
    ...applicationOf('13905120001'),
    cellPhone,
    certificateNumber: `of ${cellPhone}`,
    name: '陈一诺',
    code: '',
  });

test('the owner of the store admits an agent, who then is one of its staff', () => {
  const task = approvals.ofKind(staffChanges).find(({ about }) => about.person.name === '汪晓明')!;
  // The manager is tried first: his refusal must leave the task open and the account unmade, or
  // the owner's decision below would prove nothing.
  expect(() => approvals.decide(task, takePost(manager), { passed: true })).toThrow('暂无权限');
  expect(person('13905120001')).toBeUndefined();

  approvals.decide(task, takePost(owner), { passed: true });
  expect(person('13905120001')).toMatchObject({ posts: [{ role: 'A', storeId: 'store-1' }], groupName: '一组' });
  expect(applicationOf('13905120001').status).toBe(APPLICATION_STATUS.accepted);
  // As many codes as people: the new account must not get a `userCode` that somebody else has.
  expect(new Set(world.people.map(({ userCode }) => userCode)).size).toBe(world.people.length);
});

test('a refused applicant reads the reason and may ask again', () => {
  const application = apply('agent', '13905120011');
  approvals.decide(askToJoin(world, application), takePost(owner), { passed: false, reason: '照片不清晰' });
  // The decision changes the very application that `apply` has returned, so it need not be looked
  // up again.
  expect(application).toMatchObject({ status: APPLICATION_STATUS.refused, reason: '照片不清晰' });
  expect(person('13905120011')).toBeUndefined();
});

test('the office admits talents: a new account, or one more role for a colleague', () => {
  // The first phone is unknown and gets a new account; the second belongs to a colleague, who
  // keeps '040' and gets '310' as well.
  for (const phone of ['13905120012', person('lutingting').phone]) {
    approvals.decide(askToJoin(world, apply('talent', phone)), takePost(administrator), { passed: true });
  }
  expect(person('13905120012')).toMatchObject({ posts: [{ role: 'ZB', storeId: '' }] });
  expect(person('lutingting').posts.map(({ roleNum }) => roleNum)).toEqual(['040', '310']);
});

test('who leaves is signed out, and what waited for him alone goes to the office', () => {
  const sessions = createSessions('key');
  const leaver = person('qiansiyu');
  const token = sessions.open(leaver);
  // Serves as a pattern: its copy below has the leaver as the one person who could decide it.
  const left = approvals.all.find(
    ({ applicant }) => applicant.loginName === 'luyuan' && applicant.posts[0].role === 'A',
  )!;
  const houseWanted = world.maintainApplications
    .seenBy(takePost(leaver))
    .find((one) => one.applicant === leaver && !one.status)!;
  const alone = approvals.open(left.kind, { ...left, steps: [[leaver]] });
  const task = approvals.ofKind(staffChanges).find(({ applicant }) => applicant === leaver)!;

  expect(waitingStep(task)).toBeDefined();
  // The same token is asked about before and after. Nothing here closes the session, so it is the
  // leave that ends it.
  expect(sessions.isOpen(token, world)).toBe(true);
  approvals.decide(task, takePost(owner), { passed: true });
  expect(sessions.isOpen(token, world)).toBe(false);
  // The step would have nobody left to decide it, so it falls to the administrator.
  expect(approvals.usersOf(alone, alone.steps[0])).toEqual([administrator]);
  // What he had asked for himself is closed with his leave and can no longer be granted.
  expect(() => world.maintainApplications.decide(houseWanted, true)).toThrow('该申请已被处理');
  expect(world.messages(manager.id)[0].content).toBe('沈国平已为钱思雨办理离职。');

  const refused = askToLeave(world, person('xujianing'));
  approvals.decide(refused, takePost(owner), { passed: false });
  expect(person('xujianing').employment).toBe('working');
});

const setsPassword = '您的入职申请已通过，账号为本手机号，请在登录页点击“找回密码”设置密码';

test.each([
  ['refused', { passed: false, reason: '照片不清晰' }, '您的入职申请未通过，原因：照片不清晰'],
  ['admitted', { passed: true }, setsPassword],
])('an applicant reads by SMS that he was %s', (_result, decision, text) => {
  // Both rows use one phone, so their order counts: the refused applicant has no account yet and
  // can ask again in the second row.
  approvals.decide(askToJoin(world, apply('agent', '13905120013')), takePost(owner), decision);
  expect(world.sms.sent.at(-1)).toMatchObject({ phone: '13905120013', text });
});

test('the office goes on with the sale of an agent who has left, and hears of each step', () => {
  const leaver = person('xujianing');
  const house = world.housesOf('trade').find(({ status }) => status === HOUSE_STATUS.onMarket)!;
  const customer = world.customers.find(({ phones: [phone] }) => hasConsumerAccount(phone))!;
  house.ownerPhone = '13800000001';
  drawUpSale(world, { house, customer, agent: leaver, price: 300 });
  // The contract just drawn up is the last in the list.
  const sale = world.contracts.at(-1)!;
  // A function, since the newest message comes first and each step below brings another one.
  const told = () => world.messages(administrator.id)[0].content;

  letGo(world, leaver);
  expect(told()).toMatch(/^许佳宁已离职，他的\d+份未完结合同由您跟进/);
  // The agent who submitted the contract is gone by now, so the news of its approval has to reach
  // the administrator instead.
  approvals.decide(sale.review as Approval, takePost(person('xionghui')), { passed: true });
  expect(told()).toContain(`许佳宁提交的“${sale.house.community.name}（${sale.number}）买卖合同”已通过审批`);
  sendContract(world, sale, [], administrator, '');
  // Each signature has its own link, and following it signs for that person; the message that
  // everybody has signed needs all of them.
  for (const { link } of sale.signing!.signatures) follow(world.links.at(link)!);
  expect(told()).toContain('所有人已签署，请确认签署完成');
});

// Both ways of leaving must end the same. Each row takes another person, as the test uses him up.
test.each<[string, string, (leaver: Account) => void]>([
  [
    'his leave is granted',
    'guchen',
    (leaver) => approvals.decide(askToLeave(world, leaver), takePost(owner), { passed: true }),
  ],
  ['he closes his account', 'zhuwenjie', (leaver) => closeAccount(world, leaver)],
])('once %s, what he had in hand is in his store again, and what he has asked for is over', (_how, name, leave) => {
  const leaver = person(name);
  // Adds up the counts under each title, so that the same sums can be compared before and after he
  // leaves.
  const held = () =>
    Object.fromEntries(
      leavingChecksOf(world, leaver).map(({ title, left }) => [title, left.reduce((sum, { count }) => sum + count, 0)]),
    );
  const before = held();
  // Finding nothing afterwards would mean little if he had nothing to begin with.
  for (const title of ['房源', '客源', '钥匙', '合同']) expect(before[title]).toBeGreaterThan(0);
  const { id: customerId } = world.customers.find(({ maintainerId }) => maintainerId === leaver.id)!;
  const shared = world.customers.find(({ maintainerId, isInvalid }) => maintainerId !== leaver.id && !isInvalid)!;
  // Makes him the partner on a customer whom the owner maintains, a share that has to end although
  // the customer stays where he is.
  Object.assign(shared, { maintainerId: owner.id, partner: { id: leaver.id, rate: 20 } });
  const ofShared = world.newHomeOrders.find((one) => one.agent === leaver && one.status < 2 && !liveSubscription(one))!;
  // Ties an open order of his to that shared customer, so the check on open orders below covers
  // this case too.
  ofShared.customer = shared;
  const [{ storeId }] = leaver.posts;
  const lead = world.leads.find((one) => one.agentId === leaver.id && leadState(one) < 2)!;
  const recorded = world.recordedHouses.openOf(person('luyuan'))[0];
  // The recorded house and the pushed customer are handed to him by force, so that there is
  // exactly one of each to pass on.
  Object.assign(recorded, { recorder: leaver, storeId });
  const pushed = world.pushedCustomers.find(({ customer }) => !customer.maintainerId)!;
  pushed.agent = leaver;
  pushed.customer.storeId = storeId;
  const houses = [...world.houses.values()].filter(({ roles }) => roles.maintainer === leaver.id);
  // Dealt houses without a bank and without an open deal keep him as maintainer. They are picked
  // before he leaves, as leaving may change what the conditions see.
  const sold = houses.filter((one) => !one.bank && one.status === HOUSE_STATUS.dealt && !hasOpenDeal(world, one));
  const offered = houses.find(({ status }) => status === HOUSE_STATUS.onMarket)!;
  const leader = world.staff.find(({ posts: [post] }) => post.storeId === storeId && post.role === 'M')!;
  // Two people want the same house: a colleague, and the leader who is about to get it anyway.
  const [houseWanted, wantedByLeader] = [person('xujianing'), leader].map((one) =>
    world.maintainApplications.apply(offered, takePost(one), '熟悉该小区'),
  );
  const about = { house: offered, status: 1 } as const;
  const pause = approvals.open(withdrawals, { ...askedBy(takePost(leaver)), type: 4, about, content: '业主暂缓出售' });
  const talent = askToJoin(world, apply('talent', leaver.phone));
  // A day ahead, so the visit is still to come when he leaves.
  const startsAt = Date.now() + DAY;
  const visit = { type: 0, house: offered, photographer: person('bailuming'), booker: leaver, note: '' } as const;
  world.surveys.add({ ...visit, createdAt: Date.now(), startsAt, endsAt: startsAt });
  const group = world.chat.createGroup([leaver.publicId, owner.publicId, manager.publicId], '早会', '');

  leave(leaver);
  // Houses, customers and keys are handed over, while his contracts are still counted under him.
  expect(held()).toMatchObject({ 房源: 0, 客源: 0, 钥匙: 0, 合同: before.合同 });
  expect(world.customerPool[0]).toMatchObject({ storeId, status: POOL_STATUS.waiting });
  expect(world.customerPool.some((entry) => entry.customerId === customerId)).toBe(true);
  expect(shared.partner).toBeUndefined();
  const keys = (['trade', 'rent'] as const).flatMap((kind) => world.keys.ofKind(kind));
  expect(keys.filter((key) => loanOf(key)?.borrower === leaver)).toEqual([]);
  const reports = world.newHomeOrders.filter(({ agent, status }) => agent === leaver && status < 2);
  // Of his open orders only those with a live subscription may remain; the rest are closed.
  expect(reports.filter((report) => !liveSubscription(report))).toEqual([]);
  expect([lead.agentId, recorded.recorder.id, pushed.agent.id]).toEqual(Array(3).fill(leader.id));
  // The leader of the store takes over all houses but the sold ones set aside above.
  const keepers = houses.map((house) => (sold.includes(house) ? leaver.id : leader.id));
  expect(houses.map(({ roles }) => roles.maintainer)).toEqual(keepers);
  // The colleague's wish still waits. The leader's is settled, since the house has become his
  // without it.
  expect([houseWanted.status, wantedByLeader.status]).toEqual([0, 3]);
  // The request to withdraw the house goes on without him, unlike his own wish to become a talent,
  // which is checked further down.
  expect(waitingStep(pause as Approval)).toBeDefined();
  const told = world.messages(leader.id).find(({ title }) => title === '工作移交')!.content;
  expect(told).toContain(`${before.房源}套房源（同事可在房源详情申请成为维护人）、`);
  // Counts that come from the seeded world are left open; the recorded house and the pushed
  // customer are 1 because this test has given him one of each.
  expect(told).toMatch(
    /、\d+个实勘预约（首页 › 实勘订单）、\d+个带看预约（首页 › 天猫带看）、1套预录房源（首页 › 预录房源）、1位直播客户（客源 › 客源池）、\d条验真线索/,
  );
  expect(told).toContain(`、${before.钥匙}把已领用的钥匙（`);
  expect(waitingStep(talent)).toBeUndefined();
  // The request for a second role came to nothing, so no post was added.
  expect(leaver.posts).toHaveLength(1);
  expect(group.members).toEqual([owner.publicId, manager.publicId]);
});

test.each<[string, string, Partial<Application>, string, boolean]>([
  ['to his store', 'huajunjie', { storeId: 'store-5', groupId: 'store-5-2' }, '二组', true],
  ['to another one of the city', 'taoxiaowen', { storeId: 'store-3', groupId: 'store-3-1' }, '一组', false],
  ['as a talent', 'panlei', { role: 'talent' }, '直播运营部', false],
])(
  'who comes back %s belongs to the group he has asked for, and has his earlier rights in his store alone',
  (...row) => {
    // The first entry of a row is there for the title alone; the last tells whether his earlier
    // rights come back.
    const [, name, wanted, groupName, hasRights] = row;
    const leaver = person(name);
    const { phone, certificateNumber } = leaver;
    const sale = world.contracts.find((one) => one.kind === 'sale' && one.agent === leaver && !hasFailed(one))!;
    const paper = [...world.housePapers.all].find(({ holder, review }) => holder === leaver && review)!;
    const found = world.housesOf('trade').find(({ roles }) => roles.discoverer === leaver.id)!;
    found.isProtected = true;
    const report = world.newHomeOrders.find((one) => one.agent === leaver && liveSubscription(one))!;
    // Set back to 0 so that it can be decided once more, after he has left and returned.
    const purchase = Object.assign(liveSubscription(report)!, { status: 0 });

    letGo(world, leaver);
    // His own certificate number goes with his phone, so he is known as the same person. `wanted`
    // comes last and wins over the store and group of the copied form.
    const application = { ...apply(wanted.role ?? 'agent', phone), certificateNumber, ...wanted };
    // `finishStep` takes no decider, which lets one line serve agents, whom the owner admits, and
    // talents, whom the office admits.
    approvals.finishStep(askToJoin(world, application), { passed: true });
    expect(leaver).toMatchObject({ employment: 'working', groupName });
    const user = takePost(leaver);
    // Back in his store he carries his old sale again; elsewhere it stays with the administrator.
    expect(carriersOf(world, sale)).toEqual([hasRights ? leaver : administrator]);
    const mayReadPaper = [world.housePapers.mayRead(paper, user), concerns(paper.review as Approval, user)];
    expect([maySeeProtected(found, user), ...mayReadPaper]).toEqual(Array(3).fill(hasRights));
    decideSubscription(report, purchase, { by: administrator, reason: '资料不全' });
    // After the refusal the order is open again at 1 if he has his rights back; otherwise it ends
    // at 3, beyond the `status < 2` of open ones.
    expect(report.status).toBe(hasRights ? 1 : 3);
  },
);

test('who comes back from the office as a talent reads nothing more that he has decided there', () => {
  const checker = person('xionghui');
  const { phone, certificateNumber } = checker;
  // Looked up while he still holds his old post, since afterwards `takePost` gives another one.
  const task = approvals.all.find((one) => hasDecided(one, takePost(checker)))!;

  letGo(world, checker);
  approvals.finishStep(askToJoin(world, { ...apply('talent', phone), certificateNumber }), { passed: true });
  // An array is matched with its length, so this also proves that the old post is gone.
  expect(checker.posts).toMatchObject([{ role: 'ZB', storeId: '' }]);
  expect(concerns(task, takePost(checker))).toBe(false);
});

test('who worked for projects and houses before today is named there whoever has left since', () => {
  // Lets people go before the project staff and the follow-ups are read, then lists who is named
  // there. A new `World` for each call keeps the changes of the other tests out.
  const pastOf = (...leavers: string[]) => {
    const past = new World();
    firstStaff(past);
    for (const name of leavers) letGo(past, past.account(name)!);
    return [
      [...past.projects.values()].map((project) => past.projectDetails(project).staff.map(({ person: { id } }) => id)),
      past.housesOf('trade').map((house) => past.followUps.of(house).map(({ author }) => author.id)),
    ];
  };
  // Compared with a world that nobody has left: the names and their order must be the same.
  expect(pastOf('lusiyuan', 'luyuan')).toEqual(pastOf());
});

test('the manager of the busy store has more than a page in every tab', () => {
  // One count for each tab: what waits for him, what he has decided, and what he has asked for
  // himself.
  const counts = [
    approvals.all.filter((task) => waitingStep(task) && approvals.usersOf(task, waitingStep(task)!).includes(manager)),
    approvals.all.filter(({ steps }) => steps.some(({ end }) => end?.by === manager)),
    approvals.all.filter(({ applicant }) => applicant === manager),
  ].map(({ length }) => length > 10);
  expect(counts).toEqual([true, true, true]);
});
