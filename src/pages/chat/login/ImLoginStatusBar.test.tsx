/*
 * Checks the sign-in bar together with the real store and toasts; only the reconnecting itself is
 * replaced. Presses start attempts, `report` plays the progress that would follow, and `toast`
 * reads which of the known messages are on screen. Fake timers stand in for the eight seconds an
 * attempt may last.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { OverlayHost } from '@/component/PQComponent/overlay/OverlayHost';
import { Toast } from '@/component/PQComponent/Toast';
import { imActions } from '@/im/imActions';
import { IMLOGIN_LOAD, IMLOGIN_LOADFAILURE, IMLOGIN_LOADING, IMLOGIN_LOADSUCCESS } from '@/im/imReducer';
import { appStore } from '@/store/appStore';
import { ImLoginStatusBar } from './ImLoginStatusBar';

const { dispatch } = appStore;
/**
 * Dispatches the values back to back within one act, so a result can be gone again before React
 * draws it.
 */
const report = (...progress: number[]) =>
  act(async () => progress.forEach((value) => void dispatch(imActions.reloadImLoginLoadingStatus(value))));

let attempts = 0;
/** What a new sign-in does first; a lost connection that is made anew reports nothing. */
let firstReport: number;
// The replacement reports before its first await, thus synchronously, as `reLogin` reads the
// progress right after dispatching.
jest.spyOn(imActions, 'reconnectImService').mockImplementation(() => async () => {
  attempts += 1;
  dispatch(imActions.reloadImLoginLoadingStatus(firstReport));
});

const signIn = () => act(async () => fireEvent.press(screen.getByText('立即登录')));
const toast = () => ['登录中…', '已登录', '登录失败', '别的'].filter((text) => screen.queryByText(text));

/**
 * The overlay host stays when the bar goes, so a toast left behind would still be found.
 */
const open = (isOpen = true) => (
  <Provider store={appStore}>
    {isOpen && <ImLoginStatusBar />}
    <OverlayHost />
  </Provider>
);

beforeEach(() => {
  jest.useFakeTimers();
  attempts = 0;
  firstReport = IMLOGIN_LOADING;
  dispatch(imActions.loginOutClearImInfo());
});
afterEach(() => act(() => Toast.clear()));

test.each([
  ['succeeds', [IMLOGIN_LOADSUCCESS, IMLOGIN_LOAD], ['已登录']],
  ['fails', [IMLOGIN_LOADFAILURE, IMLOGIN_LOAD], ['登录失败']],
  ['is given up', [IMLOGIN_LOAD], []],
])(
  'an attempt that %s says so, though the result is gone at once, and its timer ends with it',
  async (_, progress, said) => {
    render(open());
    await signIn();
    await signIn();
    expect(attempts).toBe(1);
    expect(toast()).toEqual(['登录中…']);
    await report(...progress);
    expect(toast()).toEqual(said);

    // The first attempt's timer would fire at 8 s and the second's at 13 s. At 10 s the loading
    // toast still stands, which proves that the first timer was cleared.
    await act(async () => jest.advanceTimersByTime(5000));
    await signIn();
    await act(async () => jest.advanceTimersByTime(5000));
    expect(toast()).toEqual(['登录中…']);
  },
);

test('an attempt without an answer ends after eight seconds', async () => {
  render(open());
  await signIn();
  await act(async () => jest.advanceTimersByTime(8000));
  expect(toast()).toEqual([]);
  expect(appStore.getState().im.imLoginLoading).toBe(IMLOGIN_LOAD);
});

test('a connection made anew needs no words, and the next tap tries again', async () => {
  firstReport = IMLOGIN_LOAD;
  render(open());
  await signIn();
  expect(toast()).toEqual([]);
  // Nothing was followed after the first tap, so no running attempt blocks this one.
  await signIn();
  expect(attempts).toBe(2);
});

test('a screen that closes takes its own toast along and no other', async () => {
  const { rerender } = render(open());
  await signIn();
  rerender(open(false));
  expect(toast()).toEqual([]);

  // The progress in the store is still loading, but a newly mounted bar has its own controller and
  // may start again.
  rerender(open());
  await signIn();
  await act(async () => void Toast.show('别的', { duration: 0 }));
  rerender(open(false));
  // The closed bar no longer watches the store, so this failure brings no toast over the other
  // one.
  await report(IMLOGIN_LOADFAILURE);
  expect(toast()).toEqual(['别的']);
});
