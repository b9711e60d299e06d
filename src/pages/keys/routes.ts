import type { Routes } from '@/core/routes';

export const keysRoutes = {} satisfies Routes;
