/*
 * Pins both ends of the allowed length, one millisecond beyond each, and zero.
 */
import { hasFittingLength } from './filmRules';

test.each([
  [6, true],
  [5.999, false],
  [180, true],
  [180.001, false],
  [0, false],
])('a film of %p seconds fits: %p', (duration, fits) => expect(hasFittingLength(duration)).toBe(fits));
