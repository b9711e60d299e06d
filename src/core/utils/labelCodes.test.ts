/*
 * Checks the way back from picker labels to stored codes, by running whole pickers through
 * `labelCodes`.
 */
import { SELECTLIST } from '../pickerDictionaries';
import { labelCodes } from './labelCodes';

// The first entry of each picker stands for no choice. It must stay apart from code 0 and from
// false, which are real answers.
test('a choice on the wheel becomes its code, no choice becomes nothing', () => {
  expect(SELECTLIST.houseState.map(labelCodes.houseState)).toEqual([undefined, 0, 1, 2, 3]);
  expect(SELECTLIST.registerState.map(labelCodes.registerState)).toEqual([undefined, 1, 2]);
  expect(SELECTLIST.hasPledge.map(labelCodes.hasPledge)).toEqual([undefined, false, true]);
  expect(SELECTLIST.decorationState.map(labelCodes.decorationState)).toEqual([null, 0, 1, 2]);
  expect(SELECTLIST.payConstraint.map(labelCodes.payConstraint)).toEqual([null, 1, 2, 3, '其他要求']);
});
