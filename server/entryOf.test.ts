/*
 * Asks tables for words they do not own: first a bare table, then those behind the requests for
 * approvals, for the map and for the list of houses, where an inherited name must count as
 * unknown.
 */
import { DEFAULT_API } from '@/core/api';
import { answersOf } from './answersOf';
import { approvalArea } from './areas/approval';
import { houseArea } from './areas/house';
import { entryOf } from './entryOf';
import { World } from './world/world';

test('a table is read by its own words alone', () => {
  const table = { 1: 'one' };
  expect(entryOf(table, '1')).toBe('one');
  expect(entryOf(table, 1)).toBe('one');
  // `undefined` and `null` are looked up as the words "undefined" and "null", which the table does
  // not own either.
  for (const word of ['constructor', '__proto__', 'toString', undefined, null]) {
    expect(entryOf(table, word)).toBeUndefined();
  }
});

test('words of a request that are names in JavaScript open nothing', () => {
  const world = new World();
  const answer = answersOf(world, approvalArea, houseArea);
  const user = world.account('luyuan');
  const word = 'constructor';
  expect(() => answer(DEFAULT_API.POST_APPROVAL_CENTER_LIST, { user, body: { taskStatus: word } })).toThrow('不存在');
  expect(() => answer(DEFAULT_API.MAP_HOUSE, { user, ids: [word], body: {} })).toThrow('不存在');
  const houses = (type: string) =>
    answer<{ data: { id: string }[] }>(DEFAULT_API.PREOWNED_LIST, { user, body: { orderBy: { type } } }).data;
  // Comparing the ids in order shows that the unknown word sorts just as an empty one does.
  expect(houses(word).map(({ id }) => id)).toEqual(houses('').map(({ id }) => id));
});
