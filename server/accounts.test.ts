/*
 * Follows accounts from application and admission through sealing, leaving and coming back to the
 * end of their sessions. Requests go through answer to the register, roster and session areas,
 * while the tests also act directly on the world behind them and read the result there. That world
 * and its sessions are shared by all tests and never reset: people admitted, sealed or let go stay
 * so for the tests below. New applicants therefore bring phones of their own, and a test that
 * changes somebody used later has to put him back.
 */
import dayjs from 'dayjs';
import { DEFAULT_API, MID_API } from '@/core/api';
import { birthdayOn, verifyIDCard } from '@/core/utils/idCard';
import type { RegisterStore } from '@/services/registerService';
import type { RosterMember } from '@/services/rosterService';
import { answersOf, photoIn } from './answersOf';
import { registerArea } from './areas/register';
import { rosterArea } from './areas/roster';
import { sessionArea } from './areas/session';
import { createSessions } from './sessions';
import { seal, unseal } from './world/accountSeals';
import { type Account, postAtSignIn, takePost } from './world/people';
import { letGo, staffChanges } from './world/staffChanges';
import { World } from './world/world';

const world = new World();
const sessions = createSessions('key');
/**
 * The session area gets the same sessions that the tests open and look into, so a token from
 * either side is known to the other.
 */
const answer = answersOf(world, registerArea, rosterArea, sessionArea(sessions));
/**
 * Takes a sign-in name or, as in register, a phone. The cast silences the case that nobody is
 * found, which then shows only where the account is used.
 */
const person = (name: string) => world.account(name) as Account;
const [agent, owner, administrator] = ['luyuan', 'shenguoping', 'yezhiqiu'].map(person);

/**
 * Every application carries this same list, so the roster can be checked against it after somebody
 * has come back.
 */
const attachmentUrlList = [1, 2].map(() => `http://platform/img/${photoIn(world)}`);

/** Proves a phone and applies for the first store, as somebody who passes every check but for these entries. */
function apply(phone: string, certificateNumber: string, change: object = {}) {
  // The code is read from the last message sent, so nothing else may send one between these two
  // lines.
  world.applications.sendCode(phone);
  const code = world.sms.sent.at(-1)?.code;
  answer(DEFAULT_API.CHECK_AGENT_REGISTER_PHONE_VERIFY_CODE, { body: { phone, code } });
  // The remaining entries are borrowed from an application that the world already holds; its id
  // and status stay behind, since the new one gets its own.
  const { id: _id, status: _status, ...entries } = world.applications.ofPhone.get('13905120001')!;
  const papers = { certificateNumber, attachmentUrlList };
  // The change is spread last and so wins over the borrowed entries, the papers and even the
  // phone.
  const body = { ...entries, ...papers, cellPhone: phone, code, ...change };
  answer(DEFAULT_API.POST_REGISTER_VOCATIONAL_WORK_ROLE, { body });
  return world.approvals.ofKind(staffChanges)[0];
}

/** The same, and the owner admits him. */
function register(...application: Parameters<typeof apply>) {
  // When the request is refused, apply throws before anything is decided, which is how the
  // refusals below reach their tests.
  world.approvals.decide(apply(...application), takePost(owner), { passed: true });
  return person(application[0]);
}

// Both entries try to gain something by what is typed in: one name carries the sign-in name of a
// colleague, one region differs from that of the store. The post expected is the same for both, in
// sz at store-1.
test.each([
  ['a name that ends in a colleague’s', '13905120021', '320508199403121119', { name: '张三 luyuan' }],
  ['another city', '13905120022', '320508199403122226', { name: '汪晓明', region: 'wx' }],
])('a newcomer who sends %s holds the post that he applied for, and no other', (_what, phone, number, change) => {
  const newcomer = register(phone, number, change);
  expect(newcomer).toMatchObject({ name: change.name, realNameStatus: 0 });
  expect(newcomer.posts).toMatchObject([{ region: 'sz', roleNum: '040', brandId: '11', storeId: 'store-1' }]);
  const switchTo = { region: 'sz', brandId: '12', roleCode: '020' };
  expect(() => answer(MID_API.SWITCH_USER_ROLE, { user: newcomer, body: switchTo })).toThrow('您没有该角色');
  answer(DEFAULT_API.GET_ROSTER_DISABLED_CHANGE, { user: owner, query: { userId: newcomer.id } });
  expect(newcomer.isSealed).toBe(true);
});

