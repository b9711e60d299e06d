import { DEFAULT_API } from '@/core/api';
import { SURVEY_STATUS, SURVEY_STEP } from '@/core/surveyStatus';
import type {
  HouseSurveyState,
  SurveyClaim,
  SurveyClaimDetail,
  SurveyFigures,
  SurveySlots,
} from '@/services/surveyService';
import { answersOf } from '../answersOf';
import { seal } from '../world/accountSeals';
import { dropIntoBank } from '../world/dataBank';
import { handOver } from '../world/houseDeals';
import { DAY, HOUSE_TAG } from '../world/houses';
import { type Account, takePost } from '../world/people';
import { letGo } from '../world/staffChanges';
import { isDropped, slotsOf } from '../world/surveys';
import { mayUploadSurvey } from '../world/surveyUploads';
import { World } from '../world/world';
import { surveyArea } from './survey';

const world = new World();
const { surveys } = world;
const [agent, other, manager, photographer, rival, administrator] = [
  'luyuan',
  'xujianing',
  'zhoumin',
  'bailuming',
  'zouyi',
  'kangjing',
].map((name) => world.account(name)!);

const answer = answersOf(world, surveyArea);

const call = <T>(path: string, user: Account, more: object) => answer<T>(path, { user, ...more });
const read = <T>(path: string, user: Account, id: string) => call<T>(path, user, { id, ids: [id] });
const send = <T>(path: string, user: Account, body: object) => call<T>(path, user, { body });

const { all } = surveys;
const bookable = (isForSale = true) =>
  [...world.houses.values()].find(
    (house) =>
      house.roles.maintainer === agent.id &&
      (house.kind === 'trade') === isForSale &&
      !house.tags.includes(HOUSE_TAG.vr) &&
      surveys.isBookable(house),
  )!;

const freeSlot = (person = photographer) => {
  const { tomorrow } = read<Required<SurveySlots>>(DEFAULT_API.SURVEY_TIME_QUANTUM, agent, person.id);
  return tomorrow.find(({ isValid, isBooked }) => isValid && !isBooked)!;
};

function book(house = bookable(), surveyType = 1, slot = freeSlot()) {
  send(DEFAULT_API.SURVEY_ADD, agent, { ...slot, houseId: house.id, surveyType, surveyUserId: photographer.id });
  return surveys.openOrder(house)!;
}

const step = (surveyClaimId: string, status: number, user = photographer) =>
  send(DEFAULT_API.SURVEY_CHANGE_V2_3, user, { surveyClaimId, status });

test('three months of orders stand in every state, with each photographer in one place at a time', () => {
  expect(new Set(all.map(({ status }) => status))).toEqual(new Set(Object.values(SURVEY_STATUS)));
  const places = all.filter((order) => !isDropped(order)).map((order) => `${order.photographer.id} ${order.startsAt}`);
  expect(new Set(places).size).toBe(places.length);
  const open = all.filter(({ status }) => status < SURVEY_STATUS.done).map(({ house }) => house.id);
  expect(new Set(open).size).toBe(open.length);
  expect(all.filter(({ house, startsAt }) => startsAt < house.createdAt)).toEqual([]);
});

test('a house is booked once, at a time that is free', () => {
  const [house, second] = [bookable(), bookable(false)];
  const slot = freeSlot();
  const order = book(house, 1, slot);
  const state = read<HouseSurveyState>(DEFAULT_API.SURVEY_STATE_BY_HOUSE, agent, house.id);
  expect(state).toMatchObject({ isSurveyBooker: false, surveyClaimId: order.id });

  expect(() => book(house)).toThrow('暂不可预约');
  expect(() => book(second, 1, slot)).toThrow('已被预约');
  const { today } = read<Required<SurveySlots>>(DEFAULT_API.SURVEY_TIME_QUANTUM, agent, photographer.id);
  const past = today.find(({ isValid }) => !isValid);
  if (past) expect(() => book(second, 1, past)).toThrow('不可预约');
  expect(() => book(second, 1, { ...slot, orderTimeStart: slot.orderTimeStart.replace(':00:', ':15:') })).toThrow();
  expect(read<HouseSurveyState>(DEFAULT_API.SURVEY_STATE_BY_HOUSE, other, second.id).isSurveyBooker).toBe(false);
});

