/*
 * Checks the functions behind the new-home pages on plain records, without rendering anything:
 * slides and room album of a house type, grouping of buildings, texts for fees and measures, and
 * the deletion of a video. `named` flattens each group to its name followed by its pictures, so
 * that an expectation shows grouping and order at once.
 */
import type { HouseTypeItem } from '@/services/newHomeRecords';
import { buildingInfo } from './BuildingInformation/buildingInfo';
import { roomAlbumOf, slidesOf } from './HouseTypeDetails/slides';
import { housekeeperFee, measured } from './NewHouseDetailInfo/rules';
import { withoutVideo } from './projectAlbum';

const cell = (cellImgUrl: string, roomName: number, isTitle = 0) => ({
  id: cellImgUrl,
  modelId: '1',
  cellImgUrl,
  roomName,
  isTitle,
});
/**
 * "hall" is the one title cell, so it stands for the tour; "bed" comes twice to show that a
 * repeated picture appears once.
 */
const item: HouseTypeItem = {
  id: '1',
  newModelName: 'A户型',
  saleStatus: 1,
  doorModelImgUrl: 'plan',
  cells: [cell('hall', 2, 1), cell('bed', 1), cell('bed', 1), cell('kitchen', 3)],
  surveys: [{ id: 's', type: 1, imgUrl: 'tour' }],
  houseDetailVideoInfoVO: { id: 'v', hasUpload: true, userId: 'u', videoUrl: 'film', videoThumbUrl: 'still' },
};
const named = (groups: { name: string; imageList: readonly string[] }[]) =>
  groups.map(({ name, imageList }) => [name, ...imageList]);

test('a house type shows its film, its tour, its rooms and its plan', () => {
  expect(named(slidesOf(item))).toEqual([
    ['视频', 'still'],
    ['VR', 'hall'],
    ['图片', 'bed', 'kitchen'],
    ['户型', 'plan'],
  ]);
  // Without film, tour and cells the groups keep their places with empty lists.
  const withPlanAlone = { ...item, surveys: [], cells: [], houseDetailVideoInfoVO: undefined };
  expect(named(slidesOf(withPlanAlone))).toEqual([['视频'], ['VR'], ['图片'], ['户型', 'plan']]);
  expect(named(roomAlbumOf(item))).toEqual([
    ['户型', 'plan'],
    ['客厅', 'hall'],
    ['卧室', 'bed'],
    ['厨房', 'kitchen'],
  ]);
});

test('buildings stand by their status, whatever form its code has', () => {
  // The cast lets the text '3' pass as a number: it must join building 1, while a missing status
  // comes last.
  const statuses = [3, 1, '3', undefined] as (number | undefined)[];
  const newHouseBuildings = statuses.map((status, index) => ({ buildName: `${index + 1}幢`, status }));
  const groups = buildingInfo({ newHouseName: '', newHouseBuildings });
  expect(groups.map(({ buidingList }) => buidingList.map(({ buildName }) => buildName))).toEqual([
    ['2幢'],
    ['1幢', '3幢'],
    ['4幢'],
  ]);
});

// Equal ends collapse into one figure, and an end without a start counts as no data.
test.each([
  [2, 2, '2元/月/m²'],
  [2, 3.5, '2-3.5元/月/m²'],
  [2, undefined, '2元/月/m²'],
  [undefined, 3, '暂无数据'],
])('a fee from %p to %p reads %p', (housekeeperPriceStart, housekeeperPriceEnd, text) =>
  expect(housekeeperFee({ newHouseName: '', housekeeperPriceStart, housekeeperPriceEnd })).toBe(text),
);

test('0 is no measure', () => expect([measured(0, '%'), measured(2.5, '%')]).toEqual(['暂无数据', '2.5%']));

test('a deleted video takes its picture along, and the last one its group', () => {
  const video = (id: string) => ({ id, videoThumbUrl: id, videoUrl: '' });
  const pictures = { name: '效果图', imageList: ['a'] };
  // Pictures and videos pair up by place, so deleting "x" must take place 0 out of both lists.
  const both = [{ name: '楼盘视频', imageList: ['x', 'y'], video: [video('x'), video('y')] }, pictures];
  const one = withoutVideo(both, 'x');
  expect(named(one)).toEqual([
    ['楼盘视频', 'y'],
    ['效果图', 'a'],
  ]);
  expect(withoutVideo(one, 'y')).toEqual([pictures]);
});
