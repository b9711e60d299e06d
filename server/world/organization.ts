import dayjs from 'dayjs';
import { type Account, departmentOf, type Job, type Post, type User } from './people';
import { regionOf } from './regions';
import { roleOf } from './roles';
import { type Store, storeOf, stores } from './stores';
import type { World } from './world';

/** A part of the network in one city. */
export interface Unit {
  id: string;
  name: string;
  kind: 'city' | 'district' | 'store' | 'group' | 'department';
  units: Unit[];
  /** Those who belong to none of the units below. */
  people: Account[];
}

interface Placed {
  person: Account;
  post: Post;
}

/** Where somebody stands in a city follows from his first post there, whatever role he has at present. */
export const postIn = ({ posts }: Pick<Job, 'posts'>, region: string) => posts.find((one) => one.region === region);

/** By which people of a city know him; who has none there, or where no city is asked about, by his first one at all. */
export const postKnownIn = ({ posts }: Pick<Job, 'posts'>, region?: string) =>
  posts.find((one) => one.region === region) ?? posts[0];

/** Whether he can be asked for such work, whatever he does today. */
export const hasRole = ({ posts }: Pick<Job, 'posts'>, role: string) => posts.some((post) => post.role === role);

/** The store to which his work in a city belongs; none for those of the office. */
export const storeIn = (person: Pick<Job, 'posts'>, region: string) => storeOf(postIn(person, region)?.storeId ?? '');

/** The last one is the present one, or that of somebody who has left. */
export const jobsOf = (person: Account): Job[] => [...person.earlierJobs, person];

/** His job of that time and those before it; who has left is in his last one until he comes back. */
function jobsUntil(person: Account, at: number) {
  const jobs = jobsOf(person);
  const later = person.earlierJobs.findIndex(({ returnedAt }) => at < returnedAt);
  return later < 0 ? jobs : jobs.slice(0, later + 1);
}

/** By which his work in a city counts at a time, also where it bears fruit after he has gone to another city. */
export function postAt(person: Account, region: string, at: number) {
  const job = jobsUntil(person, at).findLast((one) => postIn(one, region));
  return job && postIn(job, region);
}

/**
 * Whether he still works for the store for which he did something in a city then, or does the same work for the office. What
 * he did before stays under his name, and earns him his share, but is in others' hands.
 */
export function hasStayed(person: Account, region: string, since: number) {
  const before = postAt(person, region, since);
  return person.posts.some(
    ({ storeId, roleNum }) => storeId === before?.storeId && (storeId !== '' || roleNum === before.roleNum),
  );
}

export const daysOfJob = ({ joinedOn, leftOn }: Job) => ({
  from: dayjs(joinedOn).valueOf(),
  until: leftOn ? dayjs(leftOn).valueOf() : Number.POSITIVE_INFINITY,
});

/** The store of what somebody did in a city at a time, for records that name him by his id. */
export function storeOfPeople({ people }: World) {
  const known = new Map(people.map((person) => [person.id, person]));
  return (personId: string | undefined, region: string, at: number) => {
    const person = known.get(personId ?? '');
    return (person && postAt(person, region, at)?.storeId) ?? '';
  };
}

/** What somebody is there. */
export function roleIn(person: Account, region: string) {
  const post = postIn(person, region);
  return post && roleOf(post.roleNum);
}

/** Stands in that store of that city. */
export const isOfStore = (person: Account, { region, storeId }: Pick<Post, 'region' | 'storeId'>) =>
  storeId !== '' && postIn(person, region)?.storeId === storeId;

type Group = Pick<Unit, 'id' | 'name'>;

/** The id of the group of those who lead a store. */
export const leadersOfStore = (storeId: string) => `${storeId}-0`;

