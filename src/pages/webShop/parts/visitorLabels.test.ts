/*
 * Checks that deals outrank wishes, that a wish of 0 is left out, and that no facts give no
 * labels.
 */
import { visitorLabels } from './visitorLabels';

test.each([
  [{ dealTrade: true, dealNew: true, isRent: 1 }, 0, ['成交', '二手', '新房']],
  [{ dealTrade: false, isTrade: 0, isRent: 1, isNew: 1 }, 1, ['租赁', '新房']],
  [{}, 1, []],
])('a visitor with %j', (facts, type, labelList) => {
  expect(visitorLabels({ id: '1', ...facts })).toEqual({ type, labelList });
});
