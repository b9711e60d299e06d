import type { Routes } from '@/core/routes';

export const newHomeReportRoutes = {} satisfies Routes;
