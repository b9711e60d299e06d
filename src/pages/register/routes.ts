import type { Routes } from '@/core/routes';

export const registerRoutes: Routes = {
  Register: () => import('./Register/Register'),
  RegisterComplete: () => import('./RegisterComplete/RegisterComplete'),
  RegisterSelectBrand: () => import('./RegisterSelectBrand/RegisterSelectBrand'),
};
