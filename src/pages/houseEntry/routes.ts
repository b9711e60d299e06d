import type { Routes } from '@/core/routes';

export const houseEntryRoutes = {} satisfies Routes;
