import type { Routes } from '@/core/routes';

export const chatRoutes: Routes = {};
