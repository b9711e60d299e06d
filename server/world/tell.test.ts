/*
 * Runs real actions on one seeded world and checks which of four people get a new message, and
 * under which title. `told` compares each person's messages before and after an action, so
 * whatever is only preparation stays outside it. The world is shared and keeps what earlier tests
 * did to it, which is why each test that needs a house takes a new one. The last two look at how a
 * stored message reads for a given reader.
 */
import { CONTRACT_STATUS } from '@/core/contractStatus';
import { askedBy } from './approvals';
import { statusOf } from './contracts';
import { markInvalid } from './customers';
import { claim, dropIntoBank } from './dataBank';
import { showPaymentCode } from './feeCollection';
import { answerInvitation, invitePartner, openInvitation } from './invitations';
import { follow } from './links';
import { messageTypes } from './messageTitles';
import { postIn } from './organization';
import { reportPaper } from './paperReports';
import { type Account, takePost } from './people';
import { letGo } from './staffChanges';
import { slotsOf } from './surveys';
import { shownMessage } from './systemMessages';
import { tell } from './tell';
import { ORDER } from './viewingOrders';
import { World } from './world';

const world = new World();
const named = (name: string) => world.account(name)!;
const [agent, colleague, manager, photographer] = ['luyuan', 'xujianing', 'zhoumin', 'bailuming'].map(named);

const own = world
  .housesOf('trade')
  .filter((house) => house.roles.maintainer === agent.id && world.surveys.isBookable(house));
/**
 * Takes the house off the list, so that no later test meets one already booked, dropped or
 * claimed. On an empty list the `!` lets undefined through.
 */
const nextHouse = () => own.shift()!;
const customer = world.customers.find(
  (one) => one.maintainerId === agent.id && !one.isInvalid && !one.partner && !openInvitation(world, one),
)!;

/** Who reads something new afterwards, and under which title. */
function told(act: () => unknown) {
  const people = [agent, colleague, manager, photographer];
  const before = people.map(({ id }) => world.messages(id).length);
  act();
  return people.flatMap(({ id, name }, index) => {
    const messages = world.messages(id);
    // With 12 messages before and 14 after, the first two are the new ones. This counts on the
    // newest standing first and on none being removed by the action.
    return messages.slice(0, messages.length - before[index]).map(({ title }) => [name, title]);
  });
}

const gets = (person: Account, title: string) => [person.name, title];

test('a photographer hears of his orders, and who waits for him of their changes', () => {
  const house = nextHouse();
  // `claimSlot` accepts whole slots from now until the end of tomorrow, so tomorrow's free ones
  // fit at whatever hour the test runs.
  const [slot, later] = slotsOf(Date.now() + 86_400_000).filter((one) => !world.surveys.inSlot(photographer, one));
  const booking = { ...slot, type: 0, house, photographer, booker: agent, note: '', createdAt: Date.now() } as const;
  expect(told(() => world.surveys.book(booking))).toEqual([gets(photographer, '实勘预约')]);
  const order = world.surveys.openOrder(house)!;
  // The agent is booker and maintainer at once, yet is expected to hear only once; whoever acts is
  // handed on as `by` and hears nothing.
  expect(told(() => world.surveys.move(order, later, photographer))).toEqual([gets(agent, '实勘改期')]);
  expect(told(() => world.surveys.drop(order, 0, agent))).toEqual([gets(photographer, '实勘取消')]);
});

test('who decides about a house hears of the application, and its maintainer of what he has lost', () => {
  const { maintainApplications } = world;
  const house = nextHouse();
  const application = () => maintainApplications.apply(house, takePost(colleague), '业主是我的老客户');
  expect(told(application)).toEqual([gets(manager, '维护人申请待审批')]);
  const [waiting] = maintainApplications.seenBy(takePost(manager));
  // An accepted viewing one hour ahead gives the new maintainer something to take over, which the
  // colleague's message below is about.
  const viewing = { ...world.viewingOrders[0], house, status: ORDER.accepted, viewingAt: Date.now() + 3_600_000 };
  world.viewingOrders.push(viewing);
  expect(told(() => maintainApplications.decide(waiting, true))).toEqual([
    gets(agent, '维护人变更'),
    gets(colleague, '带看待跟进'),
  ]);

  const other = nextHouse();
  expect(told(() => dropIntoBank(world, other, 5))).toContainEqual(gets(agent, '房源掉落'));
  expect(told(() => claim(world, other, colleague))).toContainEqual(gets(agent, '维护人变更'));
});

