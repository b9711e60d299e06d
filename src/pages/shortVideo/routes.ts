import type { Routes } from '@/core/routes';

export const shortVideoRoutes = {} satisfies Routes;
