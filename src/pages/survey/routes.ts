import type { Routes } from '@/core/routes';

export const surveyRoutes = {} satisfies Routes;
