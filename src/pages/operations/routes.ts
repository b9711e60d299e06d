import type { Routes } from '@/core/routes';

export const operationsRoutes = {} satisfies Routes;
