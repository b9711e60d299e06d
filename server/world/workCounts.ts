/*
 * Puts together one account's work numbers for a region. Customers and houses are counted from the
 * world's present records, matched either to the account itself or to a store it may see. The
 * other numbers cover the span of the month, and the survey count switches its source with the
 * account's role.
 */
import type { MyCounts } from '@/services/personalCenterService';
import { worksFor } from './customers';
import { spanOf } from './figurePeriods';
import { peopleSeenBy, storesSeenBy } from './figureRights';
import { sumOf } from './figures';
import { storeOfHouse } from './houseRights';
import type { Account } from './people';
import { isDropped, isOver } from './surveys';
import type { World } from './world';

/** Orders that photographers have carried out in a time: his own, or everybody's for who leads them. */
const shotBy = ({ surveys }: World, user: Account, { from, to }: ReturnType<typeof spanOf>) =>
  surveys.all.filter(
    (order) =>
      isOver(order) &&
      !isDropped(order) &&
      order.startsAt >= from &&
      order.startsAt < to &&
      (user.role === 'SKM' || order.photographer === user),
  ).length;

/** Customers and houses are those that somebody looks after now, for who leads others theirs; the rest is of this month. */
export function workCountsOf(world: World, user: Account, region: string): MyCounts {
  const stores = new Set(storesSeenBy(user, region).map(({ id }) => id));
  // A record without a store matches nobody here, so it counts only through the person who looks
  // after it.
  const isOurs = (storeId?: string) => storeId !== undefined && stores.has(storeId);
  // The region binds a person's own customers too: one he works for elsewhere is left out. A
  // customer who is both his and his store's still counts once.
  const customers = world.customers.filter(
    (customer) =>
      customer.region === region && !customer.isInvalid && (worksFor(customer, user.id) || isOurs(customer.storeId)),
  );
  // A house has one kind, so the two lists cannot overlap. One without a maintainer is left out
  // even when its store is among those seen.
  const houses = [...world.housesOf('trade', region), ...world.housesOf('rent', region)].filter(
    (house) => house.roles.maintainer && (house.roles.maintainer === user.id || isOurs(storeOfHouse(house))),
  );
  const month = spanOf({ timeType: 'month' });
  const done = sumOf(world, peopleSeenBy(world, user, region), month);
  // For these two roles the survey number comes from the orders themselves, through `shotBy`;
  // everybody else gets the summed survey figures.
  const isPhotographer = user.role === 'SK' || user.role === 'SKM';
  return {
    customerQty: customers.length,
    houseQty: houses.length,
    bargainQty: done['trade.signed'] + done['rent.signed'] + done['newHome.signed'],
    surveyVrQty: isPhotographer ? shotBy(world, user, month) : done['trade.surveys'] + done['rent.surveys'],
    newHouseReportQty: done['newHome.reports'],
    newHouseTakeLookQty: done['newHome.looks'],
    newHouseSubscribeQty: done['newHome.subscriptions'],
  };
}
