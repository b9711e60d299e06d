/*
 * Checks where positionOf places the wheel for plain, independent and linked columns, including
 * wishes that the data can't meet.
 */
import { positionOf, type WheelData } from './wheelData';

/**
 * Years and months are keys and come back as strings, days stay numbers. For 2025, "02", "31" the
 * month matches 2 by number, and the nearest day in [27, 28] is 28.
 */
const linked: WheelData = [{ 2024: [{ 2: [29] }, { 3: [1, 2, 3] }] }, { 2025: [{ 1: [1, 2] }, { 2: [27, 28] }] }];

test.each<[string, WheelData, (string | number)[], (string | number)[], number[]]>([
  ['one column', ['中国大陆', '美国'], ['美国'], ['美国'], [1]],
  ['0 is a choice like any other', [2, 1, 0], [0], [0], [2]],
  ['nothing chosen', [2, 1, 0], [], [2], [0]],
  ['a text that the column lacks', ['是', '否'], ['请选择'], ['是'], [0]],
  [
    'independent columns',
    [
      ['1室', '2室'],
      ['1厅', '2厅'],
    ],
    ['1室', '2厅'],
    ['1室', '2厅'],
    [0, 1],
  ],
  ['linked columns, preset with a date text', linked, ['2024', '03', '02'], ['2024', '3', 2], [0, 1, 1]],
  ['a day that the month lacks', linked, ['2025', '02', '31'], ['2025', '2', 28], [1, 1, 1]],
  ['a month that the year lacks', linked, ['2024', '1', '1'], ['2024', '2', 29], [0, 0, 0]],
  ['no choices at all', [], ['x'], [], [0]],
])('%s', (_name, data, wanted, values, indexes) => {
  // Compares values and indexes only; the columns in the result go unchecked.
  expect(positionOf(data, wanted)).toMatchObject({ values, indexes });
});
