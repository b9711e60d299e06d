import type { Routes } from '@/core/routes';

export const homeRoutes: Routes = {
  HistoryRanking: () => import('./HistoryRanking/HistoryRanking'),
  MoreButton: () => import('./MoreButton/MoreButton'),
};
