/*
 * Maps the names of these screens to the modules that draw them. Each module is imported only when
 * its function is called, not when this table is read.
 */
import type { Routes } from '@/core/routes';

/**
 * The keys are the names that goPage is given, such as 'Group' in Store, so both must change
 * together. satisfies checks the table against Routes but keeps its exact keys.
 */
export const colleaguesRoutes = {
  BrandFinanceData: () => import('./BrandFinanceData/BrandFinanceData'),
  BrandFinanceDataDetails: () => import('./BrandFinanceDataDetails/BrandFinanceDataDetails'),
  BrandFinanceDataList: () => import('./BrandFinanceDataList/BrandFinanceDataList'),
  BusinessCard: () => import('./BusinessCard/BusinessCard'),
  BusinessCardNew: () => import('./BusinessCardNew/BusinessCardNew'),
  CertificationRoster: () => import('./CertificationRoster/CertificationRoster'),
  DimissionConfirm: () => import('./DimissionConfirm/DimissionConfirm'),
  Group: () => import('./Group/Group'),
  OrganizationalStructure: () => import('./OrganizationalStructure/OrganizationalStructure'),
  QualificationDetail: () => import('./QualificationDetail/QualificationDetail'),
  Region: () => import('./Region/Region'),
  RosterList: () => import('./RosterList/RosterList'),
  RosterMemberDetail: () => import('./RosterMemberDetail/RosterMemberDetail'),
  RosterSearch: () => import('./RosterSearch/RosterSearch'),
  Store: () => import('./Store/Store'),
} satisfies Routes;
