// A community's market: `marketFigures` tells its asking price and how many houses can be had, `dealsOf` what its homes were
// sold or let for. `world.communityExperts` knows who has claimed it, `placesAround` what lies around.

import dayjs from 'dayjs';
import type { Community } from './communities';
import { type Deal, dealPrice, dealsOf, quarterBefore } from './deals';
import { DAY } from './houses';
import type { World } from './world';

const PERIODS = 8;

/** The last weeks or months, each by the day it ends on; every figure looks back a quarter from there. */
function periodsUntil(now: number, isMonthly: boolean) {
  return Array.from({ length: PERIODS }, (_, index) => {
    const end = dayjs(now).subtract(PERIODS - 1 - index, isMonthly ? 'month' : 'week');
    return { label: end.format(isMonthly ? 'YYYY.MM' : 'MM.DD'), end: end.valueOf() };
  });
}

const inTenThousands = (price?: number) => (price ? Number((price / 10_000).toFixed(2)) : null);

/** What a square metre was sold for in a community, and in all communities around it. */
export function priceTrend(world: World, community: Community, isMonthly: boolean) {
  const { tradeArea } = community;
  const own = dealsOf(world, community);
  const around = [...world.communities.values()]
    .filter((each) => each.tradeArea === tradeArea)
    .flatMap((each) => dealsOf(world, each));
  const periods = periodsUntil(Date.now(), isMonthly);
  const pricesOf = (deals: Deal[]) => periods.map(({ end }) => inTenThousands(dealPrice(deals, end).price));
  return {
    date: periods.map(({ label }) => label),
    estatePrice: pricesOf(own),
    areaName: tradeArea.name,
    areaPrice: pricesOf(around),
  };
}

/** By how many per cent the price has moved in the last week. */
export function weeklyChange(world: World, community: Community) {
  const deals = dealsOf(world, community);
  const [price, before] = [Date.now(), Date.now() - 7 * DAY].map((end) => dealPrice(deals, end).price);
  return price && before ? ((price - before) / before) * 100 : undefined;
}

function averageDays(deals: Deal[]) {
  const days = deals.reduce((sum, { daysOnMarket }) => sum + daysOnMarket, 0);
  return deals.length ? Math.round(days / deals.length) : null;
}

/** How long homes stood on the market before they were sold, by the network and by others. */
export function dealCycle(world: World, community: Community, isMonthly: boolean) {
  const deals = dealsOf(world, community);
  const periods = periodsUntil(Date.now(), isMonthly);
  const daysOf = (sold: Deal[]) => periods.map(({ end }) => averageDays(quarterBefore(sold, end)));
  return {
    date: periods.map(({ label }) => label),
    inside: daysOf(deals.filter(({ brandId }) => brandId)),
    outside: daysOf(deals.filter(({ brandId }) => !brandId)),
  };
}

const areaBuckets = [
  { name: '50-70m²', from: 50, to: 70 },
  { name: '70-90m²', from: 70, to: 90 },
  { name: '90-120m²', from: 90, to: 120 },
  { name: '120-150m²', from: 120, to: 150 },
];

/** How many homes of each size were sold. */
export function dealAreas(world: World, community: Community) {
  const deals = dealsOf(world, community);
  const counted = areaBuckets.map(({ name, from, to }) => ({
    name,
    value: deals.filter(({ area }) => area >= from && area < to).length,
  }));
  return [...counted, { name: '其他', value: deals.length - counted.reduce((sum, { value }) => sum + value, 0) }];
}

const MONTH = 30 * DAY;

/**
 * A community's figures, the same wherever it is shown. The lists of its houses are as long as the counts say. Those of
 * offices are not for everybody to read.
 */
export function marketFigures(world: World, { id, style, tradeAveragePrice }: Community) {
  const [theSale, rentSale] = [world.houseCounts('trade').get(id) ?? 0, world.houseCounts('rent').get(id) ?? 0];
  return { theSale, rentSale, houseAvgPrice: tradeAveragePrice, whether: style !== 'office' };
}

export const soldLately = (world: World, community: Community) =>
  dealsOf(world, community).filter(({ at }) => at > Date.now() - MONTH).length;
