/*
 * Checks both directions between a picture's place among all and its group, with an empty group
 * among them.
 */
import { firstOfGroup, groupOfPicture } from './albumGroups';

/**
 * Groups begin at 0, 2, 2 and 3; the empty one owns no picture, so picture 2 falls to group 2.
 */
const groups = [2, 0, 1, 5].map((count) => ({ name: '', imageList: Array.from({ length: count }, String) }));

test.each([
  [0, 0],
  [1, 0],
  [2, 2],
  [3, 3],
  [7, 3],
])('picture %p belongs to group %p', (picture, group) => expect(groupOfPicture(groups, picture)).toBe(group));

test('a group begins after all pictures before it', () => {
  expect(groups.map((_, group) => firstOfGroup(groups, group))).toEqual([0, 2, 2, 3]);
});
