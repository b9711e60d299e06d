/*
 * Plays the life of a key through the routes of keysArea: taken from the store, passed on to a
 * colleague, handed back, and confirmed or refused. The helpers wrap one route each and are called
 * as a given user, so a test reads as a sequence of people acting. All tests share one world and
 * change it, so each picks its keys from what is in the store at that moment and restores the
 * accounts it alters. Where a return has a second decider, the tests also go past the routes and
 * decide the approval task in the world directly.
 */
import { BFF_API } from '@/core/api';
import { KEY_STATUS } from '@/core/keyStatus';
import type { KeyRecord } from '@/services/keyService';
import { answersOf } from '../answersOf';
import { seal, unseal } from '../world/accountSeals';
import { canDecide } from '../world/approvals';
import { dropIntoBank } from '../world/dataBank';
import { HOUSE_STATUS, type House } from '../world/houses';
import { keyReturns } from '../world/keys';
import { type Account, postOf, takePost } from '../world/people';
import { World } from '../world/world';
import { keysArea } from './keys';

const world = new World();
/**
 * The names are in the order of the variables they fill; moving one gives every later test the
 * wrong person.
 */
const [luyuan, colleague, manager, stranger] = ['luyuan', 'xujianing', 'zhoumin', 'jiangxin'].map(
  (name) => world.account(name)!,
);
const answer = answersOf(world, keysArea);

const ask = <T>(path: string, user: Account, body: object) => answer<T>(path, { user, body });
/**
 * The large page size lets one answer hold all rows, so that a missing id means the key is not
 * listed rather than on a later page. A size in the body would override it.
 */
const list = (user: Account, body: object) =>
  ask<{ data: KeyRecord[]; totalRecords: number }>(BFF_API.POST_KEY_TRADE_LIST, user, { size: 1000, ...body });
const idsOf = (user: Account, body: object) => list(user, body).data.map(({ id }) => id);

const { returned, borrowed, waiting } = KEY_STATUS;
/**
 * With isQR set, houses off the market are left out, so this query yields keys that can really be
 * taken.
 */
const inStore = { storeId: 'store-1', keyStatus: returned, isQR: true };
/**
 * Loans that wait for confirmation are not among these: a key handed back leaves the list at once.
 */
const held = (user: Account) => idsOf(user, { userId: user.id, keyStatus: borrowed });
/**
 * Asked as the manager, who may see waiting returns, but never sees those of keys he had himself.
 */
const waitingInStore = () => idsOf(manager, { storeId: 'store-1', keyStatus: waiting });
/**
 * A refusal that the user can act on comes back as errorMsg, while a broken rule throws; the tests
 * below check for one or the other.
 */
const borrow = (user: Account, keyIdList: string[], transferId?: string) =>
  ask<{ errorMsg?: string }>(BFF_API.POST_KEY_BORROW, user, { keyIdList, transferId });
const handBack = (user: Account, keyIdList: string[]) => ask(BFF_API.POST_KEY_RETURN, user, { keyIdList });
const audit = (user: Account, keyIdList: string[], pass: boolean) =>
  ask(BFF_API.POST_KEY_AUDIT, user, { keyIdList, audit: pass });

test('the everyday account holds keys, has had some and waits for one return; its store has pages of keys', () => {
  const ofUser = (keyStatus: number) => list(luyuan, { userId: luyuan.id, keyStatus }).data;
  expect(ofUser(borrowed).length).toBeGreaterThan(0);
  // The list of a person's returned keys also holds those that still wait, so the finished ones
  // have to be picked out by status.
  expect(ofUser(returned).filter(({ status }) => status === returned).length).toBeGreaterThan(0);
  const all = world.approvals.ofKind(keyReturns).filter(({ applicant }) => applicant === luyuan);
  expect(all).toHaveLength(1);
  expect(list(luyuan, inStore).totalRecords).toBeGreaterThan(10);
});

test('a key is taken only where the request says it is, and a batch as a whole', () => {
  const [first, second] = idsOf(luyuan, inStore);
  expect(borrow(luyuan, [first])).toEqual({});
  expect(held(luyuan)).toContain(first);
  // The second key is free and stands first in the batch, yet it must not be taken when the other
  // one is refused; the next line checks that it is still in the store.
  expect(borrow(colleague, [second, first]).errorMsg).toMatch(/已被领走/);
  expect(idsOf(luyuan, inStore)).toContain(second);
  expect(() => borrow(luyuan, [first], luyuan.id)).toThrow('不允许借自己名下的钥匙');

  // Naming luyuan as the lender moves the key straight to the colleague, without a return to the
  // store in between.
  expect(borrow(colleague, [first], luyuan.id)).toEqual({});
  expect(held(colleague)).toContain(first);
  expect(held(luyuan)).not.toContain(first);
  expect(() => handBack(luyuan, [first])).toThrow('不在您名下');
});

