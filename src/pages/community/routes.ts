/*
 * Maps route names to dynamic imports, so a page is loaded when its function runs. The keys are
 * the names given to NavigationService.goPage, as CommunityRow does with ExpertVillageDetail;
 * rename both together. satisfies checks the shape while keeping the exact keys.
 */
import type { Routes } from '@/core/routes';

export const communityRoutes = {
  ExpertVillageList: () => import('./ExpertVillageList/ExpertVillageList'),
  MyCommunity: () => import('./MyCommunity/MyCommunity'),
  ExpertVillageDetail: () => import('./ExpertVillageDetail/ExpertVillageDetail'),
  BaseExpertHouse: () => import('./BaseExpertHouse/BaseExpertHouse'),
  TransactionDataDetail: () => import('./TransactionDataDetail/TransactionDataDetail'),
  SameCommunityTransactionl: () => import('./SameCommunityTransactionl/SameCommunityTransactionl'),
  RentAndSellHouse: () => import('./RentAndSellHouse/RentAndSellHouse'),
  SalesControlChart: () => import('./SalesControlChart/SalesControlChart'),
  SalesControlChartSelectBrand: () => import('./SalesControlChartSelectBrand/SalesControlChartSelectBrand'),
} satisfies Routes;
