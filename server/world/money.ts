/** Amounts are kept in cents; requests and replies have them in yuan. */
export const yuan = (cents: number) => cents / 100;

/** Of an amount as it was entered; each caller checks before what may be entered. */
export const centsOf = (amount?: number | string) => Math.round(Number(amount) * 100);
