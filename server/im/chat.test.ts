/*
 * Tests the chat by itself, without a broker: frames are encoded as a phone would send them and
 * given to `publish`. What comes of them is read from the acknowledgement, from what waits for
 * each account and from the messages that a group has stored. Every test starts with a `Chat` of
 * its own.
 */
import { noticeText } from '@/im/groupNotices';
import { encodeChatMessage } from '@/im/messageFrames';
import {
  type ChatContent,
  CUSTOMER_SERVICE_NOTICE_TYPE,
  GROUP_FUN_TYPE,
  HOUSE_CARD_TYPE,
  IMAGE_TYPE,
  type ImGroupFunBody,
  TEXT_TYPE,
} from '@/im/messageTypes';
import { Chat, frameOf } from './chat';

/**
 * Gives each frame an id of its own. With a used one, `publish` would return the earlier
 * acknowledgement and store nothing, and a test would take that for success.
 */
let written = 0;
const text = (clientMsgId = `text-${++written}`) => encodeChatMessage({ msgType: TEXT_TYPE, msg: '' }, { clientMsgId });
const notice = (status: string, account: string) =>
  encodeChatMessage(
    { msgType: GROUP_FUN_TYPE, msg: { status, members: [{ account }] } },
    { clientMsgId: `notice-${++written}` },
  );
/**
 * Stands in for the contacts: account "a" is shown as "a先生", which the notices below are checked
 * against.
 */
const publishTo = (chat: Chat, sender: string, topic: string, frame: Uint8Array) =>
  chat.publish(sender, topic, frame, (account) => ({ account, name: `${account}先生`, avatar: '' }));
/**
 * Leaves out system messages, such as the one that announces a new group, which wait in the same
 * place.
 */
const messagesFor = (chat: Chat, account: string) => chat.waitingFor(account).filter(({ message }) => message);

test('a message waits for everybody else until it is acknowledged; a repeat is answered, not delivered again', () => {
  const chat = new Chat();
  const { publishTopic } = chat.privateConversation('a', 'b');
  // The clock stands still at 1000, so the second message can be later only because `post` adds 1
  // to the last time: 1000, then 1001.
  jest.spyOn(Date, 'now').mockReturnValue(1000);
  const first = publishTo(chat, 'a', publishTopic, text('one'));
  const second = publishTo(chat, 'a', publishTopic, text('two'));
  // The sender's own id is the same as before, so the first acknowledgement comes back and `b`
  // still has two messages waiting, not three.
  expect(publishTo(chat, 'a', publishTopic, text('one'))).toEqual(first);
  jest.restoreAllMocks();
  expect(second?.timestamp).toBeGreaterThan(first?.timestamp ?? 0);
  expect(messagesFor(chat, 'a')).toEqual([]);
  expect(messagesFor(chat, 'b')).toHaveLength(2);
  chat.hasReceived('b', first?.msgId ?? '');
  expect(messagesFor(chat, 'b').map(({ key }) => key)).toEqual([second?.msgId]);
  // Bytes that cannot be read as a message are refused without an error.
  expect(publishTo(chat, 'a', publishTopic, Uint8Array.of(0, 0, 1, 255, 0))).toBeUndefined();
});

test('a message that is too long for its receivers is refused', () => {
  const chat = new Chat();
  const conversation = chat.privateConversation('a', 'b');
  const publish = (length: number, letter = 'x') => {
    const frame = encodeChatMessage({ msgType: TEXT_TYPE, msg: 'x'.repeat(length) }, { clientMsgId: String(length) });
    // Exchanges the letters within the finished frame, which keeps its length; encoding text anew
    // would turn each letter into valid bytes.
    const bytes = frame.map((byte) => (byte === 'x'.charCodeAt(0) ? letter.charCodeAt(0) : byte));
    return Boolean(publishTo(chat, 'a', conversation.publishTopic, bytes));
  };
  // `readMessage` keeps 2048 bytes of the longest frame free for what is added on delivery; 65,000
  // letters reach into that room, 60,000 do not.
  expect(publish(65_000)).toBe(false);
  expect(publish(60_000)).toBe(true);
  // Each byte that is no text is read as a character of three.
  expect(publish(40_000, '\xff')).toBe(false);
  // A long sender has to fit into the room kept free: 100 characters of three bytes and an address
  // of 507 make 807 of the 2048 bytes.
  const sender = { account: 'a', name: '欧阳'.repeat(50), avatar: `http://${'a'.repeat(500)}` };
  for (const { message } of messagesFor(chat, 'b')) {
    expect(() => message && frameOf(conversation, message, sender)).not.toThrow();
  }
});