test.each<[string, (house: House) => void]>([
  ['has left the market', (house) => dropIntoBank(world, house, 5)],
  ['was sold', (house) => Object.assign(house, { status: HOUSE_STATUS.dealt })],
])('nobody takes the key of a house that %s, and who has it still hands it back', (_how, end) => {
  const [key, untouched] = idsOf(luyuan, inStore);
  borrow(luyuan, [key]);
  // A key's id is its house's id with "key-" in front, which is how the house is found here. One
  // key is out and one in the store when their houses leave the market.
  for (const id of [key, untouched]) end(world.houses.get(id.replace('key-', ''))!);
  expect(idsOf(luyuan, inStore)).not.toContain(untouched);
  expect(borrow(colleague, [untouched]).errorMsg).toMatch(/不可领用/);
  expect(idsOf(colleague, { userId: luyuan.id, keyStatus: borrowed, isQR: true })).not.toContain(key);
  // Naming the right holder does not help: the house is checked before the question of who has the
  // key.
  expect(borrow(colleague, [key], luyuan.id).errorMsg).toMatch(/不可领用/);
  expect(held(luyuan)).toContain(key);
  handBack(luyuan, [key]);
  audit(manager, [key], true);
  expect(idsOf(luyuan, inStore)).not.toContain(key);
  // A person's own history is asked for without isQR, so it still shows the key of a house that is
  // off the market.
  expect(idsOf(luyuan, { userId: luyuan.id, keyStatus: returned })).toContain(key);
});

test('a return waits for the store and for whoever filed the voucher; the first of them decides for both', () => {
  // The voucher's holder has to be somebody other than luyuan, since he is the second person who
  // can decide on luyuan's return.
  const key = world.keys
    .ofKind('trade')
    .find(({ id, house }) => idsOf(luyuan, inStore).includes(id) && house.roles.key !== luyuan.id)!;
  const holder = world.accountById(key.house.roles.key!)!;
  const takeAndReturn = () => {
    borrow(luyuan, [key.id]);
    handBack(luyuan, [key.id]);
    const [task] = world.approvals.ofKind(keyReturns).filter(({ about }) => about.key === key);
    expect(canDecide(task, takePost(holder))).toBe(true);
    expect(waitingInStore()).toContain(key.id);
    // Until someone decides, the loan is still open, so nobody else can take the key.
    expect(borrow(colleague, [key.id]).errorMsg).toBeDefined();
    return task;
  };

  const first = takeAndReturn();
  audit(manager, [key.id], true);
  expect(() => world.approvals.decide(first, takePost(holder), { passed: false })).toThrow('已被处理');
  expect(idsOf(luyuan, inStore)).toContain(key.id);

  // The same round with the roles swapped: the holder refuses first, which takes the handover off
  // the loan. The manager's confirmation then finds nothing to decide, and the key counts as
  // borrowed by luyuan again.
  world.approvals.decide(takeAndReturn(), takePost(holder), { passed: false });
  expect(() => audit(manager, [key.id], true)).toThrow('已被处理');
  expect(held(luyuan)).toContain(key.id);
});

test('the store confirms the return of its key once whoever filed the voucher is sealed or works elsewhere', () => {
  const key = world.keys.ofKind('trade').find(({ id }) => idsOf(stranger, inStore).includes(id))!;
  key.house.roles.key = colleague.id;
  // The callback runs after the return is filed and before the deciders are read, which shows that
  // they are worked out from the present state of the accounts and not fixed at filing. The audit
  // at the end brings the key back to the store, so that the next round can borrow it.
  const deciders = (meanwhile = () => {}) => {
    borrow(stranger, [key.id]);
    handBack(stranger, [key.id]);
    meanwhile();
    const [task] = world.approvals.ofKind(keyReturns).filter(({ about }) => about.key === key);
    const people = world.approvals.usersOf(task, task.steps[0]);
    audit(manager, [key.id], true);
    return people;
  };
  const leaders = [world.account('shenguoping'), manager];
  expect(deciders()).toEqual([colleague]);
  expect(deciders(() => seal(world, colleague, manager))).toEqual(leaders);
  // Unsealed first, so that the move to another store is the sole reason for the next result.
  unseal(world, colleague, manager);
  const { posts } = colleague;
  colleague.posts = [postOf({ region: 'sz', roleNum: '040', brandId: '11', storeId: 'store-6' })];
  expect(deciders()).toEqual(leaders);
  // The next tests need the colleague back at his own posts.
  colleague.posts = posts;
});

test('a manager does not confirm the return of a key that he had himself', () => {
  const [key] = idsOf(manager, inStore);
  borrow(manager, [key]);
  handBack(manager, [key]);
  // The list for confirming leaves out the manager's own return, and the audit route refuses it as
  // well, so knowing the key's id does not get round the rule.
  expect(waitingInStore()).not.toContain(key);
  expect(() => audit(manager, [key], true)).toThrow('须由他人确认');
  audit(world.account('shenguoping')!, [key], true);
  expect(idsOf(manager, inStore)).toContain(key);
});

test('keys of others are listed after a scan, returns to who may confirm them', () => {
  const ofLuyuan = { userId: luyuan.id, keyStatus: borrowed };
  expect(() => list(colleague, { ...ofLuyuan, isQR: false })).toThrow('暂无权限');
  expect(list(colleague, { ...ofLuyuan, isQR: true }).totalRecords).toBeGreaterThan(0);
  for (const user of [luyuan, stranger]) {
    expect(() => list(user, { storeId: 'store-1', keyStatus: waiting })).toThrow('暂无权限');
    // Rights are checked key by key, so this needs at least one return that is still waiting in
    // the store.
    expect(() => audit(user, waitingInStore().slice(0, 1), true)).toThrow('暂无权限');
  }
});
