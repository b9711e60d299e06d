import type { Routes } from '@/core/routes';

export const webShopRoutes = {} satisfies Routes;
