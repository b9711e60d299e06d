/*
 * Maps screen names to functions that import the screen's module only when called; `satisfies`
 * checks the map against Routes yet keeps its exact keys.
 */
import type { Routes } from '@/core/routes';

export const houseVerificationRoutes = {
  HouseverificationList: () => import('./HouseverificationList/HouseverificationList'),
  HouseVerificationProof: () => import('./HouseVerificationProof/HouseVerificationProof'),
  HouseRejectReason: () => import('./HouseRejectReason/HouseRejectReason'),
  HouseVoiceExamineList: () => import('./HouseVoiceExamineList/HouseVoiceExamineList'),
  HouseVoiceReject: () => import('./HouseVoiceReject/HouseVoiceReject'),
} satisfies Routes;
