import type { Routes } from '@/core/routes';

export const directoryRoutes = {} satisfies Routes;
