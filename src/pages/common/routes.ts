/*
 * Maps the names of shared screens to dynamic imports, so a screen's module is asked for only when
 * its function is called.
 */
import type { Routes } from '@/core/routes';

/** Screens that every area opens. */
export const commonRoutes = {
  CommonUploadImage: () => import('./CommonUploadImage/CommonUploadImage'),
  LocalWebApp: () => import('./LocalWebApp/LocalWebApp'),
  ScanImage: () => import('./ScanImage/ScanImage'),
  SelectMoreView: () => import('./SelectMoreView/SelectMoreView'),
  VideoWatch: () => import('./VideoWatch/VideoWatch'),
  WebViewH5: () => import('./WebViewH5/WebViewH5'),
} satisfies Routes;
