/*
 * Exercises `request` and its helpers with axios replaced by a spy, so that no call leaves the
 * machine. A test queues replies with `answer`, runs the call and reads through `sent` what was
 * handed to axios. The guard, the write numbers and the session state live in modules and outlast
 * a single test, so calls are brought to an end and `beforeEach` restores storage and the login
 * flag. Time is faked, as the session and network checks run on timers.
 */
import axios, { type AxiosRequestConfig } from 'axios';
import { AppStorage } from '../AppStorage';
import { surroundings } from '../surroundings';
import { pendingRequests } from './PendingRequests';
import type { RequestOptions } from './RequestOptions';
import { askAfterEqual, isRefusedDuplicate, orElse, request, whatCame } from './request';
import { onSessionExpired, sessionExpiry } from './sessionExpiry';

const send = jest.spyOn(axios, 'request');
const showError = jest.spyOn(surroundings, 'showError');
// The network check that follows a lost call finds the server at once, so no polling starts.
jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
const signOut = jest.fn();
onSessionExpired(signOut);

/**
 * Queued answers are used up in order, one for each call that reaches axios; a refused duplicate
 * takes none.
 */
const answer = (data: unknown) => send.mockResolvedValueOnce({ data });
const sent = () => send.mock.lastCall?.[0] as AxiosRequestConfig;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // `clearAllMocks` forgets calls but keeps implementations. This also drops unused queued answers
  // and a lasting `mockResolvedValue` of the test before.
  send.mockReset();
  AppStorage.clear();
  AppStorage.save('UserToken', 'token-1');
  AppStorage.save('region', 'sz');
  sessionExpiry.resetLoginState = false;
});
afterEach(() => jest.useRealTimers());

test.each<[string, unknown, unknown]>([
  ['data is unwrapped', { code: 0, data: { id: 1 } }, { id: 1 }],
  ['data null is handed on', { code: 0, data: null }, null],
  ['without data it is null as well', { code: 0 }, null],
  ['an older reply comes back whole', { Success: true, Data: 5 }, { Success: true, Data: 5 }],
])('%s', async (_name, reply, result) => {
  answer(reply);
  await expect(request({ url: '/x' })).resolves.toEqual(result);
});

test('members that come as null are absent at every depth, gaps of a list stay', async () => {
  answer({ code: 0, data: { agent: null, rooms: [{ area: null, name: '卧室' }], trend: [1, null] } });
  const reply = await request<{ agent?: string }>({ url: '/x' });
  // A default in destructuring stands in for undefined only; a null would have come through as it
  // is.
  const { agent = '暂无' } = reply;
  expect(agent).toBe('暂无');
  // Strict, because `toEqual` would also accept a key that is present with the value undefined.
  expect(reply).toStrictEqual({ rooms: [{ name: '卧室' }], trend: [1, null] });
  answer({ Success: true, Data: { id: null } });
  await expect(request({ url: '/x' })).resolves.toEqual({ Success: true, Data: {} });
});

// The last column says whether the outcome counts as lost. A reply that is no record leaves open
// whether the write was done, so its repetition carries the same RequestId. A record with an
// unusable code is an answer, and the next write gets a new number.
test.each<[string, unknown, boolean]>([
  ["a gateway's page", '<html></html>', true],
  ['an empty body', '', true],
  ['no body', null, true],
  ['a code that is null', { code: null, data: {} }, false],
  ['a code without text', { code: '', data: {} }, false],
])('%s is a failure', async (_name, reply, isLost) => {
  const numberOf = () => sent().headers?.RequestId;
  const write = () => request({ url: '/x', method: 'post' });
  answer(reply);
  await expect(write()).rejects.toBeTruthy();
  expect(showError).toHaveBeenCalledWith('服务器异常');
  const first = numberOf();
  answer({ code: 0 });
  await write();
  expect(numberOf() === first).toBe(isLost);
});

