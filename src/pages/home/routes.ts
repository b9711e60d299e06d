import type { Routes } from '@/core/routes';

export const homeRoutes: Routes = {
  HistoryRanking: () => import('./HistoryRanking/HistoryRanking'),
  HomePage: () => import('./HomePage/HomePage'),
  MoreButton: () => import('./MoreButton/MoreButton'),
};
