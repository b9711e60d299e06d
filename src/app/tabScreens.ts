/*
 * Maps each bottom tab to a function that imports its screen, so a screen's code is asked for only
 * when its function is called. The keys also form the type of `Tab.name`, which ties `tabTable` to
 * this list; `satisfies` checks the values without widening those keys to plain strings.
 */
import type { TabProps } from '@/core/routes';
import type { ScreenCode } from './screenLoader';

/** The screens of the bottom tabs, one line each. */
export const tabScreens = {
  HomePage: () => import('@/pages/home/HomePage/HomePage'),
  KwbHomePage: () => import('@/pages/anchor/KwbHomePage/KwbHomePage'),
  ReportPage: () => import('@/pages/newHomeReport/ReportPage/ReportPage'),
  HousePage: () => import('@/pages/house/HousePage/HousePage'),
  CreateVideoPage: () => import('@/pages/shortVideo/CreateVideoPage/CreateVideoPage'),
  CustomerPage: () => import('@/pages/customer/CustomerPage/CustomerPage'),
  MessagePage: () => import('./messageTab'),
  SurveyPage: () => import('@/pages/survey/SurveyPage/SurveyPage'),
  SingleQuantity: () => import('@/pages/survey/SingleQuantity/SingleQuantity'),
  Contract: () => import('@/pages/contract/ContractTab/ContractTab'),
  // Key and module differ in name here; links and the tab table go by the key.
  WarrantedPage: () => import('@/pages/transaction/WarrantOrderList/WarrantOrderList'),
  CustomerSourceFollowUpPage: () => import('@/pages/cooperation/CustomerSourceFollowUpPage/CustomerSourceFollowUpPage'),
  AnchorSchedulingPage: () => import('@/pages/anchor/AnchorSchedulingPage/AnchorSchedulingPage'),
  MinePage: () => import('@/pages/personalCenter/MinePage/MinePage'),
} satisfies Record<string, ScreenCode<TabProps>>;
