/*
 * Pins the joining order, the separator and the omission of an empty remark.
 */
import { rejectText } from './rejectText';

test.each([
  [['A', 'B'], 'xyz', 'A；B；其他：xyz'],
  [['A'], '', 'A'],
  [[], 'xyz', '其他：xyz'],
])('%p and %p read %s', (names, other, text) => expect(rejectText({ names, other })).toBe(text));
