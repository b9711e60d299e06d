/*
 * Maps the names of the customer screens to functions that import them, so a screen's module is
 * requested only when its function is called.
 */
import type { Routes } from '@/core/routes';

/**
 * `satisfies` checks the table against Routes yet keeps the literal keys in its type, which an
 * annotation with Routes could widen.
 */
export const customerRoutes = {
  CustomerDetail: () => import('./CustomerDetail/CustomerDetail'),
  CustomerBaseDetail: () => import('./CustomerBaseDetail/CustomerBaseDetail'),
  CustomerAnalysis: () => import('./CustomerAnalysis/CustomerAnalysis'),
  CustomerGenjin: () => import('./CustomerGenjin/CustomerGenjin'),
  CustomerFollowList: () => import('./CustomerFollowList/CustomerFollowList'),
  CustomerMemo: () => import('./CustomerMemo/CustomerMemo'),
  CustomerMemoList: () => import('./CustomerMemoList/CustomerMemoList'),
  CustomerDealList: () => import('./CustomerDealList/CustomerDealList'),
  CustomerWuxiao: () => import('./CustomerWuxiao/CustomerWuxiao'),
  applyCustomerFeedback: () => import('./applyCustomerFeedback/applyCustomerFeedback'),
  FlowPoolCustomerClue: () => import('./FlowPoolCustomerClue/FlowPoolCustomerClue'),
} satisfies Routes;
