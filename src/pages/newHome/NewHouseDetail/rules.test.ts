/*
 * Pins down the texts and orderings that the project page, its chat card and its album derive from
 * raw records. Small builders supply the required fields, so each case states only the fields that
 * matter to it. Expected values are literal texts, which makes a change of wording or spacing fail
 * here.
 */
import type { HouseTypeItem, NewHouseDetailRecord, ProjectContact } from '@/services/newHomeRecords';
import { priceRange, roomLayout } from '../houseTypeTexts';
import { albumOf } from '../projectAlbum';
import { contactGroups, projectCard, revisitRule, takeLookHours } from './rules';

const record = (fields: Partial<NewHouseDetailRecord>): NewHouseDetailRecord => ({
  newHouseName: '云溪壹品',
  ...fields,
});

// Date and seconds are dropped: "2024-03-01 09:30:00" becomes "09:30". Without an end the text
// stops at the start, and without a start it is the "no data" text.
test.each([
  [{ takeLookStartTime: '2024-03-01 09:30:00' }, '09:30'],
  [{ takeLookStartTime: '2024-03-01 09:30:00', takeLookEndTime: '2024-03-01 17:00:00' }, '09:30至17:00'],
  [{}, '暂无数据'],
])('customers are shown round %j', (fields, text) => expect(takeLookHours(record(fields))).toBe(text));

// Unit 1 reads as days and unit 2 as hours, and the same unit serves both the step and the
// minimum. A missing rule gives an empty text, not an error.
test.each([
  [{ againType: 1 }, '首访一致'],
  [{ againType: 2, ruleValue: 7, ruleUnit: 1 }, '固定期限7天'],
  [{ againType: 3, ruleValue: 24, ruleUnit: 2, ruleProtectionValue: 48 }, '每次递减24小时，最低保护期48小时'],
  [undefined, ''],
])('a revisit is protected by %j', (rule, text) => expect(revisitRule(rule)).toBe(text));

const houseType = (fields: Partial<HouseTypeItem>): HouseTypeItem => ({
  id: '1',
  newModelName: 'A户型',
  saleStatus: 1,
  ...fields,
});

// Prices are rounded, so 180.4 and 220.6 read as 180 and 221. Equal ends collapse into one number,
// an end of 0 counts as missing, and a start of 0 empties the text even when there is an end.
test.each([
  [180, 180, '180万'],
  [180.4, 220.6, '180-221万'],
  [180, undefined, '180万'],
  [180, 0, '180万'],
  [0, 220, ''],
])('a house type from %p to %p costs %p', (modelSalePriceStart, modelSalePriceEnd, text) =>
  expect(priceRange(houseType({ modelSalePriceStart, modelSalePriceEnd }))).toBe(text),
);

test('rooms that are not named count as none', () =>
  expect(roomLayout(houseType({ rooms: '3', parlor: 2, kitchen: '0' }))).toBe('3室2厅0卫0厨'));

test('staff stand by their role, whatever form its code has', () => {
  const staff = (identityInfo: string | number, userId: string): ProjectContact => ({ identityInfo, userId });
  // Codes come as numbers and as strings, out of order, with one unknown. The unknown "999" is
  // dropped, and "a" stays before "b" as in the input.
  const groups = contactGroups([staff('232', 'c'), staff(240, 'a'), staff('999', 'x'), staff('240', 'b')]);
  expect(groups.map(({ roleName, list }) => [roleName, ...list.map(({ userId }) => userId)])).toEqual([
    ['R新房案场端', 'a', 'b'],
    ['D新房总监', 'c'],
  ]);
});

test('the card in a chat shows the first video, else the first picture', () => {
  // The empty video address is deliberate input: the still image alone is enough for the card.
  const houseVideoList = [{ id: 'v', videoThumbUrl: 'still', videoUrl: '' }];
  const imageList = [{ imgId: 'p', imgUrl: 'picture' }];
  const priced = record({ minArea: 89, maxArea: 143, salePrice: 30_000, imageList });
  expect(projectCard('7', priced)).toMatchObject({
    houseDesc: '89-143 m²',
    housePrice: '30000 元/m²',
    houseImage: 'picture',
    houseIsVR: false,
  });
  expect(projectCard('7', record({ ...priced, maxArea: 89, houseVideoList }))).toMatchObject({
    houseDesc: '89 m²',
    houseImage: 'still',
  });
  expect(projectCard('7', record({}))).toMatchObject({ houseDesc: '暂无数据', housePrice: '', houseImage: '' });
});

test('the card in a chat is marked for a tour, not for any tag', () => {
  const tags = [{ tag: 1, tagName: '近地铁' }];
  const toured = houseType({
    cells: [{ id: 'c', modelId: '1', cellImgUrl: 'room', isTitle: 1, roomName: 2 }],
    surveys: [{ id: 's', type: 1, imgUrl: 'tour' }],
  });
  // The tag is present in both cases, so only the house types can change the result.
  const isMarked = (modelList: HouseTypeItem[]) =>
    projectCard('7', record({ tags, newHouseModelOfRoomVOList: [{ rooms: 3, modelList }] })).houseIsVR;
  expect([isMarked([houseType({})]), isMarked([houseType({}), toured])]).toEqual([false, true]);
});

test('videos lead the album, then its pictures by what they show', () => {
  const picture = (imgUrl: string, imgTypeName?: string) => ({ imgId: imgUrl, imgUrl, imgTypeName });
  const album = albumOf(
    record({
      imageList: [picture('a', '效果图'), picture('b', '实景图'), picture('c', '效果图')],
      houseDetailVideoInfoVO: [{ id: 'v' }],
    }),
  );
  // A video without a still image keeps its place as an empty text. Picture "c" joins "a" although
  // "b" stands between them.
  expect(album.map(({ name, imageList }) => [name, ...imageList])).toEqual([
    ['楼盘视频', ''],
    ['效果图', 'a', 'c'],
    ['实景图', 'b'],
  ]);
});
