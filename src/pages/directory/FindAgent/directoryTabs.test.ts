/*
 * Checks how mainAreaOf joins district and trade area for each combination of present and absent
 * parts.
 */
import { mainAreaOf } from './directoryTabs';

test.each([
  ['工业园区', '湖东', '工业园区-湖东'],
  ['工业园区', undefined, '工业园区'],
  [undefined, '湖东', '-湖东'],
  [undefined, undefined, '-'],
])('district %p and trade area %p read %p', (areaName, tradeName, text) => {
  expect(mainAreaOf({ id: '1', areaName, tradeName })).toBe(text);
});
