/*
 * Maps the names of this folder's screens to functions that import them. A page's module is loaded
 * when its function is called, not when this table is read.
 */
import type { Routes } from '@/core/routes';

/**
 * The keys are the names that goPage is called with, so renaming one means changing its callers
 * too. Using satisfies checks the table against Routes yet keeps the exact keys in its type.
 */
export const expansionRoutes = {
  AddCompanyAccountInfo: () => import('./AddCompanyAccountInfo/AddCompanyAccountInfo'),
  AddCompanyCertificates: () => import('./AddCompanyCertificates/AddCompanyCertificates'),
  AddCompanyInfo: () => import('./AddCompanyInfo/AddCompanyInfo'),
  AddCompanyRelevant: () => import('./AddCompanyRelevant/AddCompanyRelevant'),
  AuditCompanyAttachmentPreview: () => import('./AuditCompanyAttachmentPreview/AuditCompanyAttachmentPreview'),
  AuditCompanyDetails: () => import('./AuditCompanyDetails/AuditCompanyDetails'),
  AuditCompanyList: () => import('./AuditCompanyList/AuditCompanyList'),
  CanPullSelectView: () => import('./CanPullSelectView/CanPullSelectView'),
  CompanyAuditRejectionReason: () => import('./CompanyAuditRejectionReason/CompanyAuditRejectionReason'),
  CompanyDetails: () => import('./CompanyDetails/CompanyDetails'),
  CompanyManage: () => import('./CompanyManage/CompanyManage'),
  EditStore: () => import('./EditStore/EditStore'),
  OrgAuditReject: () => import('./OrgAuditReject/OrgAuditReject'),
  StoreDetails: () => import('./StoreDetails/StoreDetails'),
  StoreOpeningStepsDetails: () => import('./StoreOpeningStepsDetails/StoreOpeningStepsDetails'),
  // Starts with a small letter, just as the opening steps page asks for it.
  shareGuideImage: () => import('./shareGuideImage/shareGuideImage'),
} satisfies Routes;
