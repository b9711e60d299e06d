/*
 * Maps the names of the paper audit pages to functions that import them, so a page's module is
 * asked for only when its function is called.
 */
import type { Routes } from '@/core/routes';

/**
 * These keys are the names that goPage is called with.
 */
export const paperAuditRoutes = {
  HouseCertificateAccusationAudit: () => import('./HouseCertificateAccusationAudit/HouseCertificateAccusationAudit'),
  HouseCertificateAccusationAuditDetail: () =>
    import('./HouseCertificateAccusationAuditDetail/HouseCertificateAccusationAuditDetail'),
  HouseCertificateAccusationReject: () => import('./HouseCertificateAccusationReject/HouseCertificateAccusationReject'),
  LCertificateDetail: () => import('./LCertificateDetail/LCertificateDetail'),
  LCertificateList: () => import('./LCertificateList/LCertificateList'),
  LCertificateReject: () => import('./LCertificateReject/LCertificateReject'),
} satisfies Routes;
