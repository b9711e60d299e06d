import type { House } from './houses';
import type { Account } from './people';
import type { SurveyOrder } from './surveys';
import type { World } from './world';

const isLeader = ({ role }: Account) => role === 'M' || role === 'S';

/** An agent after his own houses, a leader after those of his store, the office after all. */
export function looksAfter({ roles, community }: House, user: Account, world: World) {
  if (!user.storeId || roles.maintainer === user.id) return true;
  if (!roles.maintainer) return community.storeId === user.storeId;
  return isLeader(user) && world.accountById(roles.maintainer)?.storeId === user.storeId;
}

export function isConcerned({ photographer, booker, house }: SurveyOrder, user: Account, world: World) {
  if (user.role === 'SK') return photographer === user;
  const isBooker = booker === user || (isLeader(user) && booker.storeId === user.storeId);
  return isBooker || looksAfter(house, user, world);
}

/** Photographers shoot, they book nothing. */
export const mayBook = (house: House, user: Account, world: World) =>
  Boolean(user.authenticate.homeModulesfunctionButtonListsurvey) &&
  looksAfter(house, user, world) &&
  world.surveys.isBookable(house);
