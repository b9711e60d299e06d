const OTHER = '其他：';

interface Reasons {
  /** Of the list. */
  names: string[];
  /** What was written beside them. */
  other: string;
}

/** Why a paper was refused, as one text, what was written last. */
export const rejectText = ({ names, other }: Reasons) => [...names, ...(other ? [OTHER + other] : [])].join('；');

/** The other way round. */
export function reasonsIn(text: string): Reasons {
  const place = text.indexOf(OTHER);
  const [listed, other] = place < 0 ? [text, ''] : [text.slice(0, place), text.slice(place + OTHER.length)];
  return { names: listed.split('；').filter(Boolean), other };
}
