/*
 * Maps the names of the audit screens to functions that import them, so that a screen's module is
 * asked for when its function is called and not when this table is read.
 */
import type { Routes } from '@/core/routes';

/**
 * `satisfies` checks the table against Routes but keeps the exact names in its type.
 * `rejectScreen` in lists.ts uses two of these names, so a renamed key has to change there too.
 * The paths stay literal strings, because the bundler has to resolve them at build time.
 */
export const houseAuditRoutes = {
  HouseTipOff: () => import('./HouseTipOff/HouseTipOff'),
  HouseTipOffExamineList: () => import('./HouseTipOffExamineList/HouseTipOffExamineList'),
  HouseTipOffExamineDetail: () => import('./HouseTipOffExamineDetail/HouseTipOffExamineDetail'),
  TipOffRejectReason: () => import('./TipOffRejectReason/TipOffRejectReason'),
  MaintainAuditList: () => import('./maintainApplications/MaintainAuditList'),
  MaintainRecordList: () => import('./maintainApplications/MaintainRecordList'),
  TurntableAuditList: () => import('./maintainApplications/TurntableAuditList'),
  TurntableRecordList: () => import('./maintainApplications/TurntableRecordList'),
  MaintainAuditDetail: () => import('./maintainApplications/MaintainAuditDetail'),
  MaintenanceDiskReject: () => import('./maintainApplications/MaintenanceDiskReject'),
  TurntableAuditReject: () => import('./maintainApplications/TurntableAuditReject'),
  MainReasonsSeeMore: () => import('./maintainApplications/MainReasonsSeeMore'),
  SurveyExamineList: () => import('./SurveyExamineList/SurveyExamineList'),
  SurveyExamineDetail: () => import('./SurveyExamineDetail/SurveyExamineDetail'),
  SurveyExamineReject: () => import('./SurveyExamineReject/SurveyExamineReject'),
} satisfies Routes;
