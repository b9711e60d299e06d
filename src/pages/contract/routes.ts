import type { Routes } from '@/core/routes';

export const contractRoutes = {
  LContractList: () => import('./LContractList/LContractList'),
  PreviewContract: () => import('./PreviewContract/PreviewContract'),
  RejectInformation: () => import('./RejectInformation/RejectInformation'),
  RentContractList: () => import('./RentContractList/RentContractList'),
} satisfies Routes;
