import type { Routes } from '@/core/routes';

export const messageRoutes: Routes = {};
