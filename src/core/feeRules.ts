import { CONTRACT_STATUS, type ContractStatus } from './contractStatus';

const { drafted, inReview, approved, closed, invalid, terminated } = CONTRACT_STATUS;
const over: ContractStatus[] = [closed, terminated, invalid];
const notDue: ContractStatus[] = [...over, drafted, inReview, approved];

/** Whether a contract still takes payments of its agency fee; one that has begun to be paid goes on. */
export const takesPayments = (status: ContractStatus, received: number) =>
  !(received > 0 ? over : notDue).includes(status);

/** The first payment of a sale, unless less is owed. */
const LEAST_FIRST = 800;

export const NO_AMOUNT = '请输入正确的金额，保留两位小数';

export interface FeeState {
  isRental: boolean;
  /** In 元, as the amounts; where it is not known, any payment may be a later one. */
  received?: number;
  unpaid: number;
}

/** Why an amount cannot be collected; nothing when it can. */
export function refusalOfAmount(amount: number, { isRental, received, unpaid }: FeeState) {
  if (amount > unpaid) return '超出支付金额';
  const isFirstOfSale = !isRental && received === 0;
  if (isFirstOfSale && amount < Math.min(LEAST_FIRST, unpaid)) return '第一次支付不允许低于800元';
  return amount > 0 ? undefined : NO_AMOUNT;
}
