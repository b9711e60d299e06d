/** The steps of a transfer that the app knows by number. */
export const WARRANT_STEP = {
  signing: 3,
  /** Shown in the line of the signing. */
  signingResult: 4,
  escrow: 5,
  transfer: 9,
  closing: 99,
} as const;

/** `warrantStatus` of a query: orders that are led on, and those that have come to their end. */
export const WARRANT_LIST = { inProgress: 0, final: WARRANT_STEP.closing } as const;

/** `warrantType` of an order without a loan. */
export const WITHOUT_LOAN = 1;

/** The steps for which buyer and seller must bring something. */
export const materialStepsOf = (warrantType: unknown) => (warrantType === WITHOUT_LOAN ? [5, 9] : [5, 6, 7, 9]);
