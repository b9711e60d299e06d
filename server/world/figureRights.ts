import type { Account } from './people';
import { type Store, storeOf, stores } from './stores';
import type { World } from './world';

/** Who leads a store sees its figures, the office those of every store in the city; agents see none but their own. */
export function storesSeenBy(user: Account, region: string): Store[] {
  if (['M', 'S'].includes(user.role)) return [storeOf(user.storeId)].filter((store) => store !== undefined);
  return user.authenticate.homeModulesstatement ? stores.filter((store) => store.region === region) : [];
}

/** Everybody whose figures the user may see in a city, those who have left included. */
export function peopleSeenBy({ people }: World, user: Account, region: string): Account[] {
  const seen = new Set(storesSeenBy(user, region).map(({ id }) => id));
  return seen.size ? people.filter(({ storeId }) => seen.has(storeId)) : [user];
}
