import type { House } from './houses';
import type { Account } from './people';
import type { World } from './world';

export const isMaintainer = ({ roles }: House, user: Account) => roles.maintainer === user.id;

const isInCharge = (house: House, user: Account) =>
  isMaintainer(house, user) || house.roles.discoverer === user.id || user.role === 'SA';

export const PROTECTED = '该房源已申请保护，房源信息请联系维护人';

/** Address, floor and owner. */
export const maySeeProtected = (house: House, user: Account) => !house.isProtected || isInCharge(house, user);

/** Colleagues of other stores go through the maintainer. */
export function mayReachOwner(house: House, user: Account, world: World) {
  const maintainer = world.accountById(house.roles.maintainer ?? '');
  const isNear = !maintainer || maintainer.storeId === user.storeId;
  return maySeeProtected(house, user) && (isNear || isInCharge(house, user));
}
