/*
 * Brings the differing house records of approvals into the one form that the house card draws.
 */
import type { ReviewedHouse } from '@/component/shared/houseCards/reviewedHouse';
import type { ChangedHouse } from '@/services/approvalRecords';

/** The house of an approval, whichever names its record has for the rooms. */
export function reviewedHouseOf(house: ChangedHouse, isForSale: boolean): ReviewedHouse {
  // The first name with a value wins, and ?? lets a real 0 count. So room 3, parlor 2 and kitchen
  // 1 give 3室2厅0卫1厨.
  const rooms = house.rooms ?? house.room ?? house.houseTypeRooms ?? 0;
  const parlors = house.parlor ?? house.houseTypeParlor ?? 0;
  const bathrooms = house.bathroom ?? house.houseTypeBathroom ?? 0;
  const kitchens = house.kitchen ?? house.houseTypeKitchen ?? 0;
  // The photo uses || instead, so that an empty imgUrl also gives way to housePhotoId.
  return {
    photo: house.imgUrl || house.housePhotoId,
    name: house.estateName,
    code: house.houseCode,
    rooms: `${rooms}室${parlors}厅${bathrooms}卫${kitchens}厨`,
    area: String(house.area ?? 0),
    price: house.salePrice,
    priceUnit: isForSale ? '万元' : '元/月',
  };
}
