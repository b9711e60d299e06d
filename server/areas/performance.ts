/*
 * Serves the performance tables and the trip counts of houses, customers and new homes, as totals
 * and as rows. Each request is turned into a span of days and a level; totalsOf or figureRows
 * gathers the raw sums for these, and a small function per subject picks its fields out of them.
 * Since totals and rows go through the same picking function, their columns keep the same meaning.
 * Rows are sorted in full before they are cut into pages. The requests number their levels
 * differently, so each handler first brings its own to the common scale.
 */
import { DEFAULT_API, MID_API } from '@/core/api';
import type {
  CustomerTrips,
  HouseTrips,
  NewHomeTripPageQuery,
  NewHomeTripQuery,
  NewHomeTripRow,
  NewHomeTrips,
  PerformanceFigures,
  PerformanceQuery,
  PerformanceRow,
  TripQuery,
} from '@/services/performanceRecords';
import { type Area, pageOf } from '../area';
import { daysBetween, spanOf } from '../world/figurePeriods';
import { reportLevelsOf } from '../world/figureRights';
import { commissionOf, gmvOf, type Sums } from '../world/figures';
import type { HouseKind } from '../world/houses';
import { figureRows, LEVEL, totalsOf } from './figureRows';

/**
 * A yuan has 100 cents, so 万元 is 1,000,000 cents: 123,456,700 cents become 123.4567. Nothing is
 * rounded here.
 */
const inTenThousands = (cents: number) => cents / 1_000_000;

const performanceOf = (sums: Sums): PerformanceFigures => ({
  commission: inTenThousands(commissionOf(sums)),
  gmv: inTenThousands(gmvOf(sums)),
  tradeCommission: inTenThousands(sums['trade.commission']),
  tradeGmv: inTenThousands(sums['trade.gmv']),
  rentCommission: inTenThousands(sums['rent.commission']),
  rentGmv: inTenThousands(sums['rent.gmv']),
  xfCommission: inTenThousands(sums['newHome.commission']),
  xfGmv: inTenThousands(sums['newHome.gmv']),
});

/**
 * The kind is given first, which leaves a function of the sums alone, as trips expects. The kind
 * is also the first part of each key, so 'rent' reads rent.added and so on.
 */
const houseTripsOf =
  (kind: HouseKind) =>
  (sums: Sums): HouseTrips => ({
    addCount: sums[`${kind}.added`],
    customer: sums[`${kind}.customers`],
    take: sums[`${kind}.looks`],
    signContract: sums[`${kind}.signed`],
    maintain: sums[`${kind}.maintained`],
    delegate: sums[`${kind}.entrusts`],
    keyCount: sums[`${kind}.keys`],
    survey: sums[`${kind}.surveys`],
    vip: sums[`${kind}.vips`],
    telFollow: sums[`${kind}.calls`],
  });

const customerTripsOf = (sums: Sums): CustomerTrips => ({
  addCount: sums['customer.added'],
  follow: sums['customer.followUps'],
  take: sums['customer.looks'],
});

const newHomeTripsOf = (sums: Sums) => ({
  reportNum: sums['newHome.reports'],
  takeLookNum: sums['newHome.looks'],
  subscribeNum: sums['newHome.subscriptions'],
});

/** 1 the smallest first, else the greatest. */
function sorted<Row extends object>(rows: Row[], field: string, order: number) {
  // A field that is missing or not a number counts as 0. An unknown field therefore leaves the
  // rows in their order, as the sort is stable.
  const figure = (row: Row) => Number((row as Record<string, unknown>)[field]) || 0;
  // toSorted returns a new array and leaves the given rows alone. With order 1, figures 3, 1, 2
  // become 1, 2, 3; with any other value 3, 2, 1.
  return rows.toSorted((one, other) => (figure(one) - figure(other)) * (order === 1 ? 1 : -1));
}

