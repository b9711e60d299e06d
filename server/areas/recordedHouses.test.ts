/*
 * Tests the area of recorded houses through its routes, from adding a record to merging it and
 * proving a claim. Both tests work on one world, and the second adds records and runs merges that
 * stay in it, so the first, which looks at the seed, has to come before it.
 */
import { DEFAULT_API } from '@/core/api';
import type { HousePreInput, HousePreInputForm, MergeSummary } from '@/services/prerecordHouseService';
import { answersOf, photoIn } from '../answersOf';
import { houseAt } from '../world/houseEntries';
import type { Account } from '../world/people';
import { World } from '../world/world';
import { recordedHousesArea } from './recordedHouses';

const world = new World();
const agent = world.account('luyuan')!;
/**
 * Shares the agent's store, so he sees the agent's records but may not change them; the stranger
 * below belongs to another store and sees none of them.
 */
const colleague = world.staff.find((person) => person.posts[0].storeId === agent.posts[0].storeId && person !== agent)!;
const stranger = world.staff.find(
  ({ posts: [{ storeId, role }] }) => role === 'A' && storeId !== agent.posts[0].storeId,
)!;
const answer = answersOf(world, recordedHousesArea);

const ask = <T>(path: string, body: object = {}, user: Account = agent, id = '') =>
  answer<T>(path, { user, body, ids: [id] });
const rows = (user = agent, query: object = {}) =>
  ask<{ data: HousePreInput[] }>(DEFAULT_API.GET_HOUSEPREINPUT_LIST, { type: 1, size: 100, ...query }, user).data;
const detail = (id: string) => ask<HousePreInput>(DEFAULT_API.GET_HOUSEPREINPUT_DETAIL, {}, agent, id);
/**
 * Begins and ends a run at once, so its results are there as soon as this returns.
 */
const merge = () => {
  world.recordedHouses.beginMerge();
  world.recordedHouses.endMerge();
};

/** A record of the door of that house. */
function add(houseId: string, doorId: string): HousePreInput {
  const form: HousePreInputForm = {
    delegateType: 1,
    houseId,
    houseName: '',
    blockId: '',
    blockName: '',
    unitId: '',
    unitName: '',
    floorName: '',
    doorId,
    doorName: '',
    ownerName: '沈先生',
    ownerMobile: '13912345678',
    ownerWechat: '',
    ownerTel: '0512-65551234',
    houseRoomcount: '3',
    houseHallcount: '2',
    houseBathroomcount: '1',
    hosueKitchenroomcount: '0',
    houseArea: '100',
    houseFace: '0,1',
    housePrice: '300',
  };
  ask(DEFAULT_API.POST_HOUSEPREINPUT_ADD, form);
  // The route that adds returns nothing, so this counts on the list to put the newest record
  // first.
  return rows()[0];
}

test('the seed shows every state and result, to the recorder’s store alone', () => {
  expect(new Set(rows().map(({ status }) => status))).toEqual(new Set([0, 1, 2]));
  expect(new Set(rows().map(({ mergeResult }) => mergeResult))).toEqual(new Set([undefined, 1, 2, 3, 4]));
  expect(rows(colleague)).toHaveLength(rows().length);
  expect(rows(stranger).some(({ createId }) => createId === agent.id)).toBe(false);
  expect(rows(agent, { status: 0 }).every(({ status }) => status === 0)).toBe(true);
});

test('a run merges what waits; evidence brings a house of the data bank back onto the market', () => {
  const banked = world.dataBank.find(({ kind, bank }) => kind === 'trade' && bank.status === 1)!;
  const offered = world.housesOf('trade').find(({ status }) => status === 0)!;
  const { buildings, id: communityId } = offered.community;
  // Floors count from 0 here and from 1 in a door's id: the first entry ends in "-101", the second
  // in "-201".
  const free = Array.from({ length: buildings[0].floors }, (_, floor) => `${buildings[0].units[0].id}-${floor + 1}01`);
  // One door without a house, one with a house on offer and one with a house in the data bank, in
  // the order of the results 1, 2 and 3 expected below.
  const records = [
    add(communityId, free.find((door) => !houseAt(world, 'trade', door))!),
    add(communityId, offered.doorId),
    add(banked.community.id, banked.doorId),
  ];
  expect(records[0]).toMatchObject({ ownerTelFirst: '0512', ownerTelAfter: '65551234', houseFace: '0,1' });
  // Adds a fresh record of the agent on each call and deletes it as the given user. The
  // colleague's refused call therefore leaves one more record waiting for the merge.
  const change = (user: Account) =>
    ask(DEFAULT_API.GET_HOUSEPREINPUT_DELETE, {}, user, add(communityId, offered.doorId).id);
  expect(() => change(colleague)).toThrow('仅录入人可操作');
  change(agent);

  merge();
  expect(records.map(({ id }) => detail(id).mergeResult)).toEqual([1, 2, 3]);
  // A Map keeps the order of insertion, so the last house is the one the merge has just made.
  expect([...world.houses.values()].at(-1)).toMatchObject({ price: 300, roles: { maintainer: agent.id } });
  expect(ask<MergeSummary>(DEFAULT_API.GET_HOUSEPREINPUT_COUNT)).toMatchObject({ isShow: true, mergeStatus: 0 });
  expect(() => ask(DEFAULT_API.GET_HOUSEPREINPUT_DELETE, {}, agent, records[0].id)).toThrow('无法修改');

  const evidence = { housePreInputId: records[2].id, housePreProofImgs: `${photoIn(world)},${photoIn(world)}` };
  expect(() => ask(DEFAULT_API.POST_HOUSEPREINPUT_UPLOADPROOF, evidence, colleague)).toThrow('仅录入人可操作');
  ask(DEFAULT_API.POST_HOUSEPREINPUT_UPLOADPROOF, evidence);
  // The second run judges the record again now that it has pictures, and its result goes from 3 to
  // 1.
  merge();
  expect(detail(records[2].id).mergeResult).toBe(1);
  expect(banked).toMatchObject({ bank: undefined, status: 0, price: 300, proofEndsAt: expect.any(Number) });
});
