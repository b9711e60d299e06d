import type { Routes } from '@/core/routes';

export const callCentreRoutes = {} satisfies Routes;
