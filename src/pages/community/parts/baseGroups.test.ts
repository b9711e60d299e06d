/*
 * Pins down which empty values read 暂无数据 and which are shown as they are.
 */
import { baseGroups, shortBaseRows } from './baseGroups';

test('an unknown figure says so; parking spaces and ownership may be none', () => {
  // Finds a value by its label in either column; wrapping it in an array keeps 0 and empty strings
  // from being lost.
  const contentOf = (rows: ReturnType<typeof shortBaseRows>, label: string) =>
    rows.flatMap(({ title, content }) => title.flatMap((each, index) => (each === label ? [content[index]] : [])))[0];
  const data = { roomCount: 0, groundParkingCount: 0, transactionShip: '', area: 120 };
  const all = baseGroups(data).flatMap(({ rows }) => rows);
  expect(['房屋总数', '地上车位数', '地下车位数', '占地面积'].map((label) => contentOf(all, label))).toEqual([
    '暂无数据',
    0,
    '暂无数据',
    '120m²',
  ]);
  expect(contentOf(shortBaseRows(data), '交易权属')).toBe('');
  expect(contentOf(shortBaseRows({}), '交易权属')).toBe('暂无数据');
});
