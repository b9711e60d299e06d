/*
 * Maps the screen names of the call centre to functions that import their modules, so a screen's
 * code is asked for only when its function is called.
 */
import type { Routes } from '@/core/routes';

/**
 * The satisfies clause checks the table against Routes and still keeps the exact names in its
 * type, which a plain annotation would widen.
 */
export const callCenterRoutes = {
  CallCenterHome: () => import('./CallCenterHome/CallCenterHome'),
  CallCenterDetails: () => import('./CallCenterDetails/CallCenterDetails'),
  EditHouseClueInfos: () => import('./EditHouseClueInfos/EditHouseClueInfos'),
  CallCenterAddFollowLog: () => import('./CallCenterAddFollowLog/CallCenterAddFollowLog'),
  ChooseQuotaAgent: () => import('./ChooseQuotaAgent/ChooseQuotaAgent'),
  CallCenteQuotaOperationRecord: () => import('./CallCenteQuotaOperationRecord/CallCenteQuotaOperationRecord'),
  StoreCallWallet: () => import('./StoreCallWallet/StoreCallWallet'),
  ValueAddedServicesPayConfirm: () => import('./ValueAddedServicesPayConfirm/ValueAddedServicesPayConfirm'),
  ValueAddedServicesOperationRecord: () =>
    import('./ValueAddedServicesOperationRecord/ValueAddedServicesOperationRecord'),
  OwnerCallRecords: () => import('./OwnerCallRecords/OwnerCallRecords'),
} satisfies Routes;
