/*
 * Checks the split of signatories into two sides and the badge for a signature's state.
 */
import { partiesBySide, signBadge } from './signingProgress';

test('everybody who signs stands on his side, whoever else is named is left out', () => {
  // Codes 23 and 122 belong to neither side and must vanish from both lists.
  const people = [1, 2, 3, 8, 13, 22, 23, 100, 101, 102, 107, 112, 121, 122].map((cusType) => ({
    cusType,
    cusTypeDesc: '',
    cusName: '',
    onLineSignStatus: 0,
  }));
  const { tenantryList, lessorList } = partiesBySide(people);
  expect(tenantryList.map(({ cusType }) => cusType)).toEqual([1, 3, 13, 101, 102, 112]);
  expect(lessorList.map(({ cusType }) => cusType)).toEqual([2, 8, 22, 100, 107, 121]);
  expect(partiesBySide(undefined).lessorList).toEqual([]);
});

// The string '-2' must match its numeric key, while the unlisted 7 falls back to a dash.
test.each([
  [99, '已签署', '#3CB298'],
  ['-2', '已无效', '#666666'],
  [7, '-', '#FF6010'],
])('a signature of state %p reads %p', (status, text, color) =>
  expect(signBadge(status)).toMatchObject({ text, color }),
);
