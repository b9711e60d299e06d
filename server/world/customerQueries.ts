/*
 * Picks the customers for a list and puts them in order. findCustomers groups the take-looks that
 * count by customer, then keeps a customer only if he passes all of its checks; a filter that was
 * not given lets him pass. Of his demands only one kind is compared, chosen by the flags isTrade,
 * isRent and isNew. Whether he has signed comes from the contracts and orders handed in beside the
 * customers. isFound is a text search of its own, which findCustomers does not apply.
 */
import { customerFilterData } from '@/core/customerFilters/customerFilterData';
import { daysBetween } from '@/core/utils/moment';
import type {
  CustomerListQuery,
  DemandQuery,
  FilterCode,
  NewHomeDemandQuery,
  RentDemandQuery,
} from '@/services/customerRows';
import { filtersEntered } from '../entered';
import { dealKindsOf, type Signed } from './customerDeals';
import {
  type Customer,
  DEMAND_KINDS,
  type DemandKind,
  type Demands,
  isPhoneFound,
  lastFollowUp,
  type Range,
  type TakeLook,
  worksFor,
} from './customers';
import type { User } from './people';
import { placeOf } from './regions';

/**
 * Without page, size and search text, because findCustomers neither cuts pages nor searches by
 * text.
 */
type Filters = Omit<CustomerListQuery, 'page' | 'size' | 'searchText'>;

/**
 * 0 and false count as given, so a list can ask for code 0, such as customers without a deal.
 */
const isGiven = (value: unknown) => value !== undefined && value !== null && value !== '';

/** A filter without a code lets everybody through. */
const fits = (wanted: FilterCode | undefined, code: unknown) => !isGiven(wanted) || String(wanted) === String(code);

/**
 * An empty list of codes lets everybody through, like a missing one. The codes are made numbers
 * first, since "2" would not be found as 2.
 */
const oneOf = (wanted: readonly number[] | null | undefined, code: number) =>
  !wanted?.length || wanted.map(Number).includes(code);

/** "100-300", either end open. */
function overlaps(text: string | undefined, [from, to]: Range) {
  // "100-300" meets a demand of [280, 340], as 340 >= 100 and 280 <= 300; ends that only touch
  // also count. "100-" leaves the second part empty, so only the lower end is tested, and no text
  // at all leaves both ends open.
  const [lowest, highest] = (text ?? '').split('-');
  return (!lowest || to >= Number(lowest)) && (!highest || from <= Number(highest));
}

/** A customer who has named nothing takes anything. */
const shares = (text: string | undefined, codes: number[]) =>
  !text || !codes.length || text.split(',').some((code) => codes.includes(Number(code)));

/**
 * One and the same trade area has to satisfy both filters. Without any trade areas the answer is
 * false, even when neither filter is given.
 */
const isIn = (query: Partial<DemandQuery>, tradeAreaIds: string[]) =>
  tradeAreaIds.some((id) => fits(query.tradeInfo, id) && fits(query.areaInfo, placeOf(id)?.area.id));

/**
 * A customer without a demand of this kind fails even when the query is empty, so choosing a kind
 * already narrows the list to those who want it.
 */
function fitsDemand({ demands }: Customer, kind: DemandKind, query: Partial<DemandQuery> = {}) {
  const demand = demands[kind];
  return (
    demand !== undefined &&
    isIn(query, demand.tradeAreaIds) &&
    overlaps(query.price, demand.price) &&
    overlaps(query.square, demand.area) &&
    overlaps(query.rooms, demand.rooms) &&
    shares(query.decoration, demand.decorations) &&
    shares(query.face, demand.faces) &&
    shares(query.floor, demand.floors)
  );
}

/**
 * A customer with this mode matches whichever rent mode is asked for; his way of paying still has
 * to fit.
 */
const ANY_RENT = 3;

const fitsRent = (rent: Demands[2], { rentMode, paymentMode }: Partial<RentDemandQuery> = {}) =>
  (rent?.rentMode === ANY_RENT || fits(rentMode, rent?.rentMode)) && fits(paymentMode, rent?.paymentMode);

const ANY_CHECKOUT = 1;

const fitsNewHome = (home: Demands[3], { houseCheckoutType, paymentMode }: Partial<NewHomeDemandQuery> = {}) =>
  (home?.checkoutType === ANY_CHECKOUT || fits(houseCheckoutType, home?.checkoutType)) &&
  fits(paymentMode, home?.paymentMode);

/**
 * The flags are tried in this order and the first one set decides, so with both isTrade and isRent
 * the rental filters are ignored.
 */
