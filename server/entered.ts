import { fail } from './area';

/** Above every sale and every area. */
const HIGHEST = 1e10;

export const isAmount = (amount: number) => amount > 0 && amount <= HIGHEST;

/** A text that somebody has entered; anything else would end the searches and pages that come upon it. */
export function textEntered(sent: unknown) {
  if (sent === undefined || sent === null) return '';
  return ['string', 'number'].includes(typeof sent) ? String(sent) : fail('填写的内容无效');
}

/** The fields of a record that somebody has entered: texts, codes and answers, or lists of them, none of which holds more. */
export function fieldsEntered<Fields extends object>(sent: Fields): Fields {
  const isPlain = (value: unknown) => value === null || typeof value !== 'object';
  const isEntry = (value: unknown) => (Array.isArray(value) ? value.every(isPlain) : isPlain(value));
  return Object.values(sent).every(isEntry) ? sent : fail('填写的内容无效');
}

/** How many rooms of one sort a home has. */
export function roomsEntered(sent: unknown) {
  const count = Number(sent ?? 0);
  return Number.isInteger(count) && count >= 0 && count < 100 ? count : fail('请正确填写户型');
}

/** An amount that somebody has entered, which sums and averages of others will hold. */
export function amountEntered(sent: unknown, refusal: string) {
  const amount = Number(sent);
  return isAmount(amount) ? amount : fail(refusal);
}
