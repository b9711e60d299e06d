import type { Routes } from '@/core/routes';

export const housePapersRoutes = {
  CertificateDetail: () => import('./CertificateDetail/CertificateDetail'),
  CertificateSurveyInfoEdit: () => import('./CertificateSurveyInfoEdit/CertificateSurveyInfoEdit'),
  CertificateSurveyInfoExamine: () => import('./CertificateSurveyInfoExamine/CertificateSurveyInfoExamine'),
  DeedTaxEdit: () => import('./DeedTaxEdit/DeedTaxEdit'),
  HouseCertificateAndIdentityEdit: () => import('./HouseCertificateAndIdentityEdit/HouseCertificateAndIdentityEdit'),
  HouseContractEdit: () => import('./HouseContractEdit/HouseContractEdit'),
  IdentificationEdit: () => import('./IdentificationEdit/IdentificationEdit'),
  KeyEntrustEdit: () => import('./KeyEntrustEdit/KeyEntrustEdit'),
  KeyStoreSearch: () => import('./KeyStoreSearch/KeyStoreSearch'),
  PhotoExample: () => import('./PhotoExample/PhotoExample'),
  PropertyCertificateEdit: () => import('./PropertyCertificateEdit/PropertyCertificateEdit'),
  VIPEntrustEdit: () => import('./VIPEntrustEdit/VIPEntrustEdit'),
  WrittenEntrustEdit: () => import('./WrittenEntrustEdit/WrittenEntrustEdit'),
  WrittenEntrustPreviewPdf: () => import('./WrittenEntrustPreviewPdf/WrittenEntrustPreviewPdf'),
  WrittenEntrustSignatory: () => import('./WrittenEntrustSignatory/WrittenEntrustSignatory'),
} satisfies Routes;
