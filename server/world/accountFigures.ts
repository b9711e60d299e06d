import type { VideoPlatform } from '@/services/shortVideoRecords';
import { type ShortVideo, shortVideos, type VideoFigures } from './shortVideos';
import type { VideoAccount } from './videoAccounts';
import type { World } from './world';

const DAY = 86_400_000;

/** All that a day has brought an account at Douyin or Kuaishou. */
export interface DayFigures {
  /** As YYYY-MM-DD. */
  date: string;
  /** Videos that came out. */
  video: number;
  play: number;
  comment: number;
  stars: number;
  share: number;
  fans: number;
  visit: number;
}

/** Videos are watched most soon after they have come out: the share of it all within so many days. */
const watchedWithin = (days: number) => 1 - Math.exp(-Math.max(days, 0) / 4);

const figuresAt = ({ figures }: ShortVideo, platform: VideoPlatform): VideoFigures =>
  figures[platform] ?? { playNum: 0, commentNum: 0, zanNum: 0, shareNum: 0 };

/** What of a video's figures falls on one day. The last day on record ends with all that the video has brought. */
function partOf({ at }: ShortVideo, from: number, end: number) {
  const upTo = (time: number) => watchedWithin((time - at) / DAY) / (watchedWithin((end - at) / DAY) || 1);
  return (total: number) => Math.round(total * upTo(from + DAY)) - Math.round(total * upTo(from));
}

/** Its days on record, the latest last: counted from its videos, so that they agree with those. */
export function daysOf(world: World, account: VideoAccount): DayFigures[] {
  const videos = shortVideos(world).on(account);
  return account.days.map(({ date, fans, visit }, index) => {
    const from = world.today - (account.days.length - index) * DAY;
    const day: DayFigures = { date, video: 0, play: 0, comment: 0, stars: 0, share: 0, fans, visit };
    for (const video of videos) {
      const { playNum, commentNum, zanNum, shareNum } = figuresAt(video, account.platform);
      const part = partOf(video, from, world.today);
      day.video += Number(video.at >= from && video.at < from + DAY);
      day.play += part(playNum);
      day.comment += part(commentNum);
      day.stars += part(zanNum);
      day.share += part(shareNum);
    }
    return day;
  });
}

/** The likes of all its videos. */
export const starsOf = (world: World, account: VideoAccount) =>
  shortVideos(world)
    .on(account)
    .reduce((sum, video) => sum + figuresAt(video, account.platform).zanNum, 0);
