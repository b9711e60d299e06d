import type { Routes } from '@/core/routes';

export const expansionRoutes = {
  AuditCompanyAttachmentPreview: () => import('./AuditCompanyAttachmentPreview/AuditCompanyAttachmentPreview'),
  CanPullSelectView: () => import('./CanPullSelectView/CanPullSelectView'),
} satisfies Routes;
