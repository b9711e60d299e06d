/*
 * Checks that `contactCode` escapes semicolons, commas, backslashes and line breaks in a name.
 */
import { contactCode } from './contactCode';

test('signs that would end a field stay part of the name', () => {
  expect(contactCode('王;磊,\\\nTEL:110', '138')).toBe(
    [
      'BEGIN:VCARD',
      'VERSION:3.0',
      'N:王\\;磊\\,\\\\\\nTEL:110',
      'FN:王\\;磊\\,\\\\\\nTEL:110',
      'TEL:138',
      'END:VCARD',
    ].join('\n'),
  );
});
