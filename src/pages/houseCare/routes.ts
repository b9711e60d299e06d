import type { Routes } from '@/core/routes';

export const houseCareRoutes = {} satisfies Routes;
