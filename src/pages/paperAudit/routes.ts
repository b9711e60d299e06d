import type { Routes } from '@/core/routes';

export const paperAuditRoutes = {} satisfies Routes;
