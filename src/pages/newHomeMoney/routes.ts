import type { Routes } from '@/core/routes';

export const newHomeMoneyRoutes = {} satisfies Routes;
