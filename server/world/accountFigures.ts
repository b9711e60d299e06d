import { figuresOf, shortVideos, type VideoFigures } from './shortVideos';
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

const none: VideoFigures = { playNum: 0, commentNum: 0, zanNum: 0, shareNum: 0 };

/** Its days on record, the latest last: counted from its videos, so that they agree with those. */
export function daysOf(world: World, account: VideoAccount): DayFigures[] {
  const videos = shortVideos(world).on(account);
  return account.days.map(({ date, fans, visit }, index) => {
    const from = world.today - (account.days.length - index) * DAY;
    const day: DayFigures = { date, video: 0, play: 0, comment: 0, stars: 0, share: 0, fans, visit };
    for (const video of videos) {
      const [before, after] = [from, from + DAY].map((time) => figuresOf(video, time)[account.platform] ?? none);
      day.video += Number(video.at >= from && video.at < from + DAY);
      day.play += after.playNum - before.playNum;
      day.comment += after.commentNum - before.commentNum;
      day.stars += after.zanNum - before.zanNum;
      day.share += after.shareNum - before.shareNum;
    }
    return day;
  });
}

/** The likes of all its videos. */
export const starsOf = (world: World, account: VideoAccount) =>
  shortVideos(world)
    .on(account)
    .reduce((sum, video) => sum + (figuresOf(video)[account.platform] ?? none).zanNum, 0);
