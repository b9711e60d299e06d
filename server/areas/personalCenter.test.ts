/*
 * Checks the answers of `personalCenterArea` against the data of a generated `World`: cloud
 * scores, cards, work counts, best-selling communities, the own profile and the change to talent.
 * Calls go through `answer`, which takes the user, ids and body of a request. Expected values are
 * mostly computed from the world itself and not written down, so the tests hold for changing data.
 * Where a figure depends on the present date, a test first moves an event to now.
 */
import dayjs from 'dayjs';
import { DEFAULT_API } from '@/core/api';
import { cloudScoreDimensions } from '@/core/cloudScore';
import type { CloudScore, HouseTopList, MyCounts, UserType } from '@/services/personalCenterService';
import { answersOf, photoIn } from '../answersOf';
import { cloudScoresOf } from '../world/cloudScore';
import { configuration } from '../world/configuration';
import { hasFailed, timeOfStep } from '../world/contracts';
import { letGo } from '../world/staffChanges';
import { isDropped, isOver } from '../world/surveys';
import { World } from '../world/world';
import { personalCenterArea } from './personalCenter';

/**
 * All tests share this world and change it in place: a paper is refuted, a person is let go, dates
 * are moved, a name is replaced. Later tests see those changes, so a new one should not count on
 * untouched people.
 */
const world = new World();
const answer = answersOf(world, personalCenterArea);
const person = (name: string) => world.account(name)!;
const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

/**
 * The asking user is always 'luyuan'; `name` decides whose score is read.
 */
const scoreOf = (name: string) =>
  answer<CloudScore | null>(DEFAULT_API.GET_AGENT_SCORE, { user: person('luyuan'), ids: [person(name).id] });

test('the items of every cloud score add up to its dimensions, and these to the total', () => {
  const scores = [...cloudScoresOf(world, 'sz').values()];
  // Guards against a loop over few or no scores, which would pass without proving much.
  expect(scores.length).toBeGreaterThan(50);
  for (const { score, change, dimensions } of scores) {
    // Score and change are compared as a pair. A missing change counts as 0 on both levels, so
    // somebody without an earlier score still adds up.
    expect([score, change ?? 0]).toEqual([
      sum(dimensions.map((one) => one.score)),
      sum(dimensions.map((one) => one.change ?? 0)),
    ]);
    for (const { name, items, ...dimension } of dimensions) {
      expect(dimension.score).toBe(sum(items.map((item) => item.score)));
      // Each dimension has its own maximum, looked up by name.
      expect(dimension.score).toBeLessThanOrEqual(cloudScoreDimensions[name]);
    }
  }
});

test('an agent reads where he stands in his city, and a paper of his that was refuted costs him points', () => {
  const before = scoreOf('luyuan')!;
  expect(before).toMatchObject({ totalScore: sum(before.nums!), hbDeclineScore: expect.any(Number) });
  expect(scoreOf('wuhao')!.beatPercent).toBeLessThan(before.beatPercent!);
  // 'zhoumin' has no entry among the scores, for which the answer is null and not an error.
  expect(scoreOf('zhoumin')).toBeNull();
  // Somebody who joined less than a day ago has a score but nothing to compare it with, so
  // `hbDeclineScore` must stay undefined and not turn into 0.
  const newcomer = world.people.find(({ joinedOn }) => dayjs().diff(joinedOn, 'day') < 1)!;
  expect(scoreOf(newcomer.loginName)).toMatchObject({ totalScore: expect.any(Number), hbDeclineScore: undefined });

  const paper = [...world.housePapers.all].find(({ holder }) => holder === person('luyuan'))!;
  // The paper is changed directly in the world. The next answer must already show the loss of 5
  // points in the third dimension, so scores may not be kept from the earlier call.
  paper.isRefuted = true;
  expect(scoreOf('luyuan')!.nums![2]).toBe(before.nums![2] - 5);
  const user = person('luyuan');
  // The credit score has a call of its own and is also an item of the cloud score; both must give
  // the same number.
  const { creditScore } = answer<{ creditScore: number }>(DEFAULT_API.GET_GOID_COINS, { user, ids: [user.id] });
  const items = cloudScoresOf(world, 'sz')
    .get(user.id)!
    .dimensions.flatMap((dimension) => dimension.items);
  expect(items).toContainEqual({ name: 'creditScore', score: creditScore, change: expect.any(Number) });
});

