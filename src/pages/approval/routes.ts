/*
 * Maps the names of the approval screens to the modules that hold them. Each entry is a function
 * around a dynamic import, so a screen's module is asked for when its entry is called, not when
 * this table is read.
 */
import type { Routes } from '@/core/routes';

/**
 * The import paths have to stay literal strings, since the bundler resolves them at build time.
 * The check with satisfies keeps the exact keys in the type, which an annotation as Routes could
 * widen.
 */
export const approvalRoutes = {
  ApprovalActivityLog: () => import('./ApprovalActivityLog/ApprovalActivityLog'),
  ApprovalCompanyDetail: () => import('./companies/ApprovalCompanyDetail'),
  ApprovalStoreDetail: () => import('./companies/ApprovalStoreDetail'),
  ApprovalHouseBrightSpotDetail: () => import('./houseChanges/ApprovalHouseBrightSpotDetail'),
  // Several detail pages, this one among them, pass their own key on as fromPage, so a renamed key
  // has to be changed there too.
  ApprovalHouseInvalidDetail: () => import('./houseChanges/ApprovalHouseInvalidDetail'),
  ApprovalHouseLabelDetail: () => import('./houseChanges/ApprovalHouseLabelDetail'),
  ApprovalHouseProtectDetail: () => import('./houseChanges/ApprovalHouseProtectDetail'),
  // The key doesn't depend on the folder: this page lives among the recordings, its neighbours
  // among the house changes.
  ApprovalHouseReportDetail: () => import('./recordings/ApprovalHouseReportDetail'),
  ApprovalVoiceVerificateDetail: () => import('./recordings/ApprovalVoiceVerificateDetail'),
  ApprovalHouseTypeDiagramDetail: () => import('./houseChanges/ApprovalHouseTypeDiagramDetail'),
  ApprovalHouseVideoDetail: () => import('./houseChanges/ApprovalHouseVideoDetail'),
  ApprovalKeyReturnDetail: () => import('./houseChanges/ApprovalKeyReturnDetail'),
  ApprovalJoiningOrLeavingDetail: () => import('./ApprovalJoiningOrLeavingDetail/ApprovalJoiningOrLeavingDetail'),
  ChangePersonList: () => import('./ChangePersonList/ChangePersonList'),
  CommonPdfPreview: () => import('./CommonPdfPreview/CommonPdfPreview'),
  ApprovalCertificateDetail: () => import('./certificates/ApprovalCertificateDetail'),
  ApprovalCertificateReject: () => import('./certificates/ApprovalCertificateReject'),
  ApprovalCommonReject: () => import('./ApprovalCommonReject/ApprovalCommonReject'),
  ApprovalNoDictionaryDetail: () => import('./addresses/ApprovalNoDictionaryDetail'),
  ApprovalSurveyFigureDetail: () => import('./surveyPhotos/ApprovalSurveyFigureDetail'),
} satisfies Routes;
