/*
 * Maps screen names to functions that import the screens on demand, while satisfies checks the
 * table against Routes without losing the exact names.
 */
import type { Routes } from '@/core/routes';

export const callCentreRoutes = {
  CallCenterHome: () => import('./CallCenterHome/CallCenterHome'),
  CallCenterDetails: () => import('./CallCenterDetails/CallCenterDetails'),
  EditHouseClueInfos: () => import('./EditHouseClueInfos/EditHouseClueInfos'),
  CallCenterAddFollowLog: () => import('./CallCenterAddFollowLog/CallCenterAddFollowLog'),
  ChooseQuotaAgent: () => import('./ChooseQuotaAgent/ChooseQuotaAgent'),
  CallCenteQuotaOperationRecord: () => import('./CallCenteQuotaOperationRecord/CallCenteQuotaOperationRecord'),
} satisfies Routes;
