const TYPED = /^(-|-?(0|[1-9]\d*)(\.\d{0,2})?)?$/;

/** What may stand in a price's field while somebody types. */
export const isPriceText = (text: string, limit = Number.POSITIVE_INFINITY) =>
  TYPED.test(text) && !(Number(text) >= limit);

export const isPrice = (text: string) => Number(text) > 0;