test('who held a paper that was refuted hears of it', () => {
  const paper = world.housePapers.file(nextHouse(), 'deedTax', agent, {} as never);
  // Reported outside `told`, so that only messages from the manager's decision are counted.
  const task = reportPaper(world, { paper, reason: '面积不一致', photos: [] }, askedBy(takePost(colleague)));
  const judged = told(() => world.approvals.decide(task, takePost(manager), { passed: true }));
  expect(judged).toEqual([gets(agent, '证件失效'), gets(colleague, '审批通过提醒')]);
});

test('colleagues who share a customer hear of each other', () => {
  const invite = () => invitePartner(world, customer, agent, colleague, 30);
  expect(told(invite)).toEqual([gets(colleague, '客户合作邀请')]);
  const [{ id }] = world.customerInvitations;
  // Has to come before `markInvalid`, which then has a partner to tell.
  expect(told(() => answerInvitation(world, id, takePost(colleague), 1))).toEqual([gets(agent, '客户合作答复')]);
  expect(told(() => markInvalid(world, customer, takePost(agent), '已在别处购房'))).toEqual([
    gets(colleague, '客户已无效'),
  ]);
});

test('when an agent leaves, each of those who go on with his work reads what has become of it', () => {
  const leaver = named('guchen');
  const shared = world.customers.find((one) => one.maintainerId === leaver.id && !one.isInvalid)!;
  // Set directly, without an invitation, so that the colleague has a share in the customer before
  // the agent leaves.
  shared.partner = { id: colleague.id, rate: 20 };
  const heard = told(() => letGo(world, leaver));
  const ofManager = ['工作移交', '客源待分配'].map((title) => gets(manager, title));
  expect(heard).toEqual(expect.arrayContaining([gets(colleague, '维护人离职'), ...ofManager]));
  // This person is not among the four whom `told` watches, so the newest message is read directly.
  expect(world.messages(named('yezhiqiu').id)[0].content).toMatch(/份未完结合同由您跟进，入口：(二手|租赁|定金)合同/);
});

test('an agent hears of money that has come', () => {
  const contract = world.contracts.find((one) => one.agent === agent && statusOf(one) === CONTRACT_STATUS.signed)!;
  const link = showPaymentCode(world, contract, { amount: 100, payer: 'owner', type: 1, remark: '' });
  expect(told(() => follow(world.links.at(link)!))).toEqual([gets(agent, '佣金到账')]);
});

test('who works in another city today reads where the house lies', () => {
  const house = nextHouse();
  tell(world, [agent], '房源', { title: '房源掉落', content: '房源已掉落。', house });
  // One stored message is read from two posts: `contentFor` puts the city in front only where the
  // reader's region differs from that of the house.
  const readIn = (region: string) =>
    shownMessage(world.messages(agent.id)[0], takePost(agent, postIn(agent, region)), '').content;
  expect(readIn('wx')).toMatch(/^【苏州】房源已掉落/);
  expect(readIn('sz')).toMatch(/^房源已掉落/);
});

test('a message leads to the page that its house has now', () => {
  const house = nextHouse();
  const routerOf = () => {
    const { title } = shownMessage(world.messages(agent.id)[0], takePost(agent), '');
    return messageTypes.find(({ name }) => name === title)?.router;
  };
  dropIntoBank(world, house, 5);
  expect(routerOf()).toBe('DiskDataDetail');
  // The agent's message read as the photographer: `subjectOf` gives no link to a house in the bank
  // without the right to see it, so this must precede the claim.
  expect(shownMessage(world.messages(agent.id)[0], takePost(photographer), '').params).toBeUndefined();
  claim(world, house, agent);
  expect(routerOf()).toBe('HouseDetail');
});
