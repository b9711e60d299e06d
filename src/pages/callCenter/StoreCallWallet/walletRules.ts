/** As a preset gives it, or as it was typed. */
export type Entered = number | string;

const MOST_AT_ONCE = 10_000;

/** Why the store cannot be paid in for. */
export function rechargeFault(amount: Entered) {
  if (amount === '') return '请输入充值金额';
  if (Number(amount) > MOST_AT_ONCE) return '每次最多充值10000元';
}

export const isQuantity = (quantity: Entered) => Number(quantity) >= 1;

/** A step never leads below one. */
export const stepped = (quantity: Entered, by: 1 | -1) => Math.max((Number(quantity) || 0) + by, 1);

/** Counted in cents, since three times 19.9 is no round number here. */
export const totalOf = (price = 0, quantity: Entered = 0) => (Math.round(price * 100) * (Number(quantity) || 0)) / 100;
