import { isMaintainer, storeOfHouse } from './houseRights';
import type { House } from './houses';
import type { User } from './people';
import type { SurveyOrder } from './surveys';
import type { World } from './world';

const isLeader = ({ role }: User) => role === 'M' || role === 'S';

const worksWithSurveys = ({ authenticate }: User) =>
  Boolean(authenticate.homeModulesfunctionButtonListsurvey || authenticate.tabbersurvey);

/**
 * An agent after his own houses, a leader after those of his store or region, the office after all. Photographers have to do
 * with what they shoot, and no more.
 */
export function looksAfter(house: House, user: User) {
  if (user.role === 'SK') return false;
  if (isMaintainer(house, user)) return true;
  const { roles, community } = house;
  if (user.role === 'CAD' && user.region !== community.area.region) return false;
  if (!user.storeId) return worksWithSurveys(user);
  return storeOfHouse(house) === user.storeId && (!roles.maintainer || isLeader(user));
}

/** Whoever has booked a survey has no more to do with it than others once he has lost the house. */
export const isConcerned = ({ photographer, house }: SurveyOrder, user: User) =>
  user.role === 'SK' ? photographer === user : looksAfter(house, user);

/** Photographers and the people of a store work in one city at a time; the office goes on seeing all of them. */
export const isWhereHeWorks = ({ house }: SurveyOrder, { role, storeId, region }: User) =>
  (role !== 'SK' && !storeId) || house.community.area.region === region;

/** Photographers shoot, they book nothing. */
export const mayBook = (house: House, user: User, world: World) =>
  Boolean(user.authenticate.homeModulesfunctionButtonListsurvey) &&
  looksAfter(house, user) &&
  world.surveys.isBookable(house);
