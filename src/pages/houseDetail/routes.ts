import type { Routes } from '@/core/routes';

export const houseDetailRoutes = {
  HouseDetail: () => import('./HouseDetail/HouseDetail'),
} satisfies Routes;
