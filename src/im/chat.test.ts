/*
 * Runs the chat's actions against the real store, with a database in memory and a fake server, and
 * checks what the list, the open chat and the stored rows hold afterwards. Small builders make
 * matching data: a name and a number stand for one message, whether it arrives live, in the
 * history or as the last one of a listed conversation. Before each test the chat state is cleared,
 * the fakes are removed except for an empty history, and a new database is filled with the
 * conversations with a and b. A test adds the other server answers it needs.
 */
import { waitFor } from '@testing-library/react-native';
import { AppStorage } from '@/core/AppStorage';
import { FAILED, type ImHistoryRecord, imService } from '@/services/imService';
import { appStore } from '@/store/appStore';
import { syncSessionListWithServer } from './actions/conversations';
import { dealGroupMsg } from './actions/groupEvents';
import { refreshOpenChat } from './actions/history';
import { handleIncomingMessage } from './actions/incoming';
import { handleReadReceipt } from './actions/receipts';
import { handlePubAck } from './actions/sending';
import { imActions } from './imActions';
import {
  closeDB,
  createImTable,
  getContactRow,
  getDataFromTable,
  initDB,
  insertLargeGroupContactMembersToDb,
  insertNewContacts,
  updateDraftToContactTable,
} from './imDatabase';
import { type ConversationRecord, IM_MESSAGE_TABLE_NAME } from './imTables';
import { encodeChatMessage } from './messageFrames';
import { CONVERSATION_TYPE, type DecodedChatMessage, GROUP_FUN_TYPE, HOUSE_CARD_TYPE, TEXT_TYPE } from './messageTypes';

// Jest lifts these calls above the imports, so the factory has to load its module itself.
jest.mock('@/device/database', () => require('@/testing/memoryDatabase'));
jest.mock('@/services/imService', () => ({ FAILED: -1, imService: {} }));

/**
 * The same object the actions import: a fake assigned here is what they call.
 */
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

/**
 * The number gives text, id and time together: `message('a', 3)` reads "a 3", has the id `a-3` and
 * the time 3000. A higher number is therefore a later message.
 */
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

/**
 * The message of the same name and number as the history delivers it, an encoded frame in base64.
 * Its ids equal those of `message`, so one that came both ways can be recognised.
 */
const record = (name: string, number: number): ImHistoryRecord => {
  const { timestamp, msgId, clientMsgId } = message(name, number);
  const content = { msgType: TEXT_TYPE, msg: `${name} ${number}` } as const;
  const frame = encodeChatMessage(content, { msgId, clientMsgId, timestamp, conversationId: `with-${name}` });
  const payload = Buffer.from(frame).toString('base64');
  return { payload, readStatus: 1, from: name, name, avatar: '', timestamp, msgId };
};

/**
 * All are dispatched at once, without waiting for one another, so the tests also cover messages
 * that overlap. It rejects as soon as one is not taken in.
 */
const receive = (...messages: DecodedChatMessage[]) =>
  Promise.all(messages.map((received) => dispatch(handleIncomingMessage(received))));
const open = (name: string) => dispatch(imActions.createImSession({ userId: name, name }, person(name)));
const loadMore = (name: string) => dispatch(imActions.getConversationMsg(`with-${name}`));
/**
 * Newest first, as the store keeps them; an item without text gives false.
 */
const shown = () => im().imMsgArr.map((item) => 'text' in item && item.text);

/**
 * Numbers the databases: each test opens one under a new name and does not see the rows of the
 * tests before it.
 */
let users = 0;
beforeEach(async () => {
  AppStorage.save('publicId', 'me');
  dispatch(imActions.loginOutClearImInfo());
  // A test that needs an answer it has not set up fails, instead of using one left by another
  // test.
  for (const name of Object.keys(server)) delete server[name as keyof typeof server];
  server.getHistoryMessageList = jest.fn(async () => []);
  users += 1;
  await initDB(String(users));
  await createImTable();
  // Written to the database only. The list in the store stays empty until something arrives or is
  // synchronised, which is why later tests do not find a and b in it.
  await insertNewContacts([person('a'), person('b')]);
});

