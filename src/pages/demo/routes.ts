import type { Routes } from '@/core/routes';

export const demoRoutes: Routes = {
  KitOverlays: () => import('./KitOverlays/KitOverlays'),
  PqButton: () => import('./PqButton/PqButton'),
  PqCheckBox: () => import('./PqCheckBox/PqCheckBox'),
};