test.each<[string, unknown, string]>([
  ['its message', { code: 7, errorMsg: '余额不足' }, '余额不足'],
  ['the message of an older service', { Success: false, Msg: '不存在' }, '不存在'],
  ['a general text without one', { code: 7 }, '服务器异常'],
])('a failure rejects with the reply and shows %s', async (_name, reply, text) => {
  answer(reply);
  await expect(request({ url: '/x' })).rejects.toEqual(reply);
  expect(showError).toHaveBeenCalledWith(text);
  // With `needResponse` the same failure resolves, and the caller has to compare with -1.
  answer(reply);
  await expect(request({ url: '/x', needResponse: true })).resolves.toBe(-1);
});

test('a time-out is code 408, a broken line has no code', async () => {
  send.mockRejectedValueOnce(new axios.AxiosError('slow', 'ECONNABORTED'));
  await expect(request({ url: '/x' })).rejects.toMatchObject({ code: 408 });
  send.mockRejectedValueOnce(new axios.AxiosError('down', 'ERR_NETWORK'));
  // Without a code or `errorMsg` the rejection is no refusal: the server may have done what was
  // asked.
  await expect(request({ url: '/x' })).rejects.not.toHaveProperty('code');
  expect(showError).toHaveBeenLastCalledWith('服务器异常');
});

test('headers: the stored region and token, laid over by those of the caller', async () => {
  answer({ code: 0 });
  // The caller's region also picks the domain, as the base address is looked up from the merged
  // headers.
  await request({ url: '/x', headers: { region: 'wx' } });
  expect(sent().headers).toMatchObject({ region: 'wx', Authorization: 'Bearer token-1', RequestSource: 'vave_app' });
  answer({ code: 0 });
  await request({ url: '/x', noToken: true });
  expect(sent().headers).not.toHaveProperty('Authorization');
});

test('query values: absent ones left out, lists repeat their key, records as JSON text', async () => {
  answer({ code: 0 });
  await request({ url: '/x', params: { a: 0, b: null, ids: [1, 2], range: { from: 1 } } });
  const { params, paramsSerializer } = sent();
  // The spy stands where axios would build the address, so the serializer is run by hand. The 0
  // stays in the query, for only null and undefined are skipped.
  const text = (paramsSerializer as { serialize: (params: object) => string }).serialize(params);
  expect(decodeURIComponent(text)).toBe('a=0&ids[]=1&ids[]=2&range={"from":1}');
});

