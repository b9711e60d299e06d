import type { Routes } from '@/core/routes';

export const communityRoutes = {} satisfies Routes;
