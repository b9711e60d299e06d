import { areaList } from '@vant/area-data';
import { positionOf } from '@/component/PQComponent/wheel/wheelData';
import { placeColumns, placeOf, placeText } from './divisions';

test.each([
  [['江苏省', '南京市', '鼓楼区'], '320000', '320100', '320106'],
  [['江苏省', '徐州市', '鼓楼区'], '320000', '320300', '320302'],
  [['江苏省', '杭州市', '西湖区'], '320000', '', ''],
])('%j', (names, provinceId, cityId, countryId) =>
  expect(placeOf(areaList, names)).toEqual({ provinceId, cityId, countryId }),
);

test('the wheel offers the places of the province and city it stands on', () => {
  expect(positionOf(placeColumns(areaList), ['上海市', '苏州市', '姑苏区']).values).toEqual([
    '上海市',
    '上海市',
    '黄浦区',
  ]);
});

test('a municipality is named once', () => {
  expect(placeText('上海市,上海市,黄浦区')).toBe('上海市黄浦区');
  expect(placeText('江苏省,苏州市,姑苏区')).toBe('江苏省苏州市姑苏区');
});
