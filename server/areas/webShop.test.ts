/*
 * Runs the calls of the web shop area against one World that all tests here share, and checks the
 * order of the houses, the split of the visitors and the rights. Changes stay behind for the tests
 * below: a new shop name, a sold house, a visitor who became a customer. The tests on order
 * therefore compare with a list read at their own start and name no fixed ids.
 */
import { DEFAULT_API } from '@/core/api';
import type { ShopHouse, ShopVisitor, ShopVisitorDetail, VisitorBrowsedHouse } from '@/services/onlineShopService';
import { answersOf } from '../answersOf';
import { enterCustomer } from '../world/customers';
import { HOUSE_STATUS } from '../world/houses';
import { shopTags } from '../world/webShops';
import { World } from '../world/world';
import { webShopArea } from './webShop';

const world = new World();
const agent = world.account('luyuan')!;
const answer = answersOf(world, webShopArea);
/**
 * The same object goes in as body and as query, so get and post handlers are asked alike.
 */
const ask = <T>(path: string, body: object = {}, user = agent) => answer<T>(path, { user, body, query: body });
/**
 * A size of 500 puts lists of up to that length on one page; body is spread last and may override
 * it.
 */
const list = <Row>(path: string, body: object = {}) =>
  ask<{ data: Row[]; totalRecords: number }>(path, { size: 500, ...body });
/**
 * Reads the list anew at each call, so it shows what the calls before it have changed.
 */
const shown = (path = DEFAULT_API.POST_TRADE_SELECTED_LIST) => list<ShopHouse>(path).data.map(({ id }) => id);

test.each([
  ['网店名称', { name: ' ' }],
  ['网店动态', { shopInfo: '\n' }],
])('blanks are no %s', (field, entered) => {
  const decoration = { name: '湖东好房', shopInfo: '周末可看房', tags: [shopTags[0].tagMark] };
  // This valid decoration is accepted first, so the refusal below can come only from the one field
  // replaced by blanks.
  ask(DEFAULT_API.ONLINE_SHOP_EDIT, decoration);
  expect(() => ask(DEFAULT_API.ONLINE_SHOP_EDIT, { ...decoration, ...entered })).toThrow(`请正确输入${field}`);
});

test('a house moved in the shop stands there on the next read', () => {
  const [first, second, third, ...rest] = shown();
  const move = (houseId: string, prevHouseId: string | null, nextHouseId: string | null) =>
    ask(DEFAULT_API.SHOP_HOUSE_SORT, { houseId, prevHouseId, nextHouseId, houseType: 1 });
  // The neighbours describe the gap wanted: between second and third, which turns first, second,
  // third into second, first, third.
  move(first, second, third);
  expect(shown()).toEqual([second, first, third, ...rest]);
  // Without neighbours the house goes to the top.
  move(first, null, null);
  expect(shown()).toEqual([first, second, third, ...rest]);
  expect(() => move('gone', first, second)).toThrow('该房源已不在网店中');
});

test('houses join the shop on top in the order chosen, and leave it with the market', () => {
  const before = shown();
  const { data: candidates } = list<ShopHouse>(DEFAULT_API.SHOP_TRADE_LIST);
  expect(candidates.some(({ id }) => before.includes(id))).toBe(false);
  const [one, other] = candidates.map(({ id }) => id);
  // The pair is sent in reverse to the candidates, so the result proves that the chosen order
  // counts. The house already inside is expected to keep its place and not appear twice.
  ask(DEFAULT_API.SHOP_TRADE_BIND, { houseIds: [other, one, before[3]] });
  expect(shown()).toEqual([other, one, ...before]);

  const house = world.houses.get(other)!;
  // The status is set on the house itself and no shop call is made, so the next read must leave
  // the house out on its own.
  house.status = HOUSE_STATUS.dealt;
  expect(shown()).toEqual([one, ...before]);
  expect(list<ShopHouse>(DEFAULT_API.SHOP_TRADE_LIST).data.some(({ id }) => id === other)).toBe(false);
  expect(() => ask(DEFAULT_API.SHOP_TRADE_BIND, { houseIds: [other] })).toThrow('已下架');
  ask(DEFAULT_API.POST_REMOVE_TRADE_HOUSE, { houseIds: [one] });
  expect(shown()).toEqual(before);
});

test('a visitor whom the agent has entered under his number counts as a customer', () => {
  const { data: visitors } = list<ShopVisitor>(DEFAULT_API.ONLINE_SHOP_USER_MAINTAIN);
  expect(visitors.length).toBeGreaterThan(10);
  expect(list(DEFAULT_API.ONLINE_SHOP_USER_ENTER).totalRecords).toBeGreaterThan(10);
  const [{ id, phone = '' }] = visitors;
  const isKnown = () => ask<boolean>(DEFAULT_API.ONLINE_SHOP_CHECK_VISITOR_STATUS, { id });
  // The visitor comes from the list of those who are no customers yet.
  expect(isKnown()).toBe(false);

  // The spread fills in the remaining fields; the agent as maintainer and the visitor's phone are
  // what link the two.
  const customer = enterCustomer(world, { ...world.customers[0], maintainerId: agent.id, phones: [phone] });
  expect(isKnown()).toBe(true);
  expect(ask<ShopVisitorDetail>(DEFAULT_API.ONLINE_SHOP_VISITOR_DETAIL, { id }).customerId).toBe(customer.id);
  // Another phone may still show him among the newcomers.
  expect(() => answer(DEFAULT_API.ONLINE_SHOP_DELETE_USER_MAINTAIN, { user: agent, ids: [id] })).toThrow('已录入');
  const entered = list<ShopVisitor>(DEFAULT_API.ONLINE_SHOP_USER_ENTER).data;
  expect(entered.some((visitor) => visitor.id === id)).toBe(true);
});

test('some visitor has looked at more than a page of houses, one of them sold since', () => {
  const { data } = list<ShopVisitor>(DEFAULT_API.ONLINE_SHOP_USER_MAINTAIN);
  const looks = data.map(
    ({ id }) =>
      list<VisitorBrowsedHouse>(DEFAULT_API.ONLINE_SHOP_VISITOR_DETAIL_HOUSE_LIST, { accId: id, houseType: 1 }).data,
  );
  // Status 0 marks a house that is no longer offered.
  expect(looks.some((houses) => houses.length > 10 && houses.some(({ status }) => status === 0))).toBe(true);
});

test('nobody reads or changes the shop of somebody else, and only who may have one has one', () => {
  const [{ id }] = list<ShopVisitor>(DEFAULT_API.ONLINE_SHOP_USER_MAINTAIN).data;
  const colleague = world.account('xujianing')!;
  // The colleague passes the check of the right, and fails because the visitor is not among those
  // of his own shop.
  expect(() => ask(DEFAULT_API.ONLINE_SHOP_VISITOR_DETAIL, { id }, colleague)).toThrow('访客不存在');
  const photographer = world.account('zouyi')!;
  expect(() => ask(DEFAULT_API.POST_TRADE_SELECTED_LIST, {}, photographer)).toThrow('暂无权限');
});
