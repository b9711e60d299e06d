interface Term {
  startTime?: string;
  endTime?: string;
}

/** From when until when something holds, as far as that is known. */
export const termText = ({ startTime, endTime }: Term, between = '-') =>
  [startTime, endTime].filter(Boolean).join(between);
