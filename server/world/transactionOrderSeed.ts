/*
 * Gives the orders of signed sales a past that fits their contracts. For each order it picks how
 * many steps are done, spreads their times between signing, transfer and closing, and then may
 * name an officer and an appraisal. The orders from `transactionOrders.all` are changed in place.
 * The transfer and the closing are not written to `doneAt`, as they are read from the contract.
 */
import dayjs from 'dayjs';
import { materialStepsOf, WARRANT_STEP, WITHOUT_LOAN } from '@/core/warrantSteps';
import { hasFailed, timeOfStep } from './contracts';
import { DAY } from './houses';
import { roadOf, type StepMaterial, type TransactionOrder } from './transactionOrders';
import type { World } from './world';

const HOUR = DAY / 24;
const MINUTE = HOUR / 60;

const papers: Record<number, StepMaterial> = {
  5: {
    seller: '1. 身份证原件\n2. 收款银行卡（一类卡）\n3. 不动产权证原件',
    buyer: '1. 身份证原件\n2. 首付款转账银行卡\n3. 网签合同一份',
  },
  6: {
    seller: '1. 身份证、户口本原件\n2. 收款银行卡\n3. 婚姻证明',
    buyer: '1. 身份证、户口本、婚姻证明原件\n2. 近半年银行流水\n3. 收入证明（单位盖章）\n4. 首付款凭证',
  },
  7: { seller: '1. 原贷款结清证明\n2. 抵押注销材料', buyer: '1. 批贷通知书签收\n2. 还款银行卡' },
  9: {
    seller: '1. 夫妻双方身份证、户口本原件\n2. 不动产权证原件\n3. 契税完税证明',
    buyer: '1. 身份证、户口本、婚姻证明原件\n2. 购房资格证明\n3. 契税及维修资金银行卡',
  },
};

/** In working hours between two moments, one after the other. */
function spread(steps: number[], from: number, to: number): [number, number][] {
  // The gap shrinks in a short window, so that all steps still fit between its ends.
  const gap = Math.min(20 * MINUTE, (to - from) / (steps.length + 1));
  return steps.map((step, place) => {
    const day = dayjs(from + ((to - from) * (place + 1)) / (steps.length + 1)).startOf('day');
    const inOffice = day.valueOf() + 9 * HOUR + place * 47 * MINUTE;
    // Both limits rise by one gap per step, so the times stay in order even when they are moved. A
    // single step between 10:00 and 16:00 of one day aims at 9:00 and lands on 10:20.
    return [step, Math.min(Math.max(inOffice, from + (place + 1) * gap), to - (steps.length - place) * gap)];
  });
}

/** At most, in half a day each. */
const stepsWithin = (time: number) => Math.max(0, Math.floor((2 * time) / DAY));

/** So many steps before the transfer are done, in turn; up to the one that only the transfer follows. */
function stepsBeforeTransfer({ contract, hasLoan }: TransactionOrder, turn: number, time: number) {
  const road = roadOf({ hasLoan });
  const before = road.slice(0, road.indexOf(WARRANT_STEP.transfer));
  // A transferred sale has all of these steps behind it, whatever its turn. For the others the
  // turn goes round: with a loan there are 8 steps, so turn 12 gives 12 % 9 = 3, cut to 2 if only
  // one day has passed.
  if (timeOfStep(contract, 'transferred') !== undefined) return before;
  return before.slice(0, Math.min(turn % (before.length + 1), stepsWithin(time)));
}

/** Orders stand at every step, as far as their contracts let them; the newest wait for an officer. */
export function seedTransactionOrders({ transactionOrders, staff, today }: World) {
  const officers = staff.filter(({ posts: [{ role }] }) => role === 'QZ');
  const turns = { open: 0, transferred: 0 };
  transactionOrders.all.forEach((order, index) => {
    const { contract, hasLoan, doneAt, materials } = order;
    const signedAt = timeOfStep(contract, 'signed') ?? today;
    const transferredAt = timeOfStep(contract, 'transferred');
    const completedAt = timeOfStep(contract, 'completed');
    // Without a transfer, a failed contract gets no step later than its own last one.
    const endedAt = hasFailed(contract) ? contract.steps[contract.steps.length - 1].at : today;

    const before = stepsBeforeTransfer(order, transferredAt === undefined ? turns.open++ : 0, endedAt - signedAt);
    for (const [step, at] of spread(before, signedAt, transferredAt ?? endedAt)) doneAt.set(step, at);
    if (transferredAt !== undefined) {
      const after =
        completedAt === undefined
          ? [10, 11].slice(0, Math.min(turns.transferred++ % 3, stepsWithin(today - transferredAt)))
          : [10, 11];
      for (const [step, at] of spread(after, transferredAt, completedAt ?? today)) doneAt.set(step, at);
    }

    for (const step of materialStepsOf(hasLoan ? 2 : WITHOUT_LOAN))
      if (doneAt.has(step - 1)) materials.set(step, papers[step]);
    // An order with no step done keeps no officer, so it still waits to be assigned.
    if (before.length) order.officer = officers[index % officers.length];
    // The price is rounded to 100,000 and 95 % of it taken, in cents: 3,140,000 gives 31 × 95,000
    // = 2,945,000. The other orders stay at 0, not appraised.
    if (before.length > 2 && index % 4) order.appraisal = Math.round(contract.price / 100_000_00) * 95_000_00;
  });
}
