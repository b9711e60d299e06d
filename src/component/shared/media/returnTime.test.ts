/*
 * Pins down that seconds are cut, not rounded, and where minutes and hours roll over.
 */
import { returnTime } from './returnTime';

test.each([
  [Number.NaN, '00:00'],
  [0, '00:00'],
  [12.7, '00:12'],
  [60, '01:00'],
  [3599, '59:59'],
  [3600, '01:00:00'],
  [3725, '01:02:05'],
])('%p seconds show as %p', (seconds, text) => expect(returnTime(seconds)).toBe(text));
