import type { Routes } from '@/core/routes';

export const postersRoutes = {
  HouseShareText: () => import('./HouseShareText/HouseShareText'),
  HousePoster: () => import('./HousePoster/HousePoster'),
  NewHousePoster: () => import('./NewHousePoster/NewHousePoster'),
} satisfies Routes;
