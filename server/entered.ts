import { fail } from './area';

/** Above every sale and every area. */
const HIGHEST = 1e10;

export const isAmount = (amount: number) => amount > 0 && amount <= HIGHEST;

/** A text that somebody has entered; anything else would end the searches and pages that come upon it. */
export function textEntered(sent: unknown) {
  if (sent === undefined || sent === null) return '';
  return ['string', 'number'].includes(typeof sent) ? String(sent) : fail('填写的内容无效');
}

/** An amount that somebody has entered, which sums and averages of others will hold. */
export function amountEntered(sent: unknown, refusal: string) {
  const amount = Number(sent);
  return isAmount(amount) ? amount : fail(refusal);
}
