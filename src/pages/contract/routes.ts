import type { Routes } from '@/core/routes';

export const contractRoutes = {} satisfies Routes;
