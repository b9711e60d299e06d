import type { Routes } from '@/core/routes';

export const housePapersRoutes = {
  CertificateDetail: () => import('./CertificateDetail/CertificateDetail'),
} satisfies Routes;
