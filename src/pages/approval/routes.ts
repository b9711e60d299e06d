import type { Routes } from '@/core/routes';

export const approvalRoutes = {
  ApprovalActivityLog: () => import('./ApprovalActivityLog/ApprovalActivityLog'),
  ApprovalJoiningOrLeavingDetail: () => import('./ApprovalJoiningOrLeavingDetail/ApprovalJoiningOrLeavingDetail'),
  ChangePersonList: () => import('./ChangePersonList/ChangePersonList'),
  CommonPdfPreview: () => import('./CommonPdfPreview/CommonPdfPreview'),
  ApprovalCommonReject: () => import('./ApprovalCommonReject/ApprovalCommonReject'),
} satisfies Routes;
