import { isOfStore, roleIn } from './organization';
import type { Account } from './people';
import { roleOf } from './roles';
import type { Store } from './stores';
import type { World } from './world';

/** Who leads a store looks after its people, the administrator after everybody. */
export const looksAfter = (user: Account, person: Account) =>
  user.role === 'SA' || (['M', 'S'].includes(user.role) && isOfStore(person, user));

/** Who leads any of the stores in which somebody has a post; the administrator needs not hear of everybody. */
export const leadersOf = ({ staff }: World, { posts }: Account) =>
  staff.filter(({ role, storeId }) => ['M', 'S'].includes(role) && posts.some((post) => post.storeId === storeId));

/** The manager of a store, or its owner where there is none. */
export function leaderOfStore({ staff }: World, { id: storeId, region }: Store) {
  const withRole = (role: string) =>
    staff.find((one) => isOfStore(one, { region, storeId }) && roleIn(one, region)?.role === role);
  return withRole('M') ?? withRole('S');
}

/** Whatever post he works in at the moment. */
export const ownsStoreOf = ({ posts }: Account, { storeId }: Pick<Account, 'storeId'>) =>
  posts.some((post) => post.storeId === storeId && roleOf(post.roleNum).role === 'S');

/** Seals his account, or lets him go; nobody does that to himself, or to the owner of his store. */
export const decidesAbout = (user: Account, person: Account) =>
  looksAfter(user, person) && person !== user && !(user.storeId && ownsStoreOf(person, user));
