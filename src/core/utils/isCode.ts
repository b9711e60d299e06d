/** Whether a reply's code is this one, be it a number or a text there. */
export const isCode = (held: string | number | null | undefined, code: string | number) =>
  String(held) === String(code);
