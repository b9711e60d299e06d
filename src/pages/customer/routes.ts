import type { Routes } from '@/core/routes';

export const customerRoutes = {
  CustomerDetail: () => import('./CustomerDetail/CustomerDetail'),
} satisfies Routes;
