/*
 * Runs mainBodyForm over sales that differ in owner, way of signing, step and page count.
 */
import { mainBodyForm } from './mainBodyForm';

/**
 * The variants below change one field each, so a differing result comes from that field.
 */
const own = { signType: 1, isSelf: 1, contractUrl: 'url' } as const;
const others = { ...own, isSelf: 0 } as const;
const online = { ...own, signType: 2 } as const;

test.each([
  ['own, sealed', own, 4, 0, undefined],
  ['own, printed', own, 5, 0, 'photos'],
  ['own, ended without pages', own, -1, 0, undefined],
  ['own, ended with pages', own, -2, 3, 'photos'],
  ["somebody else's without pages", others, 7, 0, undefined],
  ["somebody else's with pages", others, 7, 3, 'photos'],
  ['on phones, sealed', online, 4, 0, undefined],
  ['on phones, signed', online, 7, 0, 'pdf'],
  ['on phones, ended', online, -2, 0, 'pdf'],
])('%s', (_, contract, index, pageCount, form) => {
  // One entry is enough, since the present step is read from the last.
  const flow = [{ index, time: '', isOk: true }];
  expect(mainBodyForm({ contract, flow, pageCount, isRental: false })).toBe(form);
});
