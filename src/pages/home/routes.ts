/*
 * Maps screen names to imports that run only when called.
 */
import type { Routes } from '@/core/routes';

export const homeRoutes = {
  HistoryRanking: () => import('./HistoryRanking/HistoryRanking'),
  MoreButton: () => import('./MoreButton/MoreButton'),
} satisfies Routes;
