import type { Routes } from '@/core/routes';

export const contractRoutes = {
  AttachmentInfo: () => import('./AttachmentInfo/AttachmentInfo'),
  DepositContractDetail: () => import('./DepositContractDetail/DepositContractDetail'),
  DepositContractList: () => import('./DepositContractList/DepositContractList'),
  LContractList: () => import('./LContractList/LContractList'),
  PreviewContract: () => import('./PreviewContract/PreviewContract'),
  RejectInformation: () => import('./RejectInformation/RejectInformation'),
  RentContractList: () => import('./RentContractList/RentContractList'),
} satisfies Routes;
