/*
 * Maps the names of the poster screens to functions that import them. A screen's module is asked
 * for when its function is called, not when this table is read.
 */
import type { Routes } from '@/core/routes';

/**
 * The keys are the names to navigate by, so renaming one breaks its callers. With satisfies the
 * table is checked against Routes while its exact keys stay in the type.
 */
export const postersRoutes = {
  HouseShareText: () => import('./HouseShareText/HouseShareText'),
  HousePoster: () => import('./HousePoster/HousePoster'),
  NewHousePoster: () => import('./NewHousePoster/NewHousePoster'),
  AddPosterPushHouse: () => import('./AddPosterPushHouse/AddPosterPushHouse'),
  SharePosterPush: () => import('./SharePosterPush/SharePosterPush'),
  CreatePosters: () => import('./CreatePosters/CreatePosters'),
  MaterialHome: () => import('./MaterialHome/MaterialHome'),
  MaterialCalendarList: () => import('./MaterialCalendarList/MaterialCalendarList'),
  MaterialSharePosters: () => import('./MaterialSharePosters/MaterialSharePosters'),
  LuckyCharm: () => import('./LuckyCharm/LuckyCharm'),
  LuckyCharmLog: () => import('./LuckyCharmLog/LuckyCharmLog'),
  AnnualBillWebView: () => import('./AnnualBillWebView/AnnualBillWebView'),
  PQNWebView: () => import('./PQNWebView/PQNWebView'),
  SharePqzfPoster: () => import('./SharePqzfPoster/SharePqzfPoster'),
} satisfies Routes;