test('a tour goes its way step by step, taken by its own photographer, and the house then shows it', () => {
  const house = bookable();
  Object.assign(house, { pictureIds: [], shownOutside: false });
  const { id } = book(house);
  expect(() => step(id, SURVEY_STEP.end)).toThrow('状态已变更');
  expect(() => step(id, SURVEY_STEP.start, rival)).toThrow('订单不存在');
  expect(() => step(id, SURVEY_STEP.start, agent)).toThrow('暂无权限');
  for (const status of [SURVEY_STEP.start, SURVEY_STEP.end, SURVEY_STEP.makeVr]) step(id, status);

  const detail = () => read<SurveyClaimDetail>(DEFAULT_API.SURVEY_DETAIL_V2_3, agent, id);
  expect(detail()).toMatchObject({ claimStatus: SURVEY_STATUS.awaitingVr, vrUrl: '' });
  surveys.finishFor(photographer);
  expect(detail().claimStatus).toBe(SURVEY_STATUS.done);
  expect(detail().vrUrl).toContain('/h5/tour');
  expect(house.tags).toContain(HOUSE_TAG.vr);
  expect(house.shownOutside).toBe(true);
  expect(surveys.isBookable(house)).toBe(true);
  expect(world.messages(agent.id)[0]).toMatchObject({ title: '实勘完成', house });
});

test('photos are replaced by who looks after the house and who has taken them, an agent only for his store', () => {
  const house = bookable();
  const stranger = world.account('zhuwenjie')!;
  const mayReplace = (user: Account) => mayUploadSurvey(house, takePost(user));
  house.roles.survey = photographer.id;
  expect([agent, photographer, rival].map(mayReplace)).toEqual([true, true, false]);
  const mayReplaceOwn = (user: Account) => {
    house.roles.survey = user.id;
    return mayReplace(user);
  };
  expect([other, stranger].map(mayReplaceOwn)).toEqual([true, false]);
});

test('a time is changed once, also to one that overlaps nothing but the order itself', () => {
  const order = book();
  const change = (slot: object, user = photographer) =>
    send(DEFAULT_API.SURVEY_CHANGE_TIME, user, { surveyClaimId: order.id, ...slot });
  const own = read<Required<SurveySlots> & { orderTimeStart: string }>(
    DEFAULT_API.SURVEY_GETCHANGECLAIM_TIME,
    photographer,
    order.id,
  );
  const ownSlot = own.tomorrow.find(({ orderTimeStart }) => orderTimeStart === own.orderTimeStart);
  expect(ownSlot).toMatchObject({ isValid: true, isBooked: false });
  expect(() => change(freeSlot(), agent)).toThrow('暂无权限');
  change(ownSlot!);
  expect(() => change(ownSlot!)).toThrow('只能修改一次');
});

test('each role drops orders in its own way', () => {
  const drop = (path: string, user: Account, surveyClaimId: string, giveUpType = 1) =>
    send(path, user, { surveyClaimId, giveUpType });
  const first = book();
  expect(() => drop(DEFAULT_API.SURVEY_GIVE_UP, photographer, first.id)).toThrow('暂无权限');
  expect(() => drop(DEFAULT_API.SURVEY_GIVE_UP, agent, first.id, 4)).toThrow('退单原因');
  expect(() => read(DEFAULT_API.SURVEY_GIVE_SKM, administrator, first.id)).toThrow('状态已变更');
  drop(DEFAULT_API.SURVEY_GIVE_UP, agent, first.id);
  expect(first).toMatchObject({ status: SURVEY_STATUS.cancelled, giveUpType: 1 });

  const second = book();
  step(second.id, SURVEY_STEP.start);
  expect(() => drop(DEFAULT_API.SURVEY_GIVE_SK, photographer, second.id)).toThrow('状态已变更');
  read(DEFAULT_API.SURVEY_GIVE_SKM, administrator, second.id);
  expect(second).toMatchObject({ status: SURVEY_STATUS.cancelled, giveUpType: 4 });
});

test('the platform ends the order of a house that leaves the market, and those that nobody shot', () => {
  const leave = (status: 1 | 3 | 4) => {
    const order = book();
    dropIntoBank(world, order.house, status);
    expect(surveys.openOrder(order.house)).toBeUndefined();
    return order.giveUpType;
  };
  expect([leave(4), leave(3), leave(1)]).toEqual([6, 7, 8]);

  const [kept, moved] = [book(), book()];
  moved.isMoved = true;
  for (const order of [kept, moved]) order.startsAt -= 3 * 86_400_000;
  expect(surveys.all.filter((order) => order === kept || order === moved)).toMatchObject([
    { status: SURVEY_STATUS.withdrawn, giveUpType: 5 },
    { status: SURVEY_STATUS.withdrawn, giveUpType: 10 },
  ]);
});

