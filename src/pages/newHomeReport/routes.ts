import type { Routes } from '@/core/routes';

export const newHomeReportRoutes = {
  ReportTab: () => import('./ReportTab/ReportTab'),
  ReportAdd: () => import('./ReportAdd/ReportAdd'),
  SelectReportEstate: () => import('./SelectReportEstate/SelectReportEstate'),
  SelectReportCustomer: () => import('./SelectReportCustomer/SelectReportCustomer'),
} satisfies Routes;
