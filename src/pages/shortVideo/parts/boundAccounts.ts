import type { AccountOverview, BoundAccount } from '@/services/shortVideoRecords';
import { shortVideoApi } from '@/services/shortVideoService';

/** All accounts that the user has bound, those at Douyin first. */
export async function getBoundAccounts(isShowLoading = false): Promise<BoundAccount[]> {
  const bindings = await shortVideoApi.getBindUserList(isShowLoading);
  const { douyinOauthList = [], kuaishouOauthList = [] } = bindings ?? {};
  return [
    ...douyinOauthList.map((account) => ({ ...account, accountType: 'dy' as const })),
    ...kuaishouOauthList.map((account) => ({ ...account, accountType: 'ks' as const })),
  ];
}

/** The headline figures of an account, by the same names for both platforms. */
export async function getAccountOverview({ id, accountType }: BoundAccount): Promise<AccountOverview> {
  if (accountType === 'dy') return shortVideoApi.getDyUserDataOverview(id);
  const overview = await shortVideoApi.getKsUserDataOverview(id);
  return overview && { ...overview, starsNum: overview.zanNum, proportion: overview.follow };
}
