/*
 * Maps each route name of the key screens to a function that imports its page when called.
 */
import type { Routes } from '@/core/routes';

export const keysRoutes = {
  KeyManagement: () => import('./KeyManagement/KeyManagement'),
  KeyManagementLendding: () => import('./KeyManagementLendding/KeyManagementLendding'),
  MyKeyQRCode: () => import('./KeyCodes/MyKeyQRCode'),
  StoreKeyQRCode: () => import('./KeyCodes/StoreKeyQRCode'),
} satisfies Routes;
