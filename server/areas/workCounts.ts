import type { MyCounts } from '@/services/personalCenterService';
import type { Call } from '../area';
import { worksFor } from '../world/customers';
import { type Span, spanOf } from '../world/figurePeriods';
import { storesSeenBy, worksSeenBy } from '../world/figureRights';
import { sumOf } from '../world/figures';
import { isMaintainer, storeOfHouse } from '../world/houseRights';
import { newHomeCountsBy, noCounts } from '../world/newHomeCounts';
import { isWhereHeWorks } from '../world/surveyRights';
import { isDropped, isOver } from '../world/surveys';
import { ordersOf } from './newHomeOrderCalls';

type Asker = Pick<Call, 'world' | 'user' | 'region'>;

/** Orders that photographers have carried out: his own in the city, or everybody's for who leads them. */
const shotIn = ({ from, to }: Span, { world, user }: Asker) =>
  world.surveys.all.filter(
    (order) =>
      isOver(order) &&
      !isDropped(order) &&
      order.startsAt >= from &&
      order.startsAt < to &&
      (user.role === 'SKM' || (order.photographer === user && isWhereHeWorks(order, user))),
  ).length;

/** As the lists of reports, take-looks and subscriptions show them. */
function newHomesIn({ from, to }: Span, asker: Asker) {
  const { tabberreport, homeModulesfunctionButtonListnewhouseReport: hasIcon } = asker.user.authenticate;
  if (!tabberreport && !hasIcon) return noCounts();
  return newHomeCountsBy(ordersOf(asker), () => 'all', { from, until: to - 1 }).get('all') ?? noCounts();
}

/**
 * Customers and houses are those that are looked after now, the rest is of this month. Who leads a store counts it alone, the
 * office all stores of the city, others their own work there.
 */
export function workCountsOf(asker: Asker): MyCounts {
  const { world, user, region } = asker;
  const stores = new Set(storesSeenBy(user, region).map(({ id }) => id));
  const counts = (isOwn: boolean, storeId = '') => (stores.size ? stores.has(storeId) : isOwn);
  const customers = world.customers.filter(
    (customer) =>
      customer.region === region && !customer.isInvalid && counts(worksFor(customer, user.id), customer.storeId),
  );
  const houses = [...world.housesOf('trade', region), ...world.housesOf('rent', region)].filter(
    (house) => house.roles.maintainer && counts(isMaintainer(house, user), storeOfHouse(house)),
  );
  const month = spanOf({ timeType: 'month' });
  const done = sumOf(world, month, worksSeenBy(user, region));
  const newHomes = newHomesIn(month, asker);
  const isPhotographer = user.role === 'SK' || user.role === 'SKM';
  return {
    customerQty: customers.length,
    houseQty: houses.length,
    bargainQty: done['trade.signed'] + done['rent.signed'] + done['newHome.signed'],
    surveyVrQty: isPhotographer ? shotIn(month, asker) : done['trade.surveys'] + done['rent.surveys'],
    newHouseReportQty: newHomes.report,
    newHouseTakeLookQty: newHomes.takeLook,
    newHouseSubscribeQty: newHomes.subscription,
  };
}
