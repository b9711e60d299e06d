import type { Routes } from '@/core/routes';

export const searchRoutes: Routes = {
  HomeSearchHouse: () => import('./HomeSearchHouse/HomeSearchHouse'),
  HomeSearchHouseResult: () => import('./HomeSearchHouseResult/HomeSearchHouseResult'),
};
