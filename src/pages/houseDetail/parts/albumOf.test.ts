/*
 * Checks how a survey reply is sorted into groups of pictures, what remains visible while it waits
 * for review, and how a picture finds its film. The table goes through shownAlbumOf, the last test
 * through albumOf itself.
 */
import type { HouseSurveyImages } from '@/services/houseRecords';
import { albumOf, shownAlbumOf, videoBehind } from './albumOf';

const film = (name: string) => ({ videoThumbUrl: name, videoUrl: `${name}.mp4` });
/**
 * The repeated address has to appear once, roomName 0 marks the floor plan, and the cell with an
 * empty address has to vanish.
 */
const rooms = [
  { cellImgUrl: 'living', roomName: 1, isTitle: true },
  { cellImgUrl: 'plan', roomName: 0 },
  { cellImgUrl: 'living', roomName: 2 },
  { cellImgUrl: '', roomName: 3 },
];

test.each<[string, HouseSurveyImages | undefined, Record<string, string[]>]>([
  ['nothing loaded', undefined, {}],
  ['a house for rent', rooms, { 图片: ['living'], 户型: ['plan'] }],
  [
    'a tour with a cover of its own',
    { tradeHouseSurveyCellVOS: [...rooms, { cellImgUrl: 'bed', isTitle: true }], vrUrl: 'tour', vrShowUrl: 'cover' },
    { VR: ['cover'], 图片: ['living', 'bed'], 户型: ['plan'] },
  ],
  [
    'a tour without a title picture',
    { tradeHouseSurveyCellVOS: [{ cellImgUrl: 'bed' }], vrUrl: 'tour' },
    { 图片: ['bed'] },
  ],
  [
    'a survey that waits for review',
    { tradeHouseSurveyCellVOS: rooms, vrUrl: 'tour', surveyStatus: 0, houseVideoList: [film('a'), film('b')] },
    { 视频: ['a', 'b'] },
  ],
])('the album of %s', (_, reply, expected) => {
  // Empty groups stay in an album, so they are dropped here to let a case name just the groups it
  // expects.
  const groups = shownAlbumOf(reply).groups.filter(({ imageList }) => imageList.length > 0);
  expect(Object.fromEntries(groups.map(({ name, imageList }) => [name, imageList]))).toEqual(expected);
});

test('a picture leads to its own film where two films share one', () => {
  const album = albumOf({
    houseVideoList: [film('a'), film('a'), film('b')],
    tradeHouseSurveyCellVOS: [{ isVideo: true, ...film('c') }],
  });
  expect(album.groups[0].imageList).toEqual(['a', 'b', 'c']);
  // The films are a, a, b, c at places 0 to 3. The first match wins for a, while b and c keep
  // their places in that list and not their places 1 and 2 among the distinct pictures.
  expect(['a', 'b', 'c'].map((picture) => videoBehind(album, picture))).toEqual([0, 2, 3]);
});
