import type { Routes } from '@/core/routes';

export const earningsRoutes = {} satisfies Routes;
