import type { Routes } from '@/core/routes';

export const keysRoutes = {
  KeyManagement: () => import('./KeyManagement/KeyManagement'),
  KeyManagementLendding: () => import('./KeyManagementLendding/KeyManagementLendding'),
} satisfies Routes;
