import type { Routes } from '@/core/routes';

export const personalCenterRoutes = {} satisfies Routes;
