/*
 * Maps the names of the board screens to functions that import them, so a screen's module is
 * loaded only when its function is called. With satisfies the entries are checked against Routes
 * while the keys keep their literal types.
 */
import type { Routes } from '@/core/routes';

export const boardsRoutes = {
  BrokerPoints: () => import('./BrokerPoints/BrokerPoints'),
  DataBoard: () => import('./DataBoard/DataBoard'),
  DataScreen: () => import('./DataScreen/DataScreen'),
  DataScreenDetail: () => import('./DataScreenDetail/DataScreenDetail'),
  LoactionMoreHouse: () => import('./LoactionMoreHouse/LoactionMoreHouse'),
  MainBusinessArea: () => import('./MainBusinessArea/MainBusinessArea'),
  MoreDepartment: () => import('./MoreDepartment/MoreDepartment'),
  PerformanceBoard: () => import('./PerformanceBoard/PerformanceBoard'),
  ProfitBoard: () => import('./ProfitBoard/ProfitBoard'),
  ScaleDevelopDetail: () => import('./ScaleDevelopDetail/ScaleDevelopDetail'),
  // ScreenPeriodFilter opens this screen by its key and passes it switchSortCity, so the name has
  // to stay the same in both places.
  SearchCityList: () => import('./SearchCityList/SearchCityList'),
  SearchDataScreen: () => import('./SearchDataScreen/SearchDataScreen'),
  TargetManage: () => import('./TargetManage/TargetManage'),
  TargetManageDetails: () => import('./TargetManageDetails/TargetManageDetails'),
} satisfies Routes;
