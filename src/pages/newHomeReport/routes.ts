import type { Routes } from '@/core/routes';

export const newHomeReportRoutes = {
  ReportTab: () => import('./ReportTab/ReportTab'),
} satisfies Routes;
