/*
 * Checks `picturesByKind` on a map with a kind that is not asked for, an empty one and two filled
 * ones.
 */
import { picturesByKind } from './picturesByKind';

test('pictures stand by kind in the order of the kinds; kinds unknown or empty are left out', () => {
  // Every picture claims type 1, which shows that the key in the map decides the group.
  const picture = (name: string) => ({ attachmentId: `http://image/${name}`, attachmentType: 1 });
  const map = { 2: [picture('a')], 4: [], 5: [picture('b'), picture('c')], 1: [picture('d')] };
  const kinds = [1, 4, 5].map((key) => ({ key, title: `${key}` }));
  expect(picturesByKind(map, kinds)).toEqual([
    { title: '1', photos: ['http://image/d'] },
    { title: '5', photos: ['http://image/b', 'http://image/c'] },
  ]);
  expect(picturesByKind(undefined, kinds)).toEqual([]);
});
