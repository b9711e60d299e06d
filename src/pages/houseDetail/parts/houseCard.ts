/*
 * Condenses a house's record and survey into the flat texts that a chat displays. The price
 * follows from the sale or rent code, the picture from the groups of albumOf.
 */
import { floorText } from '@/component/shared/houseCards/houseItems';
import { orientationShow } from '@/core/utils/houseDictionaries';
import type { HouseShareInfo } from '@/im/actions/opening';
import type { HouseKindCodes } from '@/services/houseKindCodes';
import type { HouseDetailRecord, HouseSurveyImages } from '@/services/houseRecords';
import { albumOf } from './albumOf';

export const priceOf = ({ totalPrice, rentPrice }: HouseDetailRecord, isForSale: boolean) =>
  isForSale ? { amount: totalPrice, unit: '万' } : { amount: rentPrice, unit: '元/月' };

const NOT_REVIEWED = 0;

/** The house as a chat shows it. */
export function houseCard(house: {
  id: string;
  codes: HouseKindCodes;
  record: HouseDetailRecord;
  survey?: HouseSurveyImages;
}): HouseShareInfo {
  const { id, codes, record, survey } = house;
  const { amount = '', unit } = priceOf(record, codes.isForSale);
  // Taken by position, with the films skipped, so this relies on the order of groups in albumOf.
  const [, tour, pictures, plans] = albumOf(survey).groups;
  const [cover] = tour.imageList;
  // An unreviewed record yields no ordinary picture; otherwise the first photo is taken, or the
  // first floor plan if there are no photos.
  const [picture] = record.surveyStatus === NOT_REVIEWED ? [] : [...pictures.imageList, ...plans.imageList];
  const { roomNum, parlorNum, bathroomNum, kitchenNum, area, orientation } = record;
  // Missing counts leave their hyphens, so 3, 2, 1 and no kitchen read 3-2-1-. The orientation is
  // tested as text because [0] gives '0', which is kept, while an empty list gives '' and is
  // filtered out.
  return {
    houseNo: record.number ?? '',
    houseId: id,
    houseType: codes.kind,
    houseName: record.name ?? '',
    houseDesc: [
      [roomNum, parlorNum, bathroomNum, kitchenNum].map((count) => count ?? '').join('-'),
      `${area ?? ''}m²`,
      String(orientation ?? '') && orientationShow(orientation),
      floorText(record),
    ]
      .filter(Boolean)
      .join(' | '),
    housePrice: `${amount}${unit}`,
    houseImage: cover ?? picture ?? '',
    houseIsVR: cover !== undefined,
  };
}
