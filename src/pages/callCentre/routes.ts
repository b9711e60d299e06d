import type { Routes } from '@/core/routes';

export const callCentreRoutes = {
  CallCenterHome: () => import('./CallCenterHome/CallCenterHome'),
  ChooseQuotaAgent: () => import('./ChooseQuotaAgent/ChooseQuotaAgent'),
  CallCenteQuotaOperationRecord: () => import('./CallCenteQuotaOperationRecord/CallCenteQuotaOperationRecord'),
} satisfies Routes;
