/*
 * Checks the services from outside: the poll on fake timers, push registration by phone brand,
 * what links and notifications may open, the text of an error report, and the addresses that
 * `isTrustedSource` accepts. The tests steer the code through shared objects, namely
 * `DeviceInfo.brand`, `AppStorage`, `RNManager` and `NavigationService.navigation`. What one test
 * sets there stays for the next, so the hooks and the last lines of some tests put values back.
 */
import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';
import { DeviceInfo } from '@/core/DeviceInfo';
import { events } from '@/core/events';
import { NavigationService, type StackNavigation } from '@/core/NavigationService';
import { isTrustedSource } from '@/core/trustedSource';
import { RNManager } from '@/device/RNManager';
import { accountService } from '@/services/accountService';
import { baseApi } from '@/services/baseService';
import { startKwcCustomerPush, stopKwcCustomerPush } from './customerPush';
import { gotoRNPage, openLink, openNotification } from './deepLinks';
import { exceptionReport } from './errorReport';
import { androidNotification, registerPhone } from './push';

/**
 * The poll keeps its own pause to itself, so this copy has to be changed along with it.
 */
const PAUSE = 30_000;

describe('the poll for pushed customers', () => {
  const customer = { customerName: '王女士', phone: '13800001024', liveTitle: '湖东三房' };
  const ask = jest.spyOn(baseApi, 'getKwcCustomerPush');
  const speak = jest.spyOn(RNManager, 'playKwcCustomerPushVoice').mockReturnValue();

  beforeEach(() => {
    jest.useFakeTimers();
    // Clears the recorded calls but leaves the implementations, so `speak` goes on replacing the
    // native voice.
    jest.clearAllMocks();
    ask.mockResolvedValue([]);
  });
  afterEach(() => {
    // The running poll is module state: left in place, it would make the next test's start return
    // at once. It stops before the real timers return, so that `clearTimeout` still meets the fake
    // one.
    stopKwcCustomerPush();
    DeviceInfo.brand = '';
    jest.useRealTimers();
  });

  test('goes on after a failure, and speaks when there is somebody', async () => {
    // Round one fails and counts as an empty list, round two finds a customer, round three falls
    // back to the empty default: three questions, one voice.
    ask.mockRejectedValueOnce({ code: -1 }).mockResolvedValueOnce([customer]);
    startKwcCustomerPush();
    // The second start has to change nothing; a poll of its own would double the three questions.
    startKwcCustomerPush();
    // The async form lets promises settle between timers, which the poll needs: it sets its next
    // timer only after an answer.
    await jest.advanceTimersByTimeAsync(3 * PAUSE);
    expect(ask).toHaveBeenCalledTimes(3);
    expect(speak).toHaveBeenCalledTimes(1);
  });

  test('a stop and a start during a request leave one round of questions', async () => {
    let answer = (_customers: (typeof customer)[]) => {};
    // Keeps the first request open until the test calls `answer`, so that the stop and the start
    // fall in between.
    ask.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
    startKwcCustomerPush();
    await jest.advanceTimersByTimeAsync(PAUSE);
    stopKwcCustomerPush();
    startKwcCustomerPush();
    // This answer belongs to the stopped round, where `poll !== mine`, so it neither speaks nor
    // sets a timer.
    answer([customer]);
    await jest.advanceTimersByTimeAsync(2 * PAUSE);
    // One question from the stopped round and two from the new one. Had the old round gone on as
    // well, there would be five.
    expect(ask).toHaveBeenCalledTimes(3);
    expect(speak).not.toHaveBeenCalled();
  });

  test('is left to the system on phones that do it themselves', async () => {
    DeviceInfo.brand = 'Xiaomi';
    startKwcCustomerPush();
    await jest.advanceTimersByTimeAsync(PAUSE);
    expect(ask).not.toHaveBeenCalled();
  });
});

test.each([
  ['HUAWEI', 'registerHUAWEI'],
  ['OPPO', 'registerOPPO'],
] as const)('a phone of %s is registered at once unless its maker hands out a token', async (brand, asker) => {
  // Without the asker on `RNManager` no token can come, so `registerPhone` and
  // `androidNotification` each register directly, which makes two.
  const register = jest.spyOn(accountService, 'registerPushNotification').mockResolvedValue();
  DeviceInfo.brand = brand;
  registerPhone();
  androidNotification({ userId: '1' });
  await new Promise(setImmediate);
  expect(register).toHaveBeenCalledTimes(2);

  // The mere presence of this method turns `waitsForToken` true. Now both calls go to the maker's
  // channel, and the count of registrations stays at two.
  RNManager[asker] = jest.fn();
  registerPhone();
  androidNotification({ userId: '1' });
  await new Promise(setImmediate);
  expect(register).toHaveBeenCalledTimes(2);
  expect(RNManager[asker]).toHaveBeenCalledTimes(2);
  // Removed rather than emptied, because the code under test asks whether the method exists.
  delete RNManager[asker];
  DeviceInfo.brand = '';
  register.mockRestore();
});

