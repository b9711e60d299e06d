import { cloudScoreAnalysis } from '@/core/cloudScore';
import type { AgentScoreInfoRecord, ScoreDimensionInfo } from '@/services/personalCenterService';

type Scored = number | string | null;

interface ScoreSubItem {
  name: string;
  value: Scored;
  total: number;
  change: Scored;
}

export interface ScoreDimension {
  name: string;
  content: ScoreDimensionInfo & { data: ScoreSubItem[] };
}

/** Those that the reply names; a missing one moves the later ones up. */
export function dimensionsOf(breakdown: AgentScoreInfoRecord): ScoreDimension[] {
  return cloudScoreAnalysis.flatMap(({ name, field, items }) => {
    const own = breakdown[field];
    if (!own) return [];
    const data = items.map((item) => ({
      name: item.name,
      value: own[item.score] ?? '',
      total: item.total,
      change: own[item.change] ?? '',
    }));
    return [{ name, content: { ...own, data } as ScoreDimension['content'] }];
  });
}

export type Trend = '上升' | '下降' | '持平';

/** An empty text counts as no change; without any value there is nothing to say. */
export function radianFun(change?: Scored): Trend | undefined {
  if (change === undefined || change === null) return undefined;
  const value = Number(change);
  if (Number.isNaN(value)) return undefined;
  if (value === 0) return '持平';
  return value > 0 ? '上升' : '下降';
}
