/** The codes of contact states, which follow from the last call. */
export const CONTACT = { never: 1, answered: 2, missed: 3, invalid: 4 } as const;

export interface OwnerCallOutcome {
  result: 2 | 3 | 4;
  /** 0 when nobody answered. */
  seconds: number;
}

/** Nobody can be rung here: what comes of a call follows from the number, and from how often it was called before. */
export function outcomeOf(phone: string, before: number): OwnerCallOutcome {
  const digit = Number(phone.at(-1));
  if (digit === 0) return { result: CONTACT.invalid, seconds: 0 };
  if ((digit + before) % 3 === 0) return { result: CONTACT.missed, seconds: 0 };
  return { result: CONTACT.answered, seconds: 20 + ((digit * 17 + before * 31) % 100) };
}
