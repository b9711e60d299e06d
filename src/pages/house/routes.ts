import type { Routes } from '@/core/routes';

export const houseRoutes: Routes = {
  HousePage: () => import('./HousePage/HousePage'),
  HouseListSearch: () => import('./HouseListSearch/HouseListSearch'),
};
