import type { Routes } from '@/core/routes';

export const addressBookRoutes = {} satisfies Routes;
