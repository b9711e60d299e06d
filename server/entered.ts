import { orientations } from '@/core/utils/houseTables';
import { type Codes, codesOf } from '@/core/utils/labels';
import { Validators } from '@/core/Validators';
import { fail } from './area';
import { pictureIdOf } from './fileAddress';
import type { World } from './world/world';

/** Above every sale and every area. */
const HIGHEST = 1e10;

export const isAmount = (amount: number) => amount > 0 && amount <= HIGHEST;

const INVALID = '填写的内容无效';
const LONGEST_TEXT = 5000;
const LONGEST_NAME = 50;
const MOST_CODES = 50;

/** A text that somebody has entered; anything else would end the searches and pages that come upon it. */
export function textEntered(sent: unknown) {
  if (sent === undefined || sent === null) return '';
  const text = ['string', 'number'].includes(typeof sent) ? String(sent) : fail(INVALID);
  return text.length > LONGEST_TEXT ? fail(`最多填写${LONGEST_TEXT}个字`) : text;
}

/** A text that has to be there; blanks alone say nothing. */
export const textRequired = (sent: unknown, missing: string) => textEntered(sent).trim() || fail(missing);

/** What a person, a store or a company is called: it stands in the rows of lists. */
export function nameEntered(sent: unknown) {
  const name = textEntered(sent);
  return name.length > LONGEST_NAME ? fail(`名称最多${LONGEST_NAME}个字`) : name;
}

/** A mobile number, which has one way to be written: by it colleagues and those who were just written to are known. */
export function mobileEntered(sent: unknown) {
  const phone = textEntered(sent).trim();
  return Validators.checkout_mobliePhone(phone) ? phone : fail('请输入正确手机号码');
}

/** Whom agents call about a house. */
export const ownerEntered = (name: unknown, phone: unknown) => ({
  ownerName: textRequired(nameEntered(name), '请填写业主姓名和手机号码'),
  ownerPhone: mobileEntered(textRequired(phone, '请填写业主姓名和手机号码')),
});

/** A code or an answer; some forms send codes as texts. */
export function codeEntered<Code>(sent: Code): Code {
  const isCode = ['number', 'boolean', 'undefined'].includes(typeof sent) || sent === null;
  return isCode || (typeof sent === 'string' && sent.length <= LONGEST_NAME) ? sent : fail(INVALID);
}

const readers = {
  text: textEntered,
  name: nameEntered,
  code: codeEntered,
  codes: (sent: unknown) => (Array.isArray(sent) && sent.length <= MOST_CODES ? sent.map(codeEntered) : fail(INVALID)),
};

/** What stands in each field of a form. */
export type FieldsOf<Form> = {
  [Field in keyof Form]-?: [NonNullable<Form[Field]>] extends [string]
    ? 'text' | 'name'
    : NonNullable<Form[Field]> extends unknown[]
      ? 'codes'
      : 'code';
};

/** What somebody has entered into the fields of a form; whatever else he sends would reach those who read the record. */
export function fieldsEntered<Form extends object>(fields: FieldsOf<Form>, sent: NoInfer<Form>): Form {
  const entered = Object.entries<keyof typeof readers>(fields).flatMap(([field, kind]) => {
    const value = sent[field as keyof Form] ?? undefined;
    return value === undefined ? [] : [[field, readers[kind](value)]];
  });
  return Object.fromEntries(entered);
}

/** The terms of a contract, whose template names them: texts, codes and answers, or lists of them. */
export function termsEntered<Terms extends object>(sent: Terms): Terms {
  const isPlain = (value: unknown) => value === null || typeof value !== 'object';
  const isEntry = (value: unknown) => (Array.isArray(value) ? value.every(isPlain) : isPlain(value));
  return Object.values(sent).every(isEntry) ? sent : fail(INVALID);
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

/** Where the rooms of a home look to, each direction once. */
export const facesEntered = (sent?: Codes) =>
  [...new Set(codesOf(sent).map(Number))].filter((code) => orientations[code] !== undefined);

/** The ids of a list, each once: else one request could have the platform make the same row until nobody else is served. */
export const idsEntered = (sent: unknown) => [...new Set(Array.isArray(sent) ? sent.map(String) : [])];

/**
 * What a list is filtered by. Each row is compared with all of it, so texts and lists are no longer than somebody can
 * enter: else one request could keep the platform from everybody else.
 */
export function filtersEntered<Filters>(sent: Filters): Filters {
  if (typeof sent === 'string') textEntered(sent);
  if (Array.isArray(sent) && (sent.length > MOST_CODES || sent.some(Array.isArray))) fail(INVALID);
  if (typeof sent === 'object') for (const value of Object.values(sent ?? {})) filtersEntered(value);
  return sent;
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
