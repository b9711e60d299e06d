import { useState } from 'react';
import { Toast } from '@/component/PQComponent';
import { setPointParams } from '@/core/analytics';
import { BURIED_API } from '@/core/BURIED_API';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { houseApi } from '@/services/houseService';
import type { House } from './useHouse';

/** The heart of a house: it changes at once, and back when the server refuses. */
export function useFollow({ id, codes: { isForSale }, record }: House) {
  const [wanted, setWanted] = useState<boolean>();
  const [, run] = useBusy();
  const hasFollowHouse = wanted ?? record?.hasFollowHouse ?? false;

  const onPressFollowHouse = () =>
    run(async () => {
      const follow = !hasFollowHouse;
      setWanted(follow);
      try {
        await houseApi.followHouse(id, follow, isForSale);
      } catch {
        return setWanted(!follow);
      }
      events.emit('refreshHouseListListen');
      Toast.success(follow ? '关注房源成功' : '已取消成功');
      setPointParams({ action: isForSale ? BURIED_API.PERDETAIL_FOLLOW : BURIED_API.RENTDETAIL_FOLLOW });
    });

  return { hasFollowHouse, onPressFollowHouse };
}
