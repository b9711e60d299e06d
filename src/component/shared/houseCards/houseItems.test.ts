/*
 * Checks row heights, price trends and the texts for floor and door, mostly through tables of
 * inputs and results.
 */
import type { HouseListItem } from '@/services/houseRows';
import { computeHouseItemHeight, doorText, floorText, priceTrend } from './houseItems';

const house = (fields: Partial<HouseListItem>) => ({ id: '1', name: '', ...fields });
/**
 * The end is fixed and the current time varies; both share one format, so comparing them as
 * strings follows the order of time.
 */
const proof = (currentTime: string) => ({ houseExpirationTime: '2026-12-22 18:00:00', currentTime });

// The sums: 237 + 75 = 312 for video and feature, counted once for both; 237 + 56 = 293 with the
// address; 237 + 41 = 278 one second before the end; 538 + 68 + 56 = 662 in the other theme, where
// the video adds nothing.
test.each<[Partial<HouseListItem>, string, boolean, number]>([
  [{}, 'default', false, 237],
  [{ houseVideoList: [{}], houseCharacteristicCore: '满五唯一' }, 'default', false, 312],
  [{ houseVideoList: [] }, 'default', true, 293],
  [proof('2026-12-22 17:59:59'), 'default', false, 278],
  [proof('2026-12-22 18:00:00'), 'default', false, 237],
  [{ houseVideoList: [{}], ...proof('2026-12-22 09:00:00') }, 'elderly', true, 662],
])('a row for %p in theme %p (address: %p) is %p high', (fields, theme, address, height) =>
  expect(computeHouseItemHeight(house(fields), theme, address)).toBe(height),
);

test.each([
  [400, 420, -1],
  [400, 380, 1],
  [400, 400, 0],
  [400, undefined, 0],
])('a price of %p after %p has the trend %p', (now, before, trend) => expect(priceTrend(now, before)).toBe(trend));

test('a house that is protected from the user stands there without its floor and door', () => {
  expect([doorText(undefined, undefined, undefined, undefined), floorText({ locationTotalFloor: 18 })]).toEqual([
    '',
    '',
  ]);
  expect([doorText('5幢', undefined, 12, '1202'), floorText({ floor: 12, locationTotalFloor: 18 })]).toEqual([
    '5幢/0/12层/1202',
    '12/18',
  ]);
});
