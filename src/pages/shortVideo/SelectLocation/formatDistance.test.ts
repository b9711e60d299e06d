/*
 * Pins the two decimals, the dropped separators, kilometres only above 1000, and non-numbers.
 */
import { formatDistance } from './formatDistance';

test.each([
  ['850', '850.00m'],
  ['1000', '1000.00m'],
  ['1,200', '1.20km'],
  [1500, '1.50km'],
  ['附近', ''],
  [undefined, ''],
])('%p reads %p', (distance, text) => expect(formatDistance(distance)).toBe(text));
