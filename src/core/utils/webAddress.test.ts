/*
 * Sorts addresses by their leading scheme, asking about the frame first and the outside second. A
 * `javascript:` later in the address changes nothing; blanks or capitals before it hide nothing.
 */
import { isWebAddress, mayOpenOutside } from './webAddress';

test.each([
  ['https://a.b/c?d=javascript:', 'in the frame'],
  ['HTTP://a.b', 'in the frame'],
  ['tel:4000000320', 'outside'],
  ['geo:31.3,120.6', 'outside'],
  ['javascript:alert(1)', 'nowhere'],
  [' JavaScript:alert(1)', 'nowhere'],
  ['data:text/html,x', 'nowhere'],
  ['file:///data/x', 'nowhere'],
  ['', 'nowhere'],
])('%p opens %s', (address, where) => {
  const opens = isWebAddress(address) ? 'in the frame' : mayOpenOutside(address) ? 'outside' : 'nowhere';
  expect(opens).toBe(where);
});
