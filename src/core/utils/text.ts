const LETTERS = 'ABCDEFGHJKLMNPQRSTWXYZabcdefhijkmnprstwxyz0123456789';

export const randomString = (length: number) =>
  Array.from({ length }, () => LETTERS[Math.floor(Math.random() * LETTERS.length)]).join('');

/** Nothing was entered; 0 and blanks are something. */
export const checkIsEmptyString = (value: unknown) => value === undefined || value === null || value === '';

export const isEmptyObject = (value: unknown) => Object.keys(value ?? {}).length === 0;

export const replaceEmpty = (text?: string | null) => text ?? '';

export function phoneNumberAnonymous(phone?: string | number | null) {
  const digits = String(phone ?? '');
  return digits && `${digits.slice(0, 3)}****${digits.slice(Math.max(7, digits.length - 4))}`;
}

/** An identity-card number as a certified card shows it. */
export const numberChange = (idNumber?: string | null) =>
  (idNumber ?? '').replace(/^(.{4})(.+)(.{4})$/, (_, head, middle, tail) => head + '*'.repeat(middle.length) + tail);

/** Leaves Chinese and Latin letters, digits, blanks and the punctuation of a sentence. */
export const filterSpecialAndEmoji = (text: string) =>
  text.replace(/[^\u4e00-\u9fffA-Za-z0-9\s,.!?:;()，。！？：；（）、“”—-]/g, '');
