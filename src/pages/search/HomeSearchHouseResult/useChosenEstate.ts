/*
 * Loads the details of one estate and offers a switch for following it. Without an id the load
 * waits and the result stays undefined. The details are loaded again after a follow request and
 * when an event names the same estate, so the mark comes from the server.
 */
import { Toast } from '@/component/PQComponent/Toast';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { isSameId } from '@/core/utils/isSameId';
import { type EstateDetails, estateApi } from '@/services/estateService';
import { houseApi } from '@/services/houseService';

export interface ChosenEstate {
  details: EstateDetails;
  follow: () => Promise<void>;
}

/** The community that the search is for, with its prices and the user's follow mark. */
export function useChosenEstate(estateId: string | undefined): ChosenEstate | undefined {
  const load = () => estateApi.getEstateDetails(estateId ?? '');
  const { data: details, reload } = useLoad(load, [estateId], { isWaiting: !estateId });

  useEvent('refreshHasFollowEstate', (changed) => {
    if (isSameId(changed.estateId, estateId)) reload();
  });

  const follow = async () => {
    if (!details) return;
    const hasFollowEstate = !details.hasFollowEstate;
    try {
      // If this request fails, the toast and the reload are skipped and the old mark stays.
      await houseApi.followHouseEstate(details.id, hasFollowEstate);
      Toast.show(hasFollowEstate ? '关注小区成功' : '已取消关注');
      await reload();
    } catch {}
  };

  return details && { details, follow };
}
