/*
 * Draws up the chart of a building, door by door, for one brand and one user. salesControlOf
 * gathers the brand's offers that the user may see and the community's deals, groups both by door
 * and lets doorOf choose what a door shows. The totals are counted from those same doors, so they
 * agree with the chart; the deals are needed for counting and are left out of the answer.
 */
import { type Building, type Community, doorNumber } from './communities';
import { ON_HOLD } from './dataBank';
import { type Deal, dealsOf } from './deals';
import { maySeeProtected } from './houseRights';
import { HOUSE_STATUS, type House } from './houses';
import type { User } from './people';
import { storeOf } from './stores';
import type { World } from './world';

interface Door {
  /** As of its house; empty when nothing is known of it. */
  status: number | null;
  /** 0 for sale, 1 to let, 2 both. */
  type: number | null;
  /**
   * The number within the unit; the door's id has the unit's id in front.
   */
  doorPlate: string;
  deal?: Deal;
}

function doorOf(doorPlate: string, houses: House[] = [], deal?: Deal): Door {
  const listed = houses.filter(({ bank }) => !bank);
  // One that is on hold for sale may be to let, or have been let since.
  const onHold = houses.filter(({ bank }) => bank && bank.droppedAt > (deal?.at ?? 0));
  // A single listed house hides all that are on hold: to let on the market and on hold for sale
  // gives type 1, not 2.
  const offers = listed.length ? listed : onHold;
  const forSale = offers.find(({ kind }) => kind === 'trade');
  const toLet = offers.find(({ kind }) => kind === 'rent');
  // With both on offer the sale lends its status, so the door is counted once, under that status.
  const offer = forSale ?? toLet;
  if (offer) return { status: offer.status, type: forSale && toLet ? 2 : forSale ? 0 : 1, doorPlate };
  // The deal is attached in this case alone, so a door with an offer never counts as sold or let.
  if (deal) return { status: HOUSE_STATUS.dealt, type: deal.kind === 'trade' ? 0 : 1, doorPlate, deal };
  return { status: null, type: null, doorPlate };
}

/**
 * Records of a door keep the order in which they came, which the choice of the latest deal relies
 * on.
 */
const byDoor = <T extends { doorId: string }>(records: T[]) => {
  const doors = new Map<string, T[]>();
  for (const record of records) doors.set(record.doorId, [...(doors.get(record.doorId) ?? []), record]);
  return doors;
};

/** Every door of a building: what a brand offers there or has on hold, or else what was sold or let last. */
export function salesControlOf(world: World, community: Community, building: Building, brandId: string, user: User) {
  const offers = [...world.houses.values()].filter(
    (house) =>
      house.building.id === building.id &&
      (!house.bank || house.bank.status === ON_HOLD) &&
      house.status !== HOUSE_STATUS.dealt &&
      storeOf(house.storeId ?? '')?.brandId === brandId &&
      maySeeProtected(house, user),
  );
  const deals = [...dealsOf(world, community), ...dealsOf(world, community, 'rent')];
  const offersAt = byDoor(offers);
  // Sales and rentals are sorted together, newest first, so the first entry of a door is its last
  // deal of either kind.
  const dealsAt = byDoor(deals.sort((one, other) => other.at - one.at));

  const units = building.units.map(({ id, unit }) => ({
    unitId: id,
    unit,
    floorList: Array.from({ length: building.floors }, (_, index) => {
      // Floors run from the top down: of six, index 0 is floor 6 and index 5 is floor 1.
      const floor = building.floors - index;
      const houseList = Array.from({ length: building.doors }, (_door, place) => {
        const number = doorNumber(floor, place + 1);
        // Must be put together just as the doorId of houses and deals is, or the door would look
        // empty.
        const doorId = `${id}-${number}`;
        return doorOf(number, offersAt.get(doorId), dealsAt.get(doorId)?.[0]);
      });
      return { floor, houseList };
    }),
  }));

  const doors = units.flatMap(({ floorList }) => floorList.flatMap(({ houseList }) => houseList));
  const inState = (status: number) => doors.filter((door) => door.status === status).length;
  // The comparison of brands is itself compared with isOwn, so one function counts the brand's own
  // deals and those of others.
  const closed = (kind: Deal['kind'], isOwn: boolean) =>
    doors.filter(({ deal }) => deal?.kind === kind && (deal.brandId === brandId) === isOwn).length;
  // blockNum counts the buildings of the whole community; the other figures concern this building.
  return {
    blockNum: community.buildings.length,
    validNum: inState(HOUSE_STATUS.onMarket),
    signNum: inState(HOUSE_STATUS.signing),
    suspendNum: inState(HOUSE_STATUS.suspended),
    ownTradeNum: closed('trade', true),
    otherTradeNum: closed('trade', false),
    ownRentNum: closed('rent', true),
    otherRentNum: closed('rent', false),
    unitVOList: units.map(({ floorList, ...unit }) => ({
      ...unit,
      floorList: floorList.map(({ floor, houseList }) => ({
        floor,
        houseList: houseList.map(({ status, type, doorPlate }) => ({ status, type, doorPlate })),
      })),
    })),
  };
}
