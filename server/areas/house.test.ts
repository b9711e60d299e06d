/*
 * Checks the house lists through the calls a client would make: that following a community moves
 * the matching filter, and that the list needs its right.
 */
import { DEFAULT_API } from '@/core/api';
import { answersOf } from '../answersOf';
import { World } from '../world/world';
import { houseArea } from './house';

const world = new World();
const user = world.account('luyuan')!;
const answer = answersOf(world, houseArea);

const ask = <T>(path: string, body: object, asker = user) => answer<T>(path, { user: asker, body });
const total = (query: object) => ask<{ totalRecords: number }>(DEFAULT_API.PREOWNED_LIST, query).totalRecords;

test('following a community changes what the filter for followed communities finds', () => {
  const { follows, communities } = { follows: world.follows(user.id), communities: [...world.communities.keys()] };
  // Picks a community that is not followed yet and has houses for sale. With 7 found before and 3
  // houses in it, following must give 10 and unfollowing 7 again; a community without houses would
  // prove nothing.
  const estateId = communities.find((id) => !follows.communities.has(id) && total({ estateId: id }) > 0);
  const before = total({ followEstate: true });

  ask(DEFAULT_API.HOUSE_ESTATE_FOLLOW, { estateId, follow: true });
  expect(total({ followEstate: true })).toBe(before + total({ estateId }));
  ask(DEFAULT_API.HOUSE_ESTATE_FOLLOW, { estateId, follow: false });
  expect(total({ followEstate: true })).toBe(before);
});

test('a list is refused without its right', () => {
  const photographer = world.people.find((person) => person.posts[0].role === 'SK')!;
  expect(() => ask(DEFAULT_API.PREOWNED_LIST, {}, photographer)).toThrow('暂无权限');
});
