import { GROUP_MOST, type ScoreGroupName, type ScoreItemName, scoreGroups } from '@/core/houseScore';
import type { ScoreGroup } from '@/services/houseUpkeepService';
import { DAY, type House } from './houses';
import { type Random, seeded } from './random';

/** Gives a score out among parts, to none of them more than its most. */
function handOut(score: number, most: number[], random: Random) {
  const parts = most.map(() => 0);
  for (let left = score; left > 0; ) {
    const part = random.int(0, most.length - 1);
    if (parts[part] === most[part]) continue;
    parts[part] += 1;
    left -= 1;
  }
  return parts;
}

/** A hundred points, as evenly as it goes. */
const mostOf = (count: number) =>
  Array.from({ length: count }, (_, part) => Math.floor(100 / count) + (part < 100 % count ? 1 : 0));

/** Why a house has its score: what the groups add gives the score itself. */
export function scoreGroupsOf({ id, score }: House): Record<ScoreGroupName, ScoreGroup> {
  const random = seeded(Number(id) + 17);
  const added = handOut(
    score,
    scoreGroups.map(() => GROUP_MOST),
    random,
  );
  const groups = scoreGroups.map(({ group, items }, place) => {
    const totalScore = (added[place] * 100) / GROUP_MOST;
    const fields = Object.keys(items) as ScoreItemName[];
    const most = mostOf(fields.length);
    const scores = handOut(totalScore, most, random);
    const details = fields.map((field, item) => [field, { score: scores[item], maxScore: most[item] }]);
    return [group, { totalPercentScore: added[place], totalScore, ...Object.fromEntries(details) }];
  });
  return Object.fromEntries(groups);
}

/** The score of each day, today's first. */
export function scoreHistory({ id, score }: House, days: number, today: number) {
  const random = seeded(Number(id) + 19);
  let totalScore = score;
  return Array.from({ length: days }, (_, ago) => {
    if (ago) totalScore = Math.min(100, Math.max(0, totalScore + random.int(-3, 2)));
    return { at: today - ago * DAY, totalScore };
  });
}
