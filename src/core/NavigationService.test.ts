/*
 * Drives `NavigationService` over a fake stack of mocks and checks which stack calls come out,
 * from plain openings and the latch to mini-programs and signing out. The latch timer and the
 * stored values live in modules and outlast a single test, so timers are run out after each one
 * and the sign-out cases clear the storage themselves.
 */
import { AppStorage } from './AppStorage';
import * as analytics from './analytics';
import { NavigationService, type StackNavigation } from './NavigationService';
import { surroundings } from './surroundings';

/**
 * `List` stands twice, at 1 and 3, so that a redirect can show that it picks the oldest.
 */
const routes = ['RootPage', 'List', 'Detail', 'List'].map((name, index) => ({ key: String(index), name }));
/**
 * `satisfies` checks the object against the interface but keeps the mock types.
 */
const stack = {
  knows: () => true,
  navigate: jest.fn(),
  push: jest.fn(),
  replace: jest.fn(),
  navigateFrom: jest.fn(),
  pop: jest.fn(),
  goBack: jest.fn(),
  reset: jest.fn(),
  getState: () => ({ index: 3, routes }),
} satisfies StackNavigation;
const report = jest.spyOn(analytics, 'setPointParams').mockResolvedValue(undefined);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  NavigationService.navigation = stack;
});
// Lets a pending latch expire; otherwise it would swallow the openings of the next test.
afterEach(() => jest.runAllTimers());

test('the latch swallows openings and their reports until 500 ms after its last call; going back stays possible', () => {
  NavigationService.changeDisablePushAction();
  jest.advanceTimersByTime(300);
  // The second call, at 300 ms, starts the 500 ms anew: at 799 ms the latch still holds, and one
  // more millisecond releases it.
  NavigationService.changeDisablePushAction();
  jest.advanceTimersByTime(499);
  NavigationService.goPage({}, 'Detail', 'code');
  NavigationService.goBack();
  expect(stack.navigate).not.toHaveBeenCalled();
  expect(report).not.toHaveBeenCalled();
  expect(stack.goBack).toHaveBeenCalled();

  jest.advanceTimersByTime(1);
  NavigationService.goPage({ id: 1 }, 'Detail', 'code');
  expect(report).toHaveBeenCalledWith({ action: 'code' });
  expect(stack.navigate).toHaveBeenCalledWith('Detail', { id: 1 });
});

test('an opening without parameters leaves an open screen its own', () => {
  NavigationService.goPage({}, 'List');
  // The empty object becomes undefined, because `navigate` would otherwise give the open screen
  // new, empty parameters.
  expect(stack.navigate).toHaveBeenCalledWith('List', undefined);
});

// A name that is not on the stack, or an empty one, falls back to the current index 3, so no
// screen is dropped.
test.each([
  ['List', 1],
  ['Missing', 3],
  ['', 3],
])('a redirect over %p goes on from screen %p', (popToName, index) => {
  NavigationService.redirectPage({}, 'Other', popToName);
  expect(stack.navigateFrom).toHaveBeenCalledWith(index, 'Other', {});
});

test('a mini-program opens from the package that the server offers, with the city of the user', () => {
  const open = jest.spyOn(surroundings, 'openMiniProgram');
  AppStorage.save('MiniAppPackage', { 'oa-mini': { appId: 'id', version: '2', wgtUrl: 'https://a.b/oa.wgt' } });
  AppStorage.save('regionCode', '320200');
  NavigationService.openUniApp('other');
  expect(open).not.toHaveBeenCalled();
  // The offered address and version are laid over the caller's `params`, so the `url` given here
  // has no effect. With `extraPros` it is the other way round: the caller's values come last, over
  // the region defaults.
  NavigationService.openUniApp('oa-mini', { params: { path: 'x', url: 'https://evil' }, extraPros: { userId: 'p' } });
  expect(open).toHaveBeenCalledWith('id', {
    path: 'x',
    version: '2',
    url: 'https://a.b/oa.wgt',
    extraPros: { region: 'sz', regionCode: '320200', regionName: '苏州', userId: 'p' },
  });
});

describe('signing out', () => {
  const stored = {
    Token: 't',
    loginName: 'luyuan',
    vaveUserCache: { a: { theme: 'elderly' } },
    userRandomSign: 'x',
    Id: 'a',
  };
  const signOutWith = (values: object, remembered: boolean) => {
    // Values from earlier tests would otherwise survive into this sign-out.
    AppStorage.clear();
    for (const [key, value] of Object.entries(values)) AppStorage.save(key, value);
    jest.spyOn(surroundings, 'hasRememberedPassword').mockReturnValue(remembered);
    NavigationService.resetToLoginPage();
  };

  test('keeps what the next sign-in needs, the account only with its password, and never invents consent', () => {
    // `stored` has no `Agree`. Sign-out writes back only values that are not null, so the key must
    // still read null afterwards.
    signOutWith(stored, true);
    expect(
      ['Token', 'Id', 'loginName', 'userRandomSign', 'vaveUserCache', 'Agree'].map((key) => AppStorage.get(key)),
    ).toEqual([null, null, 'luyuan', 'x', stored.vaveUserCache, null]);
    // Without a remembered password the account name is dropped, while consent that was given
    // stays.
    signOutWith({ ...stored, Agree: true }, false);
    expect([AppStorage.get('loginName'), AppStorage.get('Agree')]).toEqual([null, true]);
  });

  // An empty `Token` counts as none, so in the second case `UserToken` alone proves the session.
  // With neither there is no reset of the stack.
  test.each([
    ['a session', { Token: 't' }, 1],
    ['an account before its first password change', { Token: '', UserToken: 't' }, 1],
    ['nobody signed in', {}, 0],
  ])('resets the stack for %s, also during a fling', (_name, values, times) => {
    // Sets the latch first: the reset goes straight to the stack and must not be held back like an
    // opening.
    NavigationService.changeDisablePushAction();
    signOutWith(values, false);
    expect(stack.reset).toHaveBeenCalledTimes(times);
  });
});
