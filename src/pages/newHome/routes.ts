import type { Routes } from '@/core/routes';

export const newHomeRoutes = {
  NewHouseDetail: () => import('./NewHouseDetail/NewHouseDetail'),
  ImageWatch: () => import('./ImageWatch/ImageWatch'),
} satisfies Routes;
