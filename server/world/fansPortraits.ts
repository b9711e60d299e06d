/*
 * Invents the audience breakdown of a video account: gender, age, interests and cities. Usual
 * percentages are varied by a seeded random source and then turned into head counts of the
 * account's fans. Accounts with too few fans get their total alone.
 */
import type { FansPortrait, FansShare } from '@/services/videoFigureRecords';
import { postKnownIn } from './organization';
import { seeded } from './random';
import { fansOf, type VideoAccount } from './videoAccounts';

/** Fewer would tell who they are. */
const ENOUGH = 100;

/** Each answer with its usual part of the fans. */
type Answers = [item: string, part: number][];

/**
 * Parts are weights: shared divides by their sum, so they need not add up to 100 once varied.
 */
const ages: Answers = [
  ['18-23', 9],
  ['24-30', 31],
  ['31-40', 38],
  ['41-50', 15],
  ['51-60', 7],
];
/** Of all fans, since one has several. */
const interests: Answers = [
  ['房产家居', 78],
  ['财经理财', 44],
  ['美食', 39],
  ['亲子教育', 33],
  ['旅行', 28],
  ['汽车', 21],
  ['时尚穿搭', 12],
  ['宠物', 8],
];
const places: Record<string, Answers> = {
  sz: [
    ['苏州', 61],
    ['上海', 13],
    ['无锡', 7],
    ['南通', 5],
    ['盐城', 4],
    ['合肥', 4],
    ['杭州', 3],
    ['南京', 3],
  ],
  wx: [
    ['无锡', 63],
    ['苏州', 11],
    ['常州', 9],
    ['泰州', 6],
    ['上海', 5],
    ['盐城', 3],
    ['南京', 3],
  ],
};

/** The fans by an answer that each of them has given once. */
function shared(fans: number, answers: Answers): FansShare[] {
  const whole = answers.reduce((sum, [, part]) => sum + part, 0);
  let [left, parts] = [fans, whole];
  return answers.map(([item, part]) => {
    // Rounds against what is left, so the last answer takes the remainder and the values add up to
    // fans. With 101 fans and parts 50 and 50, the first gets 51 and the second 50.
    const value = Math.round((left * part) / parts);
    left -= value;
    parts -= part;
    return { item, value };
  });
}

export function fansPortraitOf(account: VideoAccount): FansPortrait {
  const fans = fansOf(account);
  if (fans < ENOUGH) return { allFansNum: fans };
  // The same follow count gives the same draws; reordering the calls below would change the
  // figures.
  const random = seeded(account.follow);
  const varied = (answers: Answers): Answers =>
    answers.map(([item, part]) => [item, part * (0.8 + 0.4 * random.next())]);
  const men = random.int(42, 61);
  const region = account.holder ? postKnownIn(account.holder).region : 'sz';
  return {
    allFansNum: fans,
    genderDistributions: shared(fans, [
      ['1', men],
      ['2', 100 - men],
    ]),
    ageDistributions: shared(fans, varied(ages)),
    interestDistributions: varied(interests)
      .map(([item, part]) => ({ item, value: Math.round((fans * part) / 100) }))
      .sort((one, other) => other.value - one.value),
    geographicalDistributions: shared(fans, varied(places[region] ?? places.sz)),
  };
}
