import type { Routes } from '@/core/routes';

export const shortVideoRoutes = {
  DyOrKsVideoList: () => import('./DyOrKsVideoList/DyOrKsVideoList'),
  MyAccountInfo: () => import('./MyAccountInfo/MyAccountInfo'),
  MyDrafts: () => import('./MyDrafts/MyDrafts'),
  MyWorks: () => import('./MyWorks/MyWorks'),
  ReleaseSheet: () => import('./ReleaseSheet/ReleaseSheet'),
  SelectLocation: () => import('./SelectLocation/SelectLocation'),
  UnderRelease: () => import('./UnderRelease/UnderRelease'),
} satisfies Routes;
