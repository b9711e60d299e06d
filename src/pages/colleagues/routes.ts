import type { Routes } from '@/core/routes';

export const colleaguesRoutes = {
  BusinessCard: () => import('./BusinessCard/BusinessCard'),
  QualificationDetail: () => import('./QualificationDetail/QualificationDetail'),
} satisfies Routes;
