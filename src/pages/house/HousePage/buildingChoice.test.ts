/*
 * Tests the rules of the step-by-step building choice: what a new pick removes, how the summary
 * reads, and when a step or a late list is accepted.
 */
import { isSameAbove, summaryOf, whatIsMissing, withOption } from './buildingChoice';

const choice = {
  blockId: 'b',
  blockIndex: '5栋',
  cellListData: [{ id: 'u', unit: '2单元' }],
  cellId: 'u',
  cellIndex: '2单元',
  floorListData: [{ id: 12, name: '12层' }],
  floor: 12,
  doorId: 'd',
  doorNo: '1201',
};

test('another building takes everything below it away, the same one nothing', () => {
  expect(withOption(choice, 0, { id: 'c', text: '6栋' })).toEqual({ blockId: 'c', blockIndex: '6栋' });
  expect(withOption(choice, 0, undefined)).toEqual({});
  expect(withOption(choice, 0, { id: 'b', text: '5栋' })).toEqual(choice);
  // A change in the middle clears downwards only: the unit above the floor stays, the door goes.
  expect(withOption(choice, 2, { id: 13, text: '13层' })).toMatchObject({ floor: 13, cellId: 'u' });
  expect(withOption(choice, 2, { id: 13, text: '13层' })).not.toHaveProperty('doorId');
});

test('the summary goes as far as the choice', () => {
  expect(summaryOf(choice)).toBe('5栋/2单元/12层/1201');
  expect(summaryOf({ blockId: 'b', blockIndex: '5栋' })).toBe('5栋');
  expect(summaryOf({})).toBe('');
});

test('a step waits for the one before it, and a late list for the choice it was asked for', () => {
  expect([1, 2, 3].map((step) => whatIsMissing({}, step))).toEqual(['请选择楼栋', '请选择单元', '请选择楼层']);
  expect(whatIsMissing(choice, 3)).toBe('');
  expect(isSameAbove(choice, { ...choice, blockId: 'c' }, 2)).toBe(false);
  // Step 3 compares building, unit and floor, so another door does not make its list out of date.
  expect(isSameAbove(choice, { ...choice, doorId: 'e' }, 3)).toBe(true);
});
