import type { Routes } from '@/core/routes';

export const houseAuditRoutes = {} satisfies Routes;
