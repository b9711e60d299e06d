import type { Routes } from '@/core/routes';

export const houseDetailRoutes = {} satisfies Routes;
