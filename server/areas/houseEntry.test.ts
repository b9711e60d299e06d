/*
 * Enters houses through the areas' own requests and follows them through sale, data bank, changes
 * by the maintainer and key information. The tests share one World, but each enters a house of its
 * own on a free door, so none has to restore what it changed. Requests are sent as the agent
 * unless another user is given, which is how refusals are provoked.
 */
import { DEFAULT_API } from '@/core/api';
import type { KeyMaintenanceRecord, NewHouseInput } from '@/services/houseEntryRecords';
import type { HouseBaseDetail } from '@/services/houseUpkeepService';
import { answersOf } from '../answersOf';
import { takeStep } from '../world/contracts';
import { dropIntoBank } from '../world/dataBank';
import { HOUSE_STATUS, HOUSE_TAG, type HouseKind } from '../world/houses';
import { drawUpSale } from '../world/saleDrafting';
import { World } from '../world/world';
import { dataBankArea } from './dataBank';
import { houseArea } from './house';
import { houseEntryArea } from './houseEntry';
import { houseInformationArea } from './houseInformation';

const world = new World();
const agent = world.account('luyuan')!;
/**
 * A second agent, by first post, who has no part in the houses entered below.
 */
const other = world.staff.find((person) => person.posts[0].role === 'A' && person !== agent)!;
const answer = answersOf(world, houseInformationArea, houseArea, houseEntryArea, dataBankArea);

const ask = <T>(path: string, ids: string[], body: object = {}, user = agent) => answer<T>(path, { user, body, ids });

const [community] = [...world.communities.values()];
/**
 * Finds a door in the first unit that has no house of this kind. Houses of the other kind add
 * false to the set, which matches no id, so a door with a sale can still take a rent. There are
 * eight candidates; once all are taken the result is undefined.
 */
const freeDoor = (kind: HouseKind) => {
  const taken = new Set([...world.houses.values()].map((house) => house.kind === kind && house.doorId));
  const [{ units }] = community.buildings;
  return ['101', '102', '201', '202', '301', '302', '401', '402']
    .map((door) => `${units[0].id}-${door}`)
    .find((id) => !taken.has(id))!;
};
/**
 * The door is named by its ids alone, with building, floor and door number left empty. Figures are
 * sent as text, as a form does: '118.5' must arrive on the house as 118.5.
 */
const newHouse = (locationId: string): NewHouseInput => ({
  location: {
    estateId: community.id,
    locationId,
    buildingNumberId: '',
    buildingCell: '',
    floor: '',
    doorplate: '',
  },
  owner: { name: '沈先生', phoneNumber: '13912345678', weChartId: '', telePhoneNumber: '' },
  otherContract: { otherContactName: '沈太太', otherContactTel: '13912345679', otherContactRelation: 1 },
  houseRoomType: { rooms: '3', parlor: '2', bathroom: '1', kitchen: '1' },
  roomVO: null,
  rentType: 1,
  area: '118.5',
  salePrice: '366',
  minimumPrice: '',
  houseTypeImgUrl: '',
  orientations: [0],
  inspectType: 0,
});
const add = (kind: HouseKind, locationId = freeDoor(kind)) => {
  ask(DEFAULT_API.HOUSE_ADD, [kind], newHouse(locationId));
  // A Map keeps the order of insertion, so the last value is the house just entered.
  return [...world.houses.values()].at(-1)!;
};

test('an entered house stands on top of the list, and its door takes no second one of its kind', () => {
  const house = add('trade');
  // The list is read as the other agent, which shows that a new house is visible beyond the one
  // who entered it.
  const list = ask<{ data: { id: string }[] }>(DEFAULT_API.PREOWNED_LIST, [], {}, other);
  expect(list.data[0].id).toBe(house.id);
  expect(house).toMatchObject({ roles: { discoverer: agent.id, maintainer: agent.id }, orientation: [0] });
  expect(house.proofEndsAt).toBeGreaterThan(Date.now());

  const { location } = newHouse(house.doorId);
  // The refusal names the house that holds the door, so the page can point to it.
  expect(ask(DEFAULT_API.HOUSE_LOCATION_VALID, ['trade'], location)).toMatchObject({
    isValid: false,
    type: 0,
    houseCode: house.code,
  });
  expect(() => add('trade', house.doorId)).toThrow('该房源已存在');

  const customer = world.customers.find(({ maintainerId }) => maintainerId === agent.id)!;
  drawUpSale(world, { house, customer, agent, price: 300 });
  const sale = world.contracts.at(-1)!;
  // Signing does not free the door yet: the sale could still come to nothing. It is free once the
  // sale is completed, and then the new owner may offer the home.
  takeStep(world, sale, 'signed');
  expect(() => add('trade', house.doorId)).toThrow('该房源已存在');
  takeStep(world, sale, 'completed');
  expect(ask(DEFAULT_API.HOUSE_LOCATION_VALID, ['trade'], location)).toMatchObject({ isValid: true });
});

