/*
 * Checks who may see, call about, price, withdraw and take over a house, by sending requests to
 * the areas as four accounts with different standing. The tests share one World, so what one
 * leaves behind is there for the next. Those that change a house's status, protection or
 * maintainer put it back at the end; those that send a house to the data bank do not, and the next
 * lookup passes it by.
 */
import { BFF_API, DEFAULT_API } from '@/core/api';
import type { HouseDetailRecord, MaintainerContact, OwnerAddress } from '@/services/houseRecords';
import type { HouseListItem } from '@/services/houseRows';
import { answersOf } from '../answersOf';
import { hasFailed } from '../world/contracts';
import { withdrawals } from '../world/houseApprovals';
import { HOUSE_STATUS, type House } from '../world/houses';
import { type Account, takePost } from '../world/people';
import { World } from '../world/world';
import { houseDetailArea } from './houseDetail';
import { houseEstateArea } from './houseEstate';
import { houseFollowUpsArea } from './houseFollowUps';
import { housePeopleArea } from './housePeople';
import { houseRow } from './houseRows';
import { tipOffsArea } from './tipOffs';

const world = new World();
/**
 * The first maintains the houses under test. The colleague may reach their owners without being
 * maintainer, the stranger is sent to the maintainer, and the admin passes both for protected
 * places and for owners.
 */
const [luyuan, colleague, stranger, admin] = ['luyuan', 'xujianing', 'jiangxin', 'yezhiqiu'].map(
  (name) => world.account(name)!,
);
const answer = answersOf(world, houseDetailArea, houseFollowUpsArea, housePeopleArea, houseEstateArea, tipOffsArea);

const get = <T>(path: string, user: Account, ...ids: string[]) => answer<T>(path, { user, ids });
/**
 * The kind is fixed to a sale here, so a posted body needs to name the house by its id alone.
 */
const post = (path: string, user: Account, body: object) => answer(path, { user, ids: ['trade'], body });

/**
 * This list is drawn up once, on loading, with houses whose status is 0 at that moment.
 */
const ownHouses = world.housesOf('trade').filter(({ roles, status }) => roles.maintainer === luyuan.id && !status);
/**
 * The bank is looked at on each call, since earlier tests may have moved a house there. Without a
 * condition the same house comes back until that happens, which is why tests must restore it.
 */
const own = (fits: (house: House) => boolean = () => true) => ownHouses.find((house) => !house.bank && fits(house))!;

test('a protected house shows where it is to its own people alone, on its page and in the lists', () => {
  const house = own(({ roles }) => roles.discoverer === luyuan.id);
  house.isProtected = true;
  // Gathers nine values: the permission tag and four places from the page, then four from the list
  // row. Both are read because they are built by different code and could hide different things.
  const seenBy = (user: Account) => {
    const record = get<HouseDetailRecord>(DEFAULT_API.HOUSE_DETAILS, user, 'trade', house.id);
    const row: HouseListItem = houseRow(house, { world, user: takePost(user), origin: '' });
    return [
      record.protectPermissionTag,
      record.buildNum,
      record.cell,
      record.floor,
      record.doorplate,
      row.floor,
    ].concat([row.locationBuildingNumber, row.locationBuildingCell, row.locationDoorplate]);
  };
  // The tag is false and the other eight values are undefined: the places are left out of the
  // answer, not just marked as hidden.
  expect(seenBy(colleague)).toEqual([false, ...Array(8).fill(undefined)]);
  for (const user of [luyuan, admin]) expect(seenBy(user)).not.toContain(undefined);

  for (const path of [DEFAULT_API.HOUSE_LOCATION_DETAIL, DEFAULT_API.HOUSE_PRIVACY_PHONE]) {
    expect(() => get(path, colleague, 'trade', house.id)).toThrow('维护人');
  }
  expect(() => get(BFF_API.PREOWNED_FLOOR, colleague, house.id)).toThrow('该房源已申请保护');
  // Later tests may get this same house and expect it to be open.
  house.isProtected = false;
});

test('colleagues of other stores reach the maintainer in place of the owner', () => {
  const house = own(({ roles }) => roles.discoverer === luyuan.id);
  const isSentAway = (user: Account) =>
    get<MaintainerContact>(DEFAULT_API.HOUSE_CONTACT_ALLOWED, user, house.id).showDialog;
  expect([luyuan, colleague, stranger, admin].map(isSentAway)).toEqual([false, false, true, false]);
  expect(() => get(DEFAULT_API.HOUSE_PRIVACY_PHONE, stranger, 'trade', house.id)).toThrow('请联系该房源维护人');
  // Even those who may call the owner do not get his own number.
  const { cellPhone } = get<{ cellPhone: string }>(DEFAULT_API.HOUSE_PRIVACY_PHONE, colleague, 'trade', house.id);
  expect(cellPhone).toMatch(/^95013\d{8}$/);
  // Nobody knows whether they have talked.
  expect(world.ownerLooks.calls.at(-1)).toMatchObject({ house, caller: { id: colleague.id }, seconds: 0 });

  // With no maintainer there is nobody to be sent to, so the stranger passes while the house is on
  // the market. Once it is being signed his request fails, whereas the colleague still gets
  // through.
  house.roles.maintainer = undefined;
  expect([colleague, stranger].map(isSentAway)).toEqual([false, false]);
  house.status = HOUSE_STATUS.signing;
  expect(isSentAway(colleague)).toBe(false);
  expect(() => isSentAway(stranger)).toThrow('该房源暂无维护人');

  // The agent of its sale needs him, but learns no more of a protected house than others.
  const seller = world.account('zhuwenjie')!;
  // A contract still in force is pointed at this house, because isSentAway disregards failed ones.
  world.contracts.find((contract) => contract.agent === seller && !hasFailed(contract))!.house = house;
  expect(isSentAway(seller)).toBe(false);
  // Protection outweighs the contract: the seller who passed a moment ago is now refused.
  house.isProtected = true;
  expect(() => isSentAway(seller)).toThrow('该房源暂无维护人');
  Object.assign(house, { status: HOUSE_STATUS.onMarket, isProtected: false }).roles.maintainer = luyuan.id;
});

