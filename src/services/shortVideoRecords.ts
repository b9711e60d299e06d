import type { PagedListRequest } from '@/core/paging/pageLoader';

/** Where a video goes: 1 Douyin, 2 Kuaishou, 3 the consumer side of this platform. */
export type VideoPlatform = 1 | 2 | 3;

/** An account at Douyin ("dy") or Kuaishou ("ks"). */
export type AccountType = 'dy' | 'ks';

/** An account that the user has bound. */
export interface AccountBinding {
  id: string;
  name: string;
  /** Address of its portrait. */
  image: string;
}

export interface BoundAccount extends AccountBinding {
  accountType: AccountType;
  details?: AccountOverview;
}

interface AccountTotals {
  videoNum: number;
  fansNum: number;
}

export interface DouyinOverview extends AccountTotals {
  starsNum: number;
  /** How many fans it won for each like, as "8.2%". */
  proportion: string;
}

export interface KuaishouOverview extends AccountTotals {
  zanNum: number;
  /** How many others it follows. */
  follow: number;
}

/** The headline figures of either kind of account. */
export interface AccountOverview extends AccountTotals {
  starsNum: number;
  proportion: string | number;
}

export interface AccountVideosQuery {
  id: string;
  /** How many are there already. */
  cursor: number;
  count: number;
}

export interface DouyinVideo {
  itemId: string;
  title?: string;
  cover?: string;
  /** In seconds. */
  duration?: number;
  statistics?: { commentCount?: number; playCount?: number; shareCount?: number; diggCount?: number };
}

export interface KuaishouVideo {
  caption?: string;
  cover?: string;
  /** In seconds. */
  duration?: number;
  playUrl?: string;
  commentCount?: number;
  viewCount?: number;
  likeCount?: number;
}

export const VIDEO_STATUS = { draft: 1, work: 2 } as const;
export type VideoStatus = (typeof VIDEO_STATUS)[keyof typeof VIDEO_STATUS];

export interface UserVideosQuery extends PagedListRequest {
  status: VideoStatus;
}

/** What a work has brought at one place. */
export interface WorkFigures {
  shareNum?: number;
  commentNum?: number;
  /** Likes. */
  zanNum?: number;
  playNum?: number;
}

/** One of the user's own videos, a draft or a published work. */
export interface UserVideo {
  id: string;
  title?: string;
  /** Address of the cover. */
  thumb?: string;
  /** Empty while a work is still being published. */
  videoUrl?: string;
  /** In seconds. */
  duration?: number;
  thirdPlatformList?: VideoPlatform[];
  shareNum?: number;
  zanNum?: number;
  commentNum?: number;
  playNum?: number;
  /** A published work's figures at Douyin, at Kuaishou and on the consumer side; together they are those above. */
  douYinData?: WorkFigures;
  ksData?: WorkFigures;
  pqzfC?: WorkFigures;
}

/** What the manager's agents have done with short videos. */
export interface AgentVideoSummary {
  userNum: number;
  dyNum: number;
  ksNum: number;
  videoNum: number;
  playNum: number;
  zanNum: number;
}

export interface VideoTopic {
  content: string;
}

/** An account that a video can be published on. */
export interface PublishingAccount {
  platform: VideoPlatform;
  openId: string;
  name?: string;
  avatar?: string;
}

interface VideoContent {
  /** Of the draft that it continues. */
  id: string | null;
  /** As typed, topics included. */
  title: string;
  tagList: VideoTopic[];
  /** Name of the place. */
  location: string;
  /** Text when the place was picked from a list; empty without a place. */
  latitude?: number | string;
  longitude?: number | string;
  /** Of the film in the cloud; empty while there is none. */
  outVideoId: string;
}

export type DraftSaveRequest = VideoContent;

export interface PublishRequest extends VideoContent {
  /** "dy" for Douyin, the `openId` of an account at Kuaishou. */
  thirdAccountList: string[];
  /** Whether it goes to the consumer side as well. */
  sendC: boolean;
  dyShareId?: string;
}
