/*
 * Builds the report's path from the community's codes and the stored region, and opens it.
 */
import { AppStorage } from '@/core/AppStorage';
import { path } from '@/core/api';
import { NavigationService } from '@/core/NavigationService';
import type { EstateDetails } from '@/services/estateService';

const SOURCE = '100000013';

/** All figures of a community, in the mini-program for quotations. */
export function openDataReport({ areaCode, communityCode }: EstateDetails) {
  // Goes along twice, in the page's path and in `extraPros`; empty if no region is stored.
  const cityCode = AppStorage.get('regionCode') ?? '';
  NavigationService.openUniApp('quotation-mini', {
    params: { path: path('pages/index/index', { cityCode, areaCode, communityCode, refid: SOURCE }) },
    extraPros: { cityCode, cityData: { cityCode } },
  });
}
