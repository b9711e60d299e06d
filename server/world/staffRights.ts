import { isOfStore, postKnownIn, roleIn } from './organization';
import type { Account, Post, User } from './people';
import { type Store, storeOf } from './stores';
import type { World } from './world';

/** Who leads a store looks after its people, the administrator after everybody. */
export const looksAfter = (user: User, person: Account) =>
  user.role === 'SA' || (['M', 'S'].includes(user.role) && isOfStore(person, user));

const leads = (person: Account, post: Pick<Post, 'region' | 'storeId'>) =>
  isOfStore(person, post) && ['M', 'S'].includes(roleIn(person, post.region)?.role ?? '');

/** Who leads any of the stores in which somebody has a post; the administrator needs not hear of everybody. */
export const leadersOf = ({ staff }: World, { posts }: Account) =>
  staff.filter((one) => posts.some((post) => leads(one, post)));

/** The first of somebody's stores that this one leads. */
export const storeLedBy = (leader: Account, { posts }: Account) =>
  storeOf(posts.find((post) => leads(leader, post))?.storeId ?? '');

/** The manager of a store, or its owner where there is none. */
export function leaderOfStore({ staff }: World, { id: storeId, region }: Store) {
  const withRole = (role: string) =>
    staff.find((one) => isOfStore(one, { region, storeId }) && roleIn(one, region)?.role === role);
  return withRole('M') ?? withRole('S');
}

/** Whatever post he works in at the moment. */
export const ownsStoreOf = ({ posts }: Account, { storeId }: Pick<Post, 'storeId'>) =>
  posts.some((post) => post.storeId === storeId && post.role === 'S');

/**
 * Seals his account, opens it again, or lets him go. That ends his work in all of his posts, so it is for who leads the store
 * of the first one; nobody does it to himself, or to the owner of his store.
 */
export const decidesAbout = (user: User, person: Account) =>
  person !== user &&
  (user.role === 'SA' ||
    (looksAfter(user, person) && postKnownIn(person).storeId === user.storeId && !ownsStoreOf(person, user)));
