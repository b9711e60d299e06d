/*
 * Checks the selection helpers with rows that hold only a `takeLookId`, the one field the helpers
 * read.
 */
import type { TakeLookBonusItem } from '@/services/takeLookBonusService';
import { isAllOf, selectItemFun } from './selection';

const rows = (...ids: string[]) => ids.map((takeLookId) => ({ takeLookId }) as TakeLookBonusItem);

test.each([
  [rows(), rows(), true],
  [rows('2', '1'), rows('1', '2'), true],
  [rows('1', '2'), rows('3', '4'), false],
  [rows('1'), rows('1', '2'), false],
])('as many chosen rows as are loaded are not all of them unless they are the same: %#', (chosen, loaded, isAll) =>
  expect(isAllOf(chosen, loaded)).toBe(isAll),
);

test('a tap chooses a row that was loaded anew, and another frees it', () => {
  const chosen = selectItemFun(rows('1'), rows('2')[0]);
  expect(chosen).toEqual(rows('1', '2'));
  // `rows` builds new objects on each call, so this '1' is freed by its id; a comparison by
  // reference would add it again.
  expect(selectItemFun(chosen, rows('1')[0])).toEqual(rows('2'));
});