test('a message is stored, shown and counted once, however often it comes', async () => {
  // Four arrivals but three messages, as a 1 comes twice: two unread for a, one for b.
  await receive(message('a', 1), message('a', 2), message('a', 1), message('b', 1));
  expect(im()).toMatchObject({ imUnread: { 'with-a': 2, 'with-b': 1 }, imTotalUnreadNum: 3 });
  expect(im().lastestMessage['with-a']).toMatchObject({ content: 'a 2', preString: 'a:$nicknName$' });

  // Older than what the list shows, so it is stored without becoming the last message.
  await receive(message('a', 0));
  expect(im().lastestMessage['with-a']?.content).toBe('a 2');

  await open('a');
  await dispatch(imActions.clearUnread('with-a'));
  // The chat is open now, so a 3 is shown once and leaves the unread count at 0; the total of 1 is
  // b's message.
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
  // The failed lookup must leave nothing behind: the same message comes again below and counts as
  // new, which makes two unread with c 2.
  await expect(receive(message('c', 1))).rejects.toThrow();
  server.getConversionInfo.mockImplementation(async () => reply);
  await receive(message('c', 1), message('c', 2));
  expect(im().sessionIdList.map(({ name }) => name)).toEqual(['c']);
  expect(im().imUnread['with-c']).toBe(2);
});

/** The server's history of the messages with these numbers, page by page. */
const serveHistory = (name: string, numbers: number[]) =>
  server.getHistoryMessageList.mockImplementation(async ({ lastMessageId }) => {
    const records = numbers.map((number) => record(name, number)).reverse();
    // An id that is not found gives -1, and so the first page. With 70 messages, `a-51` stands at
    // index 19, and the slice from 20 to 40 holds 50 down to 31.
    const known = records.findIndex(({ msgId }) => msgId === lastMessageId);
    return records.slice(known + 1, known + 21);
  });
/**
 * The last number comes first in the call: `upTo(70, 31)` counts from 31 to 70, which is 40
 * messages or two pages of the server.
 */
const upTo = (last: number, first = 1) => Array.from({ length: last - first + 1 }, (_, index) => first + index);
const texts = (name: string, numbers: number[]) => numbers.map((number) => `${name} ${number}`).reverse();

test('what went to another phone comes from the server, in its place and once', async () => {
  // The phone has 1 to 15 and 70; what lies between went elsewhere.
  await receive(...upTo(15).map((number) => message('a', number)), message('a', 70));
  await open('a');
  await dispatch(imActions.sendMsg({ msgType: TEXT_TYPE, msg: 'on its way' }, person('a')));
  serveHistory('a', upTo(70));
  await loadMore('a');
  // What the phone has is shown at once, gap included.
  expect(shown()).toEqual(['on its way', 'a 70', ...texts('a', upTo(15))]);
  // With the server's answer the part without gaps remains, 70 down to 31. The messages 1 to 15
  // leave the screen until the history reaches them, or they would seem to follow directly on 31.
  await waitFor(() => expect(shown()).toEqual(['on its way', ...texts('a', upTo(70, 31))]));

  for (const first of [11, 1]) {
    await loadMore('a');
    expect(shown()).toEqual(['on its way', ...texts('a', upTo(70, first))]);
  }
  // Everything down to 1 is shown, so this load finds nothing more and earlier messages are no
  // longer offered.
  await loadMore('a');
  expect(im().sessionInfo.imLoadEarlier).toBe(false);

  serveHistory('a', upTo(75));
  const calls = server.getHistoryMessageList.mock.calls.length;
  await dispatch(refreshOpenChat());
  expect(shown()).toEqual(['on its way', ...texts('a', upTo(75))]);
  // One request is enough: its page holds 75 down to 56 and so overlaps what is known up to 70.
  expect(server.getHistoryMessageList.mock.calls.length).toBe(calls + 1);
});

test('the messages on this phone go on while the server does not answer', async () => {
  // 44 messages, 2 to 45; number 1 is on the server only.
  await receive(...upTo(45, 2).map((number) => message('a', number)));
  await open('a');
  server.getHistoryMessageList.mockResolvedValue(FAILED);
  await loadMore('a');
  expect(shown()).toEqual(texts('a', upTo(45, 26)));
  while (shown().length < 44) await loadMore('a');
  await loadMore('a');
  expect(shown()).toEqual(texts('a', upTo(45, 2)));
  // The end of the stored messages is not the end of the chat while the server has not answered,
  // so loading earlier ones stays possible.
  expect(im().sessionInfo).toMatchObject({ imLoadEarlier: true, imIsLoadingEarlier: false });

  serveHistory('a', upTo(45));
  await loadMore('a');
  expect(shown()).toEqual(texts('a', upTo(45)));
});

