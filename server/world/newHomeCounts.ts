import dayjs from 'dayjs';
import type { NewHomeDeal, NewHomeOrder, NewHomeSigning, NewHomeSubscription, NewHomeTakeLook } from './newHomeOrders';

/** What orders bring, each with the time by which it counts, whatever became of it. */
interface Parts {
  report: Pick<NewHomeOrder, 'id' | 'status'> & { at: number };
  takeLook: NewHomeTakeLook;
  subscription: NewHomeSubscription;
  signing: NewHomeSigning;
  sale: NewHomeDeal;
}

export const newHomeKinds = ['report', 'takeLook', 'subscription', 'signing', 'sale'] as const;
export type NewHomeKind = keyof Parts;
export type NewHomePart<Kind extends NewHomeKind = NewHomeKind> = Parts[Kind];
export type NewHomeCounts = Record<NewHomeKind, number>;

const partsOf: { [Kind in NewHomeKind]: (order: NewHomeOrder) => Parts[Kind][] } = {
  report: ({ id, status, createdAt }) => [{ id, status, at: createdAt }],
  takeLook: ({ takeLooks }) => takeLooks,
  subscription: ({ subscriptions }) => subscriptions,
  signing: ({ signing }) => (signing ? [signing] : []),
  sale: ({ sale }) => (sale ? [sale] : []),
};

/** All that an order has brought of this kind. */
export const newHomeParts = <Kind extends NewHomeKind>(order: NewHomeOrder, kind: Kind): Parts[Kind][] =>
  partsOf[kind](order);

/** Moments of a period, both included. */
interface Span {
  from: number;
  until: number;
}

/** Both days count in full; without a day there is no limit on its side. */
export const spanOf = (firstDay?: string | null, lastDay?: string | null): Span => ({
  from: firstDay ? dayjs(firstDay).startOf('day').valueOf() : Number.NEGATIVE_INFINITY,
  until: lastDay ? dayjs(lastDay).endOf('day').valueOf() : Number.POSITIVE_INFINITY,
});

export const isWithin = ({ from, until }: Span, { at }: { at: number }) => at >= from && at <= until;

export const noCounts = (): NewHomeCounts => ({ report: 0, takeLook: 0, subscription: 0, signing: 0, sale: 0 });

/** How much there was for each store, agent or whatever else `keyOf` names. */
export function newHomeCountsBy(orders: readonly NewHomeOrder[], keyOf: (order: NewHomeOrder) => string, span: Span) {
  const counts = new Map<string, NewHomeCounts>();
  for (const order of orders) {
    const key = keyOf(order);
    const held = counts.get(key) ?? noCounts();
    counts.set(key, held);
    for (const kind of newHomeKinds) {
      for (const part of newHomeParts(order, kind)) if (isWithin(span, part)) held[kind] += 1;
    }
  }
  return counts;
}
