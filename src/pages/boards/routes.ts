import type { Routes } from '@/core/routes';

export const boardsRoutes = {
  DataBoard: () => import('./DataBoard/DataBoard'),
  PerformanceBoard: () => import('./PerformanceBoard/PerformanceBoard'),
  ProfitBoard: () => import('./ProfitBoard/ProfitBoard'),
  ScaleDevelopDetail: () => import('./ScaleDevelopDetail/ScaleDevelopDetail'),
  TargetManage: () => import('./TargetManage/TargetManage'),
  TargetManageDetails: () => import('./TargetManageDetails/TargetManageDetails'),
} satisfies Routes;
