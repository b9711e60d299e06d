import type { Routes } from '@/core/routes';

export const headlinesRoutes = {
  PQHeadlinesList: () => import('./PQHeadlinesList/PQHeadlinesList'),
  PQHeadlinesArticleDetail: () => import('./PQHeadlinesArticleDetail/PQHeadlinesArticleDetail'),
  PQHeadlinesVideoDetail: () => import('./PQHeadlinesVideoDetail/PQHeadlinesVideoDetail'),
  PQHeadlinesOtherDetail: () => import('./PQHeadlinesOtherDetail/PQHeadlinesOtherDetail'),
} satisfies Routes;
