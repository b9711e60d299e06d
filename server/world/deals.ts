import type { Community } from './communities';
import { timeOfStep } from './contracts';
import { type Door, doorAt } from './doors';
import { DAY, HOUSE_STATUS, type House, type HouseKind } from './houses';
import { seeded } from './random';
import { brands, storeOf } from './stores';
import type { World } from './world';

/** A home of a community that was sold or let. */
export interface Deal extends Door {
  id: string;
  kind: HouseKind;
  rooms: number;
  parlors: number;
  area: number;
  orientation: number[];
  /** In 万, or what it was let for in 元 a month. */
  price: number;
  at: number;
  daysOnMarket: number;
  /** Whose deal it was; none where it was made outside the network. */
  brandId?: string;
  pictureId?: string;
}

const YEAR = 365;
const OF_NETWORK = 0.6;

const brandOf = ({ storeId }: Community) => storeOf(storeId)?.brandId ?? brands[0].id;

/** What was sold or let before the houses that the lists still hold, never behind a door of theirs. */
function earlierDeals(community: Community, kind: HouseKind, today: number, takenDoors: Set<string>): Deal[] {
  const { id, buildings, tradeAveragePrice, rentAveragePrice } = community;
  const random = seeded(Number(id) * 2 + (kind === 'trade' ? 11 : 12));
  const doors = new Set(takenDoors);
  const deals = Array.from({ length: random.int(36, 60) }, (_, index) => {
    const building = random.pick(buildings);
    const door = doorAt(
      building,
      random.pick(building.units).id,
      random.int(1, building.floors),
      random.int(1, building.doors),
    );
    const rooms = random.int(1, 4);
    const area = rooms * 32 + random.int(0, 180) / 10;
    const age = random.int(2, YEAR);
    const worth = tradeAveragePrice * area * (0.94 + random.next() * 0.12) * (1 + (age / YEAR) * 0.05);
    return {
      ...door,
      id: `deal-${id}-${kind}-${index + 1}`,
      kind,
      rooms,
      parlors: rooms > 1 ? 2 : 1,
      area,
      orientation: random.pick([[1], [1, 3], [4]]),
      price:
        kind === 'trade' ? Math.round(worth / 10_000) : Math.round((rentAveragePrice * (0.5 + rooms / 5)) / 50) * 50,
      at: today - age * DAY,
      daysOnMarket: random.int(12, 140),
      brandId: random.chance(OF_NETWORK)
        ? random.pick([brandOf(community), ...brands.map((brand) => brand.id)])
        : undefined,
      pictureId: random.chance(0.8) ? `room-${id}${index}-0` : undefined,
    };
  });
  return deals.filter(({ doorId }) => {
    const isFree = !doors.has(doorId);
    doors.add(doorId);
    return isFree;
  });
}

/** By its contract where the network has signed it itself. */
function closedHouse(house: House, world: World): Deal {
  const isSale = house.kind === 'trade';
  const kind = isSale ? 'sale' : 'rent';
  const contract = world.contracts.find(
    (each) => each.house === house && each.kind === kind && timeOfStep(each, 'signed'),
  );
  const { createdAt, community } = house;
  const at = (contract && timeOfStep(contract, 'signed')) ?? createdAt + (world.today - createdAt) * 0.6;
  return {
    ...house,
    price: contract ? contract.price / (isSale ? 1_000_000 : 100) : house.price,
    at,
    daysOnMarket: Math.max(1, Math.round((at - createdAt) / DAY)),
    brandId: storeOf(house.storeId ?? '')?.brandId || brandOf(community),
    pictureId: house.pictureIds[0],
  };
}

/** The latest first. */
export function dealsOf(world: World, community: Community, kind: HouseKind = 'trade'): Deal[] {
  const houses = [...world.houses.values()].filter((house) => house.kind === kind && house.community === community);
  const closed = houses
    .filter(({ status, bank }) => !bank && status === HOUSE_STATUS.dealt)
    .map((house) => closedHouse(house, world));
  const doors = new Set(houses.map(({ doorId }) => doorId));
  return [...closed, ...earlierDeals(community, kind, world.today, doors)].sort((one, other) => other.at - one.at);
}

type Priced = Pick<Deal, 'price' | 'area' | 'at'>;

const cellPrice = (deals: Priced[]) => {
  const area = deals.reduce((sum, deal) => sum + deal.area, 0);
  return area ? (deals.reduce((sum, deal) => sum + deal.price, 0) * 10_000) / area : undefined;
};

const PERIOD = 90 * DAY;

/** The deals of the quarter that ends then. */
export const quarterBefore = <T extends Pick<Deal, 'at'>>(deals: T[], end: number) =>
  deals.filter(({ at }) => at <= end && at > end - PERIOD);

/** What a square metre was sold for in the last quarter, and by how many per cent that differs from the one before. */
export function dealPrice(deals: Priced[], now: number) {
  const [price, before] = [now, now - PERIOD].map((end) => cellPrice(quarterBefore(deals, end)));
  return { price, change: price && before ? ((price - before) / before) * 100 : undefined };
}
