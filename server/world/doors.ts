import { type Building, type Community, doorNumber } from './communities';
import { HOUSE_STATUS, type House, type HouseKind } from './houses';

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

const upTo = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

const doorsOf = ({ buildings }: Community) =>
  buildings.flatMap((building) =>
    building.units.flatMap(({ id }) =>
      upTo(building.floors).flatMap((floor) => upTo(building.doors).map((place) => doorAt(building, id, floor, place))),
    ),
  );

/** What is offered behind each door: one house for sale and one for rent, those sold and let aside. */
export class Doors {
  private readonly houses = new Map<string, House>();
  private readonly offered = { trade: new Set<string>(), rent: new Set<string>() };

  add(house: House) {
    const isOffered = house.status !== HOUSE_STATUS.dealt;
    if (isOffered) this.offered[house.kind].add(house.doorId);
    if (isOffered || !this.houses.has(house.doorId)) this.houses.set(house.doorId, house);
  }

  /** A house that is offered there, or was before. */
  known({ doorId }: Door) {
    return this.houses.get(doorId);
  }

  /** The door itself, or the next one of the community where such a house can be offered. */
  free(kind: HouseKind, community: Community, door: Door) {
    const taken = this.offered[kind];
    if (!taken.has(door.doorId)) return door;
    const doors = doorsOf(community);
    const place = doors.findIndex(({ doorId }) => doorId === door.doorId);
    const free = [...doors.slice(place), ...doors.slice(0, place)].find((other) => !taken.has(other.doorId));
    if (!free) throw new Error(`every door of ${community.name} is taken`);
    return free;
  }
}
