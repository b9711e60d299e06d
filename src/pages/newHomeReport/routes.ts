/*
 * Maps the names of the new-home report screens to functions that import their modules, so a
 * module is loaded when its function is called and not when this table is read. `satisfies` checks
 * the table against `Routes` yet keeps the exact keys in its type.
 */
import type { Routes } from '@/core/routes';

export const newHomeReportRoutes = {
  ReportTab: () => import('./ReportTab/ReportTab'),
  ReportAdd: () => import('./ReportAdd/ReportAdd'),
  SelectReportEstate: () => import('./SelectReportEstate/SelectReportEstate'),
  SelectReportCustomer: () => import('./SelectReportCustomer/SelectReportCustomer'),
  ReportDetail: () => import('./ReportDetail/ReportDetail'),
  ReportFollowUpAdd: () => import('./ReportFollowUpAdd/ReportFollowUpAdd'),
  SelectSelfReport: () => import('./SelectSelfReport/SelectSelfReport'),
  NewTakeEdit: () => import('./NewTakeEdit/NewTakeEdit'),
  TakeLookHistory: () => import('./TakeLookHistory/TakeLookHistory'),
  NewTakeLookAgainAdd: () => import('./NewTakeLookAgainAdd/NewTakeLookAgainAdd'),
  NewTakeLookAgainPage: () => import('./NewTakeLookAgainPage/NewTakeLookAgainPage'),
  DeclarationEdit: () => import('./DeclarationEdit/DeclarationEdit'),
  // Shares its module with `DeclarationEdit`, so a change to that screen shows under both names.
  CustomerDealDetailNew: () => import('./DeclarationEdit/DeclarationEdit'),
  ReportInvalid: () => import('./ReportInvalid/ReportInvalid'),
  NewTakeInvalid: () => import('./NewTakeInvalid/NewTakeInvalid'),
  SubscribeInvalid: () => import('./SubscribeInvalid/SubscribeInvalid'),
} satisfies Routes;
