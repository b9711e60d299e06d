import type { Routes } from '@/core/routes';

export const houseRoutes: Routes = {
  HouseListSearch: () => import('./HouseListSearch/HouseListSearch'),
  DiskDataList: () => import('./DiskDataList/DiskDataList'),
};
