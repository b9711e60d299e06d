import type { Routes } from '@/core/routes';

export const boardsRoutes = {} satisfies Routes;
