import type { Routes } from '@/core/routes';

export const transactionRoutes = {
  ChooseAssignUserList: () => import('./ChooseAssignUserList/ChooseAssignUserList'),
  SearchAccurate: () => import('./SearchAccurate/SearchAccurate'),
  TradeDetail: () => import('./TradeDetail/TradeDetail'),
  TradeList: () => import('./TradeList/TradeList'),
  TransferMaterialList: () => import('./TransferMaterialList/TransferMaterialList'),
  WarrantOrderList: () => import('./WarrantOrderList/WarrantOrderList'),
} satisfies Routes;
