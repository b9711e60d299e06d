/*
 * Checks the sentence for each status from 1 to 6, with one group name and operator throughout,
 * and that 7 gives none.
 */
import { dealGroupFunTextcontent } from './groupNotices';

const people = [{ name: '甲' }, { name: '乙' }];

test.each([
  ['1', people, '陆远设置了【群名：周末带看】'],
  ['2', people, '陆远设置了【群头像】'],
  ['3', people, '陆远邀请了甲,乙加入了群聊'],
  ['4', people, '陆远创建了群聊'],
  ['5', [{ name: '甲' }], '甲退出了群聊'],
  ['6', people, '甲,乙被群主踢出了群聊'],
  ['7', people, undefined],
])('status %s', (status, members, text) =>
  expect(dealGroupFunTextcontent(members, status, '周末带看', '陆远')).toBe(text),
);