test('who has left comes back to the store that he applies for, whose owner admits him', () => {
  const leaver = person('chenjingyi');
  const { phone, certificateNumber } = leaver;
  // The borrowed birthday belongs to somebody else and would be refused beside his certificate, so
  // birthday and age are both worked out from his own number.
  const birthday = birthdayOn(certificateNumber);
  const comeBack = () => register(phone, certificateNumber, { birthday, age: dayjs().diff(birthday, 'year') });
  expect(comeBack).toThrow('该手机号已有账号，请直接登录');
  // Gathered before he leaves, because afterwards another maintainer stands in their roles and the
  // filter would miss them.
  const houses = world.housesOf('trade').filter(({ roles, status }) => roles.maintainer === leaver.id && !status);
  seal(world, leaver, owner);
  letGo(world, leaver);
  // The very same account object must come back, not a second one with his data.
  expect(comeBack()).toBe(leaver);
  expect(leaver).toMatchObject({ employment: 'working', isSealed: false, groupName: '一组' });
  expect(leaver.posts).toMatchObject([{ storeId: 'store-1' }]);
  const kept = { roles: { maintainer: person('jiangxin').id }, storeId: 'store-2' };
  // The first expected entry stands there whatever was found, so an empty list of houses fails
  // instead of passing unseen.
  expect(houses).toMatchObject([kept, ...houses.slice(1).map(() => kept)]);
  const record = answer<RosterMember>(DEFAULT_API.GET_MEMBER_DATEIL, { user: owner, query: { userId: leaver.id } });
  expect(record).toMatchObject({ attachmentUrlList });
});

// This includes those admitted by the tests above. Comparing with an empty list makes a failure
// print the wrong numbers themselves.
test('everybody on the books has a certificate with which he could apply again', () => {
  const numbers = [...world.people, ...world.applications.ofPhone.values()].map((one) => one.certificateNumber);
  expect(numbers.filter((number) => !verifyIDCard(number))).toEqual([]);
});

test('who is sealed in one store cannot work in the other one either, whose leaders hear of it', () => {
  const house = world.housesOf('trade').find(({ roles, status }) => roles.maintainer !== agent.id && !status)!;
  const application = world.maintainApplications.apply(house, takePost(agent), '熟悉该小区');
  const ownerElsewhere = world.staff.find(({ posts: [{ storeId, role }] }) => storeId === 'store-9' && role === 'S')!;
  // A function, because the newest message has to be read afresh after the seal and again after
  // its lifting.
  const heard = () => world.messages(owner.id)[0].content;
  seal(world, agent, ownerElsewhere);
  expect(heard()).toBe(`${ownerElsewhere.name}已封停陆远的账号`);
  expect(application.status).toBe(3);
  unseal(world, agent, ownerElsewhere);
  expect(heard()).toBe(`${ownerElsewhere.name}已解封陆远的账号`);
});

// The phone is the same but the certificate is not, so a new account arises; in the test of coming
// back both were the same, and the old account was taken up again.
test('whoever has got the number of somebody who left is somebody else, and signs in with it', () => {
  const phone = '13905120024';
  const leaver = register(phone, '320508199403124440');
  letGo(world, leaver);
  // Emptied so that the code which apply picks up can only come from the second application.
  world.sms.sent.length = 0;
  const newcomer = register(phone, '320508199403125558', { name: '陈一诺' });
  expect(newcomer).not.toBe(leaver);
  expect([newcomer.name, newcomer.employment, leaver.employment]).toEqual(['陈一诺', 'working', 'gone']);
});

// Both applications are accepted when they are sent; the number is compared with other accounts
// only at the decision. The refused admission leaves the second one undecided, so it can still be
// declined.
test('of two who apply with one identity number one is admitted', () => {
  const number = '320508199403126665';
  const [first, second] = ['13905120025', '13905120026'].map((phone) => apply(phone, number));
  world.approvals.decide(first, takePost(owner), { passed: true });
  expect(() => world.approvals.decide(second, takePost(owner), { passed: true })).toThrow('该证件号码已被其他账号使用');
  world.approvals.decide(second, takePost(owner), { passed: false, reason: '重复申请' });
});

test('the page of a store names the owner who works there, and nobody who has left', () => {
  // Asks anew at each call, so the same request shows the store before and after the owner leaves.
  const headsOf = () =>
    answer<RegisterStore>(DEFAULT_API.QUERY_STORE_INFO_ACCORDIN_TO_INVITATION_CODE, { ids: ['SZ1002'] }).principleList;
  expect(headsOf()).toEqual([{ username: '徐建华' }]);
  letGo(world, person('xujianhua'));
  expect(headsOf()).toEqual([]);
});

