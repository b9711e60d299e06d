import type { Routes } from '@/core/routes';

export const performanceRoutes = {} satisfies Routes;
