/*
 * Checks how rowPlaces guesses, keeps and corrects heights, and how it finds the row at an offset.
 */
import { rowPlaces } from './rowPlaces';

test('rows that were never drawn keep the place first guessed for them', () => {
  const places = rowPlaces();
  places.setRows(['a', 'b']);
  // Both rows start at the guess of 100, hence 40 - 100 and 60 - 100.
  expect([places.setHeight(0, 40), places.setHeight(1, 60)]).toEqual([-60, -40]);

  places.setRows(['a', 'b', 'c', 'd']);
  // New rows get the mean, (40 + 60) / 2 = 50.
  expect(places.topOf(4)).toBe(40 + 60 + 50 + 50);
  places.setHeight(2, 200);
  expect(places.topOf(4)).toBe(40 + 60 + 200 + 50);

  places.setRows(['new', 'a', 'b', 'c']);
  expect(places.topOf(4) - places.topOf(1)).toBe(40 + 60 + 200);
});

test('a place belongs to the row that covers it', () => {
  const places = rowPlaces();
  places.setRows(['a', 'b', 'c'], (index) => [260, 302, 260][index]);
  // The tops are 0, 260 and 562.
  expect([-10, 0, 259, 260, 561, 562, 5000].map(places.indexAt)).toEqual([0, 0, 0, 1, 1, 2, 2]);
});
