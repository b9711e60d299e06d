/*
 * Ties the screens for judging splits to dynamic imports. The keys are the names that goPage is
 * called with.
 */
import type { Routes } from '@/core/routes';

export const performanceReviewRoutes = {
  AchievementExamineDetail: () => import('./AchievementExamineDetail/AchievementExamineDetail'),
  AchievementExamineList: () => import('./AchievementExamineList/AchievementExamineList'),
  AchievementExamineReject: () => import('./AchievementExamineReject/AchievementExamineReject'),
  DistributionDetail: () => import('./DistributionDetail/DistributionDetail'),
} satisfies Routes;
