import type { Routes } from '@/core/routes';

export const housePapersRoutes = {
  CertificateDetail: () => import('./CertificateDetail/CertificateDetail'),
  DeedTaxEdit: () => import('./DeedTaxEdit/DeedTaxEdit'),
  HouseContractEdit: () => import('./HouseContractEdit/HouseContractEdit'),
  IdentificationEdit: () => import('./IdentificationEdit/IdentificationEdit'),
  PropertyCertificateEdit: () => import('./PropertyCertificateEdit/PropertyCertificateEdit'),
} satisfies Routes;
