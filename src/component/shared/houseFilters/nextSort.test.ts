/*
 * Checks the cycle of sort orders by replaying whole series of taps.
 */
import { nextSort, type Sort, type SortOrder } from './nextSort';

/**
 * Each result is the present sort of the next tap, starting from an unsorted list; the returned
 * array holds the state after every tap.
 */
function taps(first: SortOrder, ...keys: (string | undefined)[]) {
  const sorts: Sort[] = [];
  for (const key of keys) sorts.push(nextSort(key, sorts.at(-1) ?? {}, first));
  return sorts;
}

test('taps on one option turn its order and then end it; another option begins anew', () => {
  const [rising, falling] = (['asc', 'desc'] as const).map((order) => ({ type: 'price', order }));
  expect(taps('desc', 'price', 'price', 'price', 'price')).toEqual([falling, rising, {}, falling]);
  expect(taps('asc', 'price', 'price', 'area', undefined)).toEqual([
    rising,
    falling,
    { type: 'area', order: 'asc' },
    {},
  ]);
});
