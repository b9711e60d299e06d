/*
 * Maps screen names to import functions, so each screen's module loads when its function is
 * called.
 */
import type { Routes } from '@/core/routes';

export const registerRoutes = {
  Register: () => import('./Register/Register'),
  RegisterComplete: () => import('./RegisterComplete/RegisterComplete'),
  RegisterSelectBrand: () => import('./RegisterSelectBrand/RegisterSelectBrand'),
} satisfies Routes;
