/*
 * Maps each page name to a function that imports its module when called; `satisfies` checks the
 * map against `Routes` and still keeps the exact names in its type, which an annotation would
 * widen.
 */
import type { Routes } from '@/core/routes';

export const newHomeRoutes = {
  NewHouseDetail: () => import('./NewHouseDetail/NewHouseDetail'),
  ImageWatch: () => import('./ImageWatch/ImageWatch'),
  NewHouseDetailInfo: () => import('./NewHouseDetailInfo/NewHouseDetailInfo'),
  NewHouseNote: () => import('./NewHouseNote/NewHouseNote'),
  RealeSellingPoint: () => import('./RealeSellingPoint/RealeSellingPoint'),
  RealEstateTrends: () => import('./RealEstateTrends/RealEstateTrends'),
  ImageDetailView: () => import('./ImageDetailView/ImageDetailView'),
  HouseTypeDetails: () => import('./HouseTypeDetails/HouseTypeDetails'),
  BuildingInformation: () => import('./BuildingInformation/BuildingInformation'),
} satisfies Routes;
