/*
 * Checks the rules of the search history as a table: history, keyword, expected list.
 */
import { setHistoryItemToFirst } from './keywordHistory';

/**
 * A full list, k0 to k19; one more keyword must push out k19.
 */
const twenty = Array.from({ length: 20 }, (_, index) => `k${index}`);

test.each([
  ['a new one is put in front', ['a', 'b'], 'c', ['c', 'a', 'b']],
  ['a known one moves to the front', ['a', 'b', 'c'], 'c', ['c', 'a', 'b']],
  ['capitals make another one', ['a'], 'A', ['A', 'a']],
  ['nothing is no keyword', ['a'], '', ['a']],
  ['the oldest goes after twenty', twenty, 'new', ['new', ...twenty.slice(0, 19)]],
])('%s', (_rule, history, keyword, then) => expect(setHistoryItemToFirst(history, keyword)).toEqual(then));
