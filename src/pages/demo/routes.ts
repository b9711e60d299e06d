import type { Routes } from '@/core/routes';

export const demoRoutes: Routes = {
  ListDemo: () => import('./ListDemo/ListDemo'),
  PqButton: () => import('./PqButton/PqButton'),
  PqCheckBox: () => import('./PqCheckBox/PqCheckBox'),
  SkeletonDemo: () => import('./SkeletonDemo/SkeletonDemo'),
  SpringDemo: () => import('./SpringDemo/SpringDemo'),
};
