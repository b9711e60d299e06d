import type { Work } from './figures';
import { storeIn } from './organization';
import type { Account, User } from './people';
import { type Store, storeOf, stores } from './stores';
import type { World } from './world';

const levels = [
  { queryType: 2, tabName: '经纪人' },
  { queryType: 3, tabName: '店组' },
  { queryType: 4, tabName: '门店' },
];

/** Who sees what the whole network earns. */
export const leadsNetwork = ({ role }: User) => ['CAD', 'XF', 'TZZJ', 'SJL', 'D', 'SA'].includes(role);

const leadsStore = ({ role }: User) => ['M', 'S'].includes(role);

/** By what somebody may see figures: who leads a store its agents and groups, the office the stores too. */
export function reportLevelsOf(user: User) {
  if (leadsStore(user)) return levels.slice(0, 2);
  return user.authenticate.homeModulesstatement ? levels : levels.slice(0, 1);
}

/** Who leads a store sees its figures, the office those of every store in the city; agents see none but their own. */
export function storesSeenBy(user: User, region: string): Store[] {
  if (leadsStore(user)) return [storeOf(user.storeId)].filter((store) => store !== undefined);
  return user.authenticate.homeModulesstatement ? stores.filter((store) => store.region === region) : [];
}

/** What a board calls the part of the city that a store's figures belong to; who sees one store alone has no district. */
export const partNameOf = (user: User, { name, districtName }: Store) => (leadsStore(user) ? name : districtName);

/** Everybody who belongs to the stores that the user may see in a city, those who have left included. */
export function peopleSeenBy({ people }: World, user: User, region: string): Account[] {
  const seen = storesSeenBy(user, region);
  return seen.length ? people.filter((person) => seen.some((store) => store === storeIn(person, region))) : [user];
}

type PlacedWork = Pick<Work, 'person' | 'storeId' | 'region'>;

/** His own work in a city; what he has done in another one counts while he works there. */
export const ownWorkIn = (user: User, region: string) => (work: PlacedWork) =>
  work.person === user && work.region === region;

/** Whether the user may see the figures of some work: all that was done for his stores, or else his own. */
export function worksSeenBy(user: User, region: string) {
  const seen = new Set(storesSeenBy(user, region).map(({ id }) => id));
  return seen.size ? ({ storeId }: PlacedWork) => seen.has(storeId) : ownWorkIn(user, region);
}
