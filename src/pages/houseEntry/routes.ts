/*
 * Maps the names of the house entry screens to functions that import them on demand, so that the
 * module of a screen is not loaded from here until its function is called.
 */
import type { Routes } from '@/core/routes';

/**
 * Checked against Routes by satisfies, which still keeps the exact names in the type.
 */
export const houseEntryRoutes = {
  AddNewHouse: () => import('./AddNewHouse/AddNewHouse'),
  AddNewHouseOne: () => import('./AddNewHouseOne/AddNewHouseOne'),
  AddPrerecordHouse: () => import('./AddPrerecordHouse/AddPrerecordHouse'),
  // These four share the address folder; the other screens have a folder of their own name.
  AddressBuilding: () => import('./address/AddressBuilding'),
  AddressUnit: () => import('./address/AddressUnit'),
  AddressFloor: () => import('./address/AddressFloor'),
  AddressDoor: () => import('./address/AddressDoor'),
  GiveEvidenceEdit: () => import('./GiveEvidenceEdit/GiveEvidenceEdit'),
  HouseBaseInfoEdit: () => import('./HouseBaseInfoEdit/HouseBaseInfoEdit'),
  PrerecordHouseDetail: () => import('./PrerecordHouseDetail/PrerecordHouseDetail'),
  PrerecordHouseList: () => import('./PrerecordHouseList/PrerecordHouseList'),
  PrerecordHouseSearch: () => import('./PrerecordHouseSearch/PrerecordHouseSearch'),
  SearchHouse: () => import('./SearchHouse/SearchHouse'),
  WeihuDetail: () => import('./WeihuDetail/WeihuDetail'),
  WeihuEdit: () => import('./WeihuEdit/WeihuEdit'),
} satisfies Routes;
