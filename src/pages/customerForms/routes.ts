import type { Routes } from '@/core/routes';

export const customerFormsRoutes = {} satisfies Routes;
