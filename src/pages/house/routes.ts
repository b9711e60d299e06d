/*
 * Maps two house screen names to loaders that import each on demand.
 */
import type { Routes } from '@/core/routes';

export const houseRoutes = {
  HouseListSearch: () => import('./HouseListSearch/HouseListSearch'),
  DiskDataList: () => import('./DiskDataList/DiskDataList'),
} satisfies Routes;
