import { fail } from './area';
import { pictureIdOf } from './fileAddress';
import type { World } from './world/world';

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

/** A list of pictures holds ids or addresses, and may be joined by ",". */
const pictureIdsIn = (list: unknown) =>
  [list]
    .flat()
    .flatMap((one) => textEntered(one).split(','))
    .filter(Boolean)
    .map((name) => pictureIdOf(name) ?? name);

interface PictureRules {
  /** Those of the record as it is, which may stay. */
  before?: unknown;
  most?: number;
  /** What is said when there is none. */
  missing?: string;
}

/**
 * The ids of pictures that somebody has entered: only those that were uploaded here, or that the record had before. Any
 * other address would be loaded by the phones of all who read the record.
 */
export function picturesEntered(
  { uploads }: Pick<World, 'uploads'>,
  sent: unknown,
  { before, most = 30, missing }: PictureRules = {},
) {
  const ids = pictureIdsIn(sent);
  if (!ids.length && missing) fail(missing);
  if (ids.length > most) fail(`最多上传${most}张图片`);
  const held = pictureIdsIn(before);
  return ids.every((id) => uploads.has(id) || held.includes(id)) ? ids : fail('图片上传有误，请重新上传');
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
