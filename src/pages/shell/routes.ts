/*
 * Maps the landing page's route name to its on-demand import.
 */
import type { Routes } from '@/core/routes';

export const shellRoutes: Routes = {
  RootPage: () => import('./RootPage/RootPage'),
};
