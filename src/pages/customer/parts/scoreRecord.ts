import type { CustomerScore } from '@/services/customerStatisticsService';

export interface CustomerScoreRecord extends CustomerScore {
  /** In the order of the radar's axes. */
  radarData: number[];
  customName: string;
}

export const scoreRecord = (score: CustomerScore, customName: string): CustomerScoreRecord => ({
  ...score,
  radarData: [
    score.takeLookActiveScore,
    score.takeLookNumScore,
    score.cactiveScore,
    score.willingScore,
    score.informationScore,
  ],
  customName,
});
