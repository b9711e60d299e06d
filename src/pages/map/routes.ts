import type { Routes } from '@/core/routes';

export const mapRoutes = {
  FindHouseOnMap: () => import('./FindHouseOnMap/FindHouseOnMap'),
  MaintenanceDiskOnMap: () => import('./MaintenanceDiskOnMap/MaintenanceDiskOnMap'),
} satisfies Routes;
