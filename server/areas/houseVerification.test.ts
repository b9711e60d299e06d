/*
 * Follows houses through their verification, by text code, recorded call and written agreement,
 * and past the deadline. Requests go through `ask` or `answer` to three areas that share one
 * `World`, and `tabOf` reads the outcome back from the task list as a client would. Because the
 * world is shared, changes made by one test stay for the next, so each of the later tests takes
 * fresh houses from `houseToProve`.
 */
import { DEFAULT_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { VerificationTask, VoiceProof } from '@/services/houseVerificationService';
import { answersOf, photoIn } from '../answersOf';
import { isBanked } from '../world/dataBank';
import { dropUnproven } from '../world/houseProofs';
import { HOUSE_STATUS, type House } from '../world/houses';
import { follow } from '../world/links';
import { type Account, takePost } from '../world/people';
import { World } from '../world/world';
import { housePapersArea } from './housePapers';
import { houseVerificationArea } from './houseVerification';
import { writtenEntrustArea } from './writtenEntrust';

const world = new World();
const [luyuan, colleague, manager, elsewhere] = ['luyuan', 'xujianing', 'zhoumin', 'jiangxin'].map(
  (name) => world.account(name)!,
);
const answer = answersOf(world, writtenEntrustArea, houseVerificationArea, housePapersArea);

const ask = <T>(path: string, user: Account, body: object = {}) => answer<T>(path, { user, body });

/**
 * The filters a client sends for each tab. A task in review also has `taskStatus` 0, so the open
 * tab must ask for `examinStatus` 0 as well to keep the two apart.
 */
const tabs = {
  open: { taskStatus: [0], examinStatus: 0 },
  inReview: { examinStatus: 2 },
  ended: { taskStatus: [1] },
  overdue: { taskStatus: [2] },
};
const tasks = (tab: keyof typeof tabs, user = luyuan) =>
  ask<PagedListReply<VerificationTask>>(DEFAULT_API.HOUSE_VERIFY_LIST, user, { ...tabs[tab], page: 1, size: 200 })
    .data ?? [];
/**
 * Returns a list instead of one name, so that an assertion such as `['open']` also proves the task
 * stands in no other tab.
 */
const tabOf = ({ id }: House) =>
  (Object.keys(tabs) as (keyof typeof tabs)[]).filter((tab) => tasks(tab).some((task) => task.id === id));
const reasons = ({ id }: House) =>
  ask<PagedListReply<object>>(DEFAULT_API.HOUSE_VERIFY_REJECTEDREASONS, luyuan, { houseVerifyId: id }).data;
const calls = (user: Account) =>
  ask<PagedListReply<VoiceProof>>(DEFAULT_API.HOUSE_VERIFY_PHONEINFO, user, { page: 1, size: 100 }).data ?? [];

/** One of luyuan's houses that nobody has proven before, to be proven within two days. */
function houseToProve() {
  // The conditions leave out houses with a proof, a deadline or papers, any of which would start
  // the task in another state.
  const house = world
    .housesOf('trade')
    .find(
      (one) =>
        one.roles.maintainer === luyuan.id &&
        one.status === HOUSE_STATUS.onMarket &&
        !one.proof &&
        !one.proofEndsAt &&
        !(['entrust', 'certificate'] as const).some((kind) => world.housePapers.of(one, kind)),
    )!;
  // Setting the deadline opens the task, and it also keeps the next call from finding the same
  // house again.
  Object.assign(house, { proofEndsAt: Date.now() + 2 * 86_400_000 });
  return house;
}

test('the everyday account has tasks of every kind, and his manager more than a page of calls', () => {
  expect([tasks('open').length, tasks('inReview').length, tasks('overdue').length]).not.toContain(0);
  expect(tasks('ended').length).toBeGreaterThan(10);
  // Two business types times two reasons make four combinations, and the open tasks must show them
  // all.
  expect(new Set(tasks('open').map((task) => `${task.businessType} ${task.reasonsOfProof}`)).size).toBe(4);
  expect(calls(manager).length).toBeGreaterThan(10);
  // The agent sees no calls to judge, not even his own, and neither does an account elsewhere see
  // his.
  expect([calls(luyuan), calls(elsewhere).filter(({ createBy }) => createBy === luyuan.name)]).toEqual([[], []]);
});

test('the code goes to the owner, whatever the request says, and proves that one house', () => {
  // The second call yields a different house, since the first one has a deadline by then.
  const [house, another] = [houseToProve(), houseToProve()];
  // With the same owner's number on both houses, only the purpose of the code can tell them apart.
  another.ownerPhone = house.ownerPhone;
  // The request names the agent's own phone, which must be ignored in favour of the owner's.
  ask(DEFAULT_API.POST_SENDSMS_VERIFICATION, luyuan, { verifyInfoId: house.id, phone: luyuan.phone });
  const { phone, code } = world.sms.sent.at(-1)!;
  expect(phone).toBe(house.ownerPhone);

  const verify = (user: Account, { id }: House, typed = code) =>
    ask(DEFAULT_API.POST_VERIFY_VERIFICATION, user, { verifyInfoId: id, code: typed, phone });
  // Three refusals: the right code for the wrong house, a wrong code for the right house, and the
  // right code from somebody who does not maintain the house. None of them may use up the code,
  // which has to work below.
  expect(() => verify(luyuan, another)).toThrow('验证码错误');
  expect(() => verify(luyuan, house, '1')).toThrow('验证码错误');
  expect(() => verify(colleague, house)).toThrow('验真任务不存在');
  expect(tabOf(house)).toEqual(['open']);
  const owner = house.ownerPhone;
  // Gives the house a staff member's number for a while, to show that neither a code nor a call
  // can then be asked for.
  house.ownerPhone = world.people.find(({ isSealed }) => isSealed)!.phone;
  for (const [path, named] of [
    [DEFAULT_API.POST_SENDSMS_VERIFICATION, { verifyInfoId: house.id }],
    [DEFAULT_API.POST_PRIVACY_NUMBER, { houseVerifyId: house.id }],
  ] as const) {
    expect(() => ask(path, luyuan, named)).toThrow('在职人员');
  }
  house.ownerPhone = owner;
  verify(luyuan, house);
  expect(tabOf(house)).toEqual(['ended']);
});

test('a call waits for its review; once it is refused, with the reason, the owner can be called again', () => {
  const house = houseToProve();
  const number = () =>
    ask<string>(DEFAULT_API.POST_PRIVACY_NUMBER, luyuan, { houseVerifyId: house.id, houseId: house.id });
  expect(number()).not.toContain(house.ownerPhone);
  // Opening the address from the last message stands for the owner picking up.
  const answerCall = () => follow(world.links.at(world.sms.sent.at(-1)!.link!)!);
  answerCall();
  // The second answer must add no second call, as the task is no longer open by then.
  answerCall();
  expect(calls(manager).filter(({ id }) => id === house.id)).toHaveLength(1);
  // Handing in the call also clears the deadline, so a task in review cannot run out.
  expect([tabOf(house), house.proofEndsAt]).toEqual([['inReview'], undefined]);

  const refusal = { houseVerifyId: house.id, remark: '未确认价格' };
  // An account that may not judge this call gets the same message as for one that was dealt with
  // already.
  expect(() => ask(DEFAULT_API.HOUSE_VERIFY_REJECTED, elsewhere, refusal)).toThrow('该录音已被处理');
  ask(DEFAULT_API.HOUSE_VERIFY_REJECTED, manager, refusal);
  expect(tabOf(house)).toEqual(['open']);
  expect(reasons(house)).toMatchObject([{ verifyWay: 8, remark: '未确认价格' }]);
  // The refusal reopened the task, so a new number can be asked for and its link answered.
  number();
  answerCall();
  expect(tabOf(house)).toEqual(['inReview']);
});

test('an agreement is the proof of its house, until it is judged or replaced', () => {
  const house = houseToProve();
  const file = () =>
    answer(DEFAULT_API.WRITTEN_ENTRUST, {
      user: luyuan,
      ids: ['trade'],
      body: { houseId: house.id, no: '1', exchangeMoney: '3000000', uploadImageIds: photoIn(world) },
    });
  const judge = (passed: boolean) =>
    world.approvals.decide(world.housePapers.of(house, 'entrust')!.review!, takePost(manager), {
      passed,
      reason: '缺少签名',
    });
  file();
  // Filing again replaces the first agreement, which must not count as a rejection: the list of
  // reasons stays empty.
  file();
  expect([tabOf(house), reasons(house)]).toEqual([['inReview'], []]);
  judge(false);
  expect(tabOf(house)).toEqual(['open']);
  expect(reasons(house)).toMatchObject([{ verifyWay: 3, remark: '缺少签名' }]);
  file();
  judge(true);
  expect(tabOf(house)).toEqual(['ended']);
});

test('a house that was not proven in time is in the data bank, unless it is under contract', () => {
  const [house, sold] = [houseToProve(), houseToProve()];
  // Both deadlines passed a millisecond ago, so only the status of the second house can make the
  // difference.
  for (const one of [house, sold]) one.proofEndsAt = Date.now() - 1;
  sold.status = HOUSE_STATUS.signing;
  dropUnproven(world);
  expect([tabOf(house), tabOf(sold)]).toEqual([['overdue'], ['ended']]);
  // `isBanked` comes first because it also narrows the type, which makes `house.bank` readable.
  expect(isBanked(house) && house.bank.status).toBe(5);
});
