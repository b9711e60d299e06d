const escaped = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n');

/** What a phone reads from a code as somebody to add to its contacts. */
export const contactCode = (name: string, phone: string) =>
  [
    'BEGIN:VCARD',
    'VERSION:3.0',
    `N:${escaped(name)}`,
    `FN:${escaped(name)}`,
    `TEL:${escaped(phone)}`,
    'END:VCARD',
  ].join('\n');
