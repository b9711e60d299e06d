/*
 * Runs the whole platform on a local port and uses its chat as a phone does, by HTTP requests and
 * by MQTT 5 over a web socket. `register` signs in, registers for the chat and returns requests
 * that carry the chat's token; `connect` opens the broker's side with the account and that same
 * token. All tests share one platform, so chats, resets and changed accounts outlast the test that
 * made them.
 */
import type { AddressInfo } from 'node:net';
import { generate, type Packet, parser } from 'mqtt-packet';
import { WebSocket } from 'ws';
import { IM_API, MID_API } from '@/core/api';
import { topicOf } from '@/im/brokerPackets';
import { encodePubAck } from '@/im/messageFrames';
import { createPlatform } from '../platform';
import { serveFolder } from '../serveApp';
import { APPROVAL_SYSTEM } from './morning';

const version = { protocolVersion: 5 };
const platform = createPlatform({ sessionKey: 'key', serveApp: serveFolder('server') });
/**
 * A function, because the port is known only once the platform listens: it asks for port 0, and
 * the system picks a free one.
 */
const address = () => `127.0.0.1:${(platform.address() as AddressInfo).port}`;

beforeAll(() => new Promise<void>((resolve) => platform.listen(0, '127.0.0.1', resolve)));
const connections: WebSocket[] = [];
afterAll(async () => {
  // `closeAllConnections` does not reach sockets that were upgraded to web sockets, and `close`
  // calls back only when every connection has ended, so these are ended first.
  for (const connection of connections) connection.terminate();
  platform.closeAllConnections();
  await new Promise((resolve) => platform.close(resolve));
});

async function post(path: string, body: object, headers: Record<string, string> = {}) {
  const reply = await fetch(`http://${address()}${path}`, { method: 'POST', body: JSON.stringify(body), headers });
  return reply.json();
}

/** Somebody whose chat is registered. */
async function register(loginName: string) {
  const { Token } = await post('/control/session', { loginName });
  // Two tokens are in use: the session's, sent as a bearer, registers the chat and signs out; the
  // chat's own, sent as `token`, goes with each request of `ask`.
  const session = { authorization: `Bearer ${Token}` };
  const { data } = await post(`/im${IM_API.IM_REGISTER}`, {}, session);
  return {
    account: data.account as string,
    token: data.token as string,
    ask: (path: string, body: object, headers = {}) => post(`/im${path}`, body, { token: data.token, ...headers }),
    signOut: () => post(`/common${MID_API.LOGOUT}`, {}, session),
  };
}

/** A connection to the broker: what it answers, packet by packet. */
async function connect(username: string, password: string) {
  const socket = new WebSocket(`ws://${address()}/mqtt`);
  connections.push(socket);
  await new Promise((resolve) => socket.once('open', resolve));
  const reader = parser(version);
  // Answers carry nothing that ties them to a question, so each one goes to the oldest question
  // still open. Published packets are left out, because the broker sends waiting messages without
  // being asked.
  const waiting: ((packet: Packet) => void)[] = [];
  reader.on('packet', (packet) => packet.cmd !== 'publish' && waiting.shift()?.(packet));
  socket.on('message', (bytes: Buffer) => reader.parse(bytes));
  const ask = (packet: Packet) =>
    new Promise<Packet>((resolve) => {
      // Queued before sending, so that the answer finds its place in the line.
      waiting.push(resolve);
      socket.send(generate(packet, version));
    });
  const id = { clientId: 'phone', protocolId: 'MQTT', protocolVersion: 5, clean: true, keepalive: 30 } as const;
  // Waits for the `connack`, which would otherwise still be ahead of the answer to the first
  // question.
  await ask({ cmd: 'connect', ...id, username, password: Buffer.from(password) });
  return ask;
}

