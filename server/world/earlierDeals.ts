import dayjs from 'dayjs';
import type { Span } from './figurePeriods';
import { inSteps } from './figures';
import { storeStays } from './networkGrowth';
import { type Random, seeded } from './random';
import { regions } from './regions';
import type { Store } from './stores';
import type { World } from './world';

/** A deal of the time before the first contracts on record: all that is known is what it brought. Amounts in cents. */
export interface EarlierDeal {
  store: Store;
  at: number;
  kind: 'trade' | 'rent' | 'newHome';
  isFromOutside: boolean;
  gmv: number;
  commission: number;
}

const YEARS = 5;

/** Of each kind: how many a store makes in a good month, its price in 元 and the fee in per cent. */
const usual = {
  trade: { most: 4, prices: [1_200_000, 4_200_000], fee: 2 },
  rent: { most: 2, prices: [24_000, 84_000], fee: 8.3 },
  newHome: { most: 3, prices: [1_500_000, 3_600_000], fee: 2 },
} as const;

/** Contracts are on record from last month on, reports of new homes for a year. */
const recordedFrom = (kind: EarlierDeal['kind'], today: number) =>
  dayjs(today)
    .subtract(kind === 'newHome' ? 11 : 1, 'month')
    .startOf('month');

function dealOf(store: Store, kind: EarlierDeal['kind'], month: dayjs.Dayjs, random: Random): EarlierDeal {
  const { prices, fee } = usual[kind];
  const gmv = random.int(prices[0] / 1000, prices[1] / 1000) * 100_000;
  return {
    store,
    kind,
    at: month.add(random.int(0, month.daysInMonth() - 1), 'day').valueOf(),
    isFromOutside: kind === 'newHome' && random.chance(0.3),
    gmv: inSteps(gmv),
    commission: inSteps((gmv * fee) / 100),
  };
}

function* drawn(world: World): Generator<EarlierDeal> {
  const { today } = world;
  const begin = dayjs(today)
    .subtract(YEARS - 1, 'year')
    .startOf('year');
  for (const { store, from } of regions.flatMap(({ region }) => storeStays(world, region))) {
    for (const kind of ['trade', 'rent', 'newHome'] as const) {
      for (let month = begin; month < recordedFrom(kind, today); month = month.add(1, 'month')) {
        if (month.valueOf() < from) continue;
        const random = seeded(
          Number(store.id.split('-')[1]) * 4096 + month.diff('2000-01-01', 'month') * 4 + kind.length,
        );
        const count = random.int(0, usual[kind].most);
        for (let number = 0; number < count; number += 1) yield dealOf(store, kind, month, random);
      }
    }
  }
}

const known = new WeakMap<World, EarlierDeal[]>();

/** Drawn once: the past does not change. */
export function earlierDeals(world: World, { from, to }: Span) {
  const all = known.get(world) ?? [...drawn(world)];
  known.set(world, all);
  return all.filter(({ at }) => at >= from && at < to);
}
