/*
 * Builds the board that shows how the network earns and grows: commission and turnover by kind,
 * parts of the city ranked against their goals, the growth of stores and staff, and the
 * communities and projects with the most deals. Each request passes through one wrapper that
 * checks the right to the board before the answer is worked out. The answers then start from the
 * stores the user can see, and drop or group deals and stays by them. Amounts stay in cents while
 * they are added and are turned into 万元 at the end.
 */
import dayjs from 'dayjs';
import { DEFAULT_API } from '@/core/api';
import type {
  AreaScale,
  ChartPoint,
  ColumnReply,
  CommissionReply,
  GmvReply,
  HotPlace,
  ScaleReport,
  ScopeQuery,
} from '@/services/performanceBoardService';
import { type Area, type Call, pageOf } from '../area';
import { need } from '../rights';
import { type Span, spanBefore, spanOf } from '../world/figurePeriods';
import { partNameOf, storesSeenBy } from '../world/figureRights';
import {
  commissionOf,
  dealsIn,
  earningsBy,
  inSteps,
  isFromOutside,
  noFigures,
  type SignedDeal,
  type Sums,
} from '../world/figures';
import { DAY } from '../world/houses';
import { countAt, type Growth, growthOf, staffStays, storeStays } from '../world/networkGrowth';
import { placeOf } from '../world/regions';

type BoardCall = Call<ScopeQuery>;

/** Amounts are kept in cents and shown in 万元. */
const inTenThousands = (cents: number) => Math.round(cents / 10_000) / 100;
/**
 * The conversion rounds to two decimals: 12,345,678 cents are 1,234.57 hundredths, rounded to
 * 1,235 and shown as 12.35.
 */
const amountOf = (cents: number) => ({ totalPrice: inTenThousands(cents) });

/**
 * The keys do more than pick a sum: the column chart builds the names of its reply fields from
 * them and passes them to goalOf. Renaming one changes the reply.
 */
const kinds = {
  summary: commissionOf,
  trade: (sums: Sums) => sums['trade.commission'],
  new: (sums: Sums) => sums['newHome.commission'],
  rent: (sums: Sums) => sums['rent.commission'],
};
type Kind = keyof typeof kinds;

/** Sums by part of the city; what the user may not see counts nowhere. */
function earningsOfAreas({ world, user, region, body }: BoardCall) {
  // A store the user may not see is not in the map, so its earnings get undefined for a part.
  const areaOf = new Map(storesSeenBy(user, region).map((store) => [store.id, partNameOf(user, store)]));
  return earningsBy(world, spanOf(body), ({ storeId }) => areaOf.get(storeId));
}

function dealsSeen({ world, user, region, body }: BoardCall) {
  const seen = new Set(storesSeenBy(user, region).map(({ id }) => id));
  return dealsIn(world, spanOf(body)).filter(({ storeId }) => seen.has(storeId));
}

/**
 * Counts deals per place and returns the ten with the most. A deal for which placeOfDeal gives
 * undefined is skipped, which is how each caller picks its kind. Places with equal counts stay in
 * the order in which they first turned up, as both the map and the sort keep it.
 */
function hottest(deals: SignedDeal[], placeOfDeal: (deal: SignedDeal) => Omit<HotPlace, 'dealCount'> | undefined) {
  const places = new Map<string, HotPlace & { dealCount: number }>();
  for (const deal of deals) {
    const place = placeOfDeal(deal);
    if (!place) continue;
    const known = places.get(place.id) ?? { ...place, dealCount: 0 };
    known.dealCount += 1;
    places.set(place.id, known);
  }
  return [...places.values()].sort((one, other) => other.dealCount - one.dealCount).slice(0, 10);
}

/** As the app reads it: "true" for a fall. */
function changeOf(now: number, before: number) {
  // No change and nothing to compare with both give a dash; the latter also avoids a division by
  // zero.
  if (!before || now === before) return { text: '-', isFall: '-' };
  // The sign is dropped from the text and told by isFall alone: from 100 to 90 gives "10.00%" and
  // "true", from 100 to 110 "10.00%" and "false".
  return { text: `${Math.abs(((now - before) / before) * 100).toFixed(2)}%`, isFall: String(now < before) };
}

/**
 * A limit on points, not on days: longer spans get wider steps.
 */
