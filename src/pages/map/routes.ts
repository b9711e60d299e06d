import type { Routes } from '@/core/routes';

export const mapRoutes: Routes = {
  MaintenanceDiskOnMap: () => import('./MaintenanceDiskOnMap/MaintenanceDiskOnMap'),
};
