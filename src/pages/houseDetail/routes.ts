/*
 * Maps the names of the house detail pages to functions that import them, so a page's module is
 * requested when its function is called and not when this table is read. The check against Routes
 * keeps the exact names in the table's type.
 */
import type { Routes } from '@/core/routes';

export const houseDetailRoutes = {
  HouseDetail: () => import('./HouseDetail/HouseDetail'),
  BaseHouseView: () => import('./BaseHouseView/BaseHouseView'),
  TakeLook: () => import('./TakeLook/TakeLook'),
  BrightSpotDetail: () => import('./BrightSpotDetail/BrightSpotDetail'),
  HouseAroundMap: () => import('./HouseAroundMap/HouseAroundMap'),
  SchoolDetail: () => import('./SchoolDetail/SchoolDetail'),
  HousingRating: () => import('./HousingRating/HousingRating'),
  DiskDataDetail: () => import('./DiskDataDetail/DiskDataDetail'),
  Genjin: () => import('./Genjin/Genjin'),
  GenjinDetail: () => import('./GenjinDetail/GenjinDetail'),
  HouseVideoWatch: () => import('./HouseVideoWatch/HouseVideoWatch'),
  VrLink: () => import('./VrLink/VrLink'),
} satisfies Routes;
