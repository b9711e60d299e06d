/*
 * Maps screen names, as given to `NavigationService.goPage`, to functions that import the screen
 * when called, so its module needn't load before.
 */
import type { Routes } from '@/core/routes';

export const newHomeMoneyRoutes = {
  ShopReconciliationList: () => import('./ShopReconciliationList/ShopReconciliationList'),
  ShopReconciliationDetail: () => import('./ShopReconciliationDetail/ShopReconciliationDetail'),
  ProjectList: () => import('./ProjectList/ProjectList'),
  ProjectDetail: () => import('./ProjectDetail/ProjectDetail'),
  TakeLookBonusRules: () => import('./TakeLookBonusRules/TakeLookBonusRules'),
} satisfies Routes;
