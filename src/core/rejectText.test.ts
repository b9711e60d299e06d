/*
 * Checks that reasons survive being joined into one text and split again.
 */
import { reasonsIn, rejectText } from './rejectText';

// In the last row the free text contains the marker itself; only the first one splits.
test.each([
  [['A', 'B'], 'xyz', 'A；B；其他：xyz'],
  [['A'], '', 'A'],
  [[], 'x；其他：y', '其他：x；其他：y'],
])('%p and %p read %s, and are found in it', (names, other, text) => {
  expect(rejectText({ names, other })).toBe(text);
  expect(reasonsIn(text)).toEqual({ names, other });
});
