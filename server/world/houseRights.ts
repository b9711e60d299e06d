import { fail } from '../area';
import type { Holders } from './approvals';
import { type House, isOnMarket } from './houses';
import { hasStayed } from './organization';
import type { Account, User } from './people';

/** One that is sold keeps the name of somebody who has left: it says nothing to him in his next store. */
export const isMaintainer = ({ roles, storeId }: House, { id, posts }: Account) =>
  roles.maintainer === id && posts.some((post) => post.storeId === storeId);

/** Has entered it, and still works for the store for which he did. */
export const hasFound = ({ roles, community, createdAt }: House, user: Account) =>
  roles.discoverer === user.id && hasStayed(user, community.area.region, createdAt);

/** Wherever he works today. */
const isInCharge = (house: House, user: User) => isMaintainer(house, user) || user.role === 'SA';

const isInCityOf = ({ community }: House, { region }: User) => community.area.region === region;

/** A card in a chat opens houses of every city: whoever works in several learns that he has to change. */
export const cityRefusalOf = (house: House, user: User) =>
  isInCityOf(house, user) ? undefined : '该房源不在当前城市，请切换角色后操作';

export function needCityOf(house: House, user: User) {
  const refusal = cityRefusalOf(house, user);
  if (refusal) fail(refusal);
}

export const PROTECTED = '该房源已申请保护，房源信息请联系维护人';

/** Address, floor and owner. */
export const maySeeProtected = (house: House, user: User) =>
  !house.isProtected || hasFound(house, user) || isInCharge(house, user);

const listRights = { trade: 'houseModulespreownedHouse', rent: 'houseModulesrentHouse' } as const;

/** Colleagues of other stores go through the maintainer; where there is none, they may while the house is on offer. */
export function mayReachOwner(house: House, user: User) {
  if (isInCharge(house, user)) return true;
  const isOpen = !house.roles.maintainer && isOnMarket(house) && Boolean(user.authenticate[listRights[house.kind]]);
  const isNear = isOpen || storeOfHouse(house) === user.storeId;
  return isInCityOf(house, user) && maySeeProtected(house, user) && (isNear || hasFound(house, user));
}

/** Houses are taken over by people of a store, as they do it in the data bank. */
export const mayTakeHouses = ({ authenticate }: User) =>
  Boolean(authenticate.homeModulesfunctionButtonListinformationDisk);

/** Nobody looks after it, and the user may from now on; who may not read a protected house has to ask for it first. */
export const isFreeFor = (house: House, user: User) =>
  isOnMarket(house) && !house.roles.maintainer && mayTakeHouses(user) && maySeeProtected(house, user);

/** The store that looks after a house, or after its community. */
export const storeOfHouse = ({ storeId, community }: House) => storeId ?? community.storeId;

/** Whatever store he works for today. */
export const worksForItsStore = (house: House, { posts }: Pick<Account, 'posts'>) =>
  posts.some(({ storeId }) => storeId === storeOfHouse(house));

/** For which of his stores somebody asks about a house or its key: theirs, where he has a post there. */
export const storeAskedFor = (own: string | undefined, { posts }: Pick<Account, 'posts'>, storeId: string) =>
  posts.some((post) => post.storeId === own) ? String(own) : storeId;

/** What somebody wants of a house with which none of his stores has to do is not for his own leaders to decide. */
export const decidersAbout = (house: House, applicant: Pick<Account, 'posts'>): Holders =>
  worksForItsStore(house, applicant)
    ? { roles: ['M', 'S'], at: 'store' }
    : { roles: ['CAD'], at: 'office', region: house.community.area.region };
