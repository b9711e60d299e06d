import type { Routes } from '@/core/routes';

export const sessionRoutes: Routes = {
  Login: () => import('./Login/Login'),
};
