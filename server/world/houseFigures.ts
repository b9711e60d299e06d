import { timeOfStep } from './contracts';
import type { Span } from './figurePeriods';
import { DAY, HOUSE_STATUS, HOUSE_TAG, type House } from './houses';
import { storeOfPeople } from './organization';
import { isDropped, isOver } from './surveys';
import type { World } from './world';

const names = [
  'added',
  /** Of those, whose key or survey was there within so many days. */
  'keyIn3Days',
  'keyIn7Days',
  'surveyIn3Days',
  'surveyIn7Days',
  /** On the market when the period ended, and of those outside the network too. */
  'stock',
  'shownOutside',
  /** For sale when the period ended, and of those with survey and tour. */
  'forSale',
  'surveyed',
  'withTour',
] as const;

export type HouseSums = Record<(typeof names)[number], number>;

export const noHouses = () => Object.fromEntries(names.map((name) => [name, 0])) as HouseSums;

/** When photos (0) and tour (1) of each house were made. */
function surveyTimes({ surveys }: World) {
  const times = [new Map<House, number>(), new Map<House, number>()];
  for (const order of surveys.all) {
    const made = times[order.type];
    if (!isOver(order) || isDropped(order)) continue;
    made.set(order.house, Math.min(order.startsAt, made.get(order.house) ?? order.startsAt));
  }
  return times;
}

function dealTimes({ contracts }: World) {
  const times = new Map<House, number>();
  for (const contract of contracts) {
    const at = timeOfStep(contract, 'signed');
    if (contract.kind !== 'deposit' && at !== undefined) times.set(contract.house, at);
  }
  return times;
}

/** What came on the market in a period and what was there at its end, by the part of the store whose people entered it. */
export function housesBy<Part>(world: World, { from, to }: Span, partOf: (storeId: string) => Part | undefined) {
  const [photographed, toured] = surveyTimes(world);
  const dealt = dealTimes(world);
  const storeOfPerson = storeOfPeople(world);
  const sums = new Map<Part, HouseSums>();
  for (const house of world.houses.values()) {
    const { createdAt, kind, community, pictureIds, tags, roles, bank, status, shownOutside } = house;
    const part = createdAt < to ? partOf(storeOfPerson(roles.discoverer, community.area.region, createdAt)) : undefined;
    if (part === undefined) continue;
    const sum = sums.get(part) ?? noHouses();
    sums.set(part, sum);

    // Some were photographed before they were listed, and of some nobody knows when: those count from the first day.
    const photosAt = pictureIds.length ? (photographed.get(house) ?? createdAt) : Number.POSITIVE_INFINITY;
    const tourAt = tags.includes(HOUSE_TAG.vr) ? (toured.get(house) ?? createdAt) : Number.POSITIVE_INFINITY;
    if (createdAt >= from) {
      const keyAt = roles.key ? (world.housePapers.of(house, 'key')?.filedAt ?? createdAt) : Number.POSITIVE_INFINITY;
      const within = (at: number, days: number) => Number(at < Math.min(to, createdAt + days * DAY));
      sum.added += 1;
      sum.keyIn3Days += within(keyAt, 3);
      sum.keyIn7Days += within(keyAt, 7);
      sum.surveyIn3Days += within(photosAt, 3);
      sum.surveyIn7Days += within(photosAt, 7);
    }

    const goneAt =
      bank?.droppedAt ?? (status === HOUSE_STATUS.dealt ? (dealt.get(house) ?? createdAt) : Number.POSITIVE_INFINITY);
    if (goneAt < to) continue;
    sum.stock += 1;
    sum.shownOutside += Number(shownOutside && photosAt < to);
    if (kind === 'rent') continue;
    sum.forSale += 1;
    sum.surveyed += Number(photosAt < to);
    sum.withTour += Number(tourAt < to);
  }
  return sums;
}
