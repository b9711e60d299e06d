/*
 * Loads the user's type first and the score only when that type is 1, then merges both into one
 * load for the card. The signed-in user's own type is also kept in `UserCache`, which bridges the
 * wait on the next visit.
 */
import { AppStorage } from '@/core/AppStorage';
import { type Load, useLoad } from '@/core/hooks/useLoad';
import { UserCache } from '@/core/UserCache';
import { isSameId } from '@/core/utils/isSameId';
import { type CloudScore, personalCenterApi, type UserType } from '@/services/personalCenterService';

const TYPE = 'userType';
const isOwn = (userId: string) => isSameId(userId, AppStorage.get('Id'));

async function loadUserType(userId: string) {
  // No answer, or one without a type, counts as 3, for which `WorkCard` draws nothing.
  const userType = (await personalCenterApi.getBrokerHomePagePermission(userId))?.userType ?? 3;
  if (isOwn(userId)) UserCache.save(TYPE, userType);
  return userType;
}

export interface WorkCardLoad {
  userType: UserType;
  score: Load<CloudScore>;
}

/** How somebody's work is summed up. On the own page the card has the place of the last visit until that is known. */
export function useWorkCard(userId: string): WorkCardLoad {
  const type = useLoad(() => loadUserType(userId), [userId]);
  const hasScore = type.data === 1;
  const score = useLoad(async () => (await personalCenterApi.getAgentScore(userId)) ?? {}, [userId], {
    isWaiting: !hasScore,
  });
  const known = isOwn(userId) ? UserCache.get<UserType>(TYPE) : null;
  // Until the type has loaded as 1, the type's status stands in for the score's, so a card shown
  // from the cached type follows that first load.
  return {
    userType: type.data ?? known ?? 3,
    score: {
      data: score.data,
      status: hasScore ? score.status : type.status,
      async reload() {
        // For other types `hasScore &&` yields false, which `Promise.all` takes as already
        // settled.
        await Promise.all([type.reload(), hasScore && score.reload()]);
      },
    },
  };
}