describe('links from outside the app', () => {
  const navigation = { push: jest.fn(), navigate: jest.fn() };
  // Serves as input and as expected `urlParams`, so decoding and encoding again must give back the
  // same text, order and escapes included.
  const query = 'fromPage=live&toPage=DAVIR&routerKey=room&name=%E7%8E%8B';

  beforeEach(() => {
    jest.clearAllMocks();
    NavigationService.navigation = navigation as unknown as StackNavigation;
    AppStorage.save('Token', 'token');
    AppStorage.save('RoleNum', '040');
  });

  test.each<[string, unknown]>([
    ['as they are', { page: 'HouseDetail', param: { id: 7 } }],
    ['as JSON text', '{"page":"HouseDetail","param":{"id":7}}'],
    ['as JSON text of JSON text', JSON.stringify('{"page":"HouseDetail","param":{"id":7}}')],
  ])('records %s open their page', (_name, payload) => {
    // `read` parses the three payloads zero, one and two times; two is also its limit.
    gotoRNPage(payload);
    expect(navigation.push).toHaveBeenCalledWith('HouseDetail', { id: 7 });
  });

  test.each([query, JSON.stringify(query)])('the query text %s opens the anchor home', (payload) => {
    // The plain text is recognised by its `fromPage` start and not parsed; the quoted one needs
    // one round of `JSON.parse` first.
    gotoRNPage(payload);
    expect(navigation.navigate).toHaveBeenCalledWith('AnchorHome', { routerKey: 'room', urlParams: query });
  });

  test('links of the scheme say the same behind their question mark', () => {
    openLink(`pqzf://open?page=HouseDetail&param=${encodeURIComponent('{"id":7}')}`);
    // Without a `param` the page gets an empty record.
    openLink('pqzf://open?page=ApprovalCenter');
    // A web page passes here because its address is the app's own; compare the foreign one in the
    // next table.
    openLink(`pqzf://open?page=WebViewH5&param=${encodeURIComponent(JSON.stringify({ url: config.staticHost }))}`);
    openLink(`pqzf://open?${query}`);
    openLink('pqzf://open');
    expect(navigation.push.mock.calls).toEqual([
      ['HouseDetail', { id: 7 }],
      ['ApprovalCenter', {}],
      ['WebViewH5', { url: config.staticHost }],
    ]);
    expect(navigation.navigate.mock.calls).toEqual([['AnchorHome', { routerKey: 'room', urlParams: query }]]);
  });

  test.each<[string, string | null, unknown]>([
    ['nobody is signed in', null, { page: 'HouseDetail' }],
    ['the role does not work with the app', '410', { page: 'HouseDetail' }],
    ['the text is broken', '040', '{"page"'],
    ['no page is named', '040', { param: {} }],
    ['the page would sign a computer in', '040', { page: 'ScanLogin', param: { scanData: 'https://pc/login?code=7' } }],
    ['the page would ask for a payment', '040', { page: 'ContractPayment', param: { amount: 1 } }],
    [
      'somebody else’s web page would show',
      '040',
      { page: 'WebViewH5', param: { title: '请重新登录', video: { url: 'https://other.example' } } },
    ],
    ['another page is asked for by query', '040', 'fromPage=live&toPage=OTHER'],
  ])('nothing opens when %s', (_name, role, payload) => {
    // A role replaces the one from `beforeEach`; `null` stands for a signed-out user, for whom the
    // token goes.
    if (role) AppStorage.save('RoleNum', role);
    else AppStorage.delete('Token');
    gotoRNPage(payload);
    expect(navigation.push).not.toHaveBeenCalled();
    expect(navigation.navigate).not.toHaveBeenCalled();
  });

  test('a tapped message notification leads to the messages', () => {
    jest.useFakeTimers();
    const switched = jest.fn();
    const stop = events.on('switchToMessagePage', switched);
    openNotification('{"type":1}');
    // `String(undefined)` is no valid JSON, so the parse throws and the tap is ignored.
    openNotification(undefined);
    expect(navigation.navigate).not.toHaveBeenCalled();
    openNotification('{"type":0}');
    expect(navigation.navigate).toHaveBeenCalledWith('RootPage', undefined);
    // The event follows the navigation after half a second, hence the fake timers set before the
    // tap.
    jest.advanceTimersByTime(500);
    expect(switched).toHaveBeenCalledTimes(1);
    stop();
    jest.useRealTimers();
  });
});

test('an error report names the open screens, not what they show', () => {
  AppStorage.clear();
  const params: Record<string, unknown> = { phone: '13851207919' };
  // A record that holds itself makes `JSON.stringify` throw, so the report can only succeed if it
  // leaves the params out.
  params.itself = params;
  const routes = [{ key: 'a', name: 'CustomerDetail', params }];
  NavigationService.navigation = { getState: () => ({ index: 0, routes }) } as unknown as StackNavigation;
  const { text } = exceptionReport(new TypeError('x is not a function')).markdown;
  // With the storage cleared, a missing value is printed as the word null instead of dropping its
  // line.
  expect(text).toContain('routes: [{"key":"a","name":"CustomerDetail"}]\n\nrouteIndex: 0\n\nuserName: null\n\n');
  expect(text).toMatch(/>\nTypeError: x is not a function$/);
  expect(text).not.toContain('13851207919');
});

// Of these addresses, plain http passes only for the phone itself, at 127.0.0.1.
// `androidUpdateApp` installs nothing when the answer is false.
test.each([
  ['https://files.example/app.wgt', true],
  ['http://127.0.0.1:8080/consumer/package', true],
  ['http://files.example/app.wgt', false],
  ['file:///data/app.wgt', false],
  ['', false],
])('a package from "%s" is trusted: %s', (address, isTrusted) => {
  expect(isTrustedSource(address)).toBe(isTrusted);
});
