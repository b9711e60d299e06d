/*
 * Checks that a row lands beside its neighbours and can return to its old place after the list has
 * changed. Each letter is a row and, through `String`, its own id.
 */
import { type Neighbours, neighboursOf, withRowMoved } from './movedRow';

test.each<[string, Neighbours, string]>([
  ['below its upper neighbour', { above: 'c', below: 'd' }, 'bcad'],
  ['above the lower one when it has no upper one', { above: null, below: 'c' }, 'bacd'],
  ['above the lower one when the upper one has gone', { above: 'x', below: 'd' }, 'bcad'],
  ['on top without neighbours', {}, 'abcd'],
])('a row moved goes %s', (_where, neighbours, order) => {
  expect(withRowMoved([...'abcd'], 'a', neighbours, String).join('')).toBe(order);
});

test('a row goes back to where it stood while rows were added, and one that has gone stays away', () => {
  // The neighbours are c above and none below, so d goes back right after c although e and f have
  // arrived since.
  const before = neighboursOf([...'abcd'], 'd');
  expect(withRowMoved([...'dabcef'], 'd', before, String).join('')).toBe('abcdef');
  expect(withRowMoved([...'abc'], 'd', { above: 'a' }, String).join('')).toBe('abc');
});
