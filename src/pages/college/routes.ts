import type { Routes } from '@/core/routes';

export const collegeRoutes = {} satisfies Routes;
