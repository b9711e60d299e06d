/*
 * Finds the stores and orders that an operations query may see, and filters and sorts what is
 * listed from them. `findOrders` first narrows the stores by the asker's role or region, then
 * applies the search to those alone, so a search cannot reach beyond them. Sorting and the status
 * filter work on rows and orders already found, and none of these functions changes the world.
 */
import type { OperationCounts, OperationOrderBy, OperationQuery } from '@/services/operationsRecords';
import { type Call, fail } from '../area';
import { entryOf } from '../entryOf';
import { need } from '../rights';
import { type NewHomeKind, newHomeKinds, newHomeParts } from '../world/newHomeCounts';
import type { NewHomeOrder } from '../world/newHomeOrders';
import { type Store, stores } from '../world/stores';
import { storeFacts } from './operationRows';

type Asker = Pick<Call, 'world' | 'user' | 'region'>;

/** Those who lead a store see that one alone. */
function storesOf({ user, region }: Asker, storeId?: string) {
  need(user, 'homeModulesstatement');
  const leadsStore = ['M', 'S'].includes(user.role);
  // A leader's own store is matched by id and the region is not looked at; for others the region
  // decides.
  const led = stores.filter((store) => (leadsStore ? store.id === user.storeId : store.region === region));
  if (!storeId) return led;
  // A store outside that range is refused, not answered with an empty list.
  const store = led.find(({ id }) => id === storeId) ?? fail('暂无权限');
  return [store];
}

const has = (text: string, ...fields: string[]) => fields.some((field) => field.includes(text));

const isStoreFound = (text: string, store: Store, asker: Asker) => {
  const { brandName, storeName, storeDistrictName, storeAddress, managerName, managerPhone } = storeFacts(store, asker);
  return has(text, `${brandName}·${storeName}`, storeDistrictName, storeAddress, managerName, managerPhone);
};

const OPERATOR = '231';

function isOrderFound(text: string, { no, project, agent }: NewHomeOrder, { world }: Asker) {
  // An order is also found by the name or phone of the project's operators, who are not named on
  // the order itself.
  const operators = world.projectDetails(project).staff.filter(({ identity }) => identity === OPERATOR);
  const people = operators.flatMap(({ person }) => [person.name, person.phone]);
  return has(text, no, project.name, project.address, agent.name, ...people);
}

/** The stores of a query and their orders; a search finds orders, or all those of a store that it names. */
export function findOrders(call: Asker, { searchText, storeId }: Partial<OperationQuery> = {}) {
  const text = (searchText ?? '').trim();
  const led = storesOf(call, storeId);
  // Without a text each store counts as named, so all its orders are shown. With a text and a
  // chosen store none does, so the search has to match the orders themselves.
  const named = new Set(
    led.filter((store) => !text || (!storeId && isStoreFound(text, store, call))).map(({ id }) => id),
  );
  const ids = new Set(led.map(({ id }) => id));
  const orders = call.world.newHomeOrders.filter(
    (order) => ids.has(order.storeId) && (named.has(order.storeId) || isOrderFound(text, order, call)),
  );
  return { stores: led, named, orders, text };
}

const sortedBy = { 1: 'reportCount', 2: 'subscribeCount', 3: 'takeLookCount', 4: 'signCount', 5: 'sellCount' } as const;

export function sorted<Row extends OperationCounts>(rows: Row[], { orderType, seq }: Partial<OperationOrderBy> = {}) {
  // An unknown or missing order type leaves the rows as they came. `seq` 1 puts the largest count
  // first, any other value the smallest.
  const field = entryOf(sortedBy, orderType);
  if (!field) return rows;
  return rows.toSorted((one, other) => (seq === 1 ? other[field] - one[field] : one[field] - other[field]));
}

export const hasAny = (counts: OperationCounts) => Object.values(sortedBy).some((field) => counts[field] > 0);

/** `filterData` counts alike for all kinds; of subscriptions 1 was sent back and 2 has passed. */
export function isShown(order: NewHomeOrder, kind: NewHomeKind, status: number, filter?: number | null) {
  if (filter === undefined || filter === null) return true;
  // Filters above 3 ask whether the order has reached a stage: 4 looks up `newHomeKinds[1]`, and a
  // number past the end of the list shows nothing. Lower filters compare the status.
  const stage = newHomeKinds[filter - 3];
  if (filter > 3) return stage !== undefined && newHomeParts(order, stage).length > 0;
  // For subscriptions 1 and 2 change places: filter 1 finds status 2, passed, and filter 2 finds
  // status 1, sent back. 0 and 3 stay as they are.
  const own = kind === 'subscription' ? ([0, 2, 1][filter] ?? filter) : filter;
  return status === own;
}