test('looks at addresses are counted for each person', () => {
  // The count is read before the look is added, so the first look answers 0 and the second 1. The
  // colleague starts at 0 although he was refused an address earlier, as refusals are not counted.
  const look = (user: Account) => get<OwnerAddress>(DEFAULT_API.HOUSE_LOCATION_DETAIL, user, 'trade', own().id).times;
  expect([look(luyuan), look(luyuan), look(colleague)]).toEqual([0, 1, 0]);
});

test('only the maintainer changes the price, to a price, and while the house is on the market', () => {
  const house = own();
  const change = (user: Account, price: string) => post(DEFAULT_API.HOUSE_PRICE, user, { houseId: house.id, price });
  expect(() => change(colleague, '300')).toThrow('仅维护人可操作');
  // Number turns '-' into NaN and '' into 0, so these reach the price check as values that are no
  // price. The last entry shows that there is an upper bound too.
  for (const price of ['-', '-3', '0', '', '100000']) expect(() => change(luyuan, price)).toThrow('请填写价格');
  change(luyuan, '300.5');
  expect(house.price).toBe(300.5);
  house.status = 3;
  expect(() => change(luyuan, '310')).toThrow('不支持调价');
  house.status = 0;
});

test('a house that others have sold leaves the lists for the data bank once that is approved', () => {
  const house = own();
  // Asking alone changes nothing on the house: its status stays 0 and a second request is refused
  // while the first waits.
  const ask = () => post(DEFAULT_API.HOUSE_STATUS, luyuan, { houseId: house.id, type: 2 });
  const status = () => get(DEFAULT_API.HOUSE_STATUS, luyuan, 'trade', house.id);
  ask();
  expect(ask).toThrow('正在审核中');
  expect(status()).toEqual({ status: 0 });

  const [task] = world.approvals.ofKind(withdrawals);
  // Passing the step is what carries the withdrawal out. The house then leaves the list of sales,
  // and its entry in the bank keeps the type 2 that was asked for.
  world.approvals.finishStep(task, { passed: true });
  expect(status()).toEqual({ status: 1 });
  expect(world.housesOf('trade')).not.toContain(house);
  expect(world.dataBank.find(({ id }) => id === house.id)?.bank.status).toBe(2);
});

test.each([HOUSE_STATUS.signing, HOUSE_STATUS.dealt])(
  'a house under contract (%p) leaves the market no other way',
  (status) => {
    const house = own();
    house.status = status;
    const report = { houseId: house.id, caseText: '已经卖了', caseTypeList: [2], uploadFileList: [] };
    const ways: [string, object][] = [
      [DEFAULT_API.HOUSE_STATUS, { houseId: house.id, type: 1 }],
      [DEFAULT_API.HOUSE_STATUS_INVALID, { houseId: house.id }],
      [DEFAULT_API.HOUSE_TIP_OFF, report],
    ];
    // All three ways must give the same refusal, whichever handler receives them.
    for (const [path, body] of ways) expect(() => post(path, luyuan, body)).toThrow('已成交');
    house.status = HOUSE_STATUS.onMarket;
  },
);

test('nobody takes over a house under contract', () => {
  const house = own();
  const apply = () => post(DEFAULT_API.POST_PREOWNED_APPLYAUTH, colleague, { houseId: house.id, applyReason: '熟悉' });
  // Both cases matter, as a house without a maintainer might otherwise be free to take.
  for (const maintainer of [luyuan.id, undefined]) {
    house.roles.maintainer = maintainer;
    // The loop assigns straight to house.status, so each round puts the house into the next status
    // before applying.
    for (house.status of [HOUSE_STATUS.signing, HOUSE_STATUS.dealt]) expect(apply).toThrow('正在签约或已成交');
  }
  Object.assign(house, { status: HOUSE_STATUS.onMarket }).roles.maintainer = luyuan.id;
});

test('the administrator, too, may call a house invalid', () => {
  const house = own();
  const invalidate = (user: Account) => post(DEFAULT_API.HOUSE_STATUS_INVALID, user, { houseId: house.id });
  expect(() => invalidate(colleague)).toThrow('仅维护人可操作');
  // The admin does not maintain this house, yet it goes into the bank at once with status 3,
  // without an approval. Nothing is restored, since own() skips it from now on.
  invalidate(admin);
  expect(house.bank?.status).toBe(3);
});
