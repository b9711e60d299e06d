/*
 * Gives the world its first records of houses recorded in advance. seedRecordedHouses finds the
 * recorders by login name and calls seedFor for sales and for rentals; that walks the table of
 * examples and adds a record for each row that finds a house. The row's origin decides whether the
 * recording copies a house the recorder maintains, one of the data bank, or a home moved behind a
 * free door.
 */
import { doorAt } from './doors';
import { houseAt } from './houseEntries';
import { DAY, type House, type HouseKind } from './houses';
import type { Account } from './people';
import { MERGE, RESULT, type RecordedHouse, type Recording } from './recordedHouses';
import type { World } from './world';

const HOUR = 3_600_000;

type Origin = 'free' | 'market' | 'bank';
/**
 * Days may be fractions: 0.05 is 72 minutes ago. Of the two bank rows, the one of 16 days is past
 * the seven days allowed for proof, the one of 3 days is still open.
 */
type Example = [origin: Origin, daysAgo: number, state: Partial<RecordedHouse>];

/** Every state and every result. */
const examples: Example[] = [
  ['market', 30, { status: MERGE.done, result: RESULT.void, reason: '业主已确认不再委托，房源无效' }],
  ['bank', 16, { status: MERGE.done, result: RESULT.needsProof }],
  ['market', 9, { status: MERGE.done, result: RESULT.repeated }],
  ['market', 6, { status: MERGE.done, result: RESULT.unique }],
  ['bank', 3, { status: MERGE.done, result: RESULT.needsProof }],
  ['free', 0.05, { status: MERGE.running }],
  ['free', 0.02, {}],
];

/**
 * The fields are named one by one, so that the house's own status, roles and bank entry stay out
 * of the recording.
 */
const recordingOf = (house: House): Recording => {
  const { building, unitId, floor, door, doorId, kind, community, rooms, parlors, bathrooms, kitchens } = house;
  const { area, orientation, price, decoration, ownerName, ownerPhone } = house;
  const home = { kind, community, rooms, parlors, bathrooms, kitchens, area, orientation, price, decoration };
  return { building, unitId, floor, door, doorId, ...home, ownerName, ownerPhone };
};

/** A home like the given one, behind a door that nobody offers. */
function besides(world: World, house: House): Recording {
  const { buildings } = house.community;
  for (const building of buildings) {
    for (let floor = 1; floor <= building.floors; floor += 1) {
      const door = doorAt(building, building.units[0].id, floor, 1);
      // The door is spread last, because it has to replace the one that recordingOf copied.
      if (!houseAt(world, house.kind, door.doorId)) return { ...recordingOf(house), ...door };
    }
  }
  // With a house at every door that was tried, the recording keeps the door of the given house.
  return recordingOf(house);
}

/** What the agents of a few stores have recorded. */
export function seedRecordedHouses(world: World) {
  const loginNames = ['luyuan', 'qinlang'];
  const recorders = loginNames.flatMap((name) => world.account(name) ?? []);
  for (const recorder of recorders) for (const kind of ['trade', 'rent'] as const) seedFor(world, recorder, kind);
}

function seedFor(world: World, recorder: Account, kind: HouseKind) {
  const isNear = ({ community }: House) => community.area.region === recorder.posts[0].region;
  const houses = world.housesOf(kind).filter((house) => isNear(house) && house.roles.maintainer === recorder.id);
  const banked = world.dataBank.filter((house) => house.kind === kind && isNear(house) && house.bank.status !== 2);
  // Spreads the recorders over the bank: digits 1043 give offset 3, so the rows at index 1 and 4
  // take banked[4] and banked[7].
  const offset = Number(recorder.id.replace(/\D/g, '')) % 40;

  examples.forEach(([origin, daysAgo, state], index) => {
    // A list that is too short falls back to the first maintained house; without that one the row
    // is skipped.
    const house = (origin === 'bank' ? banked[offset + index] : houses[index]) ?? houses[0];
    if (!house) return;
    const createdAt = Date.now() - daysAgo * DAY;
    // Rows that are waiting or running get neither mergedAt nor a house, since a run has yet to
    // settle them.
    const isMerged = state.status === MERGE.done;
    world.recordedHouses.add(origin === 'free' ? besides(world, house) : recordingOf(house), recorder, {
      createdAt,
      ...state,
      ...(isMerged && { mergedAt: createdAt + HOUR, house: state.result === RESULT.void ? undefined : house }),
    });
  });
}
