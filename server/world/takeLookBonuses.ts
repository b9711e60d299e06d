import dayjs from 'dayjs';
import { fail } from '../area';
import { DAY } from './houses';
import { addStep, type NewHomeOrder, type NewHomeTakeLook } from './newHomeOrders';
import type { Project } from './projects';
import { seeded } from './random';
import type { World } from './world';

/** What a project pays the agent for a take-look on one of these days, the last one included. */
export interface BonusRule {
  id: string;
  from: number;
  until: number;
  /** 元 */
  amount: number;
}

/** 10 waits for the project's staff, 20 for the finance department, 30 was refused there, 40 will be paid, 50 is paid. */
export type ClaimStatus = 10 | 20 | 30 | 40 | 50;

/** An agent's claim to the bonus of a take-look. */
export interface BonusClaim {
  amount: number;
  status: ClaimStatus;
  at: number;
  paidAt?: number;
}

const DAYS_TO_CLAIM = 60;

/** Three of ten projects pay none; the others have had a rule for a year, one after the other. */
export function bonusRulesOf({ id }: Project, { today }: Pick<World, 'today'>): BonusRule[] {
  const random = seeded(Number(id) * 53 + 7);
  const rules: BonusRule[] = [];
  if (random.chance(0.3)) return rules;
  let from = today - random.int(380, 460) * DAY;
  while (from < today + 20 * DAY) {
    const until = from + random.int(60, 150) * DAY;
    rules.push({ id: `${id}${rules.length + 1}`, from, until, amount: random.pick([100, 200, 300, 500, 800]) });
    from = until + DAY;
  }
  return rules;
}

/** What the finance department has refused can be claimed again. */
export const canBeClaimed = ({ bonus }: NewHomeTakeLook) => !bonus || bonus.status === 30;

/** So long the agent still sees what he has missed. */
export const DAYS_TO_REGRET = 30;

/** What can be had for a passed take-look, and for how many days more; 0 is the last one. */
export function bonusOf({ project }: NewHomeOrder, { status, at }: NewHomeTakeLook, world: Pick<World, 'today'>) {
  const rule = bonusRulesOf(project, world).find(({ from, until }) => at >= from && at < until + DAY);
  if (status !== 1 || !rule) return undefined;
  const daysGone = dayjs().startOf('day').diff(dayjs(at).startOf('day'), 'day');
  return { amount: rule.amount, daysLeft: DAYS_TO_CLAIM - daysGone };
}

/** Claims the bonuses of all these take-looks, or of none. */
export function claimBonuses(parts: { order: NewHomeOrder; takeLook: NewHomeTakeLook }[], world: World) {
  const amounts = parts.map(({ order, takeLook }) => {
    const { name } = order.project;
    if (!canBeClaimed(takeLook)) fail(`${name}的带看奖已申请过`);
    const { amount, daysLeft } = bonusOf(order, takeLook, world) ?? fail(`${name}的这次带看没有带看奖`);
    return daysLeft < 0 ? fail(`${name}的带看奖已过申请期限`) : amount;
  });
  for (const [index, { order, takeLook }] of parts.entries()) {
    const at = Date.now();
    takeLook.bonus = { amount: amounts[index], status: 10, at };
    addStep(order, { at, by: order.agent, action: '申请带看奖' });
  }
}

/** The project's staff and the finance department have agreed, and the money is with the agent. */
export function payBonus(order: NewHomeOrder, bonus: BonusClaim) {
  Object.assign(bonus, { status: 50, paidAt: Date.now() });
  addStep(order, { action: '带看奖已打款' });
}

/** From the newest claim on; all before them have been paid, but for every seventh. */
const recent: ClaimStatus[] = [10, 20, 40, 30, 10];

/** Agents claim some days after a take-look, and each has forgotten two in five. */
export function seedBonuses(world: World) {
  const claimsOf = new Map<string, number>();
  const earnedOf = new Map<string, number>();
  for (const order of world.newHomeOrders) {
    const takeLook = order.takeLooks.find(({ status }) => status === 1);
    const bonus = takeLook && bonusOf(order, takeLook, world);
    const number = Number(order.id);
    const at = (takeLook?.decidedAt ?? 0) + ((number % 4) + 5) * DAY;
    if (!bonus) continue;
    const earned = earnedOf.get(order.agent.id) ?? 0;
    earnedOf.set(order.agent.id, earned + 1);
    if (earned % 5 < 2 || at > Date.now()) continue;
    const place = claimsOf.get(order.agent.id) ?? 0;
    claimsOf.set(order.agent.id, place + 1);
    const isRecent = Date.now() - at < 90 * DAY;
    const status = (isRecent && recent[place]) || (place % 7 === 6 ? 30 : 50);
    const paidAt = status === 50 ? Math.min(at + 12 * DAY, Date.now() - DAY / 2) : undefined;
    takeLook.bonus = { amount: bonus.amount, status, at, paidAt };
    addStep(order, { at, by: order.agent, action: '申请带看奖' });
  }
}
