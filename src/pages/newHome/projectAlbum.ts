import type { AlbumGroup } from '@/component/shared/photos/albumGroups';
import { isSameId } from '@/core/utils/isSameId';
import { restImageList } from '@/core/utils/projectAlbums';
import type { NewHouseDetailRecord, ProjectVideo } from '@/services/newHomeRecords';

export interface ProjectAlbumGroup extends AlbumGroup {
  /** In the order of the pictures, where these are the first pictures of videos. */
  video?: ProjectVideo[];
}

export const COMPRESSING = '视频压缩中，请稍后...';

/** An empty address stands for the picture of a video that has none yet. */
const stillsOf = (videos: readonly ProjectVideo[]) => videos.map(({ videoThumbUrl = '' }) => videoThumbUrl);

/** The album of a project: its videos, then its pictures by what they show. */
export function albumOf({ imageList = [], houseDetailVideoInfoVO: videos = [] }: NewHouseDetailRecord) {
  const pictures: ProjectAlbumGroup[] = restImageList(imageList);
  if (!videos.length) return pictures;
  return [{ name: '楼盘视频', imageList: stillsOf(videos), video: videos }, ...pictures];
}

/** What the top of the page turns through. */
export const carouselOf = ({ imageList = [], houseVideoList = [] }: NewHouseDetailRecord): AlbumGroup[] => [
  { name: '视频', type: 'video', imageList: stillsOf(houseVideoList) },
  { name: '图片', type: 'image', imageList: imageList.map(({ imgUrl }) => imgUrl) },
];

/** The picture that stands for the project: its cover, else its first floor plan. */
export const coverOf = ({ imageList = [], newHouseModelOfRoomVOList: groups = [] }: NewHouseDetailRecord) =>
  imageList.find(({ isFirstImg }) => String(isFirstImg) === '1')?.imgUrl ?? groups[0]?.modelList?.[0]?.doorModelImgUrl;

/** The album once that video is deleted. */
export const withoutVideo = (groups: readonly ProjectAlbumGroup[], id: string): ProjectAlbumGroup[] =>
  groups.flatMap((group) => {
    if (!group.video) return group;
    const isLeft = (_: unknown, place: number) => !isSameId(group.video?.[place]?.id, id);
    const video = group.video.filter(isLeft);
    return video.length ? { ...group, imageList: group.imageList.filter(isLeft), video } : [];
  });
