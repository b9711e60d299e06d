import { CONSUMERS, figuresOf, type ShortVideo, topics } from './shortVideos';
import type { World } from './world';

/** What people look for; only what has videos is offered. */
const words = [
  ...['地铁', '学区', '三房', '两房', '湖景', '精装', '老房', '阳台', '总价', '首付', '贷款', '收纳', '露台', '装修'],
  ...['验房', '公积金', '样板间', '停车位', '厨房', '签约'],
];

/** More exact, for those who are typing. */
const phrases = [
  '学区房',
  '精装两房',
  '湖景三房',
  '地铁口',
  '小户型',
  '满五唯一',
  '拎包入住',
  '老洋房',
  '大平层',
  '首付怎么准备',
];

/** Tells whether a video says something of the text, in its title or topics, or is made by whom it names. */
export function isAbout(text: string) {
  const wanted = text.trim().toLowerCase();
  return ({ title, tags, author }: ShortVideo) =>
    [title, ...tags, author?.name ?? ''].some((part) => part.toLowerCase().includes(wanted));
}

const HOT = 10;

/** What has been watched most comes first. */
export function hotKeywords(videos: ShortVideo[]) {
  const playsOf = (word: string) =>
    videos.filter(isAbout(word)).reduce((sum, video) => sum + (figuresOf(video)[CONSUMERS]?.playNum ?? 0), 0);
  return words
    .map((word) => ({ word, plays: playsOf(word) }))
    .filter(({ plays }) => plays > 0)
    .sort((one, other) => other.plays - one.plays)
    .slice(0, HOT)
    .map(({ word }) => word);
}

const SUGGESTED = 12;

export function suggestionsFor({ communities }: World, videos: ShortVideo[], text: string) {
  const wanted = text.trim();
  const names = [...communities.values(), ...videos.flatMap(({ author }) => author ?? [])].map(({ name }) => name);
  const known = [...words, ...phrases, ...topics, ...names];
  const fitting = [...new Set(known)].filter((word) => word.includes(wanted) && videos.some(isAbout(word)));
  return fitting.slice(0, SUGGESTED);
}
