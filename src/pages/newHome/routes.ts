import type { Routes } from '@/core/routes';

export const newHomeRoutes = {
  NewHouseDetail: () => import('./NewHouseDetail/NewHouseDetail'),
} satisfies Routes;
