import type { Routes } from '@/core/routes';

export const shortVideoRoutes = {
  DyOrKsVideoList: () => import('./DyOrKsVideoList/DyOrKsVideoList'),
  MyDrafts: () => import('./MyDrafts/MyDrafts'),
  MyWorks: () => import('./MyWorks/MyWorks'),
} satisfies Routes;
