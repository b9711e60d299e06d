import type { Routes } from '@/core/routes';

export const newHomeRoutes = {
  NewHouseDetail: () => import('./NewHouseDetail/NewHouseDetail'),
  ImageWatch: () => import('./ImageWatch/ImageWatch'),
  NewHouseDetailInfo: () => import('./NewHouseDetailInfo/NewHouseDetailInfo'),
  NewHouseNote: () => import('./NewHouseNote/NewHouseNote'),
  RealeSellingPoint: () => import('./RealeSellingPoint/RealeSellingPoint'),
  RealEstateTrends: () => import('./RealEstateTrends/RealEstateTrends'),
} satisfies Routes;
