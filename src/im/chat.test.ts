import { waitFor } from '@testing-library/react-native';
import { AppStorage } from '@/core/AppStorage';
import { FAILED, type ImHistoryRecord, imService } from '@/services/imService';
import { appStore } from '@/store/appStore';
import { dealGroupMsg } from './actions/groupEvents';
import { handleIncomingMessage } from './actions/incoming';
import { imActions } from './imActions';
import {
  type ConversationRecord,
  createImTable,
  getContactRow,
  getDataFromTable,
  IM_MESSAGE_TABLE_NAME,
  initDB,
  insertLargeGroupContactMembersToDb,
  insertNewContacts,
} from './imDatabase';
import { encodeChatMessage } from './messageFrames';
import { CONVERSATION_TYPE, type DecodedChatMessage, TEXT_TYPE } from './messageTypes';

jest.mock('@/device/database', () => require('@/testing/memoryDatabase'));
jest.mock('@/services/imService', () => ({ FAILED: -1, imService: {} }));

const server = imService as unknown as Record<keyof typeof imService, jest.Mock>;
const { dispatch } = appStore;
const im = () => appStore.getState().im;

const person = (name: string, fields: Partial<ConversationRecord> = {}): ConversationRecord => ({
  conversationId: `with-${name}`,
  conversationType: CONVERSATION_TYPE.private,
  publishTopic: `t/${name}`,
  name,
  avatar: '',
  account: name,
  extras: '',
  top: 0,
  lastActTime: 0,
  status: 1,
  ...fields,
});

const message = (name: string, number: number, fields: object = {}) =>
  ({
    msgType: TEXT_TYPE,
    msg: `${name} ${number}`,
    msgId: `${name}-${number}`,
    clientMsgId: `phone-${name}-${number}`,
    timestamp: number * 1000,
    conversationId: `with-${name}`,
    account: name,
    name,
    avatar: '',
    conversationType: CONVERSATION_TYPE.private,
    ...fields,
  }) as DecodedChatMessage;

const record = (name: string, number: number): ImHistoryRecord => {
  const { timestamp, msgId, clientMsgId } = message(name, number);
  const content = { msgType: TEXT_TYPE, msg: `${name} ${number}` } as const;
  const frame = encodeChatMessage(content, { msgId, clientMsgId, timestamp, conversationId: `with-${name}` });
  const payload = Buffer.from(frame).toString('base64');
  return { payload, readStatus: 1, from: name, name, avatar: '', timestamp, msgId };
};

const receive = (...messages: DecodedChatMessage[]) =>
  Promise.all(messages.map((received) => dispatch(handleIncomingMessage(received))));
const open = (name: string) => dispatch(imActions.createImSession({ userId: name, name }, person(name)));
const loadMore = (name: string) => dispatch(imActions.getConversationMsg(`with-${name}`));
const shown = () => im().imMsgArr.map((item) => 'text' in item && item.text);

let users = 0;
beforeEach(async () => {
  AppStorage.save('publicId', 'me');
  dispatch(imActions.loginOutClearImInfo());
  for (const name of Object.keys(server)) delete server[name as keyof typeof server];
  server.getHistoryMessageList = jest.fn(async () => []);
  users += 1;
  await initDB(String(users));
  await createImTable();
  await insertNewContacts([person('a'), person('b')]);
});

test('a message is stored, shown and counted once, however often it comes', async () => {
  await receive(message('a', 1), message('a', 2), message('a', 1), message('b', 1));
  expect(im()).toMatchObject({ imUnread: { 'with-a': 2, 'with-b': 1 }, imTotalUnreadNum: 3 });
  expect(im().lastestMessage['with-a']).toMatchObject({ content: 'a 2', preString: 'a:$nicknName$' });

  await receive(message('a', 0));
  expect(im().lastestMessage['with-a']?.content).toBe('a 2');

  await open('a');
  await dispatch(imActions.clearUnread('with-a'));
  await receive(message('a', 3), message('a', 3));
  await loadMore('a');
  expect(shown()).toEqual(['a 3', 'a 2', 'a 1', 'a 0']);
  expect(im()).toMatchObject({ imUnread: { 'with-a': 0 }, imTotalUnreadNum: 1 });
  expect(await getContactRow('with-a')).toMatchObject({ unreadNum: 0, messageId: 'a-3' });
});

test('two quick messages of a new conversation list it once; one that cannot be looked up is not taken in', async () => {
  const { conversationId, conversationType, top, lastActTime, ...conversationInfo } = person('c');
  const reply = { conversationId, conversationType, top, lastActTime, conversationInfo };
  server.getConversionInfo = jest.fn(async () => FAILED);
  await expect(receive(message('c', 1))).rejects.toThrow();
  server.getConversionInfo.mockImplementation(async () => reply);
  await receive(message('c', 1), message('c', 2));
  expect(im().sessionIdList.map(({ name }) => name)).toEqual(['c']);
  expect(im().imUnread['with-c']).toBe(2);
});

test('earlier messages come from the phone, then from the server, and none comes twice', async () => {
  for (let number = 20; number < 45; number += 1) await receive(message('a', number));
  await open('a');
  await receive(message('a', 45));
  await loadMore('a');
  expect(shown()).toHaveLength(20);
  expect(server.getHistoryMessageList).not.toHaveBeenCalled();

  server.getHistoryMessageList.mockResolvedValueOnce(-1);
  await loadMore('a');
  expect(shown()).toHaveLength(26);
  expect(im().sessionInfo).toMatchObject({ imLoadEarlier: true, imIsLoadingEarlier: false });

  server.getHistoryMessageList.mockResolvedValueOnce([record('a', 21), record('a', 20), record('a', 19)]);
  await loadMore('a');
  expect(server.getHistoryMessageList.mock.lastCall[0]).toMatchObject({ lastMessageId: 'a-20' });
  expect(shown().slice(-2)).toEqual(['a 20', 'a 19']);
  expect(im().imMsgId).toBe('a-19');
  await loadMore('a');
  expect(im().sessionInfo.imLoadEarlier).toBe(false);
});

