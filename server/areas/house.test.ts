import { DEFAULT_API } from '@/core/api';
import type { AreaTools, Call } from '../area';
import { World } from '../world/world';
import { houseArea } from './house';

const world = new World();
const user = world.account('luyuan')!;
const routes = new Map<string, (call: Call) => unknown>();
const register = (path: string, handler: unknown) => void routes.set(path, handler as (call: Call) => unknown);
houseArea({ get: register, post: register, put: register, world } as AreaTools);

const ask = <T>(path: string, body: object, asker = user) =>
  routes.get(path)!({
    world,
    user: asker,
    body,
    query: {},
    origin: 'http://platform',
    region: 'sz',
  } as unknown as Call) as T;
const total = (query: object) => ask<{ totalRecords: number }>(DEFAULT_API.PREOWNED_LIST, query).totalRecords;

test('following a community changes what the filter for followed communities finds', () => {
  const { follows, communities } = { follows: world.follows(user.id), communities: [...world.communities.keys()] };
  const estateId = communities.find((id) => !follows.communities.has(id) && total({ estateId: id }) > 0);
  const before = total({ followEstate: true });

  ask(DEFAULT_API.HOUSE_ESTATE_FOLLOW, { estateId, follow: true });
  expect(total({ followEstate: true })).toBe(before + total({ estateId }));
  ask(DEFAULT_API.HOUSE_ESTATE_FOLLOW, { estateId, follow: false });
  expect(total({ followEstate: true })).toBe(before);
});

test('a list is refused without its right', () => {
  const photographer = world.people.find((person) => person.role === 'SK')!;
  expect(() => ask(DEFAULT_API.PREOWNED_LIST, {}, photographer)).toThrow('暂无权限');
});
