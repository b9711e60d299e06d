/*
 * Maps the names of the house care screens to functions that import them, so this map asks for a
 * module only once its function is called. `satisfies` checks the entries against `Routes` and
 * still keeps the exact keys in the type.
 */
import type { Routes } from '@/core/routes';

export const houseCareRoutes = {
  AddAdjustRecord: () => import('./AddAdjustRecord/AddAdjustRecord'),
  ApplyBecomeMian: () => import('./ApplyBecomeMian/ApplyBecomeMian'),
  CertificateReport: () => import('./CertificateReport/CertificateReport'),
  HouseFeedback: () => import('./HouseFeedback/HouseFeedback'),
  HouseInitiateInterview: () => import('./HouseInitiateInterview/HouseInitiateInterview'),
  HouseInitiateInterviewRecords: () => import('./HouseInitiateInterviewRecords/HouseInitiateInterviewRecords'),
  HouseSnychResult: () => import('./HouseSnychResult/HouseSnychResult'),
  HouseSourceCode: () => import('./HouseSourceCode/HouseSourceCode'),
  UploadHouseTagEdit: () => import('./UploadHouseTagEdit/UploadHouseTagEdit'),
  UploadSurveyInfo: () => import('./UploadSurveyInfo/UploadSurveyInfo'),
} satisfies Routes;
