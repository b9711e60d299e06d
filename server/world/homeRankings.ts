import { daysBetween } from './figurePeriods';
import { commissionOf, earningsBy, type Work } from './figures';
import { storeIn } from './organization';
import { type Store, stores } from './stores';
import type { World } from './world';

interface Period {
  num: number;
  startTime: string | null;
  endTime: string | null;
}

/** In 元, and as it is read. */
function amountOf(cents: number) {
  const totalAc = cents / 100;
  return { totalAc, totalAcDesc: totalAc >= 10_000 ? `${(totalAc / 10_000).toFixed(2)}万元` : `${totalAc}元` };
}

/** Those who earned most, with what they earned. */
function best<Earner>(world: World, { num, startTime, endTime }: Period, earnerOf: (work: Work) => Earner | undefined) {
  return [...earningsBy(world, daysBetween(startTime, endTime), earnerOf)]
    .map(([earner, sums]) => ({ earner, cents: commissionOf(sums) }))
    .sort((one, other) => other.cents - one.cents)
    .slice(0, num);
}

const placeOf = ({ name, districtName }: Store) => ({ storeName: name, cityAreaName: districtName });

const storesIn = (region: string) =>
  new Map(stores.filter((store) => store.region === region).map((store) => [store.id, store]));

/** By what they have earned in the city, in whichever of its stores. */
export function agentRanking(world: World, region: string, period: Period) {
  const ours = storesIn(region);
  const agents = new Map(
    world.staff.flatMap((person) => {
      const store = storeIn(person, region);
      return store ? [[person, { person, store }]] : [];
    }),
  );
  return best(world, period, (work) => (ours.has(work.storeId) ? agents.get(work.person) : undefined)).map(
    ({ earner: { person, store }, cents }) => ({
      userId: person.id,
      userName: person.name,
      onePhotoId: person.photoId,
      ...placeOf(store),
      ...amountOf(cents),
    }),
  );
}

/** What those have earned who have left since counts for their store all the same. */
export function storeRanking(world: World, region: string, period: Period) {
  const ours = storesIn(region);
  return best(world, period, ({ storeId }) => ours.get(storeId)).map(({ earner: store, cents }) => ({
    storeId: store.id,
    ...placeOf(store),
    ...amountOf(cents),
  }));
}
