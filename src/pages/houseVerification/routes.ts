import type { Routes } from '@/core/routes';

export const houseVerificationRoutes = {} satisfies Routes;
