import type { Community } from './communities';
import { timeOfStep } from './contracts';
import { DAY, HOUSE_STATUS, type House } from './houses';
import { seeded } from './random';
import type { World } from './world';

/** A home of a community that was sold. */
export interface Deal {
  rooms: number;
  parlors: number;
  area: number;
  orientation: number[];
  /** In 万. */
  price: number;
  at: number;
}

const YEAR = 365;

/** What was sold before the houses that the lists still hold. */
function earlierDeals({ id, tradeAveragePrice }: Community, today: number): Deal[] {
  const random = seeded(Number(id) + 11);
  return Array.from({ length: random.int(6, 14) }, () => {
    const rooms = random.int(1, 4);
    const area = rooms * 32 + random.int(0, 180) / 10;
    const age = random.int(4, YEAR);
    const worth = tradeAveragePrice * area * (0.94 + random.next() * 0.12) * (1 + (age / YEAR) * 0.05);
    return {
      rooms,
      parlors: rooms > 1 ? 2 : 1,
      area,
      orientation: random.pick([[1], [1, 3], [4]]),
      price: Math.round(worth / 10_000),
      at: today - age * DAY,
    };
  });
}

/** By its contract where the network has signed it itself. */
function soldHouse(house: House, { contracts, today }: World): Deal {
  const contract = contracts.find((each) => each.house === house && each.kind === 'sale' && timeOfStep(each, 'signed'));
  const { rooms, parlors, area, orientation, price, createdAt } = house;
  return {
    rooms,
    parlors,
    area,
    orientation,
    price: contract ? contract.price / 1_000_000 : price,
    at: (contract && timeOfStep(contract, 'signed')) ?? createdAt + (today - createdAt) * 0.6,
  };
}

/** The latest first. */
export function dealsOf(world: World, community: Community): Deal[] {
  const sold = world
    .housesOf('trade')
    .filter((house) => house.community === community && house.status === HOUSE_STATUS.dealt)
    .map((house) => soldHouse(house, world));
  return [...sold, ...earlierDeals(community, world.today)].sort((one, other) => other.at - one.at);
}

const cellPrice = (deals: Deal[]) => {
  const area = deals.reduce((sum, deal) => sum + deal.area, 0);
  return area ? (deals.reduce((sum, deal) => sum + deal.price, 0) * 10_000) / area : undefined;
};

const PERIOD = 90 * DAY;

/** What a square metre was sold for in the last quarter, and by how many per cent that differs from the one before. */
export function dealPrice(deals: Deal[], now: number) {
  const periodAgo = (periods: number) =>
    cellPrice(deals.filter(({ at }) => at <= now - periods * PERIOD && at > now - (periods + 1) * PERIOD));
  const [price, before] = [periodAgo(0), periodAgo(1)];
  return { price, change: price && before ? ((price - before) / before) * 100 : undefined };
}