const LONGEST_TREND = 31;
/**
 * Shorter spans are stretched back to this many days, so that a single day still gives a line.
 */
const SHORTEST_TREND = 7;

/** The ends of the days that a trend shows. */
function trendDays({ from, to }: Span) {
  // Rounding evens out a span that is not a whole number of days, as when the clocks change within
  // it.
  const days = Math.max(Math.round((to - from) / DAY), SHORTEST_TREND);
  // 31 days give steps of 1, 32 days steps of 2 and so 16 points, 90 days steps of 3 and so 30
  // points.
  const step = Math.ceil(days / LONGEST_TREND);
  const points = Math.ceil(days / step);
  // Counts back from the end, so the last point is the end of the span itself. For 90 days the
  // first lies 87 days before it.
  return Array.from({ length: points }, (_, index) => to - (points - 1 - index) * step * DAY);
}

/**
 * Growth of staff is net: 5 who came and 2 who left give 3. An area that placeOf does not know
 * gets an empty name.
 */
const areaScale = (tradeAreaId: string, stores: Growth, staff: Growth): Required<AreaScale> => ({
  businessDistrictId: tradeAreaId,
  businessDistrictName: placeOf(tradeAreaId)?.tradeArea.name ?? '',
  countStore: stores.count,
  countAddStore: stores.added,
  countUser: staff.count,
  countAddUser: staff.added,
  countLeaveUser: staff.gone,
  countGrownUser: staff.added - staff.gone,
});

/** How much has come and gone. */
const movementOf = ({ countAddStore, countAddUser, countLeaveUser }: Required<AreaScale>) =>
  countAddStore + countAddUser + countLeaveUser;

