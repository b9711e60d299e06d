/*
 * Checks the card that a chat shows for a house: first the line of facts and the price, then which
 * picture is chosen and whether it is marked as a tour.
 */
import { houseKindCodes } from '@/services/houseKindCodes';
import type { HouseDetailRecord } from '@/services/houseRecords';
import { houseCard } from './houseCard';

/**
 * There is no kitchenNum, which is why the expected room counts end in a hyphen: 3-2-1-.
 */
const record: HouseDetailRecord = {
  number: 'SZ1',
  name: '湖滨四季花园',
  roomNum: 3,
  parlorNum: 2,
  bathroomNum: 1,
  area: 98.5,
  orientation: [0],
  floor: 12,
  totalPrice: 428,
};

// A missing floor or orientation takes its separator with it, and the building's total is not
// shown without a floor.
test.each<[string, Partial<HouseDetailRecord>, string]>([
  ['all facts', { locationTotalFloor: 18 }, '3-2-1- | 98.5m² | 东 | 12/18'],
  ['a floor without the building’s', {}, '3-2-1- | 98.5m² | 东 | 12'],
  ['no floor and orientation', { floor: undefined, orientation: undefined, locationTotalFloor: 18 }, '3-2-1- | 98.5m²'],
])('a chat describes a house with %s', (_, facts, houseDesc) => {
  const house = { id: '7', codes: houseKindCodes(true), record: { ...record, ...facts } };
  expect(houseCard(house)).toMatchObject({ houseDesc, housePrice: '428万', houseType: 'PreOwnedList' });
});

test('the picture in a chat is that of the tour, else one that has passed review', () => {
  const cells = [{ cellImgUrl: 'living', roomName: 1, isTitle: true }];
  // The survey and the record each have a surveyStatus; the second argument sets the record's.
  const pictureOf = (survey: object, surveyStatus?: number) => {
    const { houseImage, houseIsVR } = houseCard({
      id: '7',
      codes: houseKindCodes(true),
      record: { ...record, surveyStatus },
      survey: { tradeHouseSurveyCellVOS: cells, ...survey },
    });
    return [houseImage, houseIsVR];
  };
  // The tour's cover is used even while the record waits for review. Without a tour, status 0 on
  // the record empties the picture, whereas the same status on the survey alone changes nothing.
  expect(pictureOf({ vrUrl: 'tour', vrShowUrl: 'cover' }, 0)).toEqual(['cover', true]);
  expect(pictureOf({ vrUrl: 'tour', vrShowUrl: 'cover', surveyStatus: 0 }, 0)).toEqual(['cover', true]);
  expect(pictureOf({ surveyStatus: 0 })).toEqual(['living', false]);
  expect(pictureOf({})).toEqual(['living', false]);
  expect(pictureOf({}, 0)).toEqual(['', false]);
});
