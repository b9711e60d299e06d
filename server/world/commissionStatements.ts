import { fail } from '../area';
import { orderGoesOn } from './messageTexts';
import type { NewHomeDeal, NewHomeOrder, NewHomeSubscription } from './newHomeOrders';
import { hasRole } from './organization';
import type { User } from './people';
import { ownsStoreOf } from './staffRights';
import { type Message, tell } from './tell';
import type { World } from './world';

/** 11 waits for the store's owner, 13 for his invoice, which 14 has; 15 and 16 wait for the finance department, 18 is paid. */
type StatementStatus = 11 | 13 | 14 | 15 | 16 | 18;

/** How a commission is paid out: at once, or half of it first and the rest with the prize. */
export const settlementKinds = {
  whole: { name: '一次性结佣', share: 1, hasPrize: true },
  first: { name: '分期结佣（首期50%）', share: 0.5, hasPrize: false },
  last: { name: '分期结佣（尾期50%）', share: 0.5, hasPrize: true },
};

/** What a store is paid for some of its sales. */
export interface CommissionStatement {
  id: string;
  no: string;
  storeId: string;
  kind: keyof typeof settlementKinds;
  status: StatementStatus;
  orders: NewHomeOrder[];
}

export interface StatementLine {
  order: NewHomeOrder;
  sale: NewHomeDeal;
  subscription?: NewHomeSubscription;
  /** What is paid this time, in 元. */
  commission: number;
  prize: number;
}

export function linesOf({ orders, kind }: CommissionStatement): StatementLine[] {
  const { share, hasPrize } = settlementKinds[kind];
  return orders.flatMap((order) => {
    const { sale, subscriptions } = order;
    if (!sale) return [];
    const subscription = subscriptions.findLast(({ status }) => status === 2);
    return [{ order, sale, subscription, commission: sale.commission * share, prize: hasPrize ? sale.prize : 0 }];
  });
}

const namesOf = (number: number) => ({ id: String(700_000 + number), no: `JY${20_260_000 + number}` });

/** The administrator where the store has no owner any more. */
function ownersOf({ staff }: World, { storeId }: Pick<CommissionStatement, 'storeId'>) {
  const owners = staff.filter((person) => ownsStoreOf(person, { storeId }));
  return owners.length ? owners : staff.filter((person) => hasRole(person, 'SA'));
}

/** Only the owner sees what his store is paid. */
export function statementsFor(world: World, user: User) {
  if (user.role === 'S') return world.commissionStatements.filter(({ storeId }) => storeId === user.storeId);
  if (user.role !== 'SA') return fail('暂无权限');
  return world.commissionStatements.filter((statement) => ownersOf(world, statement).includes(user));
}

const tellOwner = (world: World, statement: CommissionStatement, message: Message) =>
  tell(world, ownersOf(world, statement), '签约', message);

/** What the store and its agent earn with a sale is another amount now. */
export const tellOfCommission = (world: World, order: NewHomeOrder, before: number, now: number) =>
  tell(
    world,
    [order.agent, ...ownersOf(world, order)],
    '签约',
    orderGoesOn(order, `成交佣金由¥${before}变更为¥${now}`),
  );

/** What was sold is paid out with the next statement of its store, which the owner has to confirm. */
export function enterStatement(world: World, order: NewHomeOrder) {
  const { commissionStatements } = world;
  const statement: CommissionStatement = {
    ...namesOf(commissionStatements.length + 1),
    storeId: order.storeId,
    kind: 'whole',
    status: 11,
    orders: [order],
  };
  commissionStatements.unshift(statement);
  const content = `${order.project.name}的成交已进入对账单${statement.no}，请在门店结佣中确认。`;
  tellOwner(world, statement, { title: '对账单待确认', content });
}

/** The store's owner has agreed to what it earns, so that stays as it is. */
export const isConfirmed = ({ commissionStatements }: Pick<World, 'commissionStatements'>, order: NewHomeOrder) =>
  commissionStatements.some(({ orders, status }) => status !== 11 && orders.includes(order));

/** The finance department has the invoice and pays. */
export function payStatement(world: World, statement: CommissionStatement) {
  statement.status = 18;
  tellOwner(world, statement, { title: '结佣到账', content: `对账单${statement.no}的佣金已付款。` });
}

/** From the newest on; all before them have been paid. */
const recent: StatementStatus[] = [11, 11, 13, 14, 15, 16];

/** Each store's sales in the order of their days, one and two at a time; two of three times in two parts. */
function statementsOf(storeId: string, sold: NewHomeOrder[]) {
  const drafts: Pick<CommissionStatement, 'kind' | 'orders'>[] = [];
  for (let place = 0, round = 0; place < sold.length; round += 1) {
    const orders = sold.slice(place, place + 1 + (round % 2));
    place += orders.length;
    for (const kind of round % 3 === 2 ? (['whole'] as const) : (['first', 'last'] as const)) {
      drafts.push({ kind, orders });
    }
  }
  return drafts.reverse().map((draft, index) => ({ ...draft, storeId, status: recent[index] ?? 18 }));
}

/** The newest first. */
export function createCommissionStatements(orders: NewHomeOrder[]): CommissionStatement[] {
  const sold = orders.filter(({ sale }) => sale).sort((one, other) => Number(one.sale?.at) - Number(other.sale?.at));
  const all = [...new Set(sold.map(({ storeId }) => storeId))].flatMap((storeId) =>
    statementsOf(
      storeId,
      sold.filter((order) => order.storeId === storeId),
    ),
  );
  return all.map((statement, index) => ({ ...statement, ...namesOf(all.length - index) }));
}
