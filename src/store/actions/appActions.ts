/*
 * Loads what the whole app shares, such as skin, theme, role options and the store's district, and
 * puts it into the store. The loaders are thunks that dispatch only after their reply has come, so
 * a failed request leaves the state as it was. `getSkin` swallows its failures, while the other
 * loaders pass theirs on to the caller. Theme and district are also kept in `UserCache`, which
 * goes by the signed-in user.
 */
import { AppStorage } from '@/core/AppStorage';
import { actionTypes } from '@/core/actionTypes';
import type { Authenticate } from '@/core/api/Authenticate';
import { UserCache } from '@/core/UserCache';
import { baseApi } from '@/services/baseService';
import type { HouseRole } from '@/services/houseService';
import { locationApi } from '@/services/locationService';
import { systemApi } from '@/services/systemService';
import type { AsyncAction } from '../appStore';
import type { AppAction, SkinResource } from '../slices/appReducer';
import type { HouseListAction } from '../slices/houseListReducer';

/** A failed request, or a reply that is no JSON, leaves the app the look it has. */
const getSkin = (): AsyncAction => async (dispatch) => {
  try {
    const text = await systemApi.getSkinResource();
    const skinResource = text ? (JSON.parse(text) as SkinResource) : undefined;
    // A skin that is switched off is ignored and not stored, so one that was loaded earlier stays
    // in use. The optional access also covers an empty reply and a JSON text of `null`.
    if (!skinResource?.switch) return;
    dispatch<AppAction>({ type: actionTypes.UPDATE_SKIN_RESOURCE, skinResource });
  } catch {}
};

const setAppTheme =
  (appTheme = 'default'): AsyncAction<void> =>
  (dispatch, getState) => {
    // Compares with the store and not with the cache; choosing the current theme again costs
    // neither a write nor an action.
    if (getState().app.appTheme === appTheme) return;
    UserCache.save('appTheme', appTheme);
    dispatch<AppAction>({ type: actionTypes.SET_APP_THEME, appTheme });
  };

/**
 * Keeps the order of the server and gives name and type under two keys each: a role of type 5
 * becomes an option with both `value` and `roleType` 5.
 */
const optionsOf = (roles: HouseRole[], houseType: number) =>
  roles
    .filter((role) => role.isCompute && role.houseType === houseType)
    .map(({ roleName, roleType }) => ({ name: roleName, roleName, value: roleType, roleType }));

const getHouseRoleList = (): AsyncAction => async (dispatch) => {
  const { houseApi } = await import('@/services/houseService');
  // Asks for one page, so roles beyond the first 50 aren't offered. A reply without data empties
  // both lists, whereas a failed request rejects before the dispatch and leaves them.
  const roles = (await houseApi.getHouseRoleList({ page: 1, size: 50 }))?.data ?? [];
  dispatch<AppAction>({
    type: actionTypes.GET_HOUSE_ROLE_LIST,
    preOwnedHouseRoleList: optionsOf(roles, 1),
    rentHouseRoleList: optionsOf(roles, 2),
  });
};

const getHouseListFilterEnum = (): AsyncAction => async (dispatch) => {
  const HouseFilterEnum = (await baseApi.getSystemEnum({ type: 'houseListFilterEnum' })) ?? {};
  dispatch<AppAction>({ type: actionTypes.GET_HOUSE_LIST_FILTER_ENUM, HouseFilterEnum });
};

/** The district of the user's store; the house pages begin there when the server says so. */
const getUserStoreLocation = (): AsyncAction => async (dispatch) => {
  // Taken before the request, to be compared with whoever is signed in when the answer arrives.
  const asker = AppStorage.get('Id');
  // If either the id or the name is missing or empty, the location is requested again.
  if (!UserCache.get('SoreCountryId') || !UserCache.get('SoreCountryName')) {
    const { countryId, countryName, staticMapUrl } = await locationApi.getAgentOfStoreLocation();
    // The cache belongs to whoever is signed in now, the answer to whoever asked.
    if (AppStorage.get('Id') !== asker) return;
    // Saved before the server is asked about the start district, so a refusal there doesn't cost
    // another location request next time.
    UserCache.save('SoreCountryId', countryId);
    UserCache.save('SoreCountryName', countryName);
    UserCache.save('SoreLocationMapImages', staticMapUrl);
  }
  const { houseApi } = await import('@/services/houseService');
  if (!(await houseApi.getHouseUnionStatus('house_page_area'))) return;
  // Read from the cache so that a district saved just now and one from an earlier run take the
  // same way.
  dispatch<HouseListAction>({
    type: actionTypes.REGION_SHOW_USER_LOCATION,
    countryId: UserCache.get<string>('SoreCountryId') ?? '',
    countryName: UserCache.get<string>('SoreCountryName') ?? '',
  });
};

const updateCustomerService = (isCustomerService: boolean): AppAction => ({
  type: actionTypes.UPDATE_IS_CUSTOMER_SERVICE,
  isCustomerService,
});

const updateIsLoginSwiper = (isLoginSwiper: boolean): AppAction => ({
  type: actionTypes.UPDATE_IS_LOGIN_SWIPER,
  isLoginSwiper,
});

const updateUserAuthenticate = (authenticate: Authenticate): AppAction => ({
  type: actionTypes.UPDATE_USER_AUTHENTICATE,
  authenticate,
});

const updateiSActivitySwiper = (isActivitySwiper: boolean): AppAction => ({
  type: actionTypes.UPDATE_IS_ACTIVITY_SWIPER,
  isActivitySwiper,
});

/** The look of the app, its user's rights, and the words that all house filters share. */
export const appActions = {
  getSkin,
  setAppTheme,
  getHouseRoleList,
  getHouseListFilterEnum,
  getUserStoreLocation,
  updateCustomerService,
  updateIsLoginSwiper,
  updateUserAuthenticate,
  updateiSActivitySwiper,
};
