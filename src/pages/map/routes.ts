import type { Routes } from '@/core/routes';

export const mapRoutes: Routes = {
  FindHouseOnMap: () => import('./FindHouseOnMap/FindHouseOnMap'),
  MaintenanceDiskOnMap: () => import('./MaintenanceDiskOnMap/MaintenanceDiskOnMap'),
};
