import type { Routes } from '@/core/routes';

export const webShopRoutes = {
  BusinessCardShare: () => import('./BusinessCardShare/BusinessCardShare'),
} satisfies Routes;
