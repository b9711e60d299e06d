import type { Routes } from '@/core/routes';

export const anchorRoutes = {} satisfies Routes;
