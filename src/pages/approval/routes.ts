import type { Routes } from '@/core/routes';

export const approvalRoutes = {
  ApprovalCommonReject: () => import('./ApprovalCommonReject/ApprovalCommonReject'),
} satisfies Routes;
