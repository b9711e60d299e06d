import type { AlbumGroup } from '@/component/shared/photos/albumGroups';
import { groupByRoom } from '@/component/shared/photos/surveyGroups';
import type { HouseTypeItem } from '@/services/newHomeRecords';

const TOUR = 1;
const PICTURE = 2;
const FLOOR_PLAN = 0;

const distinct = (addresses: (string | undefined)[]) => [...new Set(addresses.flatMap((address) => address || []))];
const surveysOf = ({ surveys = [] }: HouseTypeItem, wanted: number) =>
  distinct(surveys.filter(({ type }) => Number(type) === wanted).map(({ imgUrl }) => imgUrl));

/** The address of the VR tour; empty without one. */
export const tourOf = (item: HouseTypeItem) => surveysOf(item, TOUR).at(-1) ?? '';

/** What the top of the page turns through; a group may be empty. */
export function slidesOf(item: HouseTypeItem): AlbumGroup[] {
  const { cells = [], doorModelImgUrl, houseDetailVideoInfoVO: video } = item;
  const cellsOf = (wantsTitles: boolean) =>
    distinct(
      cells.filter(({ isTitle }) => (Number(isTitle) === 1) === wantsTitles).map(({ cellImgUrl }) => cellImgUrl),
    );
  return [
    { name: '视频', type: 'video', imageList: video?.videoUrl ? [video.videoThumbUrl ?? ''] : [] },
    { name: 'VR', type: 'vr', imageList: tourOf(item) ? cellsOf(true) : [] },
    { name: '图片', type: 'image', imageList: cellsOf(false) },
    { name: '户型', type: 'image', imageList: distinct([...surveysOf(item, PICTURE), doorModelImgUrl]) },
  ];
}

/** The same pictures by their rooms, for the viewer. */
export const roomAlbumOf = (item: HouseTypeItem) =>
  groupByRoom([
    ...[item.doorModelImgUrl, ...surveysOf(item, PICTURE)].map((cellImgUrl) => ({ roomName: FLOOR_PLAN, cellImgUrl })),
    ...(item.cells ?? []),
  ]);
