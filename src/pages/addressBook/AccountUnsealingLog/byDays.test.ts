/*
 * Checks that an entry moves up to its day when another day came in between.
 */
import { byDays } from './byDays';

test('a day that comes back joins its entries above', () => {
  const times = ['2026-12-24 09:10:00', '2026-12-23 18:00:00', '2026-12-24 08:05:00'];
  const entries = times.map((createTime) => ({ createTime }));
  expect(byDays(entries)).toEqual([entries[0], entries[2], entries[1]]);
});
