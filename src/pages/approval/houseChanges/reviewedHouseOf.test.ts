/*
 * Checks that room counts read the same under each of the three naming schemes, and that the sale
 * flag alone changes the unit of the price, with missing counts read as 0.
 */
import { reviewedHouseTexts } from '@/component/shared/houseCards/reviewedHouse';
import { reviewedHouseOf } from './reviewedHouseOf';

test.each([
  [{ rooms: 2, parlor: 1, bathroom: 1 }, true, '2室1厅1卫0厨', '428万元'],
  [{ room: 3, parlor: 2, kitchen: 1 }, false, '3室2厅0卫1厨', '428元/月'],
  [
    { houseTypeRooms: 1, houseTypeParlor: 0, houseTypeBathroom: 1, houseTypeKitchen: 1 },
    true,
    '1室0厅1卫1厨',
    '428万元',
  ],
])('%p for sale: %p reads %s, %s', (counts, isForSale, rooms, price) => {
  const texts = reviewedHouseTexts(reviewedHouseOf({ houseId: '1', salePrice: 428, ...counts }, isForSale));
  expect(texts).toMatchObject({ rooms, price, area: '0m²', name: '暂无数据' });
});
