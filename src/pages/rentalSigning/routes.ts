import type { Routes } from '@/core/routes';

export const rentalSigningRoutes = {} satisfies Routes;
