import type { Routes } from '@/core/routes';

export const approvalRoutes = {} satisfies Routes;
