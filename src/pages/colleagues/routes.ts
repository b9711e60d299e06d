import type { Routes } from '@/core/routes';

export const colleaguesRoutes = {
  BusinessCard: () => import('./BusinessCard/BusinessCard'),
  BusinessCardNew: () => import('./BusinessCardNew/BusinessCardNew'),
  OrganizationalStructure: () => import('./OrganizationalStructure/OrganizationalStructure'),
  QualificationDetail: () => import('./QualificationDetail/QualificationDetail'),
} satisfies Routes;
