import type { Routes } from '@/core/routes';

export const houseEntryRoutes = {
  AddNewHouse: () => import('./AddNewHouse/AddNewHouse'),
  AddNewHouseOne: () => import('./AddNewHouseOne/AddNewHouseOne'),
  AddressBuilding: () => import('./address/AddressBuilding'),
  AddressUnit: () => import('./address/AddressUnit'),
  AddressFloor: () => import('./address/AddressFloor'),
  AddressDoor: () => import('./address/AddressDoor'),
  HouseBaseInfoEdit: () => import('./HouseBaseInfoEdit/HouseBaseInfoEdit'),
  SearchHouse: () => import('./SearchHouse/SearchHouse'),
  WeihuDetail: () => import('./WeihuDetail/WeihuDetail'),
  WeihuEdit: () => import('./WeihuEdit/WeihuEdit'),
} satisfies Routes;
