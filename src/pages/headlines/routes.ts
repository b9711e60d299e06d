/*
 * Maps the names of the headline and help screens to functions that import them, so a screen's
 * module is requested only when its function is called.
 */
import type { Routes } from '@/core/routes';

/**
 * Callers navigate by these keys as strings, as HelpFilm does with 'HelpVideoPlay'. With satisfies
 * the exact keys stay in the type.
 */
export const headlinesRoutes = {
  PQHeadlinesList: () => import('./PQHeadlinesList/PQHeadlinesList'),
  PQHeadlinesArticleDetail: () => import('./PQHeadlinesArticleDetail/PQHeadlinesArticleDetail'),
  PQHeadlinesVideoDetail: () => import('./PQHeadlinesVideoDetail/PQHeadlinesVideoDetail'),
  PQHeadlinesOtherDetail: () => import('./PQHeadlinesOtherDetail/PQHeadlinesOtherDetail'),
  HelpCenter: () => import('./HelpCenter/HelpCenter'),
  HelpCenterDetail: () => import('./HelpCenterDetail/HelpCenterDetail'),
  HelpVideoPlay: () => import('./HelpVideoPlay/HelpVideoPlay'),
  FunctionIntro: () => import('./FunctionIntro/FunctionIntro'),
  KnowledgeBaseDetail: () => import('./KnowledgeBaseDetail/KnowledgeBaseDetail'),
  KnowledgeBaseSearch: () => import('./KnowledgeBaseSearch/KnowledgeBaseSearch'),
} satisfies Routes;
