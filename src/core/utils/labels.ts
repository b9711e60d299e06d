export type Code = number | string | boolean | null | undefined;

export type Labels = Readonly<Record<number, string>>;

/** Names a code by its table. Codes arrive as numbers, as numeric texts and as yes/no flags. */
export const namedBy =
  (labels: Labels, fallback = '暂无数据') =>
  (code?: Code) =>
    (code === '' || code === null ? undefined : labels[Number(code)]) ?? fallback;

/** Names a code that counts only as a number. */
export const namedByNumber =
  (labels: Labels, fallback = '暂无数据') =>
  (code?: Code) =>
    (typeof code === 'number' ? labels[code] : undefined) ?? fallback;

export type Codes = readonly (string | number)[] | string | number | null;

/** The codes, ids or numbers of a list, or of a text that joins them by ",". */
export const codesOf = (codes?: Codes) =>
  (Array.isArray(codes) ? codes.map(String) : String(codes ?? '').split(',')).filter((code) => code !== '');

/** One code as the number that forms and rules compare it with; it may come as a text, and an empty one is none. */
export const codeOf = (code?: string | number | null) =>
  code === undefined || code === null || code === '' ? undefined : Number(code);
