import type { Routes } from '@/core/routes';

export const newHomeMoneyRoutes = {
  ShopReconciliationList: () => import('./ShopReconciliationList/ShopReconciliationList'),
  ShopReconciliationDetail: () => import('./ShopReconciliationDetail/ShopReconciliationDetail'),
} satisfies Routes;
