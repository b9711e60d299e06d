/*
 * Checks the app actions through the real store with mocked services: which replies may change the
 * state, what is written to the user's cache, and what is left alone after a failure. The store
 * and the cache are shared by all tests here, so the ones that need a user set the `Id` first.
 */
import { AppStorage } from '@/core/AppStorage';
import { UserCache } from '@/core/UserCache';
import { houseApi } from '@/services/houseService';
import { locationApi } from '@/services/locationService';
import { systemApi } from '@/services/systemService';
import { appStore } from '../appStore';
import { appActions } from './appActions';

const { dispatch, getState } = appStore;
const { getHouseRoleList, getSkin, getUserStoreLocation, setAppTheme } = appActions;

test('a skin that is off, broken or not answered leaves the one there is', async () => {
  const answer = jest.spyOn(systemApi, 'getSkinResource');
  const skin = { switch: true, tabSelected: '#337DE0' };
  answer.mockResolvedValueOnce(JSON.stringify(skin));
  await dispatch(getSkin());
  // Four replies that must change nothing: one without `switch`, broken JSON, an empty text and a
  // failed request. The loop below has to run as often as there are replies queued, because a spy
  // whose queue is used up calls the real method.
  answer.mockResolvedValueOnce(JSON.stringify({ launchBackgroundImage: 'a' })).mockResolvedValueOnce('{');
  answer.mockResolvedValueOnce('').mockRejectedValueOnce({ code: 500 });
  for (let replies = 4; replies > 0; replies -= 1) await dispatch(getSkin());
  expect(getState().app.skinResource).toEqual(skin);
});

test('a theme is kept for its user, and written only when it changes', () => {
  AppStorage.save('Id', 'u1');
  // The spy still calls the real `save`, which is why the theme can be read back below.
  const save = jest.spyOn(UserCache, 'save');
  dispatch(setAppTheme('elderly'));
  // The store already holds this theme, so the action returns before it writes.
  dispatch(setAppTheme('elderly'));
  expect(save).toHaveBeenCalledTimes(1);
  expect(UserCache.get('appTheme')).toBe('elderly');
  dispatch(setAppTheme());
  expect(getState().app.appTheme).toBe('default');
});

test('roles that count are offered by house kind, in the order of the server', async () => {
  const role = (roleType: number, houseType: number, isCompute = true) => ({
    roleName: `角色${roleType}`,
    roleType,
    houseType,
    isCompute,
  });
  // House kind 1 yields 5 and 1, in that order; role 3 is dropped because it doesn't count. Kind 2
  // yields role 2, and role 9 of kind 3 lands in neither list.
  const data = [role(5, 1), role(2, 2), role(3, 1, false), role(1, 1), role(9, 3)];
  jest.spyOn(houseApi, 'getHouseRoleList').mockResolvedValue({ data, totalRecords: 5, totalPages: 1, page: 1 });
  await dispatch(getHouseRoleList());
  const { preOwnedHouseRoleList, rentHouseRoleList } = getState().app;
  expect(preOwnedHouseRoleList.map(({ value }) => value)).toEqual([5, 1]);
  expect(rentHouseRoleList).toEqual([{ name: '角色2', roleName: '角色2', value: 2, roleType: 2 }]);

  // Whoever needs the roles asks again.
  jest.spyOn(houseApi, 'getHouseRoleList').mockRejectedValueOnce({ code: 500 });
  // Unlike a failed skin request, this failure reaches the caller. The lists stay because the
  // dispatch comes after the awaited reply.
  await expect(dispatch(getHouseRoleList())).rejects.toBeDefined();
  expect(getState().app).toMatchObject({ preOwnedHouseRoleList, rentHouseRoleList });
});

test("the house pages begin in the district of the user's store, if they may", async () => {
  AppStorage.save('Id', 'u2');
  const ask = jest.spyOn(locationApi, 'getAgentOfStoreLocation');
  ask.mockResolvedValue({ countryId: '7', countryName: '姑苏区', staticMapUrl: 'map' });
  const mayBegin = jest.spyOn(houseApi, 'getHouseUnionStatus').mockResolvedValueOnce(false).mockResolvedValue(true);

  // The first run is refused by the server: the district is cached, but the house list isn't
  // touched.
  await dispatch(getUserStoreLocation());
  expect(UserCache.get('SoreCountryName')).toBe('姑苏区');
  expect(getState().houseList.userCountryId).toBe('');

  await dispatch(getUserStoreLocation());
  expect(getState().houseList).toMatchObject({ userCountryId: '7', userCountryName: '姑苏区' });
  // The second run took the district from the cache, so the location was requested once for both.
  expect(ask).toHaveBeenCalledTimes(1);
  expect(mayBegin).toHaveBeenCalledWith('house_page_area');
});
