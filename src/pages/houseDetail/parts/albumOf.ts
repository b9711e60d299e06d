import type { AlbumGroup } from '@/component/shared/photos/albumGroups';
import { isCode } from '@/core/utils/isCode';
import type { HouseSurveyImages, TradeHouseSurvey } from '@/services/houseRecords';

interface Video {
  videoThumbUrl?: string;
  videoUrl?: string;
}

interface HouseAlbumData {
  /** Those without pictures are there as well. */
  groups: (AlbumGroup & { vrUrl?: string })[];
  videos: Video[];
}

const WAITS_FOR_REVIEW = 0;
const FLOOR_PLAN = 0;

/** What the page itself needs of a survey; a rental's reply is its pictures alone. */
export const surveyRecord = (reply?: HouseSurveyImages | null): TradeHouseSurvey =>
  Array.isArray(reply) ? { tradeHouseSurveyCellVOS: reply } : (reply ?? {});

/** A house's films, tour, pictures and floor plans, each picture once in a group. */
export function albumOf(reply?: HouseSurveyImages | null): HouseAlbumData {
  const { tradeHouseSurveyCellVOS, houseVideoList, vrUrl, vrShowUrl } = surveyRecord(reply);
  const cells = tradeHouseSurveyCellVOS ?? [];
  const shown = cells.filter(({ cellImgUrl }) => cellImgUrl);
  const videos = [...(houseVideoList ?? []), ...cells.filter(({ isVideo, videoThumbUrl }) => isVideo && videoThumbUrl)];
  const distinct = (addresses: (string | undefined)[]) => [...new Set(addresses.flatMap((address) => address || []))];
  const pictures = (isPlan: boolean) =>
    distinct(
      shown.filter(({ roomName }) => isCode(roomName, FLOOR_PLAN) === isPlan).map(({ cellImgUrl }) => cellImgUrl),
    );

  return {
    groups: [
      { name: '视频', type: 'video', imageList: distinct(videos.map(({ videoThumbUrl }) => videoThumbUrl)) },
      {
        name: 'VR',
        type: 'vr',
        vrUrl,
        imageList: vrUrl
          ? distinct(shown.filter(({ isTitle }) => isTitle).map(({ cellImgUrl }) => vrShowUrl || cellImgUrl))
          : [],
      },
      { name: '图片', type: 'image', imageList: pictures(false) },
      { name: '户型', type: 'image', imageList: pictures(true) },
    ],
    videos: videos.map(({ videoThumbUrl, videoUrl }) => ({ videoThumbUrl, videoUrl })),
  };
}

/** What the house's page shows of it: while new photos wait for review, that is its films alone. */
export function shownAlbumOf(reply?: HouseSurveyImages | null): HouseAlbumData {
  const album = albumOf(reply);
  if (surveyRecord(reply).surveyStatus !== WAITS_FOR_REVIEW) return album;
  return {
    ...album,
    groups: album.groups.map((group) => (group.type === 'video' ? group : { ...group, imageList: [] })),
  };
}

/** The picture that stands for the house where it is shared, also while new photos wait for review. */
export const titlePictureOf = (reply?: HouseSurveyImages | null) =>
  surveyRecord(reply).tradeHouseSurveyCellVOS?.findLast(({ isTitle }) => isTitle)?.cellImgUrl ?? '';

/** The place of the film behind a picture; several films may share one. */
export const videoBehind = ({ videos }: HouseAlbumData, picture: string) =>
  Math.max(
    videos.findIndex(({ videoThumbUrl }) => videoThumbUrl === picture),
    0,
  );
