/*
 * Maps route names to loaders; a screen's module is imported when its loader is called, not at
 * start-up.
 */
import type { Routes } from '@/core/routes';

export const sessionRoutes = {
  ChooseRole: () => import('./ChooseRole/ChooseRole'),
  Contract: () => import('./Contract/Contract'),
  FindPassword: () => import('./FindPassword/FindPassword'),
  Login: () => import('./Login/Login'),
  ModifyPassword: () => import('./ModifyPassword/ModifyPassword'),
  Privacy: () => import('./Privacy/Privacy'),
} satisfies Routes;
