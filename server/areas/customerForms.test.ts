/*
 * Sends requests through three areas that share one World and reads the outcome back through the
 * list and detail endpoints. The first test enters a customer and the next three fetch him again
 * as the newest row, so they depend on running in order and on refused requests storing nothing.
 * The take-look tests follow a record from entry through correction to deletion, and then repeat
 * entry and correction for an agent whose brand has to prove the visit with a photo and its
 * location.
 */
import { DEFAULT_API } from '@/core/api';
import { newTakeLookResult } from '@/core/takeLookFeedback';
import type {
  CustomerDetailRecord,
  CustomerInput,
  TakeLookHouse,
  TakeLookInput,
  TakeLookRecord,
  TradeDemandInput,
} from '@/services/customerRecords';
import type { CustomerRow } from '@/services/customerRows';
import type { TakeLookRow } from '@/services/houseDetailService';
import { answersOf, photoIn } from '../answersOf';
import { customerIn } from '../world/customers';
import { World } from '../world/world';
import { customerArea } from './customer';
import { customerFormsArea } from './customerForms';
import { takeLooksArea } from './takeLooks';

const world = new World();
const agent = world.account('luyuan')!;
const answer = answersOf(world, customerArea, customerFormsArea, takeLooksArea);

/**
 * The body doubles as the query, so one helper reaches both the reading and the writing endpoints.
 */
const ask = <T>(path: string, body: object, user = agent, id = '') =>
  answer<T>(path, { user, body, ids: [id], query: body });
/**
 * A page of 500 keeps a search for one id from missing a row on a later page. A size in the body
 * would override it, because the body is spread last.
 */
const rows = <Row>(path: string, body: object, user = agent) =>
  ask<{ data: Row[] }>(path, { size: 500, ...body }, user).data;
const detail = (id: string) => ask<CustomerDetailRecord>(DEFAULT_API.CUSTOMER_DETAIL, {}, agent, id);
const newest = () => rows<CustomerRow>(DEFAULT_API.CUSTOMER_LIST, {})[0];

/**
 * Borrowed from a customer who already has a purchase demand, so the id is a known trade area.
 * Unknown ids are filtered out of a demand, and a purchase left without any is refused with 请选择商圈.
 */
const [place] = world.customers.find(({ demands }) => demands[1])!.demands[1]!.tradeAreaIds;
const tradeDetail: TradeDemandInput = {
  purpose: '改善',
  priceFrom: '300',
  priceTo: '500',
  squareFrom: '90',
  squareTo: '120',
  roomsFrom: '2室',
  roomsTo: '3室',
  roomInfo: '2室-3室',
  usage: '普通住宅',
  paymentMode: '组合贷款',
  purchaseCycle: 2,
  decoration: '简装',
  floor: '',
  bulidingAge: '5年以内',
  face: '东,南',
  tradeInfo: '',
  tradeId: place,
};
/**
 * Only the purchase demand is filled; the two null details add no demand. `more` is spread last,
 * so a test can add fields or replace the defaults.
 */
const customer = (tel: string, more: object = {}): CustomerInput => ({
  custom: { name: '陈思远', sex: '男', tel, customerWishes: 3, customGrade: 1, buyAptitude: 0, ...more },
  tradeDetail,
  rentDetail: null,
  customNewHouseDetail: null,
});

test('an entered customer stands in the list and reads as he was entered', () => {
  // `no` and `dealTrade` are sent on purpose: personOf does not read them, so the customer gets
  // another number and has no deal.
  ask(DEFAULT_API.CUSTOMER_ADD, customer('13800001111,13900001111', { no: 'KY1', dealTrade: true }));
  const { id, name, dealTrade } = newest();
  expect({ name, dealTrade }).toEqual({ name: '陈思远', dealTrade: false });
  const { custom, tradeDetail: stored, rentDetail } = detail(id);
  expect(custom).toMatchObject({ tel: '13800001111,13900001111', requirementType: '1', buyAptitude: 0 });
  expect(custom.no).not.toBe('KY1');
  expect(rentDetail).toBeUndefined();
  const { purpose, decoration, face, bulidingAge } = tradeDetail;
  // The reply joins the stored bounds: 300 and 500 become "300-500", and 2室 is stored as 2 and
  // gets its unit back on the way out.
  expect(stored).toMatchObject({ purpose, decoration, face, bulidingAge, price: '300-500', roomInfo: '2室-3室' });
  // The form sent an empty tradeInfo and no district at all; the district name is looked up from
  // tradeId.
  expect(stored?.areaInfo).not.toBe('');
});