test('an own message whose acknowledgement was lost is found again in the history', async () => {
  await open('a');
  await dispatch(imActions.sendMsg({ msgType: TEXT_TYPE, msg: 'a 7' }, person('a')));
  const [{ _id }] = im().imMsgArr;
  const lost = record('a', 7);
  const frame = encodeChatMessage(
    { msgType: TEXT_TYPE, msg: 'a 7' },
    { clientMsgId: _id, msgId: 'a-7', timestamp: 7000 },
  );
  server.getHistoryMessageList.mockResolvedValueOnce([{ ...lost, payload: Buffer.from(frame).toString('base64') }]);
  await loadMore('a');
  expect(shown()).toEqual(['a 7']);
  expect(await getDataFromTable(IM_MESSAGE_TABLE_NAME, 'conversationId', 'with-a')).toMatchObject([
    { id: _id, msgId: 'a-7', createTime: 7000 },
  ]);
});

test('what was cleared away does not come back from the server', async () => {
  await receive(message('a', 5), message('a', 6));
  await dispatch(imActions.clearImData());
  expect(await getContactRow('with-a')).toMatchObject({ lastMessage: '', preString: '', unreadNum: 0 });
  await receive(message('a', 4), message('a', 8));
  await open('a');
  server.getHistoryMessageList.mockResolvedValueOnce([record('a', 7), record('a', 6), record('a', 5)]);
  await loadMore('a');
  expect(shown()).toEqual(['a 8', 'a 4', 'a 7']);
  expect(im().sessionInfo.imLoadEarlier).toBe(false);
});

test('a chat that is left late changes nothing in the next one, and keeps its draft', async () => {
  await receive(message('a', 2), message('b', 1));
  await open('a');
  const { opening } = im().sessionInfo;
  let answer = (_records: ImHistoryRecord[]) => {};
  server.getHistoryMessageList.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const loading = loadMore('a');
  await waitFor(() => expect(server.getHistoryMessageList).toHaveBeenCalled());
  dispatch(imActions.updateIMInputText('明天'));
  await open('b');
  await dispatch(imActions.clearSessionInfo(opening));
  answer([record('a', 1)]);
  await loading;
  await loadMore('b');
  expect(shown()).toEqual(['b 1']);
  expect(im().inputText).toBe('');
  expect(await getDataFromTable(IM_MESSAGE_TABLE_NAME, 'msgId', 'a-1')).toHaveLength(1);

  await dispatch(imActions.clearSessionInfo());
  expect((await getContactRow('with-b'))?.draftContent).toBeNull();
  await open('a');
  expect(im().inputText).toBe('明天');
});

test('a conversation that was opened and never used disappears, one with a message stays', async () => {
  const created = person('d', { status: 0 });
  server.createSession = jest.fn(async () => ({ code: 0, data: created }));
  const openNew = () => dispatch(imActions.createImSession({ userId: 'd', name: 'd' }));
  await Promise.all([openNew(), openNew()]);
  expect(server.createSession).toHaveBeenCalledTimes(1);
  await dispatch(imActions.clearSessionInfo());
  expect(im().sessionIdList).toEqual([]);

  await openNew();
  await receive(message('d', 1));
  await dispatch(imActions.clearSessionInfo());
  expect(im().sessionIdList).toHaveLength(1);
});

test.each([
  ['the owner says so', 'owner', [], false],
  ['somebody else says so and the server does not', 'b', [{ account: 'me' }], true],
  ['somebody else says so and the server too', 'b', [{ account: 'b' }], false],
])('removed from a group: %s', async (_case, sender, members, stays) => {
  await insertLargeGroupContactMembersToDb([
    { conversationId: 'group', account: 'owner', name: '', avatar: '', groupOwner: true },
  ]);
  server.getConversionInfo = jest.fn(async () => ({ conversationInfo: { members } }));
  const notice = { members: [{ account: 'me' }], status: '6' };
  expect(await dispatch(dealGroupMsg(notice, sender, 'group'))).toBe(stays);
});

test('a picture stands in the chat while it is uploaded, and goes when that fails', async () => {
  await open('a');
  dispatch({ type: 'UPDATE_IM_STATUS', imIsConnected: true });
  const file = { uri: 'file://1', width: 40, height: 20 };
  const pictures = () => im().imMsgArr.map((item) => 'image' in item && [item.image, 'url' in item && item.url]);
  const local = ['file://1', 'file://1'];

  server.uploadMessageImage = jest.fn(async () => FAILED);
  const failing = dispatch(imActions.uploadImageFile(new FormData(), file));
  expect(pictures()).toEqual([local]);
  await failing;
  expect(pictures()).toEqual([]);

  server.uploadMessageImage.mockResolvedValue({ url: 'http://b', thumb: 'http://s', width: 40, height: 20 });
  const sending = dispatch(imActions.uploadImageFile(new FormData(), file));
  expect(pictures()).toEqual([local]);
  await sending;
  expect(pictures()).toEqual([['file://1', 'http://b']]);
  const [row] = await getDataFromTable(IM_MESSAGE_TABLE_NAME, 'id', im().imMsgArr[0]._id);
  expect(row).toMatchObject({ content: 'http://s', url: 'http://b' });
});
