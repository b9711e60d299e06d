import type { Routes } from '@/core/routes';

export const headlinesRoutes = {} satisfies Routes;
