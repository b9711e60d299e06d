/*
 * Loads the parts of the user's own page side by side and returns them with fallbacks for what has
 * not arrived. Parts that need a right are told to wait without it, and the reloads by `refresh`
 * follow the same flags. Some loaders also write their result to storage, but only if the session
 * that asked is still the current one. Events from other screens reload single parts, while
 * `refresh` reloads all wanted ones and the unread messages.
 */
import { useNewLook } from '@/component/shared/page/useNewLook';
import { isCounted } from '@/component/shared/work/isCounted';
import { useWorkCard } from '@/component/shared/work/useWorkCard';
import { AppStorage } from '@/core/AppStorage';
import type { Authenticate } from '@/core/api/Authenticate';
import { useEvent } from '@/core/events';
import { type Load, useLoad } from '@/core/hooks/useLoad';
import { REAL_NAME } from '@/core/realNameStatus';
import { currentSession } from '@/core/session';
import { UserCache } from '@/core/UserCache';
import { accountService } from '@/services/accountService';
import { onlineShopApi } from '@/services/onlineShopService';
import { personalCenterApi } from '@/services/personalCenterService';
import { qualificationApi } from '@/services/qualificationService';
import { messageCategoryActions } from '@/store/actions/messageCategoryActions';
import { useAppDispatch } from '@/store/appStore';

/**
 * The session is noted before the request and checked after it, so a late answer is not stored for
 * somebody else. An answer without `douyinUserId` leaves the stored value as it was.
 */
async function loadUser() {
  const isCurrent = currentSession();
  const user = await accountService.getUserInfo();
  if (user?.douyinUserId && isCurrent()) AppStorage.save('UserDyAccount', user.douyinUserId);
  return user;
}

async function loadProofs() {
  const isCurrent = currentSession();
  const proofs = await personalCenterApi.getMyUserAuthenticate();
  // Turns the list into a lookup: entries with the keys `a` and `b` become `{ a: true, b: true }`.
  // Duplicates fall together, and a missing list gives an empty object, which replaces what was
  // stored.
  const held = Object.fromEntries((proofs ?? []).map(({ key }) => [key, true]));
  if (isCurrent()) AppStorage.save('userAuthenticate', held);
}

async function loadRealNameStatus(userId: string) {
  const isCurrent = currentSession();
  // A missing detail or status counts as 0, and that 0 is stored like any other status.
  const status = (await personalCenterApi.getPersonDetail(userId))?.status ?? 0;
  if (!isCurrent()) return status;
  // The copy in `UserCache` is the one that `useMineData` falls back on until the status has
  // loaded.
  AppStorage.save('userAuthState', status);
  UserCache.save('userAuthState', status);
  return status;
}

/** Everything that the page shows, each part by itself: what fails or comes late leaves the others alone. */
export function useMineData(ownId: string, rights: Authenticate) {
  const dispatch = useAppDispatch();
  const hasCounts = isCounted();

  const proofs = useLoad(loadProofs, []);
  const user = useLoad(loadUser, []);
  const realName = useLoad(() => loadRealNameStatus(ownId), [ownId], { isWaiting: !rights.personAuthentication });
  const shop = useLoad(() => onlineShopApi.getOnlineShopStatus(), [], { isWaiting: !rights.onlineShop });
  const qualification = useLoad(() => qualificationApi.getQualificationDetail(), [], {
    isWaiting: !rights.qualification,
  });
  const companies = useLoad(() => personalCenterApi.getCompanyCertIcon(), [], {
    isWaiting: !rights.companyAuthentication,
  });
  const credit = useLoad(() => accountService.getUserCreditScore(ownId), [ownId]);
  const work = useWorkCard(ownId);
  const counts = useLoad(() => personalCenterApi.getSomeMyData(), [], { isWaiting: !hasCounts });

  // The real-name status depends on a right, so it is reloaded only where the user has that right.
  useEvent('refreshUserInfo', () => {
    user.reload();
    if (rights.personAuthentication) realName.reload();
  });
  // Only a status under review is asked for again here. The check uses the loaded value, not the
  // cached fallback.
  useNewLook(() => realName.data === REAL_NAME.underReview && realName.reload());
  useEvent('refreshOnlineShopStatus', shop.reload);
  useEvent('refreshQualificationStatus', qualification.reload);
  useEvent('refreshCompanysCertificateStatus', companies.reload);

  // A part without a flag is wanted, because the default in `refresh` replaces undefined; `false`
  // is what keeps a part out. Any new load has to be added here to take part in refreshing.
  const parts: [load: Pick<Load<unknown>, 'reload'>, isWanted?: boolean][] = [
    [proofs],
    [user],
    [realName, rights.personAuthentication],
    [shop, rights.onlineShop],
    [qualification, rights.qualification],
    [companies, rights.companyAuthentication],
    [credit],
    [work.score],
    [counts, hasCounts],
  ];
  // With `??` a loaded status of 0 is kept and does not fall through to the cached one. A
  // qualification without a status shows as -1.
  return {
    user,
    realNameStatus: realName.data ?? UserCache.get<number>('userAuthState') ?? REAL_NAME.certified,
    reloadRealName: realName.reload,
    isShopOpen: shop.data ?? false,
    qualificationStatus: qualification.data?.status ?? -1,
    companyNum: companies.data ?? 0,
    credit: credit.data,
    work,
    counts: counts.data,
    refresh() {
      for (const [load, isWanted = true] of parts) if (isWanted) load.reload();
      dispatch(messageCategoryActions.getUnreadNumCurrent());
    },
  };
}
