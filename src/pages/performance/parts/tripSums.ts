/*
 * Asks four endpoints at once for the figures of a scope and reduces the replies to the sums that
 * the summary shows. The scope is first turned into two kinds of query, one shared by trades,
 * rentals and customers and one for new homes. The adding itself needs no network, so it can be
 * tested with plain objects.
 */
import { homeApi } from '@/services/homeService';
import type { CustomerTrips, HouseTrips, NewHomeTrips } from '@/services/performanceRecords';
import { newHomeScope, type Scope, tripScope } from './scope';

interface Replies {
  trade?: HouseTrips | null;
  rent?: HouseTrips | null;
  customer?: CustomerTrips | null;
  newHome?: NewHomeTrips | null;
}

/**
 * A missing reply, a missing field and text that is no number each count as 0. Numeric text is
 * converted first, so '3' and 1 give 4 and are not joined to '31'.
 */
const sumOf = <Reply extends object>(reply: Reply | null | undefined, fields: (keyof Reply)[]) =>
  fields.reduce((sum, field) => sum + (Number(reply?.[field]) || 0), 0);

const trips = (reply: Replies['trade']) => sumOf(reply, ['addCount', 'customer', 'take', 'signContract']);
/**
 * VIP agreements join the fields only on request, so the same reply can give two different sums.
 */
const data = (reply: Replies['trade'], countsVip: boolean) =>
  sumOf(reply, ['maintain', 'delegate', 'keyCount', 'survey', 'telFollow', ...(countsVip ? (['vip'] as const) : [])]);

/** What is shown of trips and data; a reply that is missing adds nothing. */
export function sumTrips({ trade, rent, customer, newHome }: Replies, countsVip = false) {
  // The parts are summed first, as the totals below are built from them and so agree with what is
  // shown beside them.
  const sums = {
    tradeTrips: trips(trade),
    tradeData: data(trade, countsVip),
    rentTrips: trips(rent),
    rentData: data(rent, countsVip),
    customerTrips: sumOf(customer, ['addCount', 'follow', 'take']),
    newHomeData: sumOf(newHome, ['totalReportNum', 'totalTakeLookNum', 'totalSubscribeNum']),
  };
  // Customers add to the trips alone and new homes to the data alone.
  return {
    ...sums,
    allTrips: sums.tradeTrips + sums.rentTrips + sums.customerTrips,
    allData: sums.tradeData + sums.rentData + sums.newHomeData,
  };
}

const firstPage = { col: 'addCount', sc: 2, page: 1, size: 20 } as const;

export async function getTripSum(scope: Scope, countsVip: boolean) {
  const query = { ...firstPage, ...tripScope(scope) };
  // Chosen days are already in the query. With a preset tripScope leaves them out, and the
  // placeholder day fills both fields.
  const days = scope.period.range.length ? {} : { startTime: NO_DAY, endTime: NO_DAY };
  const asked = { ...query, ...days };
  // One rejected request rejects the whole load, so no partial sums appear. A reply of null does
  // not reject and adds 0.
  const [trade, rent, customer, newHome] = await Promise.all([
    homeApi.getTotalTradeReport(asked),
    homeApi.getTotalRentReport(asked),
    homeApi.getTotalCustomReport(asked),
    homeApi.getTotalNewReport(newHomeScope(scope)),
  ]);
  return sumTrips({ trade, rent, customer, newHome }, countsVip);
}

/** Totals want days with a preset too, which say nothing. */
const NO_DAY = '1900-01-01 00:00:00';