/** How the network earns and grows, and what sells best. */
export const performanceBoardArea: Area = ({ post }) => {
  // Charts register through this instead of post, so that none can go without the check of the
  // right.
  const board = <Reply>(path: string, answer: (call: BoardCall) => Reply, options?: { host: 'configuration' }) =>
    post<ScopeQuery>(
      path,
      (call) => {
        need(call.user, 'homeModulesstatement');
        return answer(call);
      },
      options,
    );

  board(
    DEFAULT_API.POST_COMMISSION_AREA_CHART,
    (call): CommissionReply => {
      const areas = [...earningsOfAreas(call).values()];
      // Adds the cents of all areas first and rounds once, so small amounts are not lost area by
      // area.
      const total = (kind: Kind) => amountOf(areas.reduce((sum, area) => sum + kinds[kind](area), 0));
      return { summary: total('summary'), trade: total('trade'), newHouse: total('new'), rent: total('rent') };
    },
    { host: 'configuration' },
  );

  board(
    DEFAULT_API.POST_GMV_COMMISSION_AREA_CHART,
    (call): GmvReply => {
      const deals = dealsSeen(call);
      // Each deal goes through inSteps before it is added, not the sum afterwards.
      const total = (isOfKind: (deal: SignedDeal) => boolean) =>
        amountOf(deals.filter(isOfKind).reduce((sum, { gmv }) => sum + inSteps(gmv), 0));
      // A new home deal falls under exactly one of two totals, by whether it came from outside.
      return {
        summaryGmv: total(() => true),
        tradeGmvHouse: total(({ kind }) => kind === 'trade'),
        newGmvHouse: total((deal) => deal.kind === 'newHome' && !isFromOutside(deal)),
        newHouseExternalChannelGMV: total(isFromOutside),
        rentGmvHouse: total(({ kind }) => kind === 'rent'),
      };
    },
    { host: 'configuration' },
  );

  /** The chart has room for the leading areas alone. */
  board(
    DEFAULT_API.POST_COMMISSION_COLUMN_CHART,
    (call): ColumnReply => {
      const { world, user, region, body } = call;
      const earned = earningsOfAreas(call);
      const seen = storesSeenBy(user, region);
      // Taken from the stores and not from the earnings, so a part that earned nothing still has
      // its place and its goal.
      const parts = [...new Set(seen.map((store) => partNameOf(user, store)))];
      const span = spanOf(body);

      const ranked = (kind: Kind) =>
        parts
          .map((name) => {
            // Never empty, because the part names were read from these same stores; the first
            // store can be used below without a check.
            const stores = seen.filter((store) => partNameOf(user, store) === name);
            return {
              id: placeOf(stores[0].tradeAreaId)?.area.id ?? name,
              name,
              value: inTenThousands(kinds[kind](earned.get(name) ?? noFigures())),
              goal: world.storeTargets.goalOf(stores, kind, span, body.timeType === 'month'),
            };
          })
          .sort((one, other) => other.value - one.value);
      const reply = (kind: Kind) => {
        const areas = ranked(kind);
        // Each area gives two points, its commission and its goal, so a size of 5 makes up to 10
        // points. The ranking list below keeps all areas.
        const points = areas.slice(0, body.size).flatMap(({ id, name, value, goal }): ChartPoint[] => [
          { id, name, type: 'commission', value },
          { id, name, type: 'goal', value: goal },
        ]);
        // The kind becomes part of the field names: summary gives summaryList and summaryRankList.
        return {
          [`${kind}List`]: points,
          [`${kind}RankList`]: areas.map(({ id, name, value }) => ({ id, name, commissionStr: String(value) })),
        };
      };
      return { ...reply('summary'), ...reply('trade'), ...reply('new'), ...reply('rent') };
    },
    { host: 'configuration' },
  );

  board(DEFAULT_API.GET_STORE_ADN_USERREPORT, ({ world, user, region, body }): ScaleReport => {
    // Collects trade areas rather than stores, so every stay in an area where the user sees a
    // store is counted, whichever store it belongs to.
    const seen = new Set(storesSeenBy(user, region).map(({ tradeAreaId }) => tradeAreaId));
    const [stores, staff] = [storeStays(world, region), staffStays(world, region)].map((stays) =>
      stays.filter(({ store }) => seen.has(store.tradeAreaId)),
    );
    const span = spanOf(body);
    const [allStores, allStaff] = [growthOf(stores, span), growthOf(staff, span)];
    // The count is compared twice: with the same moment a year earlier, and with the end of the
    // period before.
    const yearBefore = dayjs(span.to).subtract(1, 'year').valueOf();
    const same = changeOf(allStores.count, countAt(stores, yearBefore));
    const previous = changeOf(allStores.count, countAt(stores, spanBefore(body).to));

    const growthIn = (stays: typeof stores, id: string) =>
      growthOf(
        stays.filter(({ store }) => store.tradeAreaId === id),
        span,
      );
    // The areas with the most movement come first, and leaving counts as movement too: 1 new
    // store, 2 who came and 3 who left make 6. The number of staff decides between equals.
    const areas = [...seen]
      .map((id) => areaScale(id, growthIn(stores, id), growthIn(staff, id)))
      .sort((one, other) => movementOf(other) - movementOf(one) || other.countUser - one.countUser);
    const { data, totalPages, page } = pageOf(areas, body);
    // Both lines use these days, so points with the same index belong together.
    const days = trendDays(span);
    return {
      allCountStore: allStores.count,
      allCountAddStore: allStores.added,
      offCountStore: allStores.gone,
      ratePeriodT: same.text,
      ratePeriodTUp: same.isFall,
      ratePeriodH: previous.text,
      ratePeriodHUp: previous.isFall,
      storesGroup: days.map((day) => countAt(stores, day)),
      allCountUser: allStaff.count,
      allCountAddUser: allStaff.added,
      allCountLeaveUser: allStaff.gone,
      allCountGrownUser: allStaff.added - allStaff.gone,
      usersGroup: days.map((day) => countAt(staff, day)),
      storeAndUserDetailedResponseVOS: { records: data, pages: totalPages, current: page },
    };
  });

  board(DEFAULT_API.GET_TRADE_HOTHOUSETOP, (call) =>
    hottest(dealsSeen(call), (deal) => {
      // Leaves out other kinds of deals, and tells the compiler that this one has a contract with
      // a house.
      if (deal.kind !== 'trade') return undefined;
      const { id, name, area, pictureId } = deal.contract.house.community;
      return { id, name, districtName: area.name, photoId: pictureId };
    }),
  );

  board(DEFAULT_API.GET_NEW_HOTHOUSETOP, (call) =>
    hottest(dealsSeen(call), (deal) => {
      if (deal.kind !== 'newHome') return undefined;
      const { id, name, area, pictureIds } = deal.order.project;
      return { id, name, districtName: area.name, photoId: pictureIds[0] };
    }),
  );
};
