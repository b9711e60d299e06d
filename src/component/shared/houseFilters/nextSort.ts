export type SortOrder = 'asc' | 'desc';

/** What a list is sorted by; nothing of one in its usual order. */
export interface Sort<Key extends string = string> {
  type?: Key;
  order?: SortOrder;
}

/** Taps on one option run through both orders, from `first` on, and then leave the list unsorted. */
export function nextSort<Key extends string>(
  key: Key | undefined,
  present: { type?: string; order?: string },
  first: SortOrder,
): Sort<Key> {
  if (!key) return {};
  if (key !== present.type) return { type: key, order: first };
  return present.order === first ? { type: key, order: first === 'asc' ? 'desc' : 'asc' } : {};
}
