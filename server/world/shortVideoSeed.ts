/*
 * Fills a new world with short videos: those of the home page, an older feed for each city, those
 * of the accounts at other platforms, and drafts. Titles, authors and clips are picked by
 * position, figures and some times by seeded draws, so the same staff, communities and day give
 * the same videos. The four lists are simply joined; whoever takes them has to sort them by time.
 */
import type { VideoPlatform } from '@/services/shortVideoRecords';
import { clipFilm } from '../pictures/videos';
import type { Account } from './people';
import { type Random, seeded } from './random';
import type { ShortVideo, VideoFigures } from './shortVideos';
import { fansOf, type VideoAccount, videoAccounts } from './videoAccounts';
import type { World } from './world';

/** Of the home page, by topic; `clip` is one of the films that the platform has. */
type Films = Record<string, [title: string, clip: number][]>;

/**
 * The keys are regions, and the feed takes its cities from them too: a region added here gets both
 * home page films and a feed, and needs agents and communities of its own for that.
 */
const films: Record<string, Films> = {
  sz: {
    实地看房: [
      ['湖东一线湖景三房，早上的光线太好了', 0],
      ['带你走进狮山的老洋房，院子有惊喜', 1],
      ['八十九平的三房两卫，怎么做到不浪费', 2],
    ],
    好房介绍: [
      ['近地铁、满五唯一，总价 300 万以内', 3],
      ['新盘样板间开放第一天', 5],
    ],
    干货知识: [
      ['首付怎么准备？一张表算清楚', 4],
      ['看房时先看这三个地方', 1],
    ],
    装修设计: [['小户型收纳，多出一个衣帽间', 2]],
  },
  wx: {
    实地看房: [
      ['蠡湖边的大平层，推窗就是湖', 0],
      ['梁溪老小区，改造以后什么样', 1],
      ['太湖新城的四房，客厅有七米宽', 2],
    ],
    好房介绍: [
      ['地铁三号线旁的小两房，总价一百多万', 3],
      ['经开区新盘，样板间抢先看', 5],
    ],
    干货知识: [
      ['无锡买房，公积金能贷多少', 4],
      ['验房带上这五样东西', 1],
    ],
    装修设计: [['餐厅小也能坐八个人', 2]],
  },
};

/** What agents make, again and again. */
const everyday: [title: string, topic: string][] = [
  ['今天带看的这套，客户当场就定了', '实地看房'],
  ['两百万出头，能买到什么样的三房', '好房介绍'],
  ['业主急售，价格还能再谈', '好房介绍'],
  ['贷款年限选多少年最划算', '干货知识'],
  ['这个小区的停车位，晚上十点来看', '实地看房'],
  ['为什么同一栋楼，差价有二十万', '房产杂谈'],
  ['顶楼会不会漏水？上去看看', '实地看房'],
  ['签约前一定要问清楚的四件事', '干货知识'],
  ['老房子的厨房，这样改多一平米', '装修设计'],
  ['小区门口的菜场，周末有多热闹', '房产杂谈'],
];

/** The same again, of one community after another. */
const aboutCommunities: [title: string, topic: string][] = [
  ['NAME三房，站在阳台就能看到湖景', '实地看房'],
  ['NAME精装两房，拎包入住', '好房介绍'],
  ['带你逛逛NAME，小区里什么样', '实地看房'],
  ['NAME顶楼带露台，傍晚的天空太美了', '实地看房'],
  ['NAME学区房，走路五分钟到学校', '好房介绍'],
  ['NAME门口就是地铁，总价不高的小户型', '好房介绍'],
  ['住在NAME的人，周末都去哪里', '房产杂谈'],
  ['NAME的老房，花八万改成这样', '装修设计'],
];

/** Of each city, beside those of the home page. */
const IN_FEED = 42;

/**
 * The feed, the accounts and the drafts go round clips 0 to 4; clip 5 appears in the list of the
 * home page alone.
 */
const CLIPS = 5;
const DAY = 86_400_000;

/**
 * `plays` is the upper bound of a draw, not the result, and the other figures are bounded by what
 * was drawn: 1000 plays allow at most 60 likes, 10 comments and 8 shares.
 */
export const figuresUpTo = (random: Random, plays: number, least = 0): VideoFigures => {
  const playNum = random.int(least, plays);
  const upTo = (part: number) => random.int(0, Math.ceil(playNum * part));
  return { playNum, zanNum: upTo(0.06), commentNum: upTo(0.01), shareNum: upTo(0.008) };
};

/**
 * No topic has more than three films, so `category * 3 + index` gives each film of a city a day of
 * its own: the first of the second topic is 4 days old.
 */
