import type { Span } from './figurePeriods';
import { DAY } from './houses';
import { daysOfJob, jobsOf, storeIn } from './organization';
import { seeded } from './random';
import { type Store, stores } from './stores';
import type { World } from './world';

/** From when to when a store was open, or somebody worked in one. */
export interface Stay {
  /** Of a closed one, a neighbour of the same brand. */
  store: Store;
  from: number;
  until: number;
}

const FOR_EVER = Number.POSITIVE_INFINITY;

/** How many there are at the end of a period, and how many came and went in it. */
export interface Growth {
  count: number;
  added: number;
  gone: number;
}

export function growthOf(stays: Stay[], { from, to }: Span): Growth {
  const within = (at: number) => at >= from && at < to;
  return {
    count: countAt(stays, to),
    added: stays.filter((stay) => within(stay.from)).length,
    gone: stays.filter((stay) => within(stay.until)).length,
  };
}

export const countAt = (stays: Stay[], at: number) =>
  stays.filter(({ from, until }) => from < at && until >= at).length;

/** For how many days stores have been open. */
const ages = { new: [2, 40], young: [60, 700], old: [900, 2600] } as const;

/** Of today's stores, and of those that were closed. */
export function storeStays({ today }: World, region: string): Stay[] {
  const open = stores
    .filter((store) => store.region === region)
    .map((store) => {
      const random = seeded(Number(store.id.split('-')[1]) * 31);
      const [youngest, oldest] = ages[store.isYoung ? (random.chance(0.15) ? 'new' : 'young') : 'old'];
      const age = random.int(youngest, oldest);
      return { store, from: today - age * DAY, until: FOR_EVER };
    });
  const closed = Array.from({ length: Math.round(open.length / 3) }, (_, index) => {
    const random = seeded(7000 + index);
    const until = today - (index ? random.int(1, 400) : 4) * DAY;
    return { store: random.pick(open).store, from: until - random.int(300, 1500) * DAY, until };
  });
  return [...open, ...closed];
}

/** Of everybody who works in a store of the region, or did; who has left and come back did so twice. */
export function staffStays({ people }: World, region: string): Stay[] {
  const jobs = people.filter(({ employment }) => employment !== 'joining').flatMap(jobsOf);
  return jobs.flatMap((job) => {
    const store = storeIn(job, region);
    return store ? [{ store, ...daysOfJob(job) }] : [];
  });
}
