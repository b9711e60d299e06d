import type { CustomerScore } from '@/services/customerStatisticsService';

/** Without scores for a customer who has none yet. */
export interface CustomerScoreRecord extends Partial<CustomerScore> {
  /** In the order of the radar's axes. */
  radarData?: number[];
  customName: string;
}

export const scoreRecord = (score: CustomerScore | null, customName: string): CustomerScoreRecord => ({
  ...score,
  radarData: score
    ? [
        score.takeLookActiveScore,
        score.takeLookNumScore,
        score.cactiveScore,
        score.willingScore,
        score.informationScore,
      ]
    : undefined,
  customName,
});