test('the chat ends with the session, for requests and for the connection that stands', async () => {
  const { account, token, ask, signOut } = await register('luyuan');
  const send = await connect(account, token);
  // Shows that the connection stood before signing out, so that its end below comes from the
  // session.
  expect(await send({ cmd: 'pingreq' })).toMatchObject({ cmd: 'pingresp' });
  expect(await ask(IM_API.GET_ALL_SESSIONS, {})).toMatchObject({ code: 0 });

  await signOut();
  expect(await ask(IM_API.GET_ALL_SESSIONS, {})).toMatchObject({ code: -1 });
  // At this quality of service a publish gets no acknowledgement. The answer awaited here is the
  // broker's own `disconnect`, with 135 for "not authorized", sent as soon as it finds the session
  // closed.
  const payload = Buffer.from(encodePubAck({ msgId: '1' }));
  const message = { cmd: 'publish', topic: topicOf('puback'), payload, qos: 0, dup: false, retain: false } as const;
  expect(await send(message)).toMatchObject({ cmd: 'disconnect', reasonCode: 135 });
});

test('a phone that asks without registering anew finds the morning’s chats, whose messages it knows again', async () => {
  const { ask } = await register('luyuan');
  // Gives two lists, the ids of the chats and those of their messages.
  const idsOf = async () => {
    const { data: chats } = await ask(IM_API.GET_ALL_SESSIONS, {});
    const conversationIds = chats.map(({ conversationId }: { conversationId: string }) => conversationId);
    const { data: messages } = await ask(IM_API.GET_OFFLINE_MESSAGES, { conversationIds });
    return [conversationIds, messages.map(({ msgId }: { msgId: string }) => msgId)];
  };
  const before = await idsOf();
  // Neither list may be empty, or their being equal after the reset would prove nothing.
  expect(before).not.toContainEqual([]);
  await post('/control/reset', {});
  expect(await idsOf()).toEqual(before);
});

test('a group has a name of 4 to 20 characters, and its picture is a text', async () => {
  const { ask } = await register('luyuan');
  const { account: member } = await register('zhoumin');
  const create = async (name: unknown, avatar: unknown = '') => {
    const { code } = await ask(IM_API.CREATE_GROUP_SESSION, { name, avatar, memberAccounts: [member] });
    return code;
  };
  // Exactly four characters, the shortest name that is taken.
  expect(await create('周末带看')).toBe(0);
  // The name with spaces is four characters long but two without them, so outer spaces do not
  // count. 21 characters are one too many, and an object with a fitting `length` is still no text.
  for (const name of [undefined, '', ' 周末 ', '周'.repeat(21), { length: 5 }]) expect(await create(name)).toBe(-1);
  expect(await create('周末带看', { src: '' })).toBe(-1);
});

test('how an approval stands is told to those alone who have its card', async () => {
  // Both are registered and ask the very same question, with the same `callback` header, so the
  // answers can differ only by who asks.
  const [approver, stranger] = [await register('shenguoping'), await register('luyuan')];
  const question = [IM_API.GET_OA_MESSAGE_STATUS, { targetId: 'approval-1' }, { callback: APPROVAL_SYSTEM }] as const;
  expect(await approver.ask(...question)).toMatchObject({ code: 0, data: { status: 1 } });
  expect(await stranger.ask(...question)).toMatchObject({ code: -1, data: null });
});

test('who opens a chat with somebody who has left reads that, and takes him into no group', async () => {
  const { account } = await register('guchen');
  const { ask } = await register('luyuan');
  const open = () => ask(IM_API.CREATE_SESSION, { account });
  // Opened while he still works there, which leaves a chat in the list for the last check.
  expect(await open()).toMatchObject({ code: 0, data: { extras: '湖东店' } });
  await post('/control/account', { loginName: 'guchen', employment: 'gone' });
  expect(await open()).toMatchObject({ code: -1, errorMsg: '顾晨已离职，无法发起聊天' });
  const group = { name: '带看小组', avatar: '', memberAccounts: [account] };
  // He is the only one chosen, so without him the group has nobody left to invite.
  expect(await ask(IM_API.CREATE_GROUP_SESSION, group)).toMatchObject({ code: -1, errorMsg: '请选择群成员' });
  // The chat from before stays in the list, but now says that he has left.
  expect((await ask(IM_API.GET_ALL_SESSIONS, {})).data).toContainEqual(
    expect.objectContaining({ conversationInfo: expect.objectContaining({ name: '顾晨', extras: '已离职' }) }),
  );
});