test('everybody sees his own orders, and the figures are those of the lists', () => {
  const paging = { page: 1, size: 10_000 };
  const list = (user: Account) =>
    send<{ data: SurveyClaim[] }>(DEFAULT_API.SURVEY_RESERVE_LIST_V2_3, user, { ...paging, claimStatusList: [] }).data;
  expect(new Set(list(photographer).map(({ surveyUserId }) => surveyUserId))).toEqual(new Set([photographer.id]));
  expect(list(administrator)).toHaveLength(surveys.all.length);
  const ofManager = new Set(list(manager).map(({ surveyClaimId }) => surveyClaimId));
  expect(list(agent).every(({ surveyClaimId }) => ofManager.has(surveyClaimId))).toBe(true);
  expect(list(agent).length).toBeLessThan(ofManager.size);

  const report = { timeType: 'month', startTime: '', endTime: '', type: 0, cityId: '320500' };
  const { records, pages } = send<{ records: SurveyFigures[]; pages: number }>(
    DEFAULT_API.SURVEY_POST_REPORT_FORM,
    administrator,
    { ...report, page: 1, size: 20 },
  );
  expect(pages).toBe(2);
  const days = { searchDayStart: '2000-01-01', searchDayEnd: '2100-01-01' };
  const { records: ever } = send<{ records: SurveyFigures[] }>(DEFAULT_API.SURVEY_POST_REPORT_FORM, administrator, {
    ...report,
    timeType: 'range',
    startTime: days.searchDayStart,
    endTime: days.searchDayEnd,
    ...paging,
  });
  const [{ surveyUserId, orderNum, orderCancelNum }] = ever;
  const orders = send<{ data: SurveyClaim[] }>(DEFAULT_API.SURVEY_CLAIM_REPORT, administrator, {
    ...days,
    ...paging,
    surveyUserId,
    surveyType: 0,
    claimStatus: [],
  }).data;
  expect(orders).toHaveLength(orderNum);
  expect(orders.filter(({ claimStatus }) => claimStatus >= 40)).toHaveLength(orderCancelNum);
  expect(records[0].orderNum).toBeGreaterThan(0);
});

test('a survey can be booked in either city, and stands in the photographer’s list while he works there', () => {
  const namesIn = (region: string) =>
    call<{ data: { name: string }[] }>(DEFAULT_API.SURVEY_USER_LIST, agent, { body: { size: 100 }, region }).data.map(
      ({ name }) => name,
    );
  expect(namesIn('sz')).toEqual(expect.arrayContaining(namesIn('wx')));
  expect(namesIn('wx')).toContain(photographer.name);

  const slot = slotsOf(Date.now() + DAY).find((one) => !surveys.inSlot(photographer, one))!;
  const house = world.housesOf('trade', 'wx').find((one) => surveys.isBookable(one))!;
  const booking = {
    type: 0,
    house,
    photographer,
    booker: administrator,
    note: '',
    createdAt: Date.now(),
  } as const;
  const booked = surveys.book({ ...booking, ...slot });
  const ordersOf = (user: Account, place: number) => {
    const body = { page: 1, size: 10_000, claimStatusList: [] };
    const asked = { post: user.posts[place], body };
    const { data } = call<{ data: SurveyClaim[] }>(DEFAULT_API.SURVEY_RESERVE_LIST_V2_3, user, asked);
    return data.map(({ surveyClaimId }) => surveyClaimId);
  };
  expect(ordersOf(photographer, 1)).toEqual([booked.id]);
  expect(ordersOf(photographer, 0)).not.toContain(booked.id);
  expect(ordersOf(administrator, 0)).toContain(booked.id);
});

test('whoever has taken a house over has its survey in hand, and hears that it is done', () => {
  const order = book();
  handOver(world, order.house, other);
  const giveUp = (by: Account) => () =>
    send(DEFAULT_API.SURVEY_GIVE_UP, by, { surveyClaimId: order.id, giveUpType: 3 });
  expect(giveUp(agent)).toThrow('订单不存在');
  surveys.finish(order);
  expect(world.messages(other.id)[0].title).toBe('实勘完成');
  expect(giveUp(other)).toThrow('订单状态已变更');
});

test.each<[string, () => void]>([
  ['is sealed', () => seal(world, photographer, administrator)],
  ['leaves', () => letGo(world, photographer)],
])('when a photographer %s, colleagues go to the houses he was to shoot, and his tours are made', (_how, go) => {
  photographer.isSealed = false;
  const order = book();
  const { startsAt } = order;
  const tour = book();
  for (const status of [SURVEY_STEP.start, SURVEY_STEP.end]) step(tour.id, status);
  const open = all.filter((one) => one.photographer === photographer && one.status <= SURVEY_STATUS.shooting);

  go();
  expect(order).toMatchObject({ status: SURVEY_STATUS.booked, startsAt });
  const { name } = order.photographer;
  expect(world.messages(agent.id).map(({ content }) => content)).toContainEqual(
    expect.stringContaining(`白鹿鸣的实勘改由${name}负责`),
  );
  expect(tour).toMatchObject({ status: SURVEY_STATUS.awaitingVr, photographer });
  const places = all.filter((one) => !isDropped(one)).map((one) => `${one.photographer.id} ${one.startsAt}`);
  expect(new Set(places).size).toBe(places.length);
  expect(open.filter((one) => one.photographer === photographer && !isDropped(one))).toEqual([]);
  step(order.id, SURVEY_STEP.start, order.photographer);
});
