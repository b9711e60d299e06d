import type { VideoPlatform } from '@/services/shortVideoRecords';
import { fail } from '../area';
import type { Film } from './cloudFilms';
import type { Account } from './people';
import { recordsOf } from './recordsOf';
import { seedShortVideos } from './shortVideoSeed';
import type { VideoAccount } from './videoAccounts';

/** The consumer side of this platform; the other two are those of `videoAccounts`. */
export const CONSUMERS = 3;

/** What a video's topic may be; the home page shows it under that. */
export const topics = ['实地看房', '好房介绍', '干货知识', '房产杂谈', '装修设计'];

export interface VideoFigures {
  shareNum: number;
  commentNum: number;
  zanNum: number;
  playNum: number;
}

/** A short video, wherever it stands. */
export interface ShortVideo {
  id: string;
  region: string;
  /** Who has made it in this app; nobody, for one that came out at Douyin or Kuaishou before. */
  author?: Account;
  isDraft: boolean;
  /** When it was saved or published. */
  at: number;
  title: string;
  tags: string[];
  place: { name: string; latitude?: number; longitude?: number };
  film?: Film;
  /** Where it has come out. */
  accounts: VideoAccount[];
  isForConsumers: boolean;
  /** What it brings in the end on each platform that it went to; `figuresOf` tells what it has brought. */
  finalFigures: Partial<Record<VideoPlatform, VideoFigures>>;
}

export const coverAt = (origin: string, film?: Film) =>
  film?.coverId ? `${origin}/img/${film.coverId}?x-oss-process=style/acommon` : '';

/** Topics stand in a title as "#实地看房"; whoever watches sees them beside it. */
export const withoutTopics = (title: string) => title.replace(/#\S+/g, '').trim() || title;

/** In milliseconds. */
const PUBLISHING = 5000;

/** Not yet to be watched by anybody. */
export const isBeingPublished = ({ isDraft, at }: ShortVideo) => !isDraft && Date.now() - at < PUBLISHING;

export const platformsOf = ({ accounts, isForConsumers }: ShortVideo): VideoPlatform[] => [
  ...new Set([...accounts.map(({ platform }) => platform), ...(isForConsumers ? ([CONSUMERS] as const) : [])]),
];

const DAY = 86_400_000;

/** Videos are watched most soon after they have come out: the share of it all within so many days. */
const watchedWithin = (days: number) => 1 - Math.exp(-Math.max(days, 0) / 4);

/** What a video has brought until then on each platform that it went to. */
export function figuresOf({ at, finalFigures }: ShortVideo, until = Date.now()): ShortVideo['finalFigures'] {
  const share = watchedWithin((until - at) / DAY);
  const sharesOf = ({ playNum, zanNum, commentNum, shareNum }: VideoFigures): VideoFigures => ({
    playNum: Math.round(playNum * share),
    zanNum: Math.round(zanNum * share),
    commentNum: Math.round(commentNum * share),
    shareNum: Math.round(shareNum * share),
  });
  return Object.fromEntries(Object.entries(finalFigures).map(([platform, all]) => [platform, sharesOf(all)]));
}

export function totalsOf(video: ShortVideo): VideoFigures {
  const sum = { shareNum: 0, commentNum: 0, zanNum: 0, playNum: 0 };
  for (const brought of Object.values(figuresOf(video))) {
    for (const name of Object.keys(sum) as (keyof VideoFigures)[]) sum[name] += brought[name];
  }
  return sum;
}

/** All lists begin with the newest. */
class ShortVideos {
  constructor(private all: ShortVideo[]) {
    all.sort((one, other) => other.at - one.at);
  }

  add(video: ShortVideo) {
    this.all.unshift(video);
  }

  /** What somebody has made in this app. */
  by = (author: Account, isDraft: boolean) =>
    this.all.filter((video) => video.author === author && video.isDraft === isDraft);

  /** What went to an account at Douyin or Kuaishou. */
  publishedOn = (account: VideoAccount) => this.all.filter(({ accounts }) => accounts.includes(account));

  /** What can be watched there. */
  on = (account: VideoAccount) => this.publishedOn(account).filter((video) => !isBeingPublished(video));

  get forConsumers() {
    return this.all.filter((video) => video.isForConsumers);
  }

  /** What everybody in a city finds. */
  ofCity = (region: string) => this.forConsumers.filter((video) => video.region === region && !isBeingPublished(video));

  own(author: Account, id: unknown) {
    return this.all.find((video) => video.id === id && video.author === author) ?? fail('视频不存在');
  }

  remove(video: ShortVideo) {
    this.all = this.all.filter((one) => one !== video);
  }

  removeAllBy(author: Account) {
    this.all = this.all.filter((video) => video.author !== author);
  }
}

export const shortVideos = recordsOf((world) => new ShortVideos(seedShortVideos(world)));
