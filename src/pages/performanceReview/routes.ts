import type { Routes } from '@/core/routes';

export const performanceReviewRoutes = {} satisfies Routes;
