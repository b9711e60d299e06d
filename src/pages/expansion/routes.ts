import type { Routes } from '@/core/routes';

export const expansionRoutes = {} satisfies Routes;
