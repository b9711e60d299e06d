/*
 * Codes match as numbers and as texts, 0 is a real code, and unknown, empty or null codes have no
 * name.
 */
import { optionText } from './staffTexts';

test.each([
  ['clanTypeList', 1, '汉族'],
  ['clanTypeList', '1', '汉族'],
  ['clanTypeList', 99, undefined],
  ['accountTypeList', 0, '本地城镇'],
  ['accountTypeList', '', undefined],
  ['accountTypeList', null, undefined],
  ['typeList', '2', '本科 (统招)'],
] as const)('%s names the code %p as %p', (list, code, text) => expect(optionText(list, code)).toBe(text));
