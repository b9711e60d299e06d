/*
 * Starts a whole platform on the loopback address and talks to it over real HTTP, so that routing,
 * body limits, sessions and headers are tested together. `post` and `get` go through `ask`, which
 * goes through `open`; a test uses a lower one when it needs a raw body, the headers or an
 * unfinished request. One server and one world serve all tests, so what one of them leaves behind
 * is still there for the next. Logins are made through `/control/session`, by name alone.
 */
import { type IncomingHttpHeaders, type OutgoingHttpHeaders, request, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { DEFAULT_API, MID_API } from '@/core/api';
import { createPlatform } from './platform';
import { serveFolder } from './serveApp';

interface Reply {
  /**
   * Optional because Node types it so for messages in general; a response that has arrived has
   * one.
   */
  status?: number;
  headers: IncomingHttpHeaders;
  text: string;
}

let platform: Server;

beforeAll(async () => {
  platform = createPlatform({ sessionKey: 'key', serveApp: serveFolder('server') });
  // Port 0 lets the system pick a free port, which `open` then reads from `platform.address()`.
  await new Promise<void>((resolve) => platform.listen(0, '127.0.0.1', resolve));
});
afterAll(async () => {
  // `close` waits until the open connections are gone, so these are cut first. Its event then ends
  // the world behind the server as well.
  platform.closeAllConnections();
  await new Promise((resolve) => platform.close(resolve));
});

/** The address goes out as it is written, whatever it holds. */
function open(method: string, path: string, headers: OutgoingHttpHeaders = {}) {
  const { port } = platform.address() as AddressInfo;
  // `path` is handed over as a string and not through `URL`, which would refuse `//`. `agent:
  // false` gives the request a connection of its own, so one that a fault destroys is not shared
  // with another request.
  const call = request({ host: '127.0.0.1', port, method, path, headers, agent: false });
  const reply = new Promise<Reply>((resolve, reject) => {
    // A connection that breaks before the headers ends in the call's `error`, one that breaks
    // within the body in the response's. Both have to reject, or a test of a lost answer would
    // wait for its timeout.
    call.on('error', reject).on('response', (response) => {
      const chunks: Buffer[] = [];
      response.on('error', reject).on('data', (chunk) => chunks.push(chunk));
      response.on('end', () =>
        resolve({ status: response.statusCode, headers: response.headers, text: Buffer.concat(chunks).toString() }),
      );
    });
  });
  // The call is returned unended, which lets a test send a body in parts; the caller has to `end`
  // it.
  return { call, reply };
}

/**
 * An object is sent as JSON, a string as it stands, which allows multipart bodies and broken JSON
 * such as `{`.
 */
function ask(method: string, path: string, body?: string | object, headers?: OutgoingHttpHeaders) {
  const { call, reply } = open(method, path, headers);
  call.end(typeof body === 'object' ? JSON.stringify(body) : body);
  return reply;
}

const post = async (path: string, body: object, token = '') =>
  JSON.parse((await ask('POST', path, body, { authorization: `Bearer ${token}` })).text);
const get = async (path: string, token = '') =>
  JSON.parse((await ask('GET', path, undefined, { authorization: `Bearer ${token}` })).text);

/**
 * The token is read off the reply itself, since this answer comes without the `code`, `data` and
 * `errorMsg` that wrap those of the API.
 */
const signIn = async (loginName: string): Promise<string> => (await post('/control/session', { loginName })).Token;

test('a path answers under its own host alone', async () => {
  const token = await signIn('luyuan');
  await expect(get(`/gateway${DEFAULT_API.GET_SELF_INFO}`, token)).resolves.toMatchObject({ code: 0 });
  // The route is looked up before the login is checked, so a wrong host gives -1 and not -401,
  // with a token as here or without one as below.
  await expect(get(`/common${DEFAULT_API.GET_SELF_INFO}`, token)).resolves.toMatchObject({ code: -1, data: null });
  await expect(get(`/gateway${MID_API.SKIN}`)).resolves.toMatchObject({ code: -1 });
});

test.each(['/img/%', '/%', '//', '/areas', '/control/fault'])(
  'the platform outlives a request for %s',
  async (path) => {
    // Failed requests are logged by the server, and the spy keeps that out of the test's output.
    // What counts is that an ordinary request afterwards still gets its answer.
    const log = jest.spyOn(console, 'error').mockImplementation();
    await ask('POST', path, '{');
    await ask('GET', path);
    log.mockRestore();
    await expect(get(`/common${MID_API.SKIN}`)).resolves.toMatchObject({ code: 0 });
  },
);

test('a write that is sent again, because its answer was lost, is stored once', async () => {
  const token = await signIn('luyuan');
  const url = `/gateway${DEFAULT_API.UPLOAD_IMAGE_NO_TOKEN}`;
  const part = '--x\r\nContent-Disposition: form-data; name="file"; filename="a.jpg"\r\n\r\na\r\n--x--\r\n';
  const upload = async (number: string) => {
    const type = 'multipart/form-data; boundary=x';
    const headers = { authorization: `Bearer ${token}`, requestid: number, 'content-type': type };
    return JSON.parse((await ask('POST', url, part, headers)).text).data.path;
  };
  // The fault is set by the path without `/gateway`, because the platform strips that first step
  // before it looks for faults.
  await post('/control/fault', { path: DEFAULT_API.UPLOAD_IMAGE_NO_TOKEN, how: 'lose' });
  // `lose` lets the upload be carried out, then breaks off after one of two announced bytes. Sent
  // again under number 1, it gets the stored reply and hence the same path; number 2 counts as a
  // new write and gets another.
  await expect(upload('1')).rejects.toThrow();
  const again = await upload('1');
  await expect(upload('1')).resolves.toBe(again);
  await expect(upload('2')).resolves.not.toBe(again);
});

// A caller can put anything into `Host`. A foreign name gives way to the loopback address, while
// `localhost:8080` is kept together with its port.
test.each([
  [{ host: 'evil.example' }, /^http:\/\/127\.0\.0\.1:\d+\/img\//],
  [{ host: 'localhost:8080' }, /^http:\/\/localhost:8080\/img\//],
])('links lead to this machine, whatever %o says', async (headers, address) => {
  const part = '--x\r\nContent-Disposition: form-data; name="file"; filename="a.jpg"\r\n\r\na\r\n--x--\r\n';
  const type = 'multipart/form-data; boundary=x';
  const url = `/gateway${DEFAULT_API.UPLOAD_IMAGE_NO_TOKEN}`;
  const { text } = await ask('POST', url, part, { ...headers, 'content-type': type });
  expect(JSON.parse(text).data.path).toMatch(address);
});

test('only this machine controls the platform, and no website that is open on it', async () => {
  const session = (headers: OutgoingHttpHeaders) =>
    ask('POST', '/control/session', { loginName: 'luyuan' }, headers).then(({ status }) => status);
  // `Origin` has to agree with `Host`, port included, and has to name this machine: the second
  // case fails by its port, the third agrees but is foreign.
  await expect(session({ host: '127.0.0.1:8080', origin: 'http://127.0.0.1:8080' })).resolves.toBe(200);
  await expect(session({ origin: 'http://127.0.0.1:3000' })).resolves.toBe(403);
  await expect(session({ host: 'evil.example', origin: 'http://evil.example' })).resolves.toBe(403);
  const token = await signIn('luyuan');
  // The ended token marks the present world. Neither a reset by GET nor one from a foreign origin
  // may replace that world, so the logout must still hold afterwards.
  await post(`/common${MID_API.LOGOUT}`, {}, token);
  await ask('GET', '/control/reset');
  await ask('POST', '/control/reset', {}, { origin: 'http://evil.example' });
  await expect(get(`/gateway${DEFAULT_API.GET_SELF_INFO}`, token)).resolves.toMatchObject({ code: -401 });
});

test('a request brings what it may need, and no more', async () => {
  const MB = 1024 * 1024;
  const tooLong = { code: -1, errorMsg: '内容过大，无法上传' };
  const token = await signIn('luyuan');
  // With its key, quotes and braces this body has 1,048,587 bytes, 11 more than one MB, and is
  // refused even to somebody signed in.
  await expect(post(`/gateway${DEFAULT_API.GET_AUTHENTICATE}`, { text: 'a'.repeat(MB) }, token)).resolves.toMatchObject(
    tooLong,
  );
  const upload = async (size: number, authorization: string) => {
    const head = '--x\r\nContent-Disposition: form-data; name="file"; filename="a.mp4"\r\n\r\n';
    const headers = { authorization, 'content-type': 'multipart/form-data; boundary=x' };
    const url = `/gateway${DEFAULT_API.UPLOAD_IMAGE_NO_TOKEN}`;
    return JSON.parse((await ask('POST', url, `${head}${'a'.repeat(size)}\r\n--x--\r\n`, headers)).text);
  };
  // A multipart body may be larger, and how large depends on the session: 9 MB pass for a
  // stranger, 11 MB do not, yet the same 11 MB pass with a token.
  await expect(upload(9 * MB, '')).resolves.toMatchObject({ code: 0 });
  await expect(upload(11 * MB, '')).resolves.toMatchObject(tooLong);
  await expect(upload(11 * MB, `Bearer ${token}`)).resolves.toMatchObject({ code: 0 });
});

test('an uploaded page is saved, never shown', async () => {
  const upload = async (name: string, type: string) => {
    const part = `--x\r\nContent-Disposition: form-data; name="file"; filename="${name}"\r\nContent-Type: ${type}\r\n\r\n`;
    const { text } = await ask('POST', `/gateway${DEFAULT_API.UPLOAD_IMAGE_NO_TOKEN}`, `${part}<p/>\r\n--x--\r\n`, {
      'content-type': 'multipart/form-data; boundary=x',
    });
    // The reply holds a full link, but `open` dials the platform itself, so the path is cut out of
    // it.
    const { headers } = await ask('GET', new URL(JSON.parse(text).data.path).pathname);
    return [headers['content-type'], headers['content-disposition']?.split(';')[0]];
  };
  const saved = ['application/octet-stream', 'attachment'];
  await expect(upload('page.xhtml', 'application/xhtml+xml')).resolves.toEqual(saved);
  await expect(upload('page.html', 'text/html')).resolves.toEqual(saved);
  // A header that lists two types does not count as a film, even if the first alone would.
  await expect(upload('film.mp4', 'video/mp4, text/html')).resolves.toEqual(saved);
  await expect(upload('film.mp4', 'video/mp4')).resolves.toEqual(['video/mp4', undefined]);
});

test('a token that was ended, or has more than its parts, opens nothing', async () => {
  const token = await signIn('luyuan');
  const path = `/gateway${DEFAULT_API.GET_SELF_INFO}`;
  await expect(get(path, `${token}.x`)).resolves.toMatchObject({ code: -401 });
  await post(`/common${MID_API.LOGOUT}`, {}, token);
  await expect(get(path, token)).resolves.toMatchObject({ code: -401 });
  await expect(get(path, `${token}.x`)).resolves.toMatchObject({ code: -401 });
});

test('whoever sends no code has proven no phone', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const phone = '13905120002';
  const check = (code?: string) =>
    post(`/gateway${DEFAULT_API.CHECK_AGENT_REGISTER_PHONE_VERIFY_CODE}`, { phone, code });
  await post(`/gateway${DEFAULT_API.SEND_AGENT_REGISTER_PHONE_VERIFY_CODE}`, { phone });
  const [{ code }] = (await get('/control/sinks/sms')).slice(-1);
  await expect(check(code)).resolves.toMatchObject({ code: 0, data: expect.any(String) });

  // `JSON.stringify` drops an undefined field, so this body holds the phone alone.
  await expect(check()).resolves.toMatchObject({ code: -1, data: null });
  const application = { cellPhone: phone, storeId: 'store-1' };
  const applied = await post(`/gateway${DEFAULT_API.POST_REGISTER_VOCATIONAL_WORK_ROLE}`, application);
  expect(applied.errorMsg).toBe('手机号验证已过期，请重新验证');
});

test('a city counts for who has a post there', async () => {
  const contracts = async (loginName: string, region: string) => {
    const headers = { authorization: `Bearer ${await signIn(loginName)}`, region };
    const { text } = await ask('POST', `/gateway${DEFAULT_API.CONTRACT_LIST}`, { size: 1000 }, headers);
    return JSON.parse(text).data.totalRecords;
  };
  const ofManager = await contracts('fumingyuan', 'sz');
  expect(ofManager).toBeGreaterThan(0);
  // He has no post in `wx`, so his own city overrules the header and the count stays the same.
  // `luyuan` has posts in both, so there the header decides.
  await expect(contracts('fumingyuan', 'wx')).resolves.toBe(ofManager);
  await expect(contracts('luyuan', 'wx')).resolves.not.toBe(await contracts('luyuan', 'sz'));
});

test('a request runs in the role it was sent in, however slowly it arrives', async () => {
  const [first, second] = await Promise.all(
    ['310', '020'].map(async (roleCode) => {
      const role = { region: 'sz', brandId: roleCode === '310' ? '' : '12', roleCode };
      return (await post(`/common${MID_API.SWITCH_USER_ROLE}`, role, await signIn('luyuan'))).data.token as string;
    }),
  );
  const rights = `/gateway${DEFAULT_API.GET_AUTHENTICATE}`;
  const { data: expected } = await post(rights, {}, first);

  const { call, reply } = open('POST', rights, { authorization: `Bearer ${first}` });
  // Half of the body is sent, and the pause lets it arrive. The second token is then used while
  // the first request still waits: an account settled before the body was complete could by now
  // stand in the other role.
  call.write('{');
  await new Promise((resolve) => setTimeout(resolve, 50));
  await expect(post(rights, {}, second)).resolves.not.toMatchObject({ data: expected });
  call.end('}');
  expect(JSON.parse((await reply).text).data).toEqual(expected);
});
