import type { Routes } from '@/core/routes';

export const customerRoutes = {} satisfies Routes;