test('a demand keeps what a change leaves out', () => {
  const { id } = newest();
  // The bounds arrive reversed and are stored as 400 to 600. Area, trade area and faces are
  // missing from the request and so keep what the first test entered.
  ask(DEFAULT_API.CUSTOMER_TRADE_DEMAND, { customerSourceId: id, priceFrom: '600', priceTo: '400' });
  expect(detail(id).tradeDetail).toMatchObject({ price: '400-600', square: '90-120', tradeId: place, face: '东,南' });
});

test('a number belongs to one customer of an agent, and only the maintainer changes him', () => {
  const [taken] = world.customers.find(({ maintainerId }) => maintainerId === agent.id)!.phones;
  expect(() => ask(DEFAULT_API.CUSTOMER_CHECK_TEL, {}, agent, taken)).toThrow('该号码已是您的客源');
  expect(() => ask(DEFAULT_API.CUSTOMER_CHECK_TEL, {}, agent, '1380000')).toThrow('不是有效的手机号码');
  // The first number is free but the second is taken, which is enough to refuse the entry. Nothing
  // is stored, so the newest customer below is still the one from the first test.
  expect(() => ask(DEFAULT_API.CUSTOMER_ADD, customer(`13800002222,${taken}`))).toThrow('该号码已是您的客源');

  // The same tel is sent back because a change of the first number is refused with another
  // message.
  const { id, tel } = newest();
  const changed = { ...customer(tel), customerSourceId: id };
  expect(() => ask(DEFAULT_API.CUSTOMER_MODIFY, changed, world.account('xujianing')!)).toThrow('暂无权限');
  ask(DEFAULT_API.CUSTOMER_MODIFY, changed);
});

/**
 * The house stands twice in the input, in houseResource and in its one result. Feedback 2 is the
 * value that the customer's list and the house's list are later checked for.
 */
const lookOf = (house: TakeLookHouse, cid: string): TakeLookInput => ({
  cid,
  takeLookType: 0,
  takeLookDate: '2026-03-01 10:00',
  takeLookStart: '2026-03-01 10:00',
  takeLookEnd: '2026-03-01 11:00',
  houseResource: [house.houseId],
  conclusion: '满意',
  accompanyId: '',
  accompanyBy: '',
  takeLookResultInput: [{ ...newTakeLookResult(house.houseId), feedback: 2 }],
});
const search = { tradeId: '', houseInfo: '', businessType: 0, housePriceStart: 1000, housePriceEnd: '' };

