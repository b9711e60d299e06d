/*
 * Checks how people are placed in the organization of a city: each once, by the first post there,
 * whatever post is taken at present. The tests share one world and change it as they go, so a post
 * taken or an account sealed in one remains so in those after it.
 */
import { groupOf, organizationOf, peopleIn, unitsIn } from './organization';
import { takePost } from './people';
import { unitWithLeader } from './unitLeaders';
import { World } from './world';

const world = new World();
const person = (name: string) => world.account(name)!;
const groupsWith = (name: string) =>
  unitsIn(organizationOf(world, 'sz'))
    .filter(({ people }) => people.includes(person(name)))
    .map((unit) => unit.id);

test('everybody who works in the city stands in one place', () => {
  const everybody = peopleIn(organizationOf(world, 'sz'));
  expect(new Set(everybody).size).toBe(everybody.length);
  // Together with the check for duplicates, this shows that nobody is left out either.
  expect(everybody).toHaveLength(world.staff.filter(({ posts }) => posts.some(({ region }) => region === 'sz')).length);
  expect(organizationOf(world, 'sz').people.length).toBeGreaterThan(0);
});

test('who leads a store stands first in it, and another role moves nobody', () => {
  const store = unitsIn(organizationOf(world, 'sz')).find(({ id }) => id === 'store-1')!;
  expect(store.units.map(({ name }) => name)).toEqual(['管理组', '一组', '二组']);
  // The leaders' group comes first because its id ends in -0 and groups are sorted by id.
  expect(store.units[0].people.map(({ name }) => name)).toEqual(['沈国平', '周敏']);

  const before = groupsWith('luyuan');
  takePost(person('luyuan'), person('luyuan').posts[1]);
  expect(groupsWith('luyuan')).toEqual(before);
  // One person may stand in several cities; being in one place holds within a city only.
  expect(peopleIn(organizationOf(world, 'wx'))).toContain(person('luyuan'));
});

test('each post of somebody has its group', () => {
  const luyuan = person('luyuan');
  const groups = luyuan.posts.map((post) => groupOf(luyuan, post).name);
  expect(groups).toEqual(['一组', '直播运营部', '管理组', '一组']);
});

test('a manager leads her store while she works in another post', () => {
  const zhoumin = person('zhoumin');
  takePost(zhoumin, zhoumin.posts[1]);
  const store = unitsIn(organizationOf(world, 'sz')).find(({ id }) => id === 'store-1')!;
  expect(unitWithLeader(world, store, 'sz')).toMatchObject({ userId: zhoumin.id, roleCode: '020' });
});

test.each(['sz', 'wx'])('every region and store of %s has somebody to call', (region) => {
  const led = unitsIn(organizationOf(world, region)).filter(({ kind }) => kind === 'district' || kind === 'store');
  // Comparing lists instead of counts makes a failure show the units without a number.
  expect(led.filter((unit) => !unitWithLeader(world, unit, region).cellPhone)).toEqual([]);
});

test('a sealed account stands nowhere', () => {
  // `organizationOf` does not look at this flag itself but relies on `world.staff` for who is
  // placed.
  person('xujianing').isSealed = true;
  expect(groupsWith('xujianing')).toEqual([]);
});
