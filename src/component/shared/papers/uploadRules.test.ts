/*
 * Checks who is refused a film and how the count of films reads. The right to upload lies in
 * AppStorage, which the tests share, so it is set again before each one.
 */
import { AppStorage } from '@/core/AppStorage';
import type { Authenticate } from '@/core/api/Authenticate';
import { filmRefusal, filmsState } from './uploadRules';

/**
 * The dates lie 53 days apart, well past the default limit of 7; the case created on 12-20 is only
 * 4 days old.
 */
const old = { isUploadTag: true, createTime: '2026-11-01 09:00:00', currentTime: '2026-12-24 09:00:00' };
const films = (...states: number[]) => states.map((status) => ({ status }));

beforeEach(() => AppStorage.save('Authenticate', { uploadHousePopularizeVideo: true } as Authenticate));

test.each([
  ['two films leave room for a third', old, films(2, 1), undefined],
  ['those that wait count, one that was refused does not', old, films(2, 1, 3), undefined],
  ['three are enough', old, films(2, 1, 0), '视频数量已达到上限'],
  ['the first days belong to its own people', { ...old, createTime: '2026-12-20 09:00:00' }, [], '7天内'],
  ['whoever is in another city has to change', { ...old, cityRefusal: '不在当前城市' }, [], '不在当前城市'],
  ['a house off the market takes none', { ...old, isUploadTag: false }, [], '不可上传'],
])('%s', (_rule, house, known, refusal) => {
  // The refusals are given as fragments, so a part of the message is enough.
  if (refusal) expect(filmRefusal(house, known)).toContain(refusal);
  else expect(filmRefusal(house, known)).toBeUndefined();
});

// The space after the word stays even when no count follows it, as with none or three places
// taken.
test.each([
  [films(), '未上传 ', false],
  [films(3), '未上传 ', false],
  [films(2, 1, 3), '已上传 2/3', true],
  [films(2, 1, 0), '已上传 ', true],
])('%j reads %p', (known, text, isUploaded) => expect(filmsState(known)).toEqual({ text, isUploaded }));

test('nobody without the right adds a film', () => {
  AppStorage.save('Authenticate', {} as Authenticate);
  expect(filmRefusal(old, [])).toBe('暂无权限');
});
