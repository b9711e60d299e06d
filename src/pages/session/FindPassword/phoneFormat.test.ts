/*
 * Checks that digits added at the end are regrouped, while deletions and insertions in the middle
 * come back unchanged.
 */
import { typePhone } from './phoneFormat';

test.each([
  ['1', '', '1'],
  ['13', '1', '13'],
  ['138', '13', '138 '],
  ['138 5120', '138 512', '138 5120 '],
  ['13851200000', '', '138 5120 0000'],
  ['138 5120', '138 5120 ', '138 5120'],
  ['138', '138 ', '138'],
  ['138 620 0000', '138 20 0000', '138 620 0000'],
])('typing %j after %j shows %j', (next, previous, shown) => expect(typePhone(next, previous)).toBe(shown));
