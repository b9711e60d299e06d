import type { Routes } from '@/core/routes';

export const colleaguesRoutes = {
  BusinessCard: () => import('./BusinessCard/BusinessCard'),
  BusinessCardNew: () => import('./BusinessCardNew/BusinessCardNew'),
  Group: () => import('./Group/Group'),
  OrganizationalStructure: () => import('./OrganizationalStructure/OrganizationalStructure'),
  QualificationDetail: () => import('./QualificationDetail/QualificationDetail'),
  Region: () => import('./Region/Region'),
  Store: () => import('./Store/Store'),
} satisfies Routes;
