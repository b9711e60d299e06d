import { AppStorage } from '@/core/AppStorage';
import { type Load, useLoad } from '@/core/hooks/useLoad';
import { UserCache } from '@/core/UserCache';
import { type CloudScore, personalCenterApi, type UserType } from '@/services/personalCenterService';

const TYPE = 'userType';
const isOwn = (userId: string) => userId === AppStorage.get('Id');

async function loadWork(userId: string) {
  const permission = await personalCenterApi.getBrokerHomePagePermission(userId);
  const userType = permission?.userType ?? 3;
  if (isOwn(userId)) UserCache.save(TYPE, userType);
  const score = userType === 1 ? ((await personalCenterApi.getAgentScore(userId)) ?? {}) : undefined;
  return { userType, score };
}

export interface WorkCardLoad {
  userType: UserType;
  score: Load<CloudScore>;
}

/** How somebody's work is summed up. On the own page the card has the place of the last visit until that is known. */
export function useWorkCard(userId: string): WorkCardLoad {
  const { data, ...load } = useLoad(() => loadWork(userId), [userId]);
  const known = isOwn(userId) ? UserCache.get<UserType>(TYPE) : null;
  return { userType: data?.userType ?? known ?? 3, score: { ...load, data: data?.score } };
}
