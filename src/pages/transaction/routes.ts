import type { Routes } from '@/core/routes';

export const transactionRoutes = {} satisfies Routes;
