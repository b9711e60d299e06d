import type { StoreAchievements, StoreTargets } from '@/services/targetManageService';

export type TargetField = keyof StoreTargets;
export type AchievedField = keyof StoreAchievements;

/** What stays of a typed number of deals. */
export function countOf(typed: string) {
  const digits = typed.replace(/\D/g, '');
  return Number(digits) ? digits : '';
}

/** What stays of a typed amount: two decimals. */
export const amountOf = (typed: string) => /^\d*(\.\d{0,2})?/.exec(typed.replace(/[^\d.]/g, ''))?.[0] ?? '';

const hundredths = (amount: StoreTargets[TargetField]) => Math.round((Number(amount) || 0) * 100);

/** The total is the sum of the three commissions. */
export const withTotal = <Targets extends StoreTargets>(targets: Targets): Targets & StoreTargets => ({
  ...targets,
  summaryCommission:
    (hundredths(targets.tradeCommission) + hundredths(targets.newCommission) + hundredths(targets.rentCommission)) /
    100,
});

/** What somebody has changed, over targets that others may have changed as well. */
export const withEntries = <Targets extends StoreTargets>(targets: Targets, entries: StoreTargets) =>
  Object.keys(entries).length > 0 ? withTotal({ ...targets, ...entries }) : targets;

const demanded: [TargetField, string][] = [
  ['tradeOrderCount', '请正确输入二手目标单量'],
  ['tradeCommission', '请正确输入二手目标业绩'],
  ['newOrderCount', '请正确输入新房目标单量'],
  ['newCommission', '请正确输入新房目标业绩'],
  ['rentOrderCount', '请正确输入租赁目标单量'],
  ['rentCommission', '请正确输入租赁目标业绩'],
];

/** Why the targets cannot be saved yet. */
export const refusalOf = (targets: StoreTargets) => demanded.find(([field]) => !(Number(targets[field]) > 0))?.[1];

const cut = (value: number) => Math.trunc(Number((value * 100).toPrecision(12))) / 100;

/** An amount in 元 as it is set against its target, in 万元. */
export const inTenThousands = (amount?: number | null) => cut((amount ?? 0) / 10_000);

/** How much of a target has been reached, in per cent. */
export function percentOf(achieved: number, target: StoreTargets[TargetField]) {
  const ratio = achieved / Number(target);
  return Number.isFinite(ratio) ? cut(ratio * 100) : 0;
}