/** Performance, trips and the honour list. */
export const performanceArea: Area = ({ get, post }) => {
  get(DEFAULT_API.REPORT_TAB, ({ user }) => reportLevelsOf(user));

  // Performance requests call their days beginDate and endDate, and spanOf expects other names.
  const daysOf = ({ timeType, beginDate, endDate }: PerformanceQuery) =>
    spanOf({ timeType, startTime: beginDate, endTime: endDate });

  post<PerformanceQuery>(MID_API.HOME_COMMISSON_NEW, (call) => performanceOf(totalsOf(call, daysOf(call.body))));

  post<PerformanceQuery>(MID_API.HOME_NEW_STAT_PERF_MORE, (call) => {
    const { searchType, orderField, orderType } = call.body;
    // searchType is one below the common scale: 1 becomes level 2.
    const level = searchType + 1;
    // The name goes under a key that depends on the level; a level that is neither group nor store
    // falls back to the agent's key.
    const nameField = { [LEVEL.group]: 'groupName', [LEVEL.store]: 'storeName' }[level] ?? 'userName';
    const rows = figureRows(call, level, daysOf(call.body)).map(
      ({ name, sums }): PerformanceRow => ({ [nameField]: name, ...performanceOf(sums) }),
    );
    return pageOf(sorted(rows, orderField, orderType), call.body);
  });

  /** The totals and the rows of one kind of trips. */
  function trips<Trips extends object>(total: string, list: string, tripsOf: (sums: Sums) => Trips) {
    post<TripQuery>(total, (call) => tripsOf(totalsOf(call, spanOf(call.body), call.body.queryType)));
    post<TripQuery>(list, (call) => {
      const { queryType, col, sc } = call.body;
      // Trips send their level on the common scale, so it is passed on unchanged. Store rows also
      // carry their name as groupName, since only agents are told apart.
      const rows = figureRows(call, queryType, spanOf(call.body)).map(({ name, sums }) => ({
        info: queryType === LEVEL.agent ? { userName: name } : { groupName: name },
        ...tripsOf(sums),
      }));
      return pageOf(sorted(rows, col, sc), call.body);
    });
  }
  trips(DEFAULT_API.HOME_NEW_STAT_TRADE_TOTAL, DEFAULT_API.HOME_NEW_STAT_TRADE_MORE, houseTripsOf('trade'));
  trips(DEFAULT_API.HOME_NEW_STAT_RENT_TOTAL, DEFAULT_API.HOME_NEW_STAT_RENT_MORE, houseTripsOf('rent'));
  trips(DEFAULT_API.HOME_NEW_STAT_CUSTOM_TOTAL, DEFAULT_API.HOME_NEW_STAT_CUSTOM_MORE, customerTripsOf);

  post<NewHomeTripQuery>(DEFAULT_API.HOME_NEW_STAT_NEWS_TOTAL, (call): NewHomeTrips => {
    // New home requests count levels from two below the common scale, so 0 becomes level 2. Their
    // days come as plain dates and go through daysBetween.
    const { reportNum, takeLookNum, subscribeNum } = newHomeTripsOf(
      totalsOf(call, daysBetween(call.body.startDate, call.body.endDate), call.body.queryType + 2),
    );
    return { totalReportNum: reportNum, totalTakeLookNum: takeLookNum, totalSubscribeNum: subscribeNum };
  });

  post<NewHomeTripPageQuery>(DEFAULT_API.HOME_NEW_STAT_NEWS_MORE, (call) => {
    const { queryType, startDate, endDate, col, sc } = call.body;
    const level = queryType + 2;
    // The agent's key is spelled username in these rows, and userName in the performance table.
    const nameField = { [LEVEL.group]: 'groupName', [LEVEL.store]: 'storeName' }[level] ?? 'username';
    const rows = figureRows(call, level, daysBetween(startDate, endDate)).map(
      ({ name, sums }): NewHomeTripRow => ({ [nameField]: name, ...newHomeTripsOf(sums) }),
    );
    return pageOf(sorted(rows, col, sc), call.body);
  });
};
