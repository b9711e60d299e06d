import { daysBetween } from './figurePeriods';
import { commissionOf, earningsBy } from './figures';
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
function best<Earner>(
  world: World,
  { num, startTime, endTime }: Period,
  earnerOf: (personId: string) => Earner | undefined,
) {
  return [...earningsBy(world, daysBetween(startTime, endTime), earnerOf)]
    .map(([earner, sums]) => ({ earner, cents: commissionOf(sums) }))
    .sort((one, other) => other.cents - one.cents)
    .slice(0, num);
}

const placeOf = ({ name, districtName }: Store) => ({ storeName: name, cityAreaName: districtName });

const storesIn = (region: string) =>
  new Map(stores.filter((store) => store.region === region).map((store) => [store.id, store]));

export function agentRanking(world: World, region: string, period: Period) {
  const ours = storesIn(region);
  const agents = new Map(
    world.staff.flatMap((person) => {
      const store = ours.get(person.storeId);
      return store ? [[person.id, { person, store }]] : [];
    }),
  );
  return best(world, period, (id) => agents.get(id)).map(({ earner: { person, store }, cents }) => ({
    userId: person.id,
    userName: person.name,
    onePhotoId: person.photoId,
    ...placeOf(store),
    ...amountOf(cents),
  }));
}

/** What those have earned who have left since counts for their store all the same. */
export function storeRanking(world: World, region: string, period: Period) {
  const ours = storesIn(region);
  const storeOfPerson = new Map(world.people.map(({ id, storeId }) => [id, ours.get(storeId)]));
  return best(world, period, (id) => storeOfPerson.get(id)).map(({ earner: store, cents }) => ({
    storeId: store.id,
    ...placeOf(store),
    ...amountOf(cents),
  }));
}
