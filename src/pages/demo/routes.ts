import type { Routes } from '@/core/routes';

export const demoRoutes: Routes = {
  PqButton: () => import('./PqButton/PqButton'),
  PqCheckBox: () => import('./PqCheckBox/PqCheckBox'),
};
