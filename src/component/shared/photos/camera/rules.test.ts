/*
 * Checks the limit, the selection after a deletion and the parting by size as plain functions,
 * without rendering the camera.
 */
import { limitOf, partBySize, selectionAfterDelete } from './rules';

test.each([
  [undefined, 9],
  [0, 9],
  [1, 1],
  [8, 8],
  [9, 9],
  [12, 9],
])('a limit of %p takes %p photos', (maxLength, limit) => expect(limitOf(maxLength)).toBe(limit));

// `remaining` is the count after the deletion: with 4 selected, 4 deleted and 4 left, the last
// valid index is 3.
test.each([
  ['before the selected one', 3, 1, 4, 2],
  ['after the selected one', 1, 3, 4, 1],
  ['the selected one in the middle', 1, 1, 4, 1],
  ['the selected one at the end', 4, 4, 4, 3],
  ['the only one', 0, 0, 0, 0],
])('deleting %s', (_what, selected, deleted, remaining, expected) =>
  expect(selectionAfterDelete(selected, deleted, remaining)).toBe(expected),
);

test('photos below either measure are refused by their place', () => {
  const photos = [
    { width: 1920, height: 1080 },
    { width: 800, height: 1200 },
    { width: 1080, height: 1080 },
    { width: 1920, height: 720 },
  ];
  // The second fails by its width, the fourth by its height; a height of exactly 1080 passes.
  expect(partBySize(photos, { minWidth: 1000, minHeight: 1080 })).toEqual({
    accepted: [photos[0], photos[2]],
    refused: [2, 4],
  });
  expect(partBySize(photos).refused).toEqual([]);
});