test('an own message whose acknowledgement was lost is found again in the history', async () => {
  await open('a');
  await dispatch(imActions.sendMsg({ msgType: TEXT_TYPE, msg: 'a 7' }, person('a')));
  // The id made on the phone travels as `clientMsgId`. It is the only link between the stored row
  // and the server's copy, as no acknowledgement has brought the server's id.
  const [{ _id }] = im().imMsgArr;
  const lost = record('a', 7);
  const frame = encodeChatMessage(
    { msgType: TEXT_TYPE, msg: 'a 7' },
    { clientMsgId: _id, msgId: 'a-7', timestamp: 7000 },
  );
  server.getHistoryMessageList.mockResolvedValueOnce([{ ...lost, payload: Buffer.from(frame).toString('base64') }]);
  await loadMore('a');
  expect(shown()).toEqual(['a 7']);
  // Exactly one row: the history completes the existing one with the server's id and time instead
  // of adding a second.
  expect(await getDataFromTable(IM_MESSAGE_TABLE_NAME, 'conversationId', 'with-a')).toMatchObject([
    { id: _id, msgId: 'a-7', createTime: 7000 },
  ]);
});

test('what was cleared away does not come back from the server', async () => {
  await receive(message('a', 5), message('a', 6));
  await dispatch(imActions.clearImData());
  expect(await getContactRow('with-a')).toMatchObject({ lastMessage: '', preString: '', unreadNum: 0 });
  // The message a 4 is older than the cleared ones but arrives live, and is taken in.
  await receive(message('a', 4), message('a', 8));
  await open('a');
  // Of these only a 7 is later than the last message at the time of clearing; 6 and 5 stay away.
  server.getHistoryMessageList.mockResolvedValueOnce([record('a', 7), record('a', 6), record('a', 5)]);
  await loadMore('a');
  await waitFor(() => expect(shown()).toEqual(['a 8', 'a 7', 'a 4']));
});

test('a chat that is left late changes nothing in the next one, and keeps its draft', async () => {
  await receive(message('a', 2), message('b', 1));
  await open('a');
  // Names this visit to the chat, so that leaving it late can be told from leaving the one opened
  // after it.
  const { opening } = im().sessionInfo;
  let answer = (_records: ImHistoryRecord[]) => {};
  // The answer is held back until the test calls `answer`, by which time another chat is open.
  server.getHistoryMessageList.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const loading = loadMore('a');
  await waitFor(() => expect(server.getHistoryMessageList).toHaveBeenCalled());
  dispatch(imActions.updateIMInputText('明天'));
  await open('b');
  // Comes after b was opened: it has to store the draft of a without closing b or emptying its
  // state.
  await dispatch(imActions.clearSessionInfo(opening));
  answer([record('a', 1)]);
  await loading;
  await loadMore('b');
  expect(shown()).toEqual(['b 1']);
  expect(im().inputText).toBe('');
  // The late answer is not shown in b, but it is not lost either: it is stored for a.
  await waitFor(async () => expect(await getDataFromTable(IM_MESSAGE_TABLE_NAME, 'msgId', 'a-1')).toHaveLength(1));

  await dispatch(imActions.clearSessionInfo());
  expect((await getContactRow('with-b'))?.draftContent).toBeNull();
  await open('a');
  expect(im().inputText).toBe('明天');
});

/** A conversation as the server lists it, with its last message. */
const reply = (name: string, number: number, fields: Partial<ConversationRecord> = {}) => {
  const { conversationId, conversationType, top, ...info } = person(name, fields);
  const last = { lastMessage: `${name} ${number}`, messageType: TEXT_TYPE, messageId: `${name}-${number}` };
  // `fields` comes once more at the end, so a test can replace the last message too, for example
  // its `messageId`.
  const conversationInfo = { ...info, ...last, preString: `${name}:`, ...fields };
  return { conversationId, conversationType, top, lastActTime: number * 1000, conversationInfo };
};
const listed = () => im().sessionIdList.map(({ name }) => `${name}: ${im().lastestMessage[`with-${name}`]?.content}`);

