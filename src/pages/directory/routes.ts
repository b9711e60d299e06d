/*
 * Maps the page names given to goPage to modules that are imported on demand.
 */
import type { Routes } from '@/core/routes';

export const directoryRoutes = {
  FindAgent: () => import('./FindAgent/FindAgent'),
  TalentCard: () => import('./TalentCard/TalentCard'),
} satisfies Routes;
