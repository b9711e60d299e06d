/*
 * Formats amounts for display, either in full with commas or shortened in steps of ten thousand.
 * The shortened forms rest on `inSteps`, which returns a number and its unit together; the price
 * and unit exports each take one half, so a pair must be called with the same amount. Amounts that
 * cannot be read as numbers count as 0 there.
 */
import { checkIsEmptyString } from './text';

type Amount = number | string | null | undefined;

/**
 * `\B` keeps a comma from the front: "123456" becomes "123,456" and not ",123,456". The text must
 * hold no decimals, so callers split them off first.
 */
const groupByThree = (integer: string) => integer.replace(/\B(?=(\d{3})+$)/g, ',');

const round = (value: number) => Math.round(value * 100) / 100;

export function numberWithComma<T extends Amount>(value: T): T | string {
  // The negated comparison also catches undefined and texts that are no numbers, since NaN is
  // never >= 1000; they come back unchanged, as do negative amounts.
  if (!(Number(value) >= 1000)) return value;
  const [integer, ...fraction] = String(value).split('.');
  return [groupByThree(integer), ...fraction].join('.');
}

/** Cuts the decimals to two instead of rounding them, so that no amount looks larger than it is. */
export function formatAmountThousand(value: Amount = 0, withZeros = false) {
  if (checkIsEmptyString(value)) return value;
  const [integer, decimals = ''] = String(value).split('.');
  // Zeros are added only where there are no decimals at all: with `withZeros`, 1000 gives
  // "1,000.00" but 1.5 stays "1.5".
  const fraction = decimals.slice(0, 2) || (withZeros ? '00' : '');
  return groupByThree(integer) + (fraction && `.${fraction}`);
}

export const fixTwo = (value?: Amount) => (Number(value) || 0).toFixed(2);

/** An amount in steps of ten thousand: each step has its unit. */
function inSteps(value: Amount, units: readonly string[]) {
  let number = Number(value) || 0;
  let step = 0;
  // Stops at the last unit even if the number is still large, so `units[step]` always exists.
  while (Math.abs(number) >= 10_000 && step < units.length - 1) {
    number /= 10_000;
    step += 1;
  }
  return { number: round(number), unit: units[step] };
}

export function numberFormat(count?: Amount) {
  const { number, unit } = inSteps(count, ['', '万', '亿']);
  return number + unit;
}

const AMOUNT_UNITS = ['元', '万', '亿', '万亿'];

export const numberFormatPrice = (amount?: Amount) => String(numberWithComma(inSteps(amount, AMOUNT_UNITS).number));

export const numberFormatUnit = (amount?: Amount) => inSteps(amount, AMOUNT_UNITS).unit;

const UNITS_OF_TEN_THOUSANDS = ['万元', '亿元', '万亿元'];

/** The same pair for amounts that come in 万元. */
export const tenThousandsPrice = (amount?: Amount) =>
  String(numberWithComma(inSteps(amount, UNITS_OF_TEN_THOUSANDS).number));

export const tenThousandsUnit = (amount?: Amount) => inSteps(amount, UNITS_OF_TEN_THOUSANDS).unit;

export const UnitTurnTenThousand = (amount?: Amount) => round((Number(amount) || 0) / 10_000);

export function unitConversion(count?: Amount) {
  const { number, unit } = inSteps(count, ['', 'w']);
  return number + unit;
}

export const getLookNumber = numberFormat;
