/*
 * Maps the names by which the transaction screens are opened to functions that import them, so an
 * import starts only when its function is called. `satisfies` checks the table against `Routes`
 * yet keeps the exact names in its type.
 */
import type { Routes } from '@/core/routes';

export const transactionRoutes = {
  ChooseAssignUserList: () => import('./ChooseAssignUserList/ChooseAssignUserList'),
  ContractAgencyFee: () => import('./agencyFee/ContractAgencyFee/ContractAgencyFee'),
  ContractFeeLook: () => import('./agencyFee/ContractFeeLook/ContractFeeLook'),
  ContractPayment: () => import('./agencyFee/ContractPayment/ContractPayment'),
  ContractPaySuccess: () => import('./agencyFee/ContractPaySuccess/ContractPaySuccess'),
  SearchAccurate: () => import('./SearchAccurate/SearchAccurate'),
  TradeDetail: () => import('./TradeDetail/TradeDetail'),
  TradeList: () => import('./TradeList/TradeList'),
  TransferMaterialList: () => import('./TransferMaterialList/TransferMaterialList'),
  WarrantOrderList: () => import('./WarrantOrderList/WarrantOrderList'),
} satisfies Routes;