test('the card of agents is their score, that of a store’s leaders the store; others and who has left have none', () => {
  const typeOf = (name: string) =>
    answer<{ userType: UserType }>(DEFAULT_API.GET_BROKER_HOME_PAGE_PERMISSION, {
      user: person('luyuan'),
      ids: [person(name).id],
    }).userType;
  // This must come before the types are asked: 'qiansiyu' is expected to be 3 because she or he
  // has left.
  letGo(world, person('qiansiyu'));
  expect(['luyuan', 'zhoumin', 'shenguoping', 'yezhiqiu', 'qiansiyu'].map(typeOf)).toEqual([1, 2, 2, 3, 3]);
});

test('who leads a store counts all that it looks after, others what their own lists hold', () => {
  const countsOf = (name: string) => answer<MyCounts>(DEFAULT_API.GET_SOME_MY_DATA, { user: person(name) });
  const [agent, manager] = ['luyuan', 'zhoumin'].map(countsOf);
  // The expected number is counted from the houses themselves: those he maintains, without those
  // that have a `bank`.
  expect(agent.houseQty).toBe(
    [...world.houses.values()].filter(({ roles, bank }) => roles.maintainer === person('luyuan').id && !bank).length,
  );
  expect(manager.houseQty).toBeGreaterThan(agent.houseQty!);
  expect(manager.customerQty).toBeGreaterThan(agent.customerQty!);

  // One finished survey that was not dropped is taken for each of the two photographers, as others
  // might not count.
  const shots = ['bailuming', 'zouyi'].map(
    (name) =>
      world.surveys.all.find((order) => order.photographer === person(name) && isOver(order) && !isDropped(order))!,
  );
  // Moved to now, the surveys fall into the current period on whatever day the tests run.
  for (const shot of shots) shot.startsAt = Date.now();
  expect(countsOf('bailuming').surveyVrQty).toBeGreaterThan(0);
  world.newHomeOrders[0].createdAt = Date.now();
  expect(countsOf('liangxiaofeng').newHouseReportQty).toBeGreaterThan(0);
  // The count of 'kangjing' must exceed that of one photographer, since it also takes in the
  // survey of the other.
  expect(countsOf('kangjing').surveyVrQty).toBeGreaterThan(countsOf('bailuming').surveyVrQty!);
});

test('everybody’s counts are those of the store or the city in which he works at present', () => {
  // `place` is an index into the posts of the person. Post and region are passed along as they
  // would be for somebody working in that post.
  const countsAs = (name: string, place: number) => {
    const user = person(name);
    const post = user.posts[place];
    return answer<MyCounts>(DEFAULT_API.GET_SOME_MY_DATA, { user, post, region: post.region });
  };
  const own = world.contracts.find(({ kind, agent }) => kind === 'sale' && agent === person('luyuan'))!;
  // All steps up to 'signed' are written anew with the present time, so that this sale counts as a
  // bargain now.
  own.steps = (['created', 'submitted', 'approved', 'sealed', 'printed', 'signed'] as const).map((step) => ({
    step,
    at: Date.now(),
  }));
  expect(countsAs('luyuan', 0).bargainQty).toBeGreaterThan(0);
  expect(countsAs('luyuan', 3)).toMatchObject({ customerQty: 0, houseQty: 0, bargainQty: 0, surveyVrQty: 0 });

  // As manager of store 4 he counts what it has, as its owner does, and nothing of his own in store 1.
  expect(countsAs('luyuan', 2)).toEqual(countsAs('caominghui', 0));

  // A house in 'wx' is given to a finished survey of 'zouyi', which moves the survey to his second
  // post's city. There he must then have exactly 1.
  const [there] = world.housesOf('trade', 'wx');
  const shot = world.surveys.all.find(
    (order) => order.photographer === person('zouyi') && isOver(order) && !isDropped(order),
  )!;
  Object.assign(shot, { startsAt: Date.now(), house: there });
  const [here, elsewhere] = [0, 1].map((post) => countsAs('zouyi', post).surveyVrQty);
  expect(elsewhere).toBe(1);
  // At least the sum of both posts is expected, not exactly that, because surveys of other
  // photographers may be counted too.
  expect(countsAs('kangjing', 1).surveyVrQty).toBeGreaterThanOrEqual(here! + elsewhere!);
});