/** Owner and manager lead all groups of their store. Who came from elsewhere to work there begins in the first one. */
function groupIn({ groupId, groupName }: Pick<Job, 'groupId' | 'groupName'>, { storeId, roleNum }: Post): Group {
  if (['S', 'M'].includes(roleOf(roleNum).role)) return { id: leadersOfStore(storeId), name: '管理组' };
  return groupId.startsWith(`${storeId}-`) ? { id: groupId, name: groupName } : { id: `${storeId}-1`, name: '一组' };
}

/** The group to which his work for a store belongs, whatever he does today. */
export function groupOfStore(person: Account, storeId: string, at = Date.now()) {
  const postFor = ({ posts }: Job) => posts.find((one) => one.storeId === storeId);
  const job = jobsUntil(person, at).findLast(postFor) ?? person;
  return groupIn(job, { ...(postFor(job) ?? job.posts[0]), storeId });
}

/** The group or department of a post; his own department belongs to his first one. */
export function groupOf(person: Account, post: Post): Group {
  if (post.storeId) return groupIn(person, post);
  if (post.roleNum === person.posts[0].roleNum) return { id: person.groupId, name: person.groupName };
  const department = departmentOf(post.roleNum);
  return { id: department, name: department };
}

/** The one in which people of a city know him. */
export const groupNameIn = (person: Account, region?: string) => groupOf(person, postKnownIn(person, region)).name;

/** Works in the same group or department, or in the store that the user leads. */
export function isBeside(user: User, person: Account) {
  const post = postIn(person, user.region);
  const [own, other] = [groupOf(user, user.post).id, post && groupOf(person, post).id];
  return own === leadersOfStore(user.storeId) ? isOfStore(person, user) : own !== '' && own === other;
}

/** The store in which people of a city know somebody, or his department of the office. */
export function workplaceOf(person: Account, region?: string) {
  const post = postKnownIn(person, region);
  return storeOf(post.storeId)?.name ?? groupOf(person, post).name;
}

function leavesOf(kind: Unit['kind'], placed: Placed[], groupOf: (one: Placed) => Group): Unit[] {
  const leaves = new Map<string, Unit>();
  for (const one of placed) {
    const { id, name } = groupOf(one);
    const leaf = leaves.get(id) ?? { id, name, kind, units: [], people: [] };
    leaf.people.push(one.person);
    leaves.set(id, leaf);
  }
  return [...leaves.values()];
}

function unitOf({ id, name }: Store, placed: Placed[]): Unit {
  const inStore = placed.filter(({ post }) => post.storeId === id);
  const groups = leavesOf('group', inStore, ({ person, post }) => groupIn(person, post)).sort((one, other) =>
    one.id.localeCompare(other.id),
  );
  return { id, name, kind: 'store', units: groups, people: [] };
}

/**
 * Districts with their stores and groups, then the departments of the office. Everybody who works in the city stands in
 * one place; newcomers without a department stand at the top.
 */
export function organizationOf({ staff }: World, region: string): Unit {
  const { cityCode, cityName, areas } = regionOf(region);
  const placed = staff.flatMap((person): Placed[] => {
    const post = postIn(person, region);
    return post ? [{ person, post }] : [];
  });
  const districts = areas.map(({ id, name }): Unit => {
    const here = stores.filter((store) => store.region === region && store.districtName === name);
    return { id, name, kind: 'district', units: here.map((store) => unitOf(store, placed)), people: [] };
  });
  const inOffice = placed.filter(({ post }) => !post.storeId);
  const departments = leavesOf(
    'department',
    inOffice.filter(({ person }) => person.groupId),
    ({ person }) => ({ id: person.groupId, name: person.groupName }),
  );
  return {
    id: cityCode,
    name: cityName,
    kind: 'city',
    units: [...districts.filter(({ units }) => units.length), ...departments],
    people: inOffice.filter(({ person }) => !person.groupId).map(({ person }) => person),
  };
}

/** The unit itself, then all below it. */
export const unitsIn = (unit: Unit): Unit[] => [unit, ...unit.units.flatMap(unitsIn)];

export const peopleIn = (unit: Unit) => unitsIn(unit).flatMap(({ people }) => people);
