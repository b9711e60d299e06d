/*
 * Maps screen names to functions that import the screen, so a screen's module is loaded when its
 * function is called.
 */
import type { Routes } from '@/core/routes';

/**
 * satisfies checks the map against Routes but keeps its literal keys in the type.
 */
export const customerFormsRoutes = {
  EditCustomBaseInfor: () => import('./EditCustomBaseInfor/EditCustomBaseInfor'),
  EditCustomMoreInfor: () => import('./EditCustomMoreInfor/EditCustomMoreInfor'),
  EditCustomXuqiuInfor: () => import('./EditCustomXuqiuInfor/EditCustomXuqiuInfor'),
  EditTradeDemand: () => import('./EditTradeDemand/EditTradeDemand'),
  EditRentDemand: () => import('./EditRentDemand/EditRentDemand'),
  EditNewHouseDemand: () => import('./EditNewHouseDemand/EditNewHouseDemand'),
  CustomerLook: () => import('./CustomerLook/CustomerLook'),
  CustomerTakeList: () => import('./CustomerTakeList/CustomerTakeList'),
  TakeLookHouseSelect: () => import('./TakeLookHouseSelect/TakeLookHouseSelect'),
} satisfies Routes;
