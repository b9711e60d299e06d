import type { Routes } from '@/core/routes';

export const housePapersRoutes = {
  CertificateDetail: () => import('./CertificateDetail/CertificateDetail'),
  DeedTaxEdit: () => import('./DeedTaxEdit/DeedTaxEdit'),
  HouseCertificateAndIdentityEdit: () => import('./HouseCertificateAndIdentityEdit/HouseCertificateAndIdentityEdit'),
  HouseContractEdit: () => import('./HouseContractEdit/HouseContractEdit'),
  IdentificationEdit: () => import('./IdentificationEdit/IdentificationEdit'),
  PhotoExample: () => import('./PhotoExample/PhotoExample'),
  PropertyCertificateEdit: () => import('./PropertyCertificateEdit/PropertyCertificateEdit'),
} satisfies Routes;
