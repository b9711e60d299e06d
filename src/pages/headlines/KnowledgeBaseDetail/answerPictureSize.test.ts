/*
 * Checks both cases of answerPictureSize with 700 free.
 */
import { answerPictureSize } from './answerPictureSize';

// The second row shrinks: 700 * 700 / 1400 = 350 high.
test.each([
  [300, 900, 300, 900],
  [1400, 700, 700, 350],
])('where 700 are free, a picture of %i by %i is shown %i by %i', (width, height, shownWidth, shownHeight) =>
  expect(answerPictureSize({ width, height }, 700)).toEqual({ width: shownWidth, height: shownHeight }),
);
