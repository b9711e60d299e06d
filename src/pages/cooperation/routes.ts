import type { Routes } from '@/core/routes';

export const cooperationRoutes = {} satisfies Routes;
