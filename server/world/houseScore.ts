import { GROUP_MOST, type ScoreGroupName, type ScoreItemName, scoreGroups } from '@/core/houseScore';
import type { ScoreGroup } from '@/services/houseUpkeepService';
import { DAY, HOUSE_TAG, type House } from './houses';
import { type Random, seeded } from './random';

/** In a group's hundred points. */
interface Work {
  most: number;
  isDone: (house: House) => boolean;
}

/** What agents can do for the score of a house. */
const works: Partial<Record<ScoreItemName, Work>> = {
  entrustScore: { most: 32, isDone: ({ roles }) => Boolean(roles.entrust ?? roles.vip) },
  keyScore: { most: 32, isDone: ({ roles }) => Boolean(roles.key) },
  surveyScore: { most: 48, isDone: ({ pictureIds }) => pictureIds.length > 0 },
  vrScore: { most: 20, isDone: ({ tags }) => tags.includes(HOUSE_TAG.vr) },
  certificateScore: { most: 20, isDone: ({ roles }) => Boolean(roles.certificate) },
};

const IN_GROUP = 100 / GROUP_MOST;

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

const earnedBy = (work: Work | undefined, house: House) => (work?.isDone(house) ? work.most : 0);

/** From 0 to 100. */
export const scoreOf = (house: House) =>
  house.appeal + sum(Object.values(works).map((work) => earnedBy(work, house))) / IN_GROUP;

/** Gives points out among parts, to none of them more than its most. */
function handOut(points: number, most: number[], random: Random) {
  const parts = most.map(() => 0);
  for (let left = points; left > 0; ) {
    const part = random.int(0, most.length - 1);
    if (parts[part] === most[part]) continue;
    parts[part] += 1;
    left -= 1;
  }
  return parts;
}

/** As evenly as it goes. */
const split = (points: number, count: number) =>
  Array.from({ length: count }, (_, part) => Math.floor(points / count) + (part < points % count ? 1 : 0));

const groups = scoreGroups.map(({ group, items }) => {
  const fields = Object.keys(items) as ScoreItemName[];
  const others = fields.filter((field) => !works[field]);
  const appeal = 100 - sum(fields.map((field) => works[field]?.most ?? 0));
  return { group, fields, others, appeal, mostOfOthers: split(appeal, others.length) };
});

/** Why a house has its score: what the groups add gives the score itself. */
export function scoreGroupsOf(house: House): Record<ScoreGroupName, ScoreGroup> {
  const random = seeded(Number(house.id) + 17);
  const mostOfGroups = groups.map(({ appeal }) => appeal / IN_GROUP);
  const appeals = handOut(house.appeal, mostOfGroups, random);
  const records = groups.map(({ group, fields, others, mostOfOthers }, place) => {
    const scores = handOut(appeals[place] * IN_GROUP, mostOfOthers, random);
    const details = fields.map((field) => {
      const work = works[field];
      const other = others.indexOf(field);
      const item = work
        ? { score: earnedBy(work, house), maxScore: work.most }
        : { score: scores[other], maxScore: mostOfOthers[other] };
      return [field, item] as const;
    });
    const totalScore = sum(details.map(([, { score }]) => score));
    return [group, { totalPercentScore: totalScore / IN_GROUP, totalScore, ...Object.fromEntries(details) }];
  });
  return Object.fromEntries(records);
}

/** The score of each day, today's first. */
export function scoreHistory(house: House, days: number, today: number) {
  const random = seeded(Number(house.id) + 19);
  let totalScore = scoreOf(house);
  return Array.from({ length: days }, (_, ago) => {
    if (ago) totalScore = Math.min(100, Math.max(0, totalScore + random.int(-3, 2)));
    return { at: today - ago * DAY, totalScore };
  });
}
