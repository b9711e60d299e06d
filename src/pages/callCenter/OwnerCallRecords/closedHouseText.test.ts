/*
 * Pins the answer for the states 0 to 3, asked for a sale first and a rental second.
 */
import { closedHouseText } from './closedHouseText';

test.each([
  [0, undefined, undefined],
  [1, '该房源已成交', '该房源已出租'],
  [2, '该房源暂缓出售', '该房源暂缓出租'],
  [3, '该房源签约中', '该房源签约中'],
])('a house in state %p reads %p when for sale and %p when to let', (status, sale, rent) =>
  expect([true, false].map((isSale) => closedHouseText(status, isSale))).toEqual([sale, rent]),
);
