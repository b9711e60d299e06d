import { isSameForm } from './useFormLeaving';

test.each([
  ['typed and erased', { content: '', images: [] }, {}, true],
  ['the same pictures', { images: ['a', 'b'] }, { images: ['a', 'b'] }, true],
  ['a picture less', { images: ['a', 'b'] }, { images: ['a'] }, false],
  ['an answer of 0 or no', { kind: 0, isSold: false }, {}, false],
])('%s', (_, opened, form, isSame) => expect(isSameForm(opened, form)).toBe(isSame));
