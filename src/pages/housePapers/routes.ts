import type { Routes } from '@/core/routes';

export const housePapersRoutes = {} satisfies Routes;
