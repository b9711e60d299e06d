import { type Building, type Community, doorNumber } from './communities';
import type { House, HouseKind } from './houses';

/** Where a home is, down to its door. */
export interface Door {
  building: Building;
  unitId: string;
  floor: number;
  /** The number painted on it. */
  door: string;
  doorId: string;
}

export const doorAt = (building: Building, unitId: string, floor: number, place: number): Door => {
  const door = doorNumber(floor, place);
  return { building, unitId, floor, door, doorId: `${unitId}-${door}` };
};

/** All doors, those of the given building first. */
function* doorsFrom(first: Building, { buildings }: Community) {
  for (const building of [first, ...buildings]) {
    for (const { id } of building.units) {
      for (let floor = 1; floor <= building.floors; floor += 1) {
        for (let place = 1; place <= building.doors; place += 1) yield doorAt(building, id, floor, place);
      }
    }
  }
}

/** What is behind each door: one house for sale and one for rent, those just sold and let among them. */
export class Doors {
  private readonly houses = new Map<string, House>();
  private readonly taken = { trade: new Set<string>(), rent: new Set<string>() };

  add(house: House) {
    this.taken[house.kind].add(house.doorId);
    this.houses.set(house.doorId, house);
  }

  /** The house there, of either kind. */
  known({ doorId }: Door) {
    return this.houses.get(doorId);
  }

  /** The door itself, or another of the community where such a house can be offered. */
  free(kind: HouseKind, community: Community, door: Door): Door {
    const taken = this.taken[kind];
    if (!taken.has(door.doorId)) return door;
    for (const other of doorsFrom(door.building, community)) if (!taken.has(other.doorId)) return other;
    throw new Error(`every door of ${community.name} is taken`);
  }
}
