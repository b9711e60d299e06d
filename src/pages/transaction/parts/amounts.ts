import { numberWithComma } from '@/core/utils/money';

type Amount = number | string | null | undefined;

/** A sum of the order's money in 元; `missing` stands for one that is not there. */
export const sumText = (value: Amount, missing = '-') =>
  value && Number(value) !== 0 && value !== '-' ? `¥${numberWithComma(value)}` : missing;

/** Of the agency fee: without its sign, and from ten thousand on in 万. */
export function feeText(value: Amount) {
  if (value === undefined || value === null || value === '') return '-';
  const amount = Math.abs(Number(value));
  return amount < 10_000 ? String(amount) : `${(amount / 10_000).toFixed(2)}万`;
}

const APPRAISAL = /^((0|[1-9]\d*)(\.\d{0,2})?)?$/;

/** What may stand in the field of an appraisal while somebody types. */
export const isAppraisalText = (text: string) => APPRAISAL.test(text);
