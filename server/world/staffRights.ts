import { isOfStore } from './organization';
import type { Account } from './people';
import { roleOf } from './roles';

/** Who leads a store looks after its people, the administrator after everybody. */
export const looksAfter = (user: Account, person: Account) =>
  user.role === 'SA' || (['M', 'S'].includes(user.role) && isOfStore(person, user));

const ownsStoreOf = ({ posts }: Account, { storeId }: Account) =>
  posts.some((post) => post.storeId === storeId && roleOf(post.roleNum).role === 'S');

/** Seals his account, or lets him go; nobody does that to himself, or to the owner of his store. */
export const decidesAbout = (user: Account, person: Account) =>
  looksAfter(user, person) && person !== user && !(user.storeId && ownsStoreOf(person, user));
