/*
 * Describes a unit of the organization for the address book, with its headcount and the contact
 * details of whoever leads it, and finds the district of somebody's store in the same form.
 */
import type { AddressBookUnit } from '@/services/personalCenterService';
import { organizationOf, peopleIn, roleIn, type Unit } from './organization';
import type { Account, User } from './people';
import type { World } from './world';

/** The regional manager leads every region of his city, the manager his store, or its owner where there is none. */
function leaderOf({ staff }: World, unit: Unit, region: string): Account | undefined {
  const withRole = (people: Account[], role: string) => people.find((one) => roleIn(one, region)?.role === role);
  // The search covers the whole staff, not the unit's own people, so all districts asked for with
  // one region get the same leader.
  if (unit.kind === 'district') return withRole(staff, 'CAD');
  if (unit.kind !== 'store') return undefined;
  return withRole(peopleIn(unit), 'M') ?? withRole(peopleIn(unit), 'S');
}

export function unitWithLeader(world: World, unit: Unit, region: string): AddressBookUnit {
  const leader = leaderOf(world, unit, region);
  // Without a leader, as for a unit that is neither district nor store, the fields from `userId`
  // on are undefined.
  return {
    id: unit.id,
    [unit.kind === 'district' ? 'regionName' : 'name']: unit.name,
    userCount: peopleIn(unit).length,
    userId: leader?.id,
    userName: leader?.name,
    roleCode: leader && roleIn(leader, region)?.roleNum,
    onePhotoId: leader?.photoId,
    photoId: leader?.uprightPhotoId,
    publicId: leader?.publicId,
    cellPhone: leader?.phone,
  };
}

/** The region in which somebody's store lies. */
export function regionOfStore(world: World, { region, storeId }: User) {
  // Only a store directly under one of the top units is found; otherwise the result is undefined.
  const district = organizationOf(world, region).units.find(({ units }) => units.some(({ id }) => id === storeId));
  return district && unitWithLeader(world, district, region);
}
