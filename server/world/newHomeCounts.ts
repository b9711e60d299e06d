import dayjs from 'dayjs';
import type { NewHomeOrder } from './newHomeOrders';

/** What is counted of new homes: each by its own time, whatever became of it. */
export const newHomeKinds = ['report', 'takeLook', 'subscription', 'signing', 'sale'] as const;
export type NewHomeKind = (typeof newHomeKinds)[number];
export type NewHomeCounts = Record<NewHomeKind, number>;

interface Counted {
  id: string;
  at: number;
}

const countedOf: { [Kind in NewHomeKind]: (order: NewHomeOrder) => Counted[] } = {
  report: ({ id, createdAt }) => [{ id, at: createdAt }],
  takeLook: ({ takeLooks }) => takeLooks,
  subscription: ({ subscriptions }) => subscriptions,
  signing: ({ signing }) => (signing ? [signing] : []),
  sale: ({ sale }) => (sale ? [sale] : []),
};

/** Moments of a period, both included. */
export interface Span {
  from: number;
  until: number;
}

/** Both days count in full; without a day there is no limit on its side. */
export const spanOf = (firstDay?: string | null, lastDay?: string | null): Span => ({
  from: firstDay ? dayjs(firstDay).startOf('day').valueOf() : Number.NEGATIVE_INFINITY,
  until: lastDay ? dayjs(lastDay).endOf('day').valueOf() : Number.POSITIVE_INFINITY,
});

/** What of this kind an order has brought within the time. */
export const happenedIn = (order: NewHomeOrder, kind: NewHomeKind, { from, until }: Span) =>
  countedOf[kind](order).filter(({ at }) => at >= from && at <= until);

const noCounts = (): NewHomeCounts => ({ report: 0, takeLook: 0, subscription: 0, signing: 0, sale: 0 });

/** How much there was for each store, agent or whatever else `keyOf` names. */
export function newHomeCountsBy(orders: readonly NewHomeOrder[], keyOf: (order: NewHomeOrder) => string, span: Span) {
  const counts = new Map<string, NewHomeCounts>();
  for (const order of orders) {
    const key = keyOf(order);
    const held = counts.get(key) ?? noCounts();
    counts.set(key, held);
    for (const kind of newHomeKinds) held[kind] += happenedIn(order, kind, span).length;
  }
  return counts;
}

export function sumOfCounts(all: Iterable<NewHomeCounts>) {
  const sum = noCounts();
  for (const counts of all) for (const kind of newHomeKinds) sum[kind] += counts[kind];
  return sum;
}
