/*
 * Maps the names of the address book's screens to functions that import them. A screen's module is
 * asked for when its function is called, not when this table is read.
 */
import type { Routes } from '@/core/routes';

/**
 * `satisfies` checks the entries against Routes yet keeps the exact keys in the type, which an
 * annotation would widen.
 */
export const addressBookRoutes = {
  AccountUnsealing: () => import('./AccountUnsealing/AccountUnsealing'),
  AccountUnsealingLog: () => import('./AccountUnsealingLog/AccountUnsealingLog'),
  AgreementDetail: () => import('./AgreementDetail/AgreementDetail'),
  CertificateWebView: () => import('./CertificateWebView/CertificateWebView'),
  Certification: () => import('./Certification/Certification'),
  CertificationMethod: () => import('./CertificationMethod/CertificationMethod'),
  // ContactsPage leads back here by this name as a plain string, so the two must change together.
  Contact: () => import('./Contact/Contact'),
  ContactList: () => import('./ContactList/ContactList'),
  ContactNoGrouped: () => import('./ContactNoGrouped/ContactNoGrouped'),
  ContactSearch: () => import('./ContactSearch/ContactSearch'),
  CooperationList: () => import('./CooperationList/CooperationList'),
  EnterpriseCertificate: () => import('./EnterpriseCertificate/EnterpriseCertificate'),
  EnterpriseCertificateDetail: () => import('./EnterpriseCertificateDetail/EnterpriseCertificateDetail'),
  PersonVerifiedWebView: () => import('./PersonVerifiedWebView/PersonVerifiedWebView'),
  TakePhoto: () => import('./TakePhoto/TakePhoto'),
} satisfies Routes;
