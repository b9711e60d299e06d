/*
 * Changes one entry at a time in an application that is otherwise complete, so a false result can
 * only come from that entry.
 */
import { isApplicationComplete } from './registration';

/**
 * The zeros and `false` are deliberate answers: a plain truthiness test would count them as
 * missing.
 */
const complete = {
  name: '陈一诺',
  clanType: 1,
  maritalStatus: 0,
  accountType: 0,
  provinceId: '320000',
  address: '平江路 128 号',
  certificateType: 2,
  certificateNumber: 'E12345678',
  age: '26',
  birthday: '2000-02-29',
  type: 0,
  school: '苏州大学',
  major: '法学',
  isGraduate: false,
  graduateDate: '2027-06-30',
  attachmentUrlList: ['front', 'back'],
};

test.each([
  ['codes of 0 and "not graduated" are answers', {}, true],
  ['a blank name is none', { name: ' ' }, false],
  ['an unanswered question', { isGraduate: undefined }, false],
  ['one picture is not enough', { attachmentUrlList: ['front'] }, false],
])('%s', (_, change, isComplete) => expect(isApplicationComplete({ ...complete, ...change })).toBe(isComplete));
