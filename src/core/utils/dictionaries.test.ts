/*
 * Checks how codes in their various writings become labels through `Utils`: numbers, numeric
 * texts, flags, lists, open ranges and sort keys. A second test ties the usage picker to the usage
 * labels, since both count by position.
 */
import { SELECTLIST } from '../pickerDictionaries';
import { Utils } from '../Utils';

// The labels are computed while the table is built, so a call that throws stops the whole file
// from loading instead of failing its own row.
test.each([
  ['a number', Utils.returnPropertyType(1), '普通住宅'],
  ['a numeric text', Utils.returnsaleStatus('1'), '在售'],
  ['a flag', Utils.returnpledgeStatus(false), '无抵押'],
  ['no code', Utils.returnstatus(null), '暂无数据'],
  ['an empty text', Utils.returnstatus(''), '暂无数据'],
  ['an unknown code', Utils.returnPropertyType(77), '暂无数据'],
  ['a text where only numbers count', Utils.showGiveUpReason('1'), '-'],
  ['a list of codes', Utils.orientationShow([1, 3]), '南 北'],
  ['codes in a text', Utils.appliancesShow('1,4,99'), '电视、空调'],
  ['no codes', Utils.demandsShow(''), '暂无数据'],
  ['a range', Utils.formatFilterTagsText('0', 50, 'm²'), '0-50m²'],
  ['a range that is open below', Utils.formatFilterTagsText('', 50, 'm²'), '50m²以下'],
  ['a range that is open above', Utils.formatFilterTagsText(50, null, 'm²'), '50m²以上'],
  ['a sort key in either writing', Utils.returnOrderType('CreateTime', 'desc'), '挂牌↓'],
  ['no sort', Utils.returnOrderType(undefined, 'desc'), ''],
])('%s: %s', (_, label, expected) => expect(label).toBe(expected));

test('the usage code is the position of the usage in its picker', () => {
  for (const code of [0, 1, 2, 15, 23]) {
    expect(Object.keys(SELECTLIST.houseUsage[code])).toEqual([Utils.returnusagenew(code)]);
  }
  // Three usages have categories in the usage table: 1, 2 and 15. The picker must offer more than
  // one entry for just as many.
  expect(SELECTLIST.houseUsage.filter((usage) => Object.values(usage)[0].length > 1)).toHaveLength(3);
});
