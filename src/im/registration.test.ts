/*
 * Runs the chat's sign-in and connection through the real store, with the database, the services
 * and the broker replaced by mocks. Each connection the code opens leaves its callbacks in
 * `mockConnections`, and the tests play the broker by calling them. Store and list live on from
 * test to test, so a test takes the newest connection, not the first.
 */
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { FAILED, imService } from '@/services/imService';
import { appStore } from '@/store/appStore';
import { Im, type ImClient } from './Im';
import { imActions } from './imActions';

jest.mock('@/device/database', () => require('@/testing/memoryDatabase'));
jest.mock('@/services/accountService', () => ({ accountService: { getUserInfo: async () => ({}) } }));
jest.mock('@/services/imService', () => ({
  FAILED: -1,
  imService: { registerIM: jest.fn(), getAllSessionIdList: async () => [] },
}));

interface Connection {
  connect(): void;
  disconnect(packet: object): void;
  close(): void;
  failure(): void;
}
/**
 * Jest moves `jest.mock` calls above the imports and lets their factories use outer variables only
 * if the name begins with `mock`.
 */
const mockConnections: Connection[] = [];
jest.mock('./brokerConnection', () => ({
  connectToBroker: (_options: object, on: Connection) => {
    mockConnections.push(on);
    return { end: jest.fn(), reconnect: jest.fn(), publish: jest.fn(), sendReceipt: jest.fn() };
  },
}));

const registerIM = imService.registerIM as jest.Mock;
const { dispatch, getState, subscribe } = appStore;
const im = () => getState().im;
/**
 * Waits for a timer, by which time promise chains that were ready to go on have run. The fake
 * clock moves on with the real one, so the timer does fire.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

/** The values that the sign-in's progress passes through. */
async function progressOf(action: () => Promise<unknown>) {
  const seen = [im().imLoginLoading];
  // The store calls this on every dispatch, so a value is noted only when it differs from the last
  // one.
  const stop = subscribe(() => seen.at(-1) !== im().imLoginLoading && seen.push(im().imLoginLoading));
  await action();
  await settle();
  stop();
  return seen;
}
const signIn = () => dispatch(imActions.reconnectImService());

beforeEach(() => {
  const session = { publicId: 'me', Id: '1', Token: 't', Authenticate: { messageIM: true } };
  for (const [key, value] of Object.entries(session)) AppStorage.save(key, value);
  // The reset also clears the call count, which the first test relies on.
  registerIM.mockReset().mockResolvedValue({ token: 't', account: 'me', clientId: 'c' });
});
afterEach(() => events.emit('SignedOut'));
// The receipts wait two seconds; the test does not.
jest.useFakeTimers({ advanceTimers: true });

test('a sign-in that fails says so, and the next one registers again; two at once are one', async () => {
  registerIM.mockResolvedValueOnce(FAILED);
  expect(await progressOf(signIn)).toEqual([0, 1, 3, 0]);
  expect(await progressOf(() => Promise.all([signIn(), signIn()]))).toEqual([0, 1]);
  // One call for the failed sign-in and one for the two made together.
  expect(registerIM).toHaveBeenCalledTimes(2);
  expect(await progressOf(async () => mockConnections.at(-1)?.connect())).toEqual([1, 2, 0]);
  expect(im().imIsConnected).toBe(true);
});

test('a lost connection is made anew, one taken over is not, and an older one changes nothing any more', async () => {
  await signIn();
  await settle();
  const older = mockConnections.at(-1);
  older?.connect();
  older?.close();
  const client = Im() as ImClient;
  await signIn();
  // Signing in after a loss keeps the same client object, and its status is 1 until the broker
  // answers.
  expect(Im()).toBe(client);
  expect(client.connectedStatus).toBe(1);

  older?.connect();
  older?.disconnect({ reasonCode: 142 });
  expect(im()).toMatchObject({ isKicked: true, imIsConnected: false });
  expect(Im()).toEqual({ connectedStatus: 0 });

  await signIn();
  await settle();
  mockConnections.at(-1)?.connect();
  // These late calls come from the connection before the present one and must leave the new state
  // alone.
  older?.close();
  older?.failure();
  expect(im().imIsConnected).toBe(true);
  expect(Im().connectedStatus).toBe(2);
});
