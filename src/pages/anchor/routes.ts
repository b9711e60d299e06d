/*
 * Maps screen names to dynamic imports, so that the module of a screen is loaded when its function
 * is called.
 */
import type { Routes } from '@/core/routes';

export const anchorRoutes = {
  AnchorHome: () => import('./AnchorHome/AnchorHome'),
  AnchorReport: () => import('./AnchorReport/AnchorReport'),
  ComplaintList: () => import('./ComplaintList/ComplaintList'),
  ComplaintDetail: () => import('./ComplaintDetail/ComplaintDetail'),
  ComplaintEdit: () => import('./ComplaintEdit/ComplaintEdit'),
} satisfies Routes;
