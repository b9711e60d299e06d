// Where houses stand: `houseAt` tells which one is behind a door, `enterHouse` adds one. `changePrice` leaves its trace, and
// `keyInformationOf` is what must be known to sell or let it.

import type { Community } from './communities';
import { hasOpenDeal } from './contracts';
import { type Door, doorAt } from './doors';
import { HOUSE_STATUS, HOUSE_TAG, type House, type HouseKind, houseCode, PROVEN_WITHIN } from './houses';
import type { Account } from './people';
import type { World } from './world';

const NEAR = 800;
const FIRST_NUMBER = 900_000;

/** A door of the community by its id, if there is such a door. */
export function doorNamed({ buildings }: Community, doorId: string): Door | undefined {
  for (const building of buildings) {
    const unit = building.units.find(({ id }) => doorId.startsWith(`${id}-`));
    if (!unit) continue;
    const number = doorId.slice(unit.id.length + 1);
    const [floor, place] = [Number(number.slice(0, -2)), Number(number.slice(-2))];
    const exists = floor >= 1 && floor <= building.floors && place >= 1 && place <= building.doors;
    if (exists) return doorAt(building, unit.id, floor, place);
  }
}

/** A house that is sold or let leaves its door once the deal is done with: until then nobody else can sell the home. */
const housesAt = (world: World, kind: HouseKind, doorId: string) =>
  [...world.houses.values()].filter(
    (house) =>
      house.kind === kind &&
      house.doorId === doorId &&
      (house.status !== HOUSE_STATUS.dealt || hasOpenDeal(world, house)),
  );

/** The house that takes the door; one of the data bank only where no other does. */
export function houseAt(world: World, kind: HouseKind, doorId: string) {
  const found = housesAt(world, kind, doorId);
  return found.find(({ bank }) => !bank) ?? found[0];
}

type Entered = 'kind' | 'community' | 'rooms' | 'parlors' | 'bathrooms' | 'kitchens' | 'area' | 'orientation' | 'price';
type Facts = Pick<House, Entered | 'ownerName' | 'ownerPhone' | 'storeId'> & Partial<House>;

/** A new house on the market, looked after by whoever entered it. */
export function enterHouse(world: World, door: Door, facts: Facts, by: Account): House {
  const { kind, community } = facts;
  const number = FIRST_NUMBER + world.houses.size;
  const isNearMetro = (community.stations[0]?.distance ?? Number.POSITIVE_INFINITY) < NEAR;
  const house: House = {
    id: String(number),
    code: houseCode(kind, community, number),
    ...door,
    usage: community.style === 'office' ? 5 : 1,
    status: HOUSE_STATUS.onMarket,
    tags: [HOUSE_TAG.fresh, ...(isNearMetro ? [HOUSE_TAG.metro] : [])],
    appeal: 12,
    core: '',
    createdAt: Date.now(),
    proofEndsAt: Date.now() + PROVEN_WITHIN,
    roles: { discoverer: by.id, maintainer: by.id },
    keyInformation: {},
    isProtected: false,
    shownOutside: false,
    union: false,
    pictureIds: [],
    films: [],
    ...facts,
  };
  world.houses.set(house.id, house);
  return house;
}