// Each change spoils one entry of an otherwise good application. The last is a day off: in
// 320508199403123333 the digits after the first six read 19940312, while the birthday sent is
// 1994-03-13.
test.each([
  ['the group of another store', { groupId: 'store-2-1' }, '该小组不属于此门店'],
  ['a name that is none', { name: { a: 1 } }, '填写的内容无效'],
  ['a store that there isn’t', { storeId: 'store-99' }, '门店不存在'],
  ['an age that his birthday contradicts', { age: 50 }, '年龄与出生日期不符'],
  ['a birthday that his identity card contradicts', { birthday: '1994-03-13' }, '出生日期与身份证号码不符'],
])('nobody applies with %s, and nothing of it is kept', (_what, change, refusal) => {
  const phone = '13905120023';
  expect(() => register(phone, '320508199403123333', change)).toThrow(refusal);
  expect(world.applications.ofPhone.has(phone)).toBe(false);
});

describe('a session ends with the sign-in that it comes from', () => {
  const chat = sessions.of('chat');
  const colleague = person('xujianing');

  /** Everything that follows from one sign-in of the administrator: his own session, a colleague's, and the chat's. */
  function signIn() {
    // The colleague's session is opened with the administrator's token and so hangs on his; each
    // chat session hangs in turn on the one it was opened within.
    const own = sessions.open(administrator);
    const { token: other } = answer<{ token: string }>(DEFAULT_API.SUPER_LOGIN, {
      user: administrator,
      token: own,
      region: 'sz',
      body: { userId: colleague.publicId },
    });
    return { own, other, ownChat: chat.openWithin(own), otherChat: chat.openWithin(other) };
  }
  // The order is own, other, own chat, other chat, and the expectations below rely on it.
  const areOpen = ({ own, other, ownChat, otherChat }: ReturnType<typeof signIn>) => [
    ...[own, other].map((token) => sessions.isOpen(token, world)),
    ...[ownChat, otherChat].map((token) => chat.isOpen(token, world)),
  ];
  const endAs = (user: Account, token: string) => answer(MID_API.LOGOUT, { user, token, body: {} });

  // The last value tells whether the administrator's own session and chat survive; the colleague's
  // two end in every case. Seals are lifted at once and the leaver is set working again, so a
  // session that merely looked at the present state of the account would wrongly seem open.
  test.each<[string, (tokens: ReturnType<typeof signIn>) => unknown, boolean]>([
    ['he signs out', ({ own }) => endAs(administrator, own), false],
    ['he signs out as the colleague', ({ other }) => endAs(colleague, other), false],
    ['he was sealed', () => [seal(world, administrator, owner), unseal(world, administrator, owner)], false],
    ['the colleague was sealed', () => [seal(world, colleague, owner), unseal(world, colleague, owner)], true],
    [
      'the colleague had left',
      () => {
        letGo(world, colleague);
        colleague.employment = 'working';
      },
      true,
    ],
  ])('once %s', (_what, act, isOwnOpen) => {
    const tokens = signIn();
    expect(areOpen(tokens)).toEqual([true, true, true, true]);
    // Somebody else's session serves as the control: ending one sign-in must not close it.
    const another = sessions.open(person('guchen'));
    act(tokens);
    expect(areOpen(tokens)).toEqual([isOwnOpen, false, isOwnOpen, false]);
    expect(sessions.isOpen(another, world)).toBe(true);
  });

  test('also after a change of role', () => {
    const token = sessions.open(agent);
    const { region, brandId, roleNum: roleCode } = agent.posts[1];
    const switched = answer<{ token: string }>(MID_API.SWITCH_USER_ROLE, {
      user: agent,
      token,
      body: { region, brandId, roleCode },
    });
    expect(sessions.accountOf(switched.token, world)).toMatchObject({ roleNum: roleCode });
    // A fresh sign-in starts in the role chosen before, so the choice is kept with the account and
    // not just with the token.
    expect(sessions.accountOf(sessions.open(agent), world)).toMatchObject({ roleNum: roleCode });
    endAs(agent, switched.token);
    // Signing out with the new token also ends the one from before the change.
    expect([token, switched.token].map((one) => sessions.isOpen(one, world))).toEqual([false, false]);
    // The next test expects the first post at sign-in, so the choice must not outlive this one.
    agent.chosenPost = undefined;
  });

  test('a colleague who has signed in as somebody changes no role for him', () => {
    // The third argument is the owner's session, from which this one comes. That alone sets it
    // apart from the test above, where the same request changed the role for later sign-ins.
    const token = sessions.open(agent, undefined, sessions.open(owner));
    const { region, brandId, roleNum: roleCode } = agent.posts[1];
    answer(MID_API.SWITCH_USER_ROLE, { user: agent, token, body: { region, brandId, roleCode } });
    expect(postAtSignIn(agent)).toBe(agent.posts[0]);
  });
});
