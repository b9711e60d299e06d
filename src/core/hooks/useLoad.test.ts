/*
 * Holds `useLoad` to its behaviour when loads fail, wait, overlap or fall behind a write. The hook
 * is rendered without a page and gets either plain promises or `request` on top of a spied
 * `axios.request`, so the events and the count of writes that link the two take part. Between
 * renders a test changes the props, the mocked answers or the value of `ShownContext`, then looks
 * at `data` and `status` together, since old data may stand beside a new status.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import axios from 'axios';
import { createElement, type ReactNode } from 'react';
import { request } from '../http/request';
import { surroundings } from '../surroundings';
import { ShownContext } from './useIsShown';
import { useLoad } from './useLoad';

test('after a failure only the record asked for may still be shown', async () => {
  let isOffline = false;
  const load = async (id: string) => {
    if (isOffline) throw new Error('no network');
    return id;
  };
  const { result, rerender } = renderHook(({ id }: { id: string }) => useLoad(() => load(id), [id]), {
    initialProps: { id: 'a' },
  });
  await waitFor(() => expect(result.current).toMatchObject({ data: 'a', status: 'ready' }));

  isOffline = true;
  // `reload` resolves even when the load fails, because the hook catches the error and tells of it
  // through `status` alone. The deps are unchanged, so 'a' still counts as the record asked for.
  await act(() => result.current.reload());
  expect(result.current).toMatchObject({ data: 'a', status: 'failed' });

  // New deps make a new `reload`, which is not the one that brought 'a'; when it fails, the old
  // record is dropped rather than shown under the id 'b'.
  rerender({ id: 'b' });
  await waitFor(() => expect(result.current).toMatchObject({ data: undefined, status: 'failed' }));
});

test('what failed without network loads again once the server is reached', async () => {
  jest.spyOn(axios, 'request').mockRejectedValueOnce(new axios.AxiosError('down', 'ERR_NETWORK'));
  const reach = jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new Error('down'));
  const { result } = renderHook(() => useLoad(() => request<number>({ url: '/count' }), []));
  await waitFor(() => expect(result.current.status).toBe('failed'));

  // Answers turn good only after 'failed' was seen. Nothing here calls `reload`: the hook does so
  // itself on 'NetworkReturned', and only from the failed status.
  jest.spyOn(axios, 'request').mockResolvedValue({ data: { code: 0, data: 3 } });
  reach.mockResolvedValue(new Response());
  // The test's own limit of 8000 ms outlasts this wait, so a page that stays failed is reported by
  // the expectation and not by a timeout of the test.
  await waitFor(() => expect(result.current).toMatchObject({ data: 3, status: 'ready' }), { timeout: 5000 });
}, 8000);

test('a page that waits loads once it is shown, with its newest load, and not again when it is shown anew', async () => {
  const load = jest.fn(async (text: string) => text);
  const { result, rerender } = renderHook(
    ({ isWaiting, text }: { isWaiting: boolean; text: string }) => useLoad(() => load(text), [], { isWaiting }),
    {
      initialProps: { isWaiting: true, text: 'old' },
    },
  );
  // The deps stay empty, so `reload` remains the same function; the newer text gets through
  // because the hook keeps the `load` of the latest render in a ref.
  rerender({ isWaiting: true, text: 'new' });
  expect(load).not.toHaveBeenCalled();

  rerender({ isWaiting: false, text: 'new' });
  await waitFor(() => expect(result.current.data).toBe('new'));
  rerender({ isWaiting: true, text: 'new' });
  rerender({ isWaiting: false, text: 'new' });
  expect(load).toHaveBeenCalledTimes(1);
});

test('a load equal to one still under way is sent when that one has ended', async () => {
  // One resolver for each request sent, in the order of sending, so the test decides when each
  // answer comes.
  const answers: ((count: number) => void)[] = [];
  jest
    .spyOn(axios, 'request')
    .mockImplementation(
      () => new Promise((resolve) => answers.push((count) => resolve({ data: { code: 0, data: count } }))),
    );
  const count = () => request<number>({ url: '/count', method: 'post' });
  const { result } = renderHook(() => useLoad(count, []));
  const reloaded = result.current.reload();

  // This answer belongs to the load that `reload` has replaced, so its 1 is dropped and the page
  // goes on loading. The second resolver is there only after the equal request has gone out in its
  // turn.
  await act(async () => answers[0](1));
  expect(result.current).toMatchObject({ data: undefined, status: 'loading' });
  await act(async () => answers[1](2));
  await act(() => reloaded);
  expect(result.current).toMatchObject({ data: 2, status: 'ready' });
});

test('who comes back after a write finds the page brought up to date, without a sign of it', async () => {
  const send = jest.spyOn(axios, 'request').mockResolvedValue({ data: { code: 0, data: 1 } });
  const signs = [jest.spyOn(surroundings, 'showLoading'), jest.spyOn(surroundings, 'showError')];
  let isShown = true;
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(ShownContext.Provider, { value: isShown }, children);
  // The loading sign is asked for on the quiet run alone, so the check of `signs` at the end shows
  // that a quiet renewal holds it back even then.
  const { result, rerender } = renderHook(
    () => useLoad((isQuiet) => request<number>({ url: '/price', isShowLoading: isQuiet }), []),
    { wrapper },
  );
  await waitFor(() => expect(result.current.data).toBe(1));
  const leaveAndReturn = async (write?: () => Promise<unknown>) => {
    isShown = false;
    rerender({});
    await act(async () => void (await write?.()));
    // Forgets the calls of the write but keeps the mocked answer: what is counted afterwards was
    // sent by the return to the page.
    send.mockClear();
    isShown = true;
    await act(async () => rerender({}));
  };

  // Neither a mere absence nor an upload of `FormData` makes the data count as out of date.
  await leaveAndReturn();
  await leaveAndReturn(() => request({ url: '/photo', method: 'post', params: new FormData() }));
  expect(send).not.toHaveBeenCalled();

  const write = () => request({ url: '/price', method: 'post' });
  send.mockResolvedValue({ data: { code: 0, data: 2 } });
  await leaveAndReturn(write);
  expect(result.current).toMatchObject({ data: 2, status: 'ready' });
  await leaveAndReturn(async () => {
    await write();
    // Fails only after the write has succeeded, so the page is out of date and its quiet renewal
    // breaks. Data and 'ready' stay, as the user has not asked for anything.
    send.mockRejectedValue(new axios.AxiosError('down', 'ERR_NETWORK'));
  });
  expect(send).toHaveBeenCalled();
  expect(result.current).toMatchObject({ data: 2, status: 'ready' });
  for (const sign of signs) expect(sign).not.toHaveBeenCalled();
});

test('a reply without data is there, and empty; a refused write renews what is on show', async () => {
  const send = jest.spyOn(axios, 'request').mockResolvedValue({ data: { code: 0 } });
  const { result } = renderHook(() => useLoad(() => request<string>({ url: '/note' }), []));
  await waitFor(() => expect(result.current).toMatchObject({ data: undefined, status: 'ready' }));

  send.mockImplementation(async ({ method }) => ({
    data: method === 'post' ? { code: -1, errorMsg: '已被领走' } : { code: 0, data: '已领走' },
  }));
  // The caller's rejection is swallowed here; the page hears of the refusal through 'WriteRefused'
  // and loads again without having been left.
  await act(() => request({ url: '/claim', method: 'post' }).catch(() => {}));
  await waitFor(() => expect(result.current.data).toBe('已领走'));
});

test('a load that is refused itself does not begin anew', async () => {
  const send = jest.spyOn(axios, 'request').mockResolvedValue({ data: { code: -1, errorMsg: '暂无权限' } });
  // `axios.request` may still be the spy of an earlier test, with its calls counted.
  send.mockClear();
  const load = async () => {
    // Puts the request off to a later microtask, so the hook must know the load as under way until
    // it ends, not just while `load` is being called. Otherwise its own refusal would start it
    // again.
    await undefined;
    return request({ url: '/score', method: 'post' });
  };
  const { result } = renderHook(() => useLoad(load, []));
  await waitFor(() => expect(result.current.status).toBe('failed'));
  expect(send).toHaveBeenCalledTimes(1);
});