test('the list shows the last messages in their order, whatever the order they come in', async () => {
  server.getAllSessionIdList = jest.fn(async () => [reply('c', 5), reply('d', 9), reply('e', 7)]);
  await dispatch(syncSessionListWithServer());
  expect(listed()).toEqual(['d: d 9', 'e: e 7', 'c: c 5']);

  // None is later than the last message listed for its conversation, so texts and order stay; all
  // five still count as unread.
  await receive(message('c', 4), message('e', 6), message('c', 3), message('c', 5), message('d', 8));
  expect(listed()).toEqual(['d: d 9', 'e: e 7', 'c: c 5']);
  expect(im().imUnread).toEqual({ 'with-c': 3, 'with-d': 1, 'with-e': 1 });

  // The server's last message for f is 8 although f 2 is what arrived, so f is listed with f 8,
  // between d 9 and e 7.
  server.getConversionInfo = jest.fn(async () => reply('f', 8));
  await receive(message('f', 2), message('c', 10));
  expect(listed()).toEqual(['c: c 10', 'd: d 9', 'f: f 8', 'e: e 7']);

  // The conversations d and f are missing from this answer and disappear. For c the phone keeps
  // its own later message 10 over the server's 5, while e moves on to 11.
  server.getAllSessionIdList.mockResolvedValue([reply('c', 5), reply('e', 11)]);
  await dispatch(syncSessionListWithServer());
  expect(listed()).toEqual(['e: e 11', 'c: c 10']);
  await dispatch(imActions.clearImData());
  await dispatch(syncSessionListWithServer());
  // Sorted and reversed this is e before c: clearing empties the texts, and the next
  // synchronisation neither refills them nor changes the order.
  expect(listed()).toEqual(['c: ', 'e: '].sort().reverse());
  // None of these was stored on this phone, yet they stay away, because the conversation was
  // cleared when e 11 was its last message.
  serveHistory('e', upTo(11));
  await open('e');
  await loadMore('e');
  expect(shown()).toEqual([]);
});

test('a chat that gets a message while the server is asked for its list stays, whatever that list says', async () => {
  // The message arrives while the request is running, so the answer cannot know of it. Its
  // conversation must not be dropped for being absent from the list.
  server.getAllSessionIdList = jest.fn(async () => {
    await receive(message('a', 6));
    return [reply('c', 5, { messageType: HOUSE_CARD_TYPE, lastMessage: '一套房源' })];
  });
  await dispatch(syncSessionListWithServer());
  expect(listed()).toEqual(['a: a 6', 'c: 一套房源']);
  await open('a');
  await loadMore('a');
  expect(shown()).toEqual(['a 6']);
});

test('a chat with somebody whose account is not known opens no group in his place', async () => {
  // The group has an empty account, which equals the empty `userId` asked for below; a search by
  // account alone would open it.
  const group = person('group', { conversationType: CONVERSATION_TYPE.group, account: '' });
  server.getAllSessionIdList = jest.fn(async () => [reply('group', 5, group)]);
  await dispatch(syncSessionListWithServer());
  server.createSession = jest.fn(async () => ({ code: -1, errorMsg: '该用户不存在' }));
  await dispatch(imActions.createImSession({ userId: '', name: '' }));
  expect(im().sessionInfo).toEqual({});
});

test('what is being written when the session ends is still stored', async () => {
  // Only started, not awaited, so the database is closed while the write is under way.
  const writing = updateDraftToContactTable('with-a', 1, '明天');
  await closeDB();
  await expect(writing).resolves.toBeUndefined();
});

