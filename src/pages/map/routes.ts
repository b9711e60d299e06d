/*
 * Maps screen names to dynamic imports; a screen's module is requested when its function is
 * called.
 */
import type { Routes } from '@/core/routes';

export const mapRoutes = {
  FindHouseOnMap: () => import('./FindHouseOnMap/FindHouseOnMap'),
  MapPointPicker: () => import('./MapPointPicker/MapPointPicker'),
  MaintenanceDiskOnMap: () => import('./MaintenanceDiskOnMap/MaintenanceDiskOnMap'),
} satisfies Routes;
