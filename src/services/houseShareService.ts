import { postersPaths } from '@/core/api/postersPaths';
import { log } from './houseDetailService';

/** Houses that agents pass on. */
export const houseShareRequests = {
  getHouseShareStatistics: (params: { houseId: string; type: 1; userId: string }) =>
    log(postersPaths.POST_HOUSE_SHARE_STATISTICS, params),
};