function onHomePage({ staff, today }: World): ShortVideo[] {
  return Object.entries(films).flatMap(([region, byTopic]) => {
    const people = staff.filter((person) => person.posts[0].region === region && person.posts[0].role === 'A');
    return Object.entries(byTopic).flatMap(([topic, list], category) =>
      list.map(([title, clip], index): ShortVideo => {
        // The region is not in the seed, so films at the same place in both lists have the same
        // final figures.
        const random = seeded(category * 11 + index);
        return {
          id: `short-${region}-${category + 1}-${index + 1}`,
          region,
          author: people[(category * 5 + index + 1) % people.length],
          isDraft: false,
          at: today - (category * 3 + index + 1) * DAY,
          title,
          tags: [topic],
          place: { name: '' },
          film: clipFilm(clip),
          accounts: [],
          isForConsumers: true,
          finalFigures: { 3: figuresUpTo(random, 26_000) },
        };
      }),
    );
  });
}

/** What agents have made for customers before. */
function earlierInFeed({ staff, communities, today }: World): ShortVideo[] {
  return Object.keys(films).flatMap((region, city) => {
    const people = staff.filter((person) => person.posts[0].region === region && person.posts[0].role === 'A');
    const homes = [...communities.values()].filter(({ area, style }) => area.region === region && style !== 'office');
    return Array.from({ length: IN_FEED }, (_, index): ShortVideo => {
      // The first city uses seeds 310 to 351, the second 410 to 451; with more than 100 videos
      // each they would overlap and repeat draws.
      const random = seeded(city * 100 + index + 310);
      // Needs at least one community in the region that is not of the style `office`, or there is
      // no name to take.
      const { name } = homes[(index * 7) % homes.length];
      // every fifth is about no community
      const [title, topic] =
        index % 5 === 4 ? everyday[(index * 3) % everyday.length] : aboutCommunities[index % aboutCommunities.length];
      // The hour is drawn before the figures, so their order here decides both. The feed begins
      // about 14 days back, behind the home page films, which are 10 days old at most.
      return {
        id: `feed-${region}-${index + 1}`,
        region,
        author: people[(index * 3 + 2) % people.length],
        isDraft: false,
        at: today - (14 + index) * DAY + random.int(9, 20) * 3_600_000,
        title: title.replace('NAME', name),
        tags: [topic],
        place: { name },
        film: clipFilm(index % CLIPS),
        accounts: [],
        isForConsumers: true,
        finalFigures: { 3: figuresUpTo(random, 6000) },
      };
    });
  });
}

/** The videos of an account at Douyin or Kuaishou. Its holder has published every other one with this app. */
const ofAccount = (account: VideoAccount, seed: number, today: number): ShortVideo[] => {
  const random = seeded(seed + 900);
  // The first account has a fixed 24 videos; the others get one for each 120 fans, rounded up, so
  // 1000 fans make 9.
  const count = seed === 0 ? 24 : Math.ceil(fansOf(account) / 120);
  return Array.from({ length: count }, (_, index) => {
    const [title, topic] = everyday[(seed + index) % everyday.length];
    const plays = random.int(1, 9) * 4000;
    const platform: VideoPlatform = account.platform;
    // An account without a holder is counted to `sz`, and its videos have no author.
    return {
      id: `${account.id}-${index + 1}`,
      region: account.holder?.posts[0].region ?? 'sz',
      author: index % 2 ? undefined : account.holder,
      isDraft: false,
      at: today - index * 4 * DAY - random.int(1, 12) * 3_600_000,
      title,
      tags: [topic],
      place: { name: '' },
      film: clipFilm((seed + index) % CLIPS),
      accounts: [account],
      isForConsumers: false,
      finalFigures: { [platform]: figuresUpTo(random, plays) },
    };
  });
};

/** Films that wait for a title or for the right moment. */
const draftsOf = (author: Account, count: number, today: number): ShortVideo[] =>
  Array.from({ length: count }, (_, index) => ({
    id: `draft-${author.id}-${index + 1}`,
    region: author.posts[0].region,
    author,
    isDraft: true,
    at: today - index * 2 * DAY - 7_200_000,
    title: index % 4 === 1 ? '' : everyday[(index * 3) % everyday.length][0],
    tags: [],
    place: { name: '' },
    film: clipFilm((index + 2) % CLIPS),
    accounts: [],
    isForConsumers: false,
    finalFigures: {},
  }));

export function seedShortVideos(world: World): ShortVideo[] {
  const { staff, today } = world;
  // The position is that in the whole staff, not among the agents, so fewer or more than a third
  // of the agents may have drafts.
  const drafters = staff.filter(({ posts: [{ role }] }, index) => role === 'A' && index % 3 === 0);
  // The first drafter gets 11 drafts, those after him 2, 3, 4, 1 and so on in turn.
  return [
    ...onHomePage(world),
    ...earlierInFeed(world),
    ...videoAccounts(world).all.flatMap((account, index) => ofAccount(account, index, today)),
    ...drafters.flatMap((author, index) => draftsOf(author, index ? (index % 4) + 1 : 11, today)),
  ];
}
