/*
 * Runs every validator over a table of texts, one row each: the function, the texts it must accept
 * and the texts it must refuse.
 */
import { Validators } from './Validators';

const { checkout_mobliePhone, checkout_ZUOJI, NumberRegular } = Validators;
const { svMoney2Decimal, svMoney2DecimalRational, svPhoneNumber } = Validators;

// '12.' passes the two amount checks, because decimals may still be typed, but fails
// NumberRegular, which wants a digit after the point.
test.each([
  [
    checkout_mobliePhone,
    ['13812345678', '19912345678'],
    ['12812345678', '1381234567', '138123456789', ' 13812345678', ''],
  ],
  [checkout_ZUOJI, ['0512-65551234', '051265551234', '65551234', '010-65551234-801'], ['13812345678', '0512', '']],
  [NumberRegular, ['0', '12', '12.5', '12.55'], ['12.555', '12.', '.5', '-1', '1e3', '']],
  [svMoney2Decimal, ['', '0', '00000', '12.', '12.55'], ['00', '.5', '12.555', '-1']],
  [svMoney2DecimalRational, ['', '-', '-12.5', '12.'], ['--1', '000', '12.555']],
  [svPhoneNumber, ['', '1', '13812345678'], ['138123456789', '2']],
])('%p', (isValid, valid, invalid) => {
  // Comparing the wrongly judged texts with an empty list makes a failure show which texts they
  // were.
  expect(valid.filter((text) => !isValid(text))).toEqual([]);
  expect(invalid.filter((text) => isValid(text))).toEqual([]);
});