test('a take-look is one record until it is invalid', () => {
  const { id: cid } = newest();
  const [house] = rows<TakeLookHouse>(DEFAULT_API.CUSTOMER_TAKE_LOOK_HOUSES, search);
  expect(house.housePrice).toBeGreaterThanOrEqual(1000);
  // Spread over the valid input, these times lie in the future, and a take-look that has not begun
  // cannot be recorded.
  const tonight = { takeLookStart: '2099-03-01 19:00', takeLookEnd: '2099-03-01 20:00' };
  expect(() => ask(DEFAULT_API.CUSTOMER_TAKE_LOOK_ADD, { ...lookOf(house, cid), ...tonight })).toThrow('尚未开始');
  const companion = world.staff.find(
    ({ id, posts: [{ storeId }] }) => id !== agent.id && storeId === agent.posts[0].storeId,
  )!;
  ask(DEFAULT_API.CUSTOMER_TAKE_LOOK_ADD, { ...lookOf(house, cid), accompanyId: companion.id });
  const looks = () => rows<TakeLookRecord>(DEFAULT_API.CUSTOMER_TAKE_LOOK_LIST, { cid });
  const [look] = looks();
  expect(look.houseResourceVOList).toMatchObject([{ houseId: house.houseId, feedback: 2, houseStatus: 0 }]);
  // This filter of the customer list has to find the customer while the take-look is valid and
  // lose him once it is deleted.
  const shown = () => rows<CustomerRow>(DEFAULT_API.CUSTOMER_LIST, { takeLookState: [2] }).some(({ id }) => id === cid);
  expect(shown()).toBe(true);

  // The companion changes store in the shared world after the take-look was recorded. A correction
  // that still names him has to go through, and later tests see him in the new store.
  companion.posts[0].storeId = 'store-2';
  const corrected = { ...lookOf(house, cid), accompanyId: companion.id, id: look.id, conclusion: '再看一次' };
  ask(DEFAULT_API.CUSTOMER_TAKE_LOOK_UPDATE, corrected);
  expect(looks()).toMatchObject([{ conclusion: '再看一次', accompanyBy: companion.name }]);

  // Being the customer's partner does not help him here: a take-look is changed or deleted by the
  // agent who gave it, and the refusal names that agent.
  const partner = world.account('xujianing')!;
  customerIn(world, cid)!.partner = { id: partner.id, rate: 30 };
  for (const path of [DEFAULT_API.CUSTOMER_TAKE_LOOK_UPDATE, DEFAULT_API.CUSTOMER_TAKE_LOOK_DELETE]) {
    expect(() => ask(path, corrected, partner)).toThrow(`仅带看人${agent.name}可以修改`);
  }
  ask(DEFAULT_API.CUSTOMER_TAKE_LOOK_DELETE, { id: look.id });
  expect(looks()).toEqual([]);
  // Deleting hides the take-look from the customer's list, but the house keeps it, marked invalid
  // and with its feedback.
  const ofHouse = rows<TakeLookRow>(DEFAULT_API.HOUSE_TAKE_LOOK_LIST, { houseId: house.houseId });
  expect(ofHouse.find(({ id }) => id === look.id)).toMatchObject({ name: agent.name, isValid: false, feedback: 2 });
  expect(shown()).toBe(false);
});

test('the stores of one brand prove a take-look on the spot', () => {
  // customerOf is a constant declared below the tests; that works because the test bodies run
  // after the whole module has been evaluated.
  const located = world.staff.find(({ id, posts: [{ brandId }] }) => brandId === '13' && customerOf(id))!;
  const { id: cid } = customerOf(located.id)!;
  expect(ask(DEFAULT_API.CUSTOMER_TAKE_LOOK_LOCATED, {}, located)).toBe(true);
  const [house] = rows<TakeLookHouse>(DEFAULT_API.CUSTOMER_TAKE_LOOK_HOUSES, search);
  const look = lookOf(house, cid);
  expect(() => ask(DEFAULT_API.CUSTOMER_TAKE_LOOK_ADD, look, located)).toThrow('请上传带看图');
  const [result] = look.takeLookResultInput;
  const takeLookImg = `http://platform/img/${photoIn(world)}`;
  const proven = { ...result, takeLookImg, longitude: 120.6, latitude: 31.3 };
  ask(DEFAULT_API.CUSTOMER_TAKE_LOOK_ADD, { ...look, takeLookResultInput: [proven] }, located);

  const { id } = world.takeLooks.at(-1)!;
  const change = (photo: object) =>
    ask(
      DEFAULT_API.CUSTOMER_TAKE_LOOK_UPDATE,
      { ...look, id, takeLookResultInput: [{ ...result, ...photo }] },
      located,
    );
  // A different photo needs coordinates of its own. Sending the stored photo again without them is
  // accepted, and the stored longitude of 120.6 stays.
  expect(() => change({ takeLookImg: photoIn(world) })).toThrow('请上传带看图');
  change({ takeLookImg });
  expect(world.takeLooks.at(-1)?.houses).toMatchObject([{ longitude: 120.6 }]);
});

const customerOf = (agentId: string) =>
  world.customers.find(({ maintainerId, isInvalid }) => maintainerId === agentId && !isInvalid);
