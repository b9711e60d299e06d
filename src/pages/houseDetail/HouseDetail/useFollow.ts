/*
 * Ties the shared follow mark to the loaded record and saves each change on the platform.
 */
import { useFollowMark } from '@/component/shared/details/useFollowMark';
import { setPointParams } from '@/core/analytics';
import { BURIED_API } from '@/core/BURIED_API';
import { houseApi } from '@/services/houseService';
import type { House } from './useHouse';

/** The heart of a house. */
export const useFollow = ({ id, codes: { isForSale }, record }: House) =>
  useFollowMark('房源', record?.hasFollowHouse, async (follow) => {
    await houseApi.followHouse(id, follow, isForSale);
    // Following and unfollowing both count, but not when the call before has failed.
    setPointParams({ action: isForSale ? BURIED_API.PERDETAIL_FOLLOW : BURIED_API.RENTDETAIL_FOLLOW });
  });
