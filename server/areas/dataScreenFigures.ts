/*
 * Works out figures per store for a span of time: money, homes on sale or off the market,
 * customers, and the growth of stores and staff. The exported figure functions share one shape, a
 * map from store id to the figures found. Money takes its own path: moneyBy gathers it in cents by
 * line of business, and gmvFigures turns it into yuan at the end. The other figures go through
 * tally, which adds them up by name and ignores ids that belong to no store. A span includes its
 * start and excludes its end.
 */
import type { DetailFigure, StockTotals, StockType, StoreTotals } from '@/services/dataScreenService';
import { isBanked } from '../world/dataBank';
import { earlierDeals } from '../world/earlierDeals';
import type { Span } from '../world/figurePeriods';
import { earningsBy, type Sums, sumsBy } from '../world/figures';
import { groupsBy } from '../world/groupsBy';
import { housesBy } from '../world/houseFigures';
import { yuan } from '../world/money';
import { growthOf, type Stay, staffStays, storeStays } from '../world/networkGrowth';
import { storeOfPeople } from '../world/organization';
import { regions } from '../world/regions';
import { type Store, storeOf } from '../world/stores';
import type { World } from '../world/world';

/**
 * The Money type, noMoney and sumOfLines are derived from this list, so a line added here enters
 * totals at once, and moneyIn no longer compiles until it fills that line too.
 */
const lines = ['trade', 'rent', 'xf', 'xfOperate'] as const;

/** What one business has brought, in cents. */
interface Line {
  gmv: number;
  commission: number;
}

/** By the lines of business; new homes from outside the network have one of their own. */
export type Money = Record<(typeof lines)[number], Line>;

/**
 * Builds new objects on each call, because moneyBy adds to the lines in place; a shared zero value
 * would mix the money of different parts.
 */
export const noMoney = () => Object.fromEntries(lines.map((line) => [line, { gmv: 0, commission: 0 }])) as Money;

export const sumOfLines = (money: Money, name: keyof Line) => lines.reduce((sum, line) => sum + money[line][name], 0);

/**
 * The sums of new homes include those from outside, so these are taken off to keep the four lines
 * from overlapping. With 500 in all and 200 from outside, xf gets 300 and xfOperate 200, and
 * sumOfLines counts 500 once.
 */
function moneyIn(sums: Sums): Money {
  const [outsideGmv, outsideCommission] = [sums['newHome.outsideGmv'], sums['newHome.outsideCommission']];
  return {
    trade: { gmv: sums['trade.gmv'], commission: sums['trade.commission'] },
    rent: { gmv: sums['rent.gmv'], commission: sums['rent.commission'] },
    xf: {
      gmv: sums['newHome.gmv'] - outsideGmv,
      commission: sums['newHome.commission'] - outsideCommission,
    },
    xfOperate: { gmv: outsideGmv, commission: outsideCommission },
  };
}

/** What all stores have earned, by store or by time. */
export function moneyBy<Part>(world: World, span: Span, partOf: (store: Store, at: number) => Part | undefined) {
  const parts = new Map<Part, Money>();
  const earned = sumsOfStores(world, span, partOf, earningsBy);
  for (const [part, sum] of earned) parts.set(part, moneyIn(sum));
  // Earlier deals are added on top of the sums above. A part known only from them starts at zero,
  // and a deal for which partOf gives undefined is left out.
  for (const { store, at, kind, isFromOutside, gmv, commission } of earlierDeals(world, span)) {
    const part = partOf(store, at);
    if (part === undefined) continue;
    const money = parts.get(part) ?? noMoney();
    const line = money[kind !== 'newHome' ? kind : isFromOutside ? 'xfOperate' : 'xf'];
    line.gmv += gmv;
    line.commission += commission;
    parts.set(part, money);
  }
  return parts;
}

/**
 * Lets callers group by a store instead of a store id. The default counts activity; moneyBy passes
 * earningsBy to count money.
 */
function sumsOfStores<Part>(
  world: World,
  span: Span,
  partOf: (store: Store, at: number) => Part | undefined,
  counted: typeof earningsBy = sumsBy,
) {
  return counted(world, span, ({ storeId, at }) => {
    const store = storeOf(storeId);
    return store && partOf(store, at);
  });
}

/**
 * A name is absent when nothing was added under it, which is not the same as an explicit 0.
 */
export type Figures = Partial<Record<DetailFigure, number>>;

/** Figures of each store, by its id; tables and totals are made of them. */
export type FiguresOf = (world: World, span: Span) => Map<string, Figures>;

const byStore = ({ id }: Store) => id;

export const gmvFigures: FiguresOf = (world, span) => {
  const earned = [...moneyBy(world, span, byStore)].map(([id, money]): [string, Figures] => [
    id,
    {
      totalGmv: yuan(sumOfLines(money, 'gmv')),
      tradeGmv: yuan(money.trade.gmv),
      rentGmv: yuan(money.rent.gmv),
      xfGmv: yuan(money.xf.gmv),
      xfOperateGmv: yuan(money.xfOperate.gmv),
    },
  ]);
  return new Map(earned);
};

