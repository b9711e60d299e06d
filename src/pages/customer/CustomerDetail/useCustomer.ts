import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { customerApi } from '@/services/customerService';
import { customerStatisticsApi } from '@/services/customerStatisticsService';

const RECOMMENDED = 102;

/** Loads the customer first, then what stands beside him, each by itself. */
export function useCustomer(id: string) {
  const detail = useLoad(() => customerApi.getCustomerDetail(id), [id]);
  const then = { isWaiting: !detail.data };

  const followUps = useLoad(() => customerApi.getFollowUpList({ customId: id, page: 1, size: 4 }), [id], then);
  const score = useLoad(() => customerStatisticsApi.getCustomerScore(id), [id], then);
  const wantedHouses = useLoad(() => customerApi.llcFollowHouseList({ customerId: id, page: 1, size: 5 }), [id], {
    isWaiting: Number(detail.data?.refId) !== RECOMMENDED,
  });

  useEvent('refreshCustomerDetail', () => {
    detail.reload();
    followUps.reload();
  });

  return { detail, followUps, score, wantedHouses };
}
