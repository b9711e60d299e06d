/*
 * Tests what a sign-in leaves behind: stored keys, push events, and no session at all where it
 * must not begin. The services are mocked, while the store, `AppStorage` and the events are real,
 * so the tests observe those instead of calls between functions. `enter` runs `loginAction`
 * directly with a ready reply; the last test goes through `enterApp`. The store is shared by the
 * tests, whereas storage is emptied before each one.
 */
import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';
import { DeviceInfo } from '@/core/DeviceInfo';
import { events } from '@/core/events';
import { sessionExpiry } from '@/core/http/sessionExpiry';
import { accountService, type LoginResult, type UserInfo } from '@/services/accountService';
import { systemApi } from '@/services/systemService';
import { appStore } from '../appStore';
import { enterApp, loginAction, registerPushNotification } from './loginActions';

jest.mock('@/services/accountService');
jest.mock('@/services/locationService');
jest.mock('@/services/systemService');

const account = jest.mocked(accountService);
/**
 * `programScope` must contain 1002, or `loginAction` stops with a message before it stores
 * anything.
 */
const reply: LoginResult = { token: 'new', userId: 'a-b-c', name: '陆远', role: '040', programScope: '1001,1002' };
const profile: UserInfo = { id: '1', name: '陆远', userCode: '20481', cellPhone: '13851200000', photoId: 'p' };
const enter = (change: Partial<LoginResult> = {}) => appStore.dispatch(loginAction({ ...reply, ...change }, profile));

beforeEach(() => {
  // Fake timers hold back the delayed dispatch that opening the main page schedules for 500 ms
  // later.
  jest.useFakeTimers();
  AppStorage.clear();
  account.getUserRoleName.mockResolvedValue({ '040': 'A' });
  account.registerPushNotification.mockResolvedValue();
  jest.mocked(systemApi.getAuthority).mockResolvedValue({ tabberhome: true });
});

// The user id `a-b-c` loses its dashes and gets the prefix `test` in the test environment only.
// HONOR is among the brands with a late token, so its device event is left out; `dev` returns
// before either event.
test.each([
  ['test', 'Xiaomi', ['maker testabc', 'device']],
  ['prod', 'Xiaomi', ['maker abc', 'device']],
  ['prod', 'HONOR', ['maker abc']],
  ['dev', 'Xiaomi', []],
])('in %s a %s phone is registered as %j', async (APP_ENV, brand, expected) => {
  Object.assign(config, { APP_ENV });
  DeviceInfo.brand = brand;
  const heard: string[] = [];
  const stop = [
    events.on('registerAndriodPush', ({ userId }) => heard.push(`maker ${userId}`)),
    events.on('registerDevicePush', () => heard.push('device')),
  ];
  await enter();
  for (const end of stop) end();
  expect(heard).toEqual(expected);
});

test('the phone is registered for the new session, once as the first time', async () => {
  Object.assign(config, { APP_ENV: 'test' });
  DeviceInfo.brand = 'Xiaomi';
  const tokens: unknown[] = [];
  account.registerPushNotification.mockImplementation(async () => {
    tokens.push(AppStorage.get('UserToken'));
  });
  // Set by the listener while `enter` runs, so it can be awaited only afterwards. By then the
  // first registration has turned `firstLogin` off, and the second one sends `isLogin: 0`.
  let first: Promise<void> | undefined;
  const stop = events.on('registerDevicePush', () => {
    first = appStore.dispatch(registerPushNotification());
  });
  await enter();
  await first;
  await appStore.dispatch(registerPushNotification());
  stop();
  expect(tokens).toEqual(['new', 'new']);
  const sent = account.registerPushNotification.mock.calls.slice(-2).map(([body]) => body);
  expect(sent).toMatchObject([{ isLogin: 1 }, { isLogin: 0 }]);
});

test('what the reply lacks gets its default', async () => {
  // Role 999 has no abbreviation in the mocked answer, hence `N`.
  await enter({ role: '999' });
  const keys = ['region', 'regionCode', 'regionString', 'Role', 'PhotoId', 'brandWatermark'];
  expect(keys.map((key) => AppStorage.get(key))).toEqual(['sz', '320500', '苏州', 'N', 'p', '']);
});

test('an account before its first password change has no session yet, but hears when its token expires', async () => {
  sessionExpiry.resetLoginState = true;
  await enter({ firstLogin: true });
  expect([AppStorage.get('UserToken'), AppStorage.get('Token')]).toEqual(['new', null]);
  expect(sessionExpiry.resetLoginState).toBe(false);
});

// The two requests stand on either side of a hand-over: `enterApp` checks the session after the
// first, `loginAction` after the second.
test.each(['getUserInfo', 'getUserRoleName'] as const)(
  'a change of role opens nothing when its session ends during %s',
  async (request) => {
    AppStorage.save('Token', 'old');
    account.getUserInfo.mockResolvedValue(profile);
    account[request].mockImplementationOnce(async () => {
      AppStorage.clear();
      return {} as never;
    });
    await appStore.dispatch(enterApp(async () => reply));
    expect(AppStorage.get('Token')).toBeNull();
  },
);