describe('the duplicate guard', () => {
  const form = (name: string) => {
    const data = new FormData();
    // The same bytes each time: the name given here is enough to set the keys of two uploads
    // apart.
    data.append('file', new Blob(['picture']), name);
    return data;
  };

  test.each<[string, RequestOptions, RequestOptions, boolean]>([
    ['equal writes', { url: '/a', method: 'POST' }, { url: '/a', method: 'post' }, true],
    [
      'other bodies',
      { url: '/a', method: 'post', params: { n: 1 } },
      { url: '/a', method: 'post', params: { n: 2 } },
      false,
    ],
    ['reads', { url: '/a' }, { url: '/a' }, false],
    ['exempt writes', { url: '/a', method: 'post' }, { url: '/a', method: 'post', isNotCheckRequest: true }, false],
    [
      'uploads side by side',
      { url: '/a', method: 'post', params: form('1.jpg') },
      { url: '/a', method: 'post', params: form('2.jpg') },
      false,
    ],
  ])('%s', async (_name, first, second, refused) => {
    // Holds the first call open until `finish` is called, so that the second meets it under way.
    let finish = (_reply: unknown) => {};
    send.mockReturnValueOnce(new Promise((resolve) => (finish = resolve)));
    const running = request(first);
    // Meant for the second call. Where that is refused, this answer stays in the queue and serves
    // the last request of the test, with the same result.
    answer({ code: 0 });
    const outcome = await request({ ...second, isShowLoading: true }).then(
      () => undefined,
      (error) => error,
    );
    expect(isRefusedDuplicate(outcome)).toBe(refused);
    // A duplicate passes through `orElse`, so that `askAfterEqual` can see it and ask again; an
    // ordinary failure gives way to the substitute.
    if (refused) await expect(orElse(Promise.reject(outcome), 'nothing')).rejects.toBe(outcome);
    await expect(orElse(Promise.reject({ code: 500 }), 'nothing')).resolves.toBe('nothing');

    finish({ data: { code: 0 } });
    await running;
    send.mockResolvedValue({ data: { code: 0 } });
    // The key is given up when the call ends, so the same write is accepted again.
    await expect(request(first)).resolves.toBeNull();
  });

  test('of several answers those that came are shown, and a failure only where none did', async () => {
    const refused = () => Promise.reject({ code: 500 });
    // The failed request is undefined and the empty answer null, which keeps the two apart.
    await expect(whatCame([refused(), Promise.resolve(null)])).resolves.toEqual([undefined, null]);
    await expect(whatCame([refused(), refused()])).rejects.toEqual({ code: 500 });
  });

  test('a page that is brought up to date keeps what it can do without when the answer is lost, not when it is refused', async () => {
    // `orElse` has to be called inside the quiet watch: it notes at its call, not at the failure,
    // whether the page is quiet.
    const renewed = (outcome: object) =>
      askAfterEqual(
        () => orElse(Promise.reject(outcome), 'nothing'),
        () => true,
        true,
      );
    await expect(renewed({ name: 'AxiosError' })).rejects.toMatchObject({ name: 'AxiosError' });
    await expect(renewed({ code: -1, errorMsg: '暂无权限' })).resolves.toBe('nothing');
  });

  test('a page that is brought up to date in two steps makes no sound when the second answer is lost, and keeps what it has', async () => {
    answer({ code: 0, data: { id: 7 } });
    send.mockRejectedValueOnce({ name: 'AxiosError', message: 'Network Error' });
    const load = async () => {
      // Taken before the first `await`, while the watch is still set. Without `step` the second
      // request would run outside it, show a toast and be replaced by "nothing".
      const step = pendingRequests.steps();
      const task = await request<{ id: number }>({ url: '/task' });
      return step(() => orElse(request({ url: `/detail/${task.id}` }), 'nothing'));
    };
    const renewed = askAfterEqual(load, () => true, true);
    await expect(renewed).rejects.toMatchObject({ message: 'Network Error' });
    expect(sent().url).toBe('/detail/7');
    expect(showError).not.toHaveBeenCalled();
  });

  test('a page of several calls that is loaded again sends each of them once more', async () => {
    send.mockImplementation(
      ({ url }) => new Promise((resolve) => setTimeout(resolve, url === '/slow' ? 90 : 20, { data: { code: 0 } })),
    );
    const load = () => Promise.all(['/quick', '/slow'].map((url) => request({ url, method: 'post' })));
    // The second load is refused on both addresses and waits for both, 90 ms, before it asks
    // again: 2 + 2 = 4 calls. Had it waited for `/quick` alone, it would have sent that one at 20
    // ms, been refused on `/slow` and sent both later, five in all.
    const loads = [askAfterEqual(load, () => true), askAfterEqual(load, () => true)];
    await jest.runAllTimersAsync();
    await Promise.all(loads);
    expect(send).toHaveBeenCalledTimes(4);
  });
});

