/*
 * Fetches the user's profile and the mini-program packages and keeps them in AppStorage. Both
 * functions take a session check before the request and write only if it still holds afterwards,
 * so a late answer cannot end up in the next session. Errors go to the caller.
 */
import { AppStorage } from '@/core/AppStorage';
import { currentSession } from '@/core/session';
import { UserCache } from '@/core/UserCache';
import { accountService, type UserInfo } from '@/services/accountService';
import { baseApi } from '@/services/baseService';
import { appActions } from '@/store/actions/appActions';
import type { AsyncAction } from '@/store/appStore';

/**
 * The keys are the names used in AppStorage, because updateUserInfos saves each pair as it stands.
 * An empty onePhotoId also gives way to photoId, which ?? would not do.
 */
const storedProfile = (profile: UserInfo) => ({
  brandId: profile.brandId,
  userCode: profile.userCode,
  Name: profile.name,
  RoleName: profile.roleName ?? '',
  PhotoId: profile.onePhotoId || profile.photoId,
  CellPhone: profile.cellPhone,
  GroupId: profile.groupId,
  GroupName: profile.groupName ?? '',
  CompanyId: profile.companyId,
  StoreId: profile.storeId,
  brandWatermark: profile.brandWatermark ?? '',
});

/** What the sign-in has stored of the user may have changed since. */
export const updateUserInfos = (): AsyncAction => async (dispatch) => {
  const isCurrent = currentSession();
  const profile = await accountService.getUserInfo();
  if (!isCurrent()) return;
  for (const [key, value] of Object.entries(storedProfile(profile))) AppStorage.save(key, value);
  const storeName = profile.orgnzInfoVO?.storeInfo?.ogzStoreName;
  // Without a name in the answer, the one already stored stays.
  if (storeName) AppStorage.save('StoreName', storeName);
  dispatch(appActions.setAppTheme(UserCache.get<string>('appTheme') ?? 'default'));
};

/** The mini-programs that can be opened by their names. */
export async function getMiniApp() {
  const isCurrent = currentSession();
  const packages = await baseApi.getMiniPackage({});
  if (isCurrent()) AppStorage.save('MiniAppPackage', packages);
}