test('only members write in a group, and only the owner says who was removed', () => {
  const chat = new Chat();
  const group = chat.createGroup(['owner', 'a', 'b', 'c'], '', '');
  const publish = (sender: string, frame: Uint8Array) => Boolean(publishTo(chat, sender, group.publishTopic, frame));
  expect(publish('stranger', text())).toBe(false);
  // Refused although both are members, because `a` does not stand first among them.
  expect(publish('a', notice('6', 'b'))).toBe(false);

  chat.remove(group, ['a']);
  expect(publish('a', text())).toBe(false);
  // Somebody who was taken out may still write one farewell. It uses up his entry in `justLeft`,
  // so the next one fails, though it has a new id.
  expect(publish('a', notice('5', 'a'))).toBe(true);
  expect(publish('a', notice('5', 'a'))).toBe(false);

  chat.remove(group, ['b']);
  // One message waits for `b` by now, the farewell of `a`, which came while `b` was still a
  // member.
  const before = messagesFor(chat, 'b').length;
  expect(publish('owner', notice('6', 'b'))).toBe(true);
  expect(publish('owner', text())).toBe(true);
  // The removed member still gets the notice about himself, but not the text after it: two
  // messages instead of one.
  expect(messagesFor(chat, 'b')).toHaveLength(before + 1);
});

/**
 * The two differ in their host alone, so that nothing else can decide between them.
 */
const [ours, elsewhere] = ['http://127.0.0.1:8080/img/room-1', 'http://elsewhere/img/room-1'];
const picture = (entries: object) => ({ url: ours, thumb: `${ours}?x-oss-process=style/small`, ...entries });

// The last value says whether the message is taken. The event of a group is refused here because
// the chat is a private one, and the page of this machine because it is no picture, though its
// host is right.
test.each<[string, number, object, boolean]>([
  ['a picture from here', IMAGE_TYPE, picture({}), true],
  ['a picture from elsewhere', IMAGE_TYPE, picture({ url: elsewhere }), false],
  ['a small picture from elsewhere', IMAGE_TYPE, picture({ thumb: elsewhere }), false],
  ['another page of this machine', IMAGE_TYPE, picture({ url: 'http://127.0.0.1:8080/control/reset' }), false],
  ['a house without picture', HOUSE_CARD_TYPE, { image: '' }, true],
  ['a house with a marked picture', HOUSE_CARD_TYPE, { image: ours.replace('img', 'watermark') }, true],
  ['a house with a picture from elsewhere', HOUSE_CARD_TYPE, { image: elsewhere }, false],
  ['a notice of the customer service', CUSTOMER_SERVICE_NOTICE_TYPE, { content: '您的账号异常' }, false],
  ['the event of a group', GROUP_FUN_TYPE, { status: '4', members: [] }, false],
])('a chat takes %s or refuses it', (_what, msgType, msg, isSent) => {
  const chat = new Chat();
  const frame = encodeChatMessage({ msgType, msg } as ChatContent, { clientMsgId: 'one' });
  expect(Boolean(publishTo(chat, 'a', chat.privateConversation('a', 'b').publishTopic, frame))).toBe(isSent);
});

test('an event of a group names who has caused it, and its people as they are called', () => {
  const chat = new Chat();
  const group = chat.createGroup(['owner', 'a', 'b'], '周末带看', '');
  const tell = (status: string, members: object[]) => {
    // The sender claims another name, id and group name; `noticeOf` replaces them all with what
    // the chat knows.
    const msg = { status, members, extraInform: { name: '王总', id: 'owner', groupName: '裁员名单' } };
    const frame = encodeChatMessage({ msgType: GROUP_FUN_TYPE, msg }, { clientMsgId: `event-${status}` });
    publishTo(chat, 'a', group.publishTopic, frame);
    return noticeText(group.messages.at(-1)!.content.msg as ImGroupFunBody);
  };
  expect(tell('1', [])).toBe('a先生设置了【群名：周末带看】');
  // `b` appears under the name of his contact instead of the one sent along, and the stranger is
  // dropped, as he neither is in the group nor has just left it.
  expect(tell('3', [{ account: 'b', name: '王总' }, { account: 'stranger' }])).toBe('a先生邀请了b先生加入了群聊');
  chat.remove(group, ['a']);
  // A farewell names its sender, whoever is listed in it: here the owner is, and `a` is still the
  // one who left.
  expect(tell('5', [{ account: 'owner', name: '王总' }])).toBe('a先生退出了群聊');
});