test('a write keeps its number until it has been answered, a page that loads has none', async () => {
  const write = (n: number) => request({ url: '/x', method: 'post', params: { n } });
  // Swallows the failure, since the number sent matters here and not the outcome.
  const numberOf = async (call: Promise<unknown>) => {
    await call.catch(() => {});
    return sent().headers?.RequestId;
  };
  send.mockRejectedValueOnce(new axios.AxiosError('down', 'ERR_NETWORK'));
  const first = await numberOf(write(1));
  send.mockResolvedValue({ data: { code: 0 } });
  // The lost write is repeated under its old number. This time it is answered, so the next equal
  // write counts as a new one.
  await expect(numberOf(write(1))).resolves.toBe(first);
  await expect(numberOf(write(1))).resolves.not.toBe(first);

  // A GET has no key in the duplicate guard; `isWrite` alone gives it a number.
  const call = () => request({ url: '/call/1', isWrite: true });
  send.mockRejectedValueOnce(new axios.AxiosError('down', 'ERR_NETWORK'));
  const rung = await numberOf(call());
  // Without this check two missing numbers would pass as equal below.
  expect(rung).toBeTruthy();
  await expect(numberOf(call())).resolves.toBe(rung);

  send.mockRejectedValueOnce(new axios.AxiosError('down', 'ERR_NETWORK'));
  const followed = await numberOf(write(1));
  // Another body at the same address gets its own number, and its answer also ends the number kept
  // for the first body, as `answered` is told only the address.
  await expect(numberOf(write(2))).resolves.not.toBe(followed);
  await expect(numberOf(write(1))).resolves.not.toBe(followed);
  await expect(
    numberOf(
      askAfterEqual(
        () => write(1),
        () => true,
      ),
    ),
  ).resolves.toBeUndefined();
});

test('a cancelled call ends the loading toast it showed and rejects silently', async () => {
  const endLoading = jest.fn();
  const showLoading = jest.spyOn(surroundings, 'showLoading').mockReturnValue(endLoading);
  send.mockRejectedValueOnce(new axios.CanceledError('left'));
  await expect(request({ url: '/x', isShowLoading: true, source: axios.CancelToken.source() })).rejects.toThrow('left');
  // The toast is ended in `finally`, which runs although a cancelled call is thrown on at once,
  // before any message.
  expect(endLoading).toHaveBeenCalledTimes(1);
  expect(showError).not.toHaveBeenCalled();
  // `clearAllMocks` would leave this stub in place for the tests that follow.
  showLoading.mockRestore();
});

describe('an expired session', () => {
  const expire = () => {
    answer({ code: -401, errorMsg: '登录已过期' });
    // Rejects in spite of `needResponse`: an expired session is thrown before -1 could be
    // returned.
    return expect(request({ url: '/x', needResponse: true })).rejects.toMatchObject({ code: -401 });
  };

  test('several replies show one message and sign out once', async () => {
    await expire();
    await expire();
    // Signing out waits for a timer, so the clock has to move before it can be counted.
    jest.advanceTimersByTime(1000);
    expect(showError).toHaveBeenCalledTimes(1);
    expect(signOut).toHaveBeenCalledTimes(1);
  });

  test('the message server, which knows the user by another token, ends it as well', async () => {
    answer({ code: -401, errorMsg: '登录已过期' });
    // No Authorization is sent, but a `token` header is; the session reported as expired is then
    // the stored "token-1", not "chat".
    const call = request({ url: '/x', noToken: true, headers: { token: 'chat' } });
    await expect(call).rejects.toMatchObject({ code: -401 });
    jest.advanceTimersByTime(1000);
    expect(signOut).toHaveBeenCalledTimes(1);
  });

  test('a late reply of an earlier session leaves the new one alone', async () => {
    let finish = (_reply: unknown) => {};
    send.mockReturnValueOnce(new Promise((resolve) => (finish = resolve)));
    const late = request({ url: '/x' });
    // The call went out with "token-1". Its reply is measured against that token, which is no
    // longer the stored one.
    AppStorage.save('UserToken', 'token-2');
    finish({ data: { code: -401 } });
    await expect(late).rejects.toMatchObject({ code: -401 });

    await expire();
    // Now the login changes between the reply and the delayed sign-out, which must then not end
    // the session of "token-3".
    AppStorage.save('UserToken', 'token-3');
    jest.advanceTimersByTime(1000);
    expect(signOut).not.toHaveBeenCalled();
    expect(sessionExpiry.resetLoginState).toBe(false);
  });
});
