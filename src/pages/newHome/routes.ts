import type { Routes } from '@/core/routes';

export const newHomeRoutes = {} satisfies Routes;
