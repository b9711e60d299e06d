/*
 * Checks `refusalOfAmount` against a table of payments, where the result is the exact refusal
 * text, or undefined when the amount may be collected.
 */
import { NO_AMOUNT, refusalOfAmount } from './feeRules';

const TOO_MUCH = '超出支付金额';
const TOO_LITTLE = '第一次支付不允许低于800元';

test.each([
  ['the first of a sale', 799.99, { unpaid: 1000 }, TOO_LITTLE],
  ['the first of a sale', 800, { unpaid: 1000 }, undefined],
  ['the first of a sale, without an amount', 0, { unpaid: 1000 }, TOO_LITTLE],
  ['all of a small fee', 500, { unpaid: 500 }, undefined],
  ['a part of a small fee', 400, { unpaid: 500 }, TOO_LITTLE],
  ['a later one', 700, { unpaid: 300, received: 900 }, TOO_MUCH],
  ['a later one', 300, { unpaid: 300, received: 900 }, undefined],
  ['a later one, without an amount', 0, { unpaid: 300, received: 900 }, NO_AMOUNT],
  ['the first of a rental', 100, { unpaid: 1000, isRental: true }, undefined],
  ['the first of a rental', 1000.01, { unpaid: 1000, isRental: true }, TOO_MUCH],
])('%s: %p of %j', (_payment, amount, state, refusal) => {
  // The defaults stand before the spread, so a row names only what differs: without `isRental` it
  // is a sale, without `received` a first payment.
  expect(refusalOfAmount(amount, { isRental: false, received: 0, ...state })).toBe(refusal);
});
