import dayjs from 'dayjs';
import type { Account } from './people';
import { seeded } from './random';
import { storeOf } from './stores';

const LONGEST_PERIOD = 400;

/** What a person of a store has earned for it on one day, in 元: now and then a deal. */
function earnedOn(person: Account, day: number) {
  const random = seeded(Number(person.userCode) * 100_003 + day);
  return random.chance(0.14) ? random.int(60, 620) * 100 : 0;
}

function earned(person: Account, startTime: string, endTime: string) {
  const [start, end] = [dayjs(startTime), dayjs(endTime)];
  const days = Math.min(end.diff(start, 'day') + 1, LONGEST_PERIOD) || 0;
  const firstDay = Math.round(start.valueOf() / 86_400_000);
  return Array.from({ length: Math.max(days, 0) }, (_, index) => earnedOn(person, firstDay + index)).reduce(
    (sum, amount) => sum + amount,
    0,
  );
}

const describe = (amount: number) => (amount >= 10_000 ? `${(amount / 10_000).toFixed(1)}万元` : `${amount}元`);

interface Period {
  num: number;
  startTime: string;
  endTime: string;
}

const best = <T extends { totalAc: number }>(rows: T[], num: number) =>
  rows
    .sort((one, other) => other.totalAc - one.totalAc)
    .slice(0, num)
    .map((row) => ({ ...row, totalAcDesc: describe(row.totalAc) }));

const sellersOf = (staff: Account[], region: string) =>
  staff.filter(({ storeId }) => storeOf(storeId)?.region === region);

export const agentRanking = (staff: Account[], region: string, { num, startTime, endTime }: Period) =>
  best(
    sellersOf(staff, region).map((person) => ({
      userId: person.id,
      userName: person.name,
      photoId: person.photoId,
      storeName: storeOf(person.storeId)?.name,
      cityAreaName: storeOf(person.storeId)?.districtName,
      totalAc: earned(person, startTime, endTime),
    })),
    num,
  );

export function storeRanking(staff: Account[], region: string, { num, startTime, endTime }: Period) {
  const totals = new Map<string, number>();
  for (const person of sellersOf(staff, region)) {
    totals.set(person.storeId, (totals.get(person.storeId) ?? 0) + earned(person, startTime, endTime));
  }
  return best(
    [...totals].map(([storeId, totalAc]) => ({
      storeId,
      storeName: storeOf(storeId)?.name,
      cityAreaName: storeOf(storeId)?.districtName,
      totalAc,
    })),
    num,
  );
}