function fitsDemands(customer: Customer, query: Filters) {
  const { customTradeSearchVO: trade, customRentSearchVO: rent, customNewHouseSearchVO: newHome } = query;
  const { demands } = customer;
  if (query.isTrade) {
    // The purpose arrives as a name while the demand holds a code. A name that is not in the table
    // becomes null, which fits takes for no filter.
    const purpose = customerFilterData.purchasePurposeData.value.find(({ name }) => name === query.purpose)?.value;
    return (
      fitsDemand(customer, 1, trade) &&
      fits(purpose ?? null, demands[1]?.purpose) &&
      fits(query.purchaseCycle, demands[1]?.purchaseCycle)
    );
  }
  if (query.isRent) return fitsDemand(customer, 2, rent) && fitsRent(demands[2], rent);
  if (query.isNew) {
    return (
      fitsDemand(customer, 3, newHome) &&
      fitsNewHome(demands[3], newHome) &&
      fits(query.propertyPurpose, demands[3]?.purpose)
    );
  }
  // With no kind chosen only the place in the trade query counts, and a demand of any kind may lie
  // there.
  return !trade || DEMAND_KINDS.some((kind) => isIn(trade, demands[kind]?.tradeAreaIds ?? []));
}

/** By name, number, telephone or remark, or by the people who belong to the customer. */
export function isFound(customer: Customer, user: User, text = '', people: (string | undefined)[] = []) {
  // Both sides are put in capitals, so case does not matter. Empty text is part of every name and
  // therefore finds everybody. For telephones isPhoneFound is also told whether the user works for
  // the customer.
  const { name, no, phones, remark } = customer;
  const wanted = text.trim().toUpperCase();
  return (
    [name, no, remark, ...people].some((field) => field?.toUpperCase().includes(wanted)) ||
    isPhoneFound(phones, wanted, worksFor(customer, user.id))
  );
}

interface Kind {
  requirementType?: FilterCode;
  isDeal?: FilterCode;
}

/**
 * The test with "in" looks at keys, not values: a demand that is not wanted must be left out of
 * demands, since a key holding undefined would pass.
 */
export const fitsKind = (customer: Customer, { requirementType, isDeal }: Kind, signed: Signed) =>
  (!isGiven(requirementType) || Number(requirementType) in customer.demands) &&
  (!isGiven(isDeal) || fits(isDeal, dealKindsOf(customer, signed).length ? 1 : 0));

/** At least that many days. */
const isOlder = (days: FilterCode | undefined, at: number, now: number) =>
  !isGiven(days) || daysBetween(now, at) >= Number(days);

/**
 * Sorts the array it is given, which is harmless for findCustomers because filter has made a new
 * one. Customers without a follow-up count as time 0 and come last when the newest are first.
 */
function inOrder(customers: Customer[], orderBy: CustomerListQuery['orderBy']) {
  const byFollowUp = orderBy?.type === 'lastFollowTime';
  const key = (customer: Customer) => (byFollowUp ? (lastFollowUp(customer)?.at ?? 0) : customer.createdAt);
  const direction = orderBy?.order === 'asc' ? 1 : -1;
  return customers.sort((one, other) => (key(one) - key(other)) * direction);
}

/** The customers that a list of them asks for, the newest first unless it says otherwise. */
export function findCustomers(
  customers: Customer[],
  records: Signed & { takeLooks: TakeLook[] },
  sent: Filters,
  now = Date.now(),
) {
  const query = filtersEntered(sent);
  const looks = new Map<string, TakeLook[]>();
  // Grouped once up front, so that the filter below need not go through all take-looks for each
  // customer.
  for (const look of records.takeLooks)
    if (!look.isInvalid) looks.set(look.customerId, [...(looks.get(look.customerId) ?? []), look]);

  const found = customers.filter((customer) => {
    // The state asked for is the number of looks capped at two, plus one: none gives 1, one gives
    // 2, and five give 3.
    const shown = looks.get(customer.id) ?? [];
    return (
      fitsKind(customer, query, records) &&
      oneOf(query.customerWishes, customer.wishes) &&
      oneOf(query.customGrade, customer.grade) &&
      oneOf(query.takeLookState, Math.min(shown.length, 2) + 1) &&
      // Where nothing has happened yet, the days count from his first one.
      isOlder(
        query.takeLookDate,
        shown.length ? Math.max(...shown.map(({ from }) => from)) : customer.createdAt,
        now,
      ) &&
      isOlder(query.fellowDate, lastFollowUp(customer)?.at ?? customer.createdAt, now) &&
      fits(query.customerSource, customer.source) &&
      fits(query.decisionMaker, customer.decides ? 1 : 0) &&
      fits(query.houseProperty, customer.property) &&
      fits(query.refId, customer.refId) &&
      fitsDemands(customer, query)
    );
  });
  return inOrder(found, query.orderBy);
}
