import dayjs from 'dayjs';
import type { Span } from './figurePeriods';
import { seeded } from './random';
import type { Store } from './stores';

/** What a store has set itself for a month: numbers of deals, and commissions in 万元. */
interface Target {
  tradeOrderCount: number;
  tradeCommission: number;
  newOrderCount: number;
  newCommission: number;
  rentOrderCount: number;
  rentCommission: number;
}

const kinds = ['trade', 'new', 'rent'] as const;
type TargetKind = 'summary' | (typeof kinds)[number];

export const commissionTarget = (target: Target, kind: TargetKind) =>
  kind === 'summary'
    ? Math.round(kinds.reduce((sum, each) => sum + target[`${each}Commission`], 0) * 100) / 100
    : target[`${kind}Commission`];

const MONTH = 'YYYY-MM';

/** Most stores have set theirs for the months gone by and for this one. */
function drawnTarget({ id, isYoung }: Store, month: string): Target | undefined {
  const thisMonth = dayjs().format(MONTH);
  const random = seeded(Number(id.split('-')[1]) * 1009 + dayjs(month).diff('2020-01-01', 'month'));
  const isSet = month < thisMonth || (month === thisMonth && random.chance(0.8));
  if (!isSet) return undefined;
  const size = isYoung ? 1 : 5;
  const [trades, newHomes, rents] = [random.int(2, 3) * size, random.int(1, 2) * size, random.int(1, 3) * size];
  return {
    tradeOrderCount: trades,
    tradeCommission: trades * random.int(4, 6),
    newOrderCount: newHomes,
    newCommission: newHomes * random.int(2, 4),
    rentOrderCount: rents,
    rentCommission: rents * 0.5,
  };
}

/** The monthly targets of all stores. */
export class StoreTargets {
  private readonly entered = new Map<string, Target>();

  of(store: Store, month: string) {
    return this.entered.get(`${store.id} ${month}`) ?? drawnTarget(store, month);
  }

  set(store: Store, month: string, target: Target) {
    this.entered.set(`${store.id} ${month}`, target);
  }

  /** What stores should earn in a period: a whole month its target, other days their share of it. */
  goalOf(stores: Store[], kind: TargetKind, { from, to }: Span, isMonth: boolean) {
    let goal = 0;
    for (let month = dayjs(from).startOf('month'); month.valueOf() < to; month = month.add(1, 'month')) {
      const end = month.add(1, 'month');
      const days = dayjs(Math.min(to, end.valueOf())).diff(Math.max(from, month.valueOf()), 'day', true);
      const share = isMonth ? 1 : days / month.daysInMonth();
      for (const store of stores) {
        const target = this.of(store, month.format(MONTH));
        if (target) goal += commissionTarget(target, kind) * share;
      }
    }
    return Math.round(goal * 100) / 100;
  }
}
