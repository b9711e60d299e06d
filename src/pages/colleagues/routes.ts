import type { Routes } from '@/core/routes';

export const colleaguesRoutes = {} satisfies Routes;
