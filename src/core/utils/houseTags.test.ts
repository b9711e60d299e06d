/*
 * Checks how tag codes become names, in which order a house card shows them, and which colours a
 * name gets.
 */
import { houseLabel, houseLabelColor, houseLabelVr } from './houseTags';

// Code 11 has no name, so the text "11" comes out as the number 11; duplicates are kept.
test('names tag codes and keeps the order; a code without a name stays a number', () => {
  expect(houseLabel(['2', 11, '11', 0])).toEqual(['满五', 11, 11, '不限购']);
  expect(houseLabel(null)).toEqual([]);
});

test('a house card begins with what sells and ends with the linkage tag, also when the tags are names already', () => {
  expect(houseLabelVr([14, 2, 10, 12])).toEqual(['视频房', 'VR房', '满五', '全员联动']);
  expect(houseLabelVr(['全员联动', '满五', '店长力荐', '近地铁'])).toEqual(['近地铁', '店长力荐', '满五', '全员联动']);
});

// 满五 has no colours of its own and shows the default pair.
test('a tag has a text colour and a background', () => {
  expect([houseLabelColor('全员联动'), houseLabelColor('全员联动', true)]).toEqual(['#FF6010', '#ffffff']);
  expect([houseLabelColor('满五'), houseLabelColor('满五', true)]).toEqual(['#425987', '#E5EDF9']);
});
