import { useCallback, useEffect, useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { type EstateDetails, estateApi } from '@/services/estateService';
import { houseApi } from '@/services/houseService';

export interface ChosenEstate {
  details: EstateDetails;
  follow: () => Promise<void>;
}

/** The community that the search is for, with its prices and the user's follow mark. */
export function useChosenEstate(estateId: string | undefined): ChosenEstate | undefined {
  const [details, setDetails] = useState<EstateDetails>();

  useEffect(() => {
    if (!estateId) return;
    let isOpen = true;
    estateApi.getEstateDetails(estateId).then(
      (reply) => isOpen && setDetails(reply),
      () => {},
    );
    return () => {
      isOpen = false;
    };
  }, [estateId]);

  const follow = useCallback(async () => {
    if (!details) return;
    const hasFollowEstate = !details.hasFollowEstate;
    try {
      await houseApi.followHouseEstate(details.id, hasFollowEstate);
      setDetails({ ...details, hasFollowEstate });
      Toast.show(hasFollowEstate ? '关注小区成功' : '已取消关注');
    } catch {}
  }, [details]);

  return details && { details, follow };
}
