/*
 * Checks the lookups between names and codes against the real table of divisions.
 */
import { areaList } from '@vant/area-data';
import { positionOf } from '@/component/PQComponent/wheel/wheelData';
import { placeColumns, placeNames, placeOf, placeText } from './divisions';

// 鼓楼区 exists in two cities, so its code depends on the city. 杭州市 is not in 江苏省, which leaves the
// city empty and the county with it.
test.each([
  [['江苏省', '南京市', '鼓楼区'], '320000', '320100', '320106'],
  [['江苏省', '徐州市', '鼓楼区'], '320000', '320300', '320302'],
  [['江苏省', '杭州市', '西湖区'], '320000', '', ''],
])('%j', (names, provinceId, cityId, countryId) =>
  expect(placeOf(areaList, names)).toEqual({ provinceId, cityId, countryId }),
);

test('the wheel offers the places of the province and city it stands on', () => {
  // 苏州市 does not lie in 上海市, so the wheel falls back to the first city and county there.
  expect(positionOf(placeColumns(areaList), ['上海市', '苏州市', '姑苏区']).values).toEqual([
    '上海市',
    '上海市',
    '黄浦区',
  ]);
});

test.each([
  [{ provinceId: '310000', cityId: '310100', countryId: '310101' }, '上海市黄浦区'],
  [{ provinceId: '320000', cityId: '320500', countryId: '320508' }, '江苏省苏州市姑苏区'],
  [{ provinceId: '320000' }, '江苏省'],
  [{}, ''],
])('%j reads %p', (codes, text) => expect(placeText(placeNames(areaList, codes))).toBe(text));
