/*
 * Checks the order and number of a project's chips and the wording of its area.
 */
import type { NewHouseListItem } from '@/services/houseRows';
import { projectChips, roomsAndArea } from './projectChips';

/**
 * `VR房` stands first, so it is among the first two or three tags that are taken.
 */
const tagList = ['VR房', '近地铁', '现房', '低密'].map((tagName) => ({ tagName }));
const project = (fields: Partial<NewHouseListItem>) => ({ id: '1', newHouseName: '', tagList, ...fields });

// With a kind of property two tags are taken, and dropping the VR one afterwards leaves just
// `近地铁`; `现房` doesn't move up.
test.each<[string, Partial<NewHouseListItem>, boolean, string[]]>([
  [
    'a tour and a brand',
    { isVR: 1, brand: 12, housekeeperType: 1 },
    false,
    ['VR房', '千筑地产', '住宅', 'VR房', '近地铁'],
  ],
  ['a VR tag that the tour repeats', { isVR: 1, housekeeperType: 1 }, true, ['VR房', '住宅', '近地铁']],
  ['no kind of property', { brand: 11 }, false, ['如择房产', '暂无', 'VR房', '近地铁', '现房']],
])('the chips of a project with %s', (_name, fields, skips, texts) =>
  expect(projectChips(project(fields), skips).map(({ text }) => text)).toEqual(texts),
);

test.each([
  [90, 90, '90m²'],
  [90, 120, '90-120m²'],
])('an area from %p to %p reads %p', (areaStart, areaEnd, text) =>
  expect(roomsAndArea(project({ areaStart, areaEnd }))[1]).toBe(text),
);
