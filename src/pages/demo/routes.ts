import type { Routes } from '@/core/routes';

export const demoRoutes = {
  DetailsDemo: () => import('./DetailsDemo/DetailsDemo'),
  DragSortDemo: () => import('./DragSortDemo/DragSortDemo'),
  ListDemo: () => import('./ListDemo/ListDemo'),
  PqAction: () => import('./PqAction/PqAction'),
  PqButton: () => import('./PqButton/PqButton'),
  PqCheckBox: () => import('./PqCheckBox/PqCheckBox'),
  PqUIMain: () => import('./PqUIMain/PqUIMain'),
  SkeletonDemo: () => import('./SkeletonDemo/SkeletonDemo'),
  SpringDemo: () => import('./SpringDemo/SpringDemo'),
} satisfies Routes;
