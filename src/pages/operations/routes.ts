/*
 * Maps the screen names that goPage is called with to dynamic imports, so a screen's module loads
 * only when its function is called; satisfies checks the map while keeping its exact keys.
 */
import type { Routes } from '@/core/routes';

export const operationsRoutes = {
  OperationReportPage: () => import('./OperationReportPage/OperationReportPage'),
  OperationStoreDetails: () => import('./OperationStoreDetails/OperationStoreDetails'),
  SingleStoreDetails: () => import('./SingleStoreDetails/SingleStoreDetails'),
  SingleAgentDetails: () => import('./SingleAgentDetails/SingleAgentDetails'),
  OperationDetails: () => import('./OperationDetails/OperationDetails'),
} satisfies Routes;
