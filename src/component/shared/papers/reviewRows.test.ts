/*
 * Builds rows for key, identity and VIP papers and looks up single values by label, so neither the
 * order of the rows nor the rest of them is checked here.
 */
import { identityRows, keyEntrustRows, vipEntrustRows } from './reviewRows';

const shownAt = (rows: readonly (readonly [string, string])[], label: string) =>
  rows.find(([one]) => one === label)?.[1];

test('a password stands as stars, and only where there are no keys to count', () => {
  // A key count is given on purpose: type 2 takes the password branch, which has no row for it.
  const rows = keyEntrustRows({ keyType: 2, keyPassWord: '12ab', keyCount: 2 });
  expect([shownAt(rows, '钥匙密码'), shownAt(rows, '钥匙把数')]).toEqual(['****', undefined]);
  expect(shownAt(keyEntrustRows({ keyType: 1, keyCount: '2' }), '钥匙把数')).toBe('2');
});

// The type of date comes as a number or as text, and both must read alike.
test.each([
  [{ dateType: 1, effectiveStartTime: '2016-05-20', effectiveEndTime: '2036-05-20' }, '2016-05-20 至 2036-05-20'],
  [{ dateType: '1', effectiveStartTime: '2016-05-20' }, '2016-05-20'],
  [{ dateType: 2 }, '长期有效'],
  [{ dateType: '0' }, '暂无数据'],
  [{}, '暂无数据'],
])('an identity card of %p is valid: %s', (paper, text) =>
  expect(shownAt(identityRows(paper), '证件有效期')).toBe(text),
);

test('a missing price has no unit, and the owner is paid unless somebody else is named', () => {
  // Without callObject the lookup falls through to the owner, while 0 must still find the first
  // name.
  const rows = vipEntrustRows({ entrustType: 0 });
  expect(['委托类型', '委托价格', '打款对象'].map((label) => shownAt(rows, label))).toEqual(['VIP服务', '', '业主']);
  expect(shownAt(vipEntrustRows({ callObject: 0 }), '打款对象')).toBe('VIP服务人');
});
