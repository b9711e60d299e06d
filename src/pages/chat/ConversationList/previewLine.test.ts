/*
 * Checks how previewLine splits the last message into read mark, prefix and text, one table row
 * for each case.
 */
import { previewLine } from './previewLine';

/**
 * The spaces around the content prove the trimming; a case overrides only the fields it is about.
 */
const entry = { content: ' 明天看房 ', preString: '', draft: '', timestamp: 1 };

test.each([
  ['a text', {}, { prefix: '', text: '明天看房' }],
  ['a draft hides the read mark', { preString: '[未读]', draft: '好的\n' }, { prefix: '[草稿]', text: '好的' }],
  ['an unread own card', { preString: '[未读][新房]' }, { readMark: '[未读]', prefix: '[新房]', text: '明天看房' }],
  ['a read own card', { preString: '已读[二手房]' }, { readMark: '[已读]', prefix: '[二手房]', text: '明天看房' }],
  ['a colleague', { preString: '周敏:$nicknName$' }, { prefix: '周敏:', isSender: true, text: '明天看房' }],
])('%s', (_, part, line) => expect(previewLine({ ...entry, ...part })).toEqual(line));
