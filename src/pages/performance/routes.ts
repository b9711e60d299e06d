/*
 * Ties screen names to dynamic imports, so a screen's module is loaded when its function is first
 * called.
 */
import type { Routes } from '@/core/routes';

export const performanceRoutes = {
  AchievementReportForm: () => import('./AchievementReportForm/AchievementReportForm'),
  AgentRank: () => import('./AgentRank/AgentRank'),
  HouseYeji: () => import('./HouseYeji/HouseYeji'),
  MyTripData: () => import('./MyTripData/MyTripData'),
  PersonYeji: () => import('./PersonYeji/PersonYeji'),
} satisfies Routes;