test('a receipt marks own messages alone as read', async () => {
  const receipt = {
    msgType: 101,
    timestamp: 9000,
    from: 'a',
    type: 2,
    cmdId: '',
    conversationType: 'PRIVATE',
  } as const;
  const read = (msgIdStr: string) => dispatch(handleReadReceipt({ ...receipt, msgIdStr, conversationId: 'with-a' }));
  await receive(message('a', 5));
  // The message a 5 came from the other side, so a receipt for it must change neither its prefix
  // nor its time.
  await read('a-5');
  expect(im().lastestMessage['with-a']).toMatchObject({ preString: 'a:$nicknName$', timestamp: 5000 });

  await open('a');
  await dispatch(imActions.sendMsg({ msgType: TEXT_TYPE, msg: 'own' }, person('a')));
  // The acknowledgement gives the own message the server's id, which is what receipts refer to.
  const ack = { clientMsgId: im().imMsgArr[0]._id, msgId: 'own', timestamp: 6000 };
  await dispatch(handlePubAck({ ...ack, conversationId: 'with-a', conversationType: CONVERSATION_TYPE.private }));
  await read('own');
  // The time is now that of the receipt, 9000, and no longer the 6000 of the acknowledgement.
  expect(im().lastestMessage['with-a']).toMatchObject({ preString: '已读', timestamp: 9000 });

  // The server was asked for its list before the other side had read the message.
  const last = reply('a', 6, { messageId: 'own', lastMessage: 'own', preString: '[未读]' });
  server.getAllSessionIdList = jest.fn(async () => [last]);
  // The server still says unread for the same message id; what the phone already knows wins.
  await dispatch(syncSessionListWithServer());
  expect(im().lastestMessage['with-a']).toMatchObject({ content: 'own', preString: '已读' });
});

test('a conversation that was opened and never used disappears, one with a message stays', async () => {
  const created = person('d', { status: 0 });
  server.createSession = jest.fn(async () => ({ code: 0, data: created }));
  const openNew = () => dispatch(imActions.createImSession({ userId: 'd', name: 'd' }));
  // Both calls run at once and have to share one request, or the conversation would be created
  // twice.
  await Promise.all([openNew(), openNew()]);
  expect(server.createSession).toHaveBeenCalledTimes(1);
  await dispatch(imActions.clearSessionInfo());
  expect(im().sessionIdList).toEqual([]);

  await openNew();
  // The message makes the conversation a used one, so leaving the chat no longer removes it.
  await receive(message('d', 1));
  await dispatch(imActions.clearSessionInfo());
  expect(im().sessionIdList).toHaveLength(1);
});

// Each case gives the sender of the notice, the members the server reports and whether the group
// stays. Anybody but the owner is believed only if the server's list lacks the own account, `me`.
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

test('a notice brings the new name and picture of a group', async () => {
  const group = person('group', { conversationType: CONVERSATION_TYPE.group });
  await insertNewContacts([group]);
  const renamed = { ...group, name: '周日带看', avatar: 'http://new' };
  server.getConversionInfo = jest.fn(async () => reply('group', 1, renamed));
  // The notice itself carries only the new name; the picture has to come from the server's answer.
  const msg = { members: [], status: '1', extraInform: { name: 'a', groupName: '周日带看' } };
  await receive(message('group', 1, { msgType: GROUP_FUN_TYPE, msg, conversationType: group.conversationType }));
  // The lookup goes on after the message has been taken in, so the result is waited for.
  await waitFor(() => expect(im().sessionIdList).toMatchObject([{ name: '周日带看', avatar: 'http://new' }]));
  await waitFor(async () => expect(await getContactRow('with-group')).toMatchObject({ name: '周日带看' }));
});

test('a picture stands in the chat while it is uploaded, and goes when that fails', async () => {
  await open('a');
  // Without a connection an uploaded picture is not sent but taken back.
  dispatch({ type: 'UPDATE_IM_STATUS', imIsConnected: true });
  const file = { uri: 'file://1', width: 40, height: 20 };
  const pictures = () => im().imMsgArr.map((item) => 'image' in item && [item.image, 'url' in item && item.url]);
  const local = ['file://1', 'file://1'];

  server.uploadMessageImage = jest.fn(async () => FAILED);
  const failing = dispatch(imActions.uploadImageFile(new FormData(), file));
  // Checked without waiting: the local picture is put in the chat before the upload's first await.
  expect(pictures()).toEqual([local]);
  await failing;
  expect(pictures()).toEqual([]);

  server.uploadMessageImage.mockResolvedValue({ url: 'http://b', thumb: 'http://s', width: 40, height: 20 });
  const sending = dispatch(imActions.uploadImageFile(new FormData(), file));
  expect(pictures()).toEqual([local]);
  await sending;
  // The sent picture takes over the id of the local one and so replaces it. It goes on showing the
  // local file, while `url` is the server's.
  expect(pictures()).toEqual([['file://1', 'http://b']]);
  const [row] = await getDataFromTable(IM_MESSAGE_TABLE_NAME, 'id', im().imMsgArr[0]._id);
  expect(row).toMatchObject({ content: 'http://s', url: 'http://b' });
});