/** Collects figures store by store. */
function tally<Totals extends Figures>() {
  const figures = new Map<string, Figures>();
  // Takes an undefined or unknown id without complaint, so lookups that may fail can be passed
  // straight in. Repeated calls add up: two calls without a count make 2, and a count of 0 still
  // creates the entry.
  const add = (storeId: string | undefined, name: keyof Totals & DetailFigure, count = 1) => {
    if (!storeId || !storeOf(storeId)) return;
    const own = figures.get(storeId) ?? {};
    own[name] = (own[name] ?? 0) + count;
    figures.set(storeId, own);
  };
  return { figures, add };
}

/**
 * The end is excluded, so a moment on the border of two adjoining spans counts in the later one
 * alone.
 */
const within = ({ from, to }: Span, at: number) => at >= from && at < to;

const onSale: FiguresOf = (world, span) => {
  const { figures, add } = tally<StockTotals>();
  for (const [id, { stock, added }] of housesBy(world, span, (storeId) => storeId)) {
    add(id, 'totalNum', stock);
    add(id, 'addNum', added);
  }
  for (const [id, sums] of sumsOfStores(world, span, byStore)) {
    add(id, 'lookNum', sums['trade.looks'] + sums['rent.looks']);
    add(id, 'dealNum', sums['trade.signed'] + sums['rent.signed']);
  }
  return figures;
};

const SOLD_BY_OTHERS = 2;

/** Of what is off the market: what has dropped out, was shown all the same, and was sold by others. */
const inBank: FiguresOf = (world, span) => {
  const { figures, add } = tally<StockTotals>();
  const storeOfPerson = storeOfPeople(world);
  // Filled by the loop over houses and read by the loop over looks, so the order of the two
  // matters. A house missing here gives undefined, which add drops.
  const storeOfHouse = new Map<string, string>();
  for (const house of world.houses.values()) {
    if (!isBanked(house) || house.bank.droppedAt >= span.to) continue;
    const storeId = storeOfPerson(house.roles.discoverer, house.community.area.region, house.createdAt);
    storeOfHouse.set(house.id, storeId);
    add(storeId, 'totalNum');
    // The total above takes in whatever had dropped out by the end of the span; additions and
    // sales need the drop to lie within it.
    if (!within(span, house.bank.droppedAt)) continue;
    add(storeId, 'addNum');
    if (house.bank.status === SOLD_BY_OTHERS) add(storeId, 'dealNum');
  }
  // Counts houses, not visits: one valid look at three of these houses adds 3, spread over the
  // stores they belong to.
  for (const { isInvalid, from, houses } of world.takeLooks) {
    if (isInvalid || !within(span, from)) continue;
    for (const { id } of houses) add(storeOfHouse.get(id), 'lookNum');
  }
  return figures;
};

/**
 * The type is converted first, so the text "2" picks the same figures as the number; other values
 * fall back to homes on sale.
 */
export const houseFigures = (type: StockType): FiguresOf => (Number(type) === 2 ? inBank : onSale);

export const customerFigures: FiguresOf = (world, span) => {
  const { figures, add } = tally<StockTotals>();
  const storeOfPerson = storeOfPeople(world);
  for (const { maintainerId, region, createdAt, isInvalid } of world.customers) {
    if (createdAt >= span.to) continue;
    // Whom somebody still looks after he may have taken over long after the customer came.
    const at = isInvalid ? createdAt : Date.now();
    add(storeOfPerson(maintainerId, region, at), 'totalNum');
  }
  // New homes count among the looks and deals of customers, whereas onSale leaves them out.
  for (const [id, sums] of sumsOfStores(world, span, byStore)) {
    add(id, 'addNum', sums['customer.added']);
    add(id, 'lookNum', sums['customer.looks'] + sums['newHome.looks']);
    add(id, 'dealNum', sums['trade.signed'] + sums['rent.signed'] + sums['newHome.signed']);
  }
  return figures;
};

/** Everybody and every store that there is or was, in all cities. */
export const staysIn = (world: World) => ({
  stores: regions.flatMap(({ region }) => storeStays(world, region)),
  staff: regions.flatMap(({ region }) => staffStays(world, region)),
});

export const growthFigures: FiguresOf = (world, span) => {
  const { figures, add } = tally<StoreTotals>();
  const { stores, staff } = staysIn(world);
  // Groups the stays by store, then hands the growth of each group to the writer under that
  // store's id.
  const each = (stays: Stay[], write: (id: string, growth: ReturnType<typeof growthOf>) => void) => {
    for (const [{ id }, own] of groupsBy(stays, ({ store }) => store)) write(id, growthOf(own, span));
  };
  each(stores, (id, { count, added, gone }) => {
    add(id, 'storeNum', count);
    add(id, 'addStoreNum', added);
    add(id, 'closedStoreNum', gone);
  });
  each(staff, (id, { count, added, gone }) => {
    add(id, 'userNum', count);
    add(id, 'addUserNum', added);
    add(id, 'leaveUserNum', gone);
  });
  return figures;
};
