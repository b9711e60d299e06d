import type { Routes } from '@/core/routes';

/** Screens that every area opens. */
export const commonRoutes: Routes = {
  CommonUploadImage: () => import('./CommonUploadImage/CommonUploadImage'),
};
