/*
 * Maps the two search pages to functions that import them on demand.
 */
import type { Routes } from '@/core/routes';

export const searchRoutes = {
  HomeSearchHouse: () => import('./HomeSearchHouse/HomeSearchHouse'),
  HomeSearchHouseResult: () => import('./HomeSearchHouseResult/HomeSearchHouseResult'),
} satisfies Routes;
