import type { Routes } from '@/core/routes';

export const postersRoutes = {} satisfies Routes;
