/** The screen that shows an approval of a type. A new one needs its line here, and one in the area's `routes.ts`. */
const routes: Record<string, number[]> = {
  ApprovalCertificateDetail: [1, 5, 6, 7],
  ApprovalContractDetail: [2],
  ApprovalAchievementDetail: [3],
  ApprovalHouseInvalidDetail: [4],
  CertificateSurveyInfoExamine: [8, 41],
  ApprovalHouseReportDetail: [9],
  ApprovalSurveyFigureDetail: [12, 42],
  ApprovalVoiceVerificateDetail: [15],
  ApprovalHouseBrightSpotDetail: [16],
  ApprovalCompanyDetail: [17],
  ApprovalStoreDetail: [18],
  ApprovalJoiningOrLeavingDetail: [19, 40],
  ApprovalKeyReturnDetail: [20],
  ApprovalHouseTypeDiagramDetail: [23],
  ApprovalHouseVideoDetail: [24],
  ApprovalHouseLabelDetail: [25],
  ApprovalRenAttachmentUpload: [26],
  ApprovalCertificateReportDetail: [28, 29, 30, 31, 32, 33, 43, 44],
  ApprovalHouseProtectDetail: [45],
  ApprovalNoDictionaryDetail: [46],
};

const routeOfType = new Map<unknown, string>(
  Object.entries(routes).flatMap(([route, types]) => types.map((type) => [type, route] as const)),
);

export const ApprovalDetailRouter = {
  /** Empty for a type without a screen, and for anything but a number. */
  jumpDetailPage: (type: unknown) => routeOfType.get(type) ?? '',
};