test('the communities in which a store has sold most in this year come first', () => {
  const sales = world.contracts.filter(
    (contract) =>
      contract.kind === 'sale' &&
      contract.storeId === 'store-1' &&
      timeOfStep(contract, 'signed') &&
      !hasFailed(contract),
  );
  const { community } = sales[0].house;
  const inCommunity = sales.filter(({ house }) => house.community === community);
  // Every sale of this community is dated to now, so all of them belong to this year and `num`
  // must equal their number. Other communities keep their dates, so the test does not claim that
  // this one comes first.
  for (const { steps } of inCommunity) for (const step of steps) step.at = Date.now();

  const { storeName, hotHouseDetailVOS } = answer<HouseTopList>(DEFAULT_API.POST_SIGN_NUM_TOP, {
    user: person('luyuan'),
    body: { houseType: 1, agentId: person('zhoumin').id },
  });
  const numbers = hotHouseDetailVOS.map(({ num = 0 }) => num);
  expect(storeName).toBe('湖东店');
  expect(hotHouseDetailVOS).toContainEqual({ name: community.name, num: inCommunity.length });
  // A copy is sorted, since `sort` changes its array and would otherwise compare the list with
  // itself.
  expect(numbers).toEqual([...numbers].sort((one, other) => other - one));
});

describe('the own profile', () => {
  const user = person('xujianing');
  // Read afresh from the account at each call, so it shows the state before or after a save.
  const own = () => ({
    name: user.name,
    cellPhone: user.phone,
    certificateNumber: '32050619930817241X',
    onePhotoId: user.photoId,
    photoId: user.uprightPhotoId,
  });
  // The body carries the id of somebody else on purpose: the save must still go to the signed-in
  // user. Fields not named in `changes` are sent as they are.
  const save = (changes: object) =>
    answer(DEFAULT_API.SAVE_PERSONAL_INFO, { user, body: { id: person('luyuan').id, ...own(), ...changes } });

  test('takes the fields alone that the network has opened, and nobody else’s photos', () => {
    const before = own();
    const photoId = photoIn(world);
    // Name and telephone are sent along but must be ignored without an error, while the photo is
    // taken.
    save({ name: '别人', cellPhone: '13900000000', photoId });
    expect(own()).toEqual({ ...before, photoId });
    expect(() => save({ onePhotoId: 'document-4' })).toThrow('图片上传有误');
    expect(() => save({ certificateNumber: '3205' })).toThrow('请输入正确的证件号码');
  });

  test('takes no telephone number that somebody else has', () => {
    const opened = { phone: true, name: true, certificate: true, avatar: true, available: true };
    // Opens the name and the telephone, which the usual settings keep closed.
    const settings = jest.spyOn(configuration, 'app_user_info').mockReturnValue(opened);
    expect(() => save({ name: '许宁', cellPhone: person('luyuan').phone })).toThrow('该手机号已被其他账号使用');
    // The new name was sent together with the refused number. It must not have been saved either,
    // so everything is checked before anything is written.
    expect(user.name).toBe('许佳宁');
    save({ name: '许宁', cellPhone: '13900000001' });
    expect(user).toMatchObject({ name: '许宁', phone: '13900000001' });
    // Gives the usual settings back to later tests; the new name and number stay on the account.
    settings.mockRestore();
  });
});

test('who works in a store may become its talent, once', () => {
  const roles = (name: string) => person(name).posts.map(({ roleNum }) => roleNum);
  // The second tap must neither fail nor add another post, so '310' appears once.
  for (const _tap of [1, 2]) answer(DEFAULT_API.AGENT_CHANGE_SAGE, { user: person('guchen'), body: {} });
  expect(roles('guchen')).toEqual(['040', '310']);
  expect(() => answer(DEFAULT_API.AGENT_CHANGE_SAGE, { user: person('penglixin'), body: {} })).toThrow('暂无权限');
});
