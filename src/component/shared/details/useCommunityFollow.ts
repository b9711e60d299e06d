import { events, useEvent } from '@/core/events';
import { isSameId } from '@/core/utils/isSameId';
import { houseApi } from '@/services/houseService';
import { useFollowMark } from './useFollowMark';

/** The follow mark of a community, the same on every open page that shows it. */
export function useCommunityFollow(estateId: string, known?: boolean) {
  const { isFollowed, toggle, show } = useFollowMark('小区', known, async (follow) => {
    await houseApi.followHouseEstate(estateId, follow);
    events.emit('refreshHasFollowEstate', { estateId, isFollowed: follow });
  });
  useEvent('refreshHasFollowEstate', (changed) => {
    if (isSameId(changed.estateId, estateId)) show(changed.isFollowed);
  });
  return { isFollowed, toggle };
}
