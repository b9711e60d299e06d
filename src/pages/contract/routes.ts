/*
 * Maps the names of the contract screens to functions that import them, so a screen's module is
 * requested only when its function is called.
 */
import type { Routes } from '@/core/routes';

/**
 * `satisfies` checks the shape but keeps the exact keys in the type. Navigation calls use these
 * keys as text, 'PreviewContract' for one, so rename both together.
 */
export const contractRoutes = {
  AttachmentInfo: () => import('./AttachmentInfo/AttachmentInfo'),
  CustomerDealDetailTradeRent: () => import('./CustomerDealDetailTradeRent/CustomerDealDetailTradeRent'),
  DepositContractDetail: () => import('./DepositContractDetail/DepositContractDetail'),
  DepositContractList: () => import('./DepositContractList/DepositContractList'),
  LContractDetail: () => import('./LContractDetail/LContractDetail'),
  LContractList: () => import('./LContractList/LContractList'),
  PreviewContract: () => import('./PreviewContract/PreviewContract'),
  RejectInformation: () => import('./RejectInformation/RejectInformation'),
  RentContractList: () => import('./RentContractList/RentContractList'),
  UploadContractMainBody: () => import('./UploadContractMainBody/UploadContractMainBody'),
} satisfies Routes;
