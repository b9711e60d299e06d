/*
 * Turns a customer's take-looks and an agent's list of customers into chart data, with parallel
 * name and number lists and a one-line summary. Both viewing reports flatten the take-looks into
 * one entry per house shown; one counts the entries by month, the other groups them by place and
 * price. The channel report starts from the customers instead and tallies where they came from.
 * Nothing is stored or changed: each call reads the world afresh and measures its period back from
 * the current month.
 */
import dayjs from 'dayjs';
import { customerFilterData } from '@/core/customerFilters/customerFilterData';
import type {
  ChannelStatistics,
  Distribution,
  StatisticsPeriod,
  ViewingDetails,
  ViewingStatistics,
} from '@/services/customerStatisticsService';
import { dealKindsOf } from './customerDeals';
import { takeLooksOf } from './customerScore';
import { type Customer, worksFor } from './customers';
import type { House } from './houses';
import type { Account } from './people';
import type { World } from './world';

const monthsOf = (period: StatisticsPeriod) => (Number(period) === 2 ? 6 : 12);

/**
 * The current month counts as the last of the period, hence the minus 1: a half-year asked for in
 * August begins on 1 March.
 */
const beginOf = (period: StatisticsPeriod) =>
  dayjs()
    .startOf('month')
    .subtract(monthsOf(period) - 1, 'month');

/** Every house as often as it was shown. */
const viewings = (world: World, customer: Customer) =>
  takeLooksOf(world, customer).flatMap(({ from, houses }) =>
    houses.flatMap(({ id }) => {
      const house = world.houses.get(id);
      // An id without a house in the world is skipped, so it counts in no total.
      return house ? [{ at: from, house }] : [];
    }),
  );

/** How many houses a customer was shown in each month. */
export function viewingStatistics(world: World, customer: Customer, period: StatisticsPeriod): ViewingStatistics {
  const shown = viewings(world, customer);
  const begin = beginOf(period);
  const countIn = (month: dayjs.Dayjs) => shown.filter(({ at }) => dayjs(at).isSame(month, 'month')).length;
  const months = Array.from({ length: monthsOf(period) }, (_, index) => {
    const month = begin.add(index, 'month');
    const count = countIn(month);
    // The first month is compared with the one before the period, which works because `shown` is
    // not cut to the period.
    return { month: month.format('M'), count, compareLastMonth: count - countIn(month.subtract(1, 'month')) };
  });
  // A sorted copy, since the chart needs `months` in calendar order. On a tie the earliest month
  // is the highest and the latest the lowest.
  const byCount = months.toSorted((one, other) => other.count - one.count);
  const all = months.reduce((sum, { count }) => sum + count, 0);
  return {
    ...(all > 0 && { highestLookHouseInfo: byCount[0], lowestLookHouseInfo: byCount[byCount.length - 1] }),
    chartData: { nameList: months.map(({ month }) => month), seriesData: months.map(({ count }) => count) },
    desc: all ? `${Number(period) === 2 ? '近半年' : '近1年'}共看房${all}套` : '',
  };
}

function countsOf(names: string[]) {
  const counts = new Map<string, number>();
  for (const name of names) counts.set(name, (counts.get(name) ?? 0) + 1);
  // The sort is stable, so names with equal counts stay in the order they first appeared.
  return [...counts].sort(([, one], [, other]) => other - one);
}

/** Each name's share, in per cent. */
function sharesOf(names: string[]): Distribution {
  // Shares are rounded to one decimal, so they may not add up to 100: three names once each give
  // 33.3 apiece. Without names both lists are empty and nothing is divided.
  const counts = countsOf(names);
  return {
    nameList: counts.map(([name]) => name),
    seriesData: counts.map(([, count]) => Math.round((count * 1000) / names.length) / 10),
  };
}

/**
 * Lower bounds in ascending order, on which the search from the end in `priceBand` relies.
 */
const bands = { trade: [0, 200, 300, 500, 800], rent: [0, 2000, 4000, 6000, 10_000] };

function priceBand({ kind, price }: House) {
  const unit = kind === 'trade' ? '万' : '元/月';
  // A bound belongs to the band it opens: a trade price of 300 gives 300-500万. From 800 on, the
  // slice holds a single bound and the label becomes 800万以上.
  const from = bands[kind].findLastIndex((lowest) => price >= lowest);
  const [lowest, highest] = bands[kind].slice(from, from + 2);
  return highest === undefined ? `${lowest}${unit}以上` : `${lowest}-${highest}${unit}`;
}

/** Where the houses lie that a customer was shown, and what they cost. */
export function viewingDetails(world: World, customer: Customer, period: StatisticsPeriod): ViewingDetails {
  const begin = beginOf(period).valueOf();
  const shown = viewings(world, customer).flatMap(({ at, house }) => (at >= begin ? [house] : []));
  // Projects count once per take-look of the customer's orders, apart from the houses in `shown`.
  const projects = world.newHomeOrders
    .filter((order) => order.customer === customer)
    .flatMap(({ project, takeLooks }) => takeLooks.filter(({ at }) => at >= begin).map(() => project.name));
  // Sorted by count, so `desc` can take the first name as the most viewed area.
  const tradeCharts = sharesOf(shown.map(({ community }) => community.tradeArea.name));
  return {
    tradeCharts,
    estateCharts: sharesOf(shown.map(({ community }) => community.name)),
    buildingsCharts: sharesOf(projects),
    priceCharts: sharesOf(shown.map(priceBand)),
    desc: shown.length ? `看房最多的商圈是${tradeCharts.nameList[0]}` : '',
  };
}

const channelName = ({ refId }: Customer) =>
  customerFilterData.customerChannelAllTypeData.value.find(({ status }) => status === refId)?.name ?? '其他';

/** How the customers of a period have come to their agent. */
export function channelStatistics(world: World, { id }: Account, period: StatisticsPeriod): ChannelStatistics {
  const begin = beginOf(period).valueOf();
  // Customers for whom the agent is only the partner count too. The period applies to when the
  // customer was created; the take-looks and deals below get no date filter here.
  const own = world.customers.filter(
    (customer) => !customer.isInvalid && worksFor(customer, id) && customer.createdAt >= begin,
  );
  const channels = countsOf(own.map(channelName));
  return {
    customerCount: own.length,
    lookCount: own.reduce((sum, customer) => sum + takeLooksOf(world, customer).length, 0),
    dealCount: own.filter((customer) => dealKindsOf(customer, world).length > 0).length,
    chartData: { nameList: channels.map(([name]) => name), seriesData: channels.map(([, count]) => count) },
    desc: channels.length ? `${channels[0][0]}带来的客源最多` : '',
  };
}
