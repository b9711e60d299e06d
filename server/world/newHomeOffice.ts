/*
 * Carries out the steps of a new-home order that happen outside the app. Each handler first checks
 * through `need` that the order is ready, which throws before the step is recorded. Signing,
 * registration and sale must come in that order, since each looks for what the one before left on
 * the order. A sale is also entered in a commission statement, while payout pays a statement that
 * holds the order.
 */
import { enterStatement, payStatement } from './commissionStatements';
import { orderDecided, orderGoesOn } from './messageTexts';
import { confirmSale, registerDeal, signDeal } from './newHomeDeals';
import { decide, type NewHomeOrder } from './newHomeOrders';
import { hasRole } from './organization';
import { payBonus } from './takeLookBonuses';
import { tell } from './tell';
import type { World } from './world';

interface Verdict {
  pass?: boolean;
  reason?: string;
}

/**
 * Throws on any falsy value, so it both unwraps a lookup and asserts a plain condition such as
 * `!order.signing`.
 */
function need<T>(found: T | undefined | false, { no }: NewHomeOrder, what: string): T {
  if (!found) throw new Error(`${no} ${what}`);
  return found;
}

const subscribed = (order: NewHomeOrder) =>
  need(
    order.subscriptions.find(({ status }) => status === 2),
    order,
    'has no subscription that has passed',
  );

const termsOf = (world: World, { project }: NewHomeOrder) => ({
  at: Date.now(),
  prize: world.projectDetails(project).bonus ?? 0,
});

const tellAgent = (world: World, order: NewHomeOrder, what: string) =>
  tell(world, [order.agent], '客源', orderGoesOn(order, what));

/** What developers, authorities and offices do with an order outside the app; who has it hears of it. */
export const newHomeOffice = {
  signing(world: World, order: NewHomeOrder) {
    need(!order.signing, order, 'is signed already');
    signDeal(order, subscribed(order), termsOf(world, order));
    tellAgent(world, order, '已完成草网签');
  },

  registration(world: World, order: NewHomeOrder) {
    const signing = need(order.signing, order, 'is not signed yet');
    registerDeal(order, signing, Date.now());
    tellAgent(world, order, '已完成网签备案');
  },

  sale(world: World, order: NewHomeOrder) {
    // The optional chaining makes an unsigned order fail here too, with the same message as a
    // signed but unregistered one.
    need(order.signing?.registration, order, 'is not registered yet');
    need(!order.sale, order, 'is sold already');
    confirmSale(order, subscribed(order), termsOf(world, order));
    tellAgent(world, order, '已确认成销');
    enterStatement(world, order);
  },

  revisit(world: World, order: NewHomeOrder, { pass = true, reason = '' }: Verdict) {
    const visits = order.takeLooks.flatMap(({ revisits }) => revisits);
    const revisit = need(
      visits.findLast(({ status }) => status === 0),
      order,
      'has no revisit that waits',
    );
    const by = need(
      world.staff.find((person) => hasRole(person, 'R')),
      order,
      'has nobody on site',
    );
    // To `orderDecided` undefined means passed, so a refusal without a reason has to stay an empty
    // string to be told as a rejection.
    const refusal = pass ? undefined : reason;
    decide(order, revisit, { by, name: '复访', reason: refusal });
    tell(world, [order.agent], '客源', orderDecided(order, '复访', refusal));
  },

  bonus(world: World, order: NewHomeOrder) {
    // Takes the first matching take-look; when none matches, `claimed?.bonus` is undefined and
    // `need` throws before `payBonus` runs.
    const claimed = order.takeLooks.find(({ bonus }) => bonus && [10, 20, 40].includes(bonus.status));
    payBonus(order, need(claimed?.bonus, order, 'has no bonus to be paid'));
    tellAgent(world, order, '带看奖已打款');
  },

  payout(world: World, order: NewHomeOrder) {
    const isDue = (one: { orders: NewHomeOrder[]; status: number }) => one.orders.includes(order) && one.status === 13;
    payStatement(world, need(world.commissionStatements.find(isDue), order, 'stands in no confirmed statement'));
  },
};