test('a house that others have sold stays in the data bank once its new owner offers the home', () => {
  const house = add('trade');
  dropIntoBank(world, house, 2);
  // The same door is accepted because the earlier house is in the bank. Claiming that one back
  // would put two sales on one door, so the refusal gives the code of the new one.
  const { code } = add('trade', house.doorId);
  const claim = () => ask(DEFAULT_API.DATAPLATE_DDETAIL_KNOW, [], { houseId: house.id });
  expect(claim).toThrow(`该房源已重新录入，房源编号${code}`);
  expect(house.bank).toBeDefined();
});

test('the owner is read and changed by the maintainer alone; a new price leaves its trace', () => {
  const house = add('trade');
  const read = (user = agent) => ask<HouseBaseDetail>(DEFAULT_API.HOUSE_BASE_DETAIL, ['trade', house.id], {}, user);
  // The stored details are always read as the agent, even when someone else saves. The refusal for
  // the other user therefore comes from saving, not from reading.
  const save = (changed: object, user = agent) =>
    ask(DEFAULT_API.HOUSE_BASE_SAVE, ['trade'], { ...read(), ...changed, hid: house.id }, user);
  expect(() => read(other)).toThrow('仅维护人可操作');
  expect(() => save({}, other)).toThrow('仅维护人可操作');
  // A colleague's number would pass for another one.
  for (const field of ['phoneNumber', 'otherContactTel']) {
    // The prefix +86 must not hide that the number belongs to a colleague, in either field.
    expect(() => save({ otherContactName: '王', [field]: `+86${other.phone}` })).toThrow('请输入正确手机号码');
  }

  // Nulls in the three contact fields remove the second contact as a whole. The price goes from
  // 366 to 350, and the old one is kept both as lastPrice and in the list of changes.
  save({ salePrice: '350', otherContactName: null, otherContactTel: null, otherContactRelation: null });
  expect(house).toMatchObject({ price: 350, lastPrice: 366, priceChanges: [{ from: 366, to: 350, by: agent }] });
  expect(house.otherContact).toBeUndefined();
  // Without a maintainer there is nobody to reserve the owner's details for, so the other agent
  // can read them.
  house.roles.maintainer = undefined;
  expect(read(other).phoneNumber).toBe('13912345678');
});

test('what a contract says of a house stays: its price and area from the signing on, all of it once it is sold', () => {
  const house = add('trade');
  // Each save sends back what is stored with one field changed, so a refusal can be put down to
  // that field.
  const save = (changed: object) => {
    const stored = ask<HouseBaseDetail>(DEFAULT_API.HOUSE_BASE_DETAIL, ['trade', house.id]);
    ask(DEFAULT_API.HOUSE_BASE_SAVE, ['trade'], { ...stored, ...changed, hid: house.id });
  };
  house.status = HOUSE_STATUS.signing;
  expect(() => save({ area: '10' })).toThrow('该房源签约中，不可修改面积');
  expect(() => save({ salePrice: '10' })).toThrow('该房源当前状态不支持调价');
  // During the signing the owner's number can still be changed; after the deal the same field is
  // refused.
  save({ phoneNumber: '13912345670' });
  house.status = HOUSE_STATUS.dealt;
  expect(() => save({ phoneNumber: '13912345671' })).toThrow('该房源已成交，不可修改');
  // Area and price are as entered and the number is from the one accepted save, so the refused
  // saves left nothing behind.
  expect(house).toMatchObject({ area: 118.5, price: 366, ownerPhone: '13912345670' });
});

test('key information is kept by those in charge, and filters find what it says', () => {
  const house = add('trade');
  // The zeros are real choices and must come back as 0, not be taken for missing answers.
  const input = { houseId: house.id, inspectType: 0, decorationState: 0, houseUsage: 1, isUnique: true };
  const save = (user = agent) =>
    ask(DEFAULT_API.HOUSE_MAINTAIN_SAVE, ['trade'], { ...input, housePropertyLimit: 2, hasSchoolPlaces: 0 }, user);
  expect(() => save(other)).toThrow('暂无权限');
  save();
  const record = ask<KeyMaintenanceRecord>(DEFAULT_API.HOUSE_MAINTAIN_INFO, ['trade', house.id]);
  expect(record).toMatchObject({ inspectType: 0, decorationState: 0, isUnique: true, coreHousePropertyLimit: 2 });
  // The request names no tags; they follow from the answers given in it.
  expect(house.tags).toEqual(expect.arrayContaining([HOUSE_TAG.unique, HOUSE_TAG.fiveYears]));

  const rental = add('rent');
  // Lists are sent as arrays and read back as text joined by commas, so [1, 2] becomes '1,2'.
  // Payment 0 must come back as its wording, which would fail if 0 were treated as empty.
  ask(DEFAULT_API.HOUSE_MAINTAIN_SAVE, ['rent'], {
    houseId: rental.id,
    furnitures: [1, 2],
    appliances: [3],
    payment: 0,
  });
  expect(ask(DEFAULT_API.HOUSE_MAINTAIN_INFO, ['rent', rental.id])).toMatchObject({
    furnitures: '1,2',
    appliances: '3',
    paymentF: '押一付一',
  });
});
