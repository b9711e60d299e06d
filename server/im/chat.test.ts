import { encodeChatMessage } from '@/im/messageFrames';
import { GROUP_FUN_TYPE, TEXT_TYPE } from '@/im/messageTypes';
import { Chat, frameOf } from './chat';

let written = 0;
const text = (clientMsgId = `text-${++written}`) => encodeChatMessage({ msgType: TEXT_TYPE, msg: '' }, { clientMsgId });
const notice = (status: string, account: string) =>
  encodeChatMessage(
    { msgType: GROUP_FUN_TYPE, msg: { status, members: [{ account }] } },
    { clientMsgId: `notice-${++written}` },
  );
const messagesFor = (chat: Chat, account: string) => chat.waitingFor(account).filter(({ message }) => message);

test('a message waits for everybody else until it is acknowledged; a repeat is answered, not delivered again', () => {
  const chat = new Chat();
  const { publishTopic } = chat.privateConversation('a', 'b');
  jest.spyOn(Date, 'now').mockReturnValue(1000);
  const first = chat.publish('a', publishTopic, text('one'));
  const second = chat.publish('a', publishTopic, text('two'));
  expect(chat.publish('a', publishTopic, text('one'))).toEqual(first);
  jest.restoreAllMocks();
  expect(second?.timestamp).toBeGreaterThan(first?.timestamp ?? 0);
  expect(messagesFor(chat, 'a')).toEqual([]);
  expect(messagesFor(chat, 'b')).toHaveLength(2);
  chat.hasReceived('b', first?.msgId ?? '');
  expect(messagesFor(chat, 'b').map(({ key }) => key)).toEqual([second?.msgId]);
  expect(chat.publish('a', publishTopic, Uint8Array.of(0, 0, 1, 255, 0))).toBeUndefined();
});

test('a message that is too long for its receivers is refused', () => {
  const chat = new Chat();
  const conversation = chat.privateConversation('a', 'b');
  const publish = (length: number, letter = 'x') => {
    const frame = encodeChatMessage({ msgType: TEXT_TYPE, msg: 'x'.repeat(length) }, { clientMsgId: String(length) });
    const bytes = frame.map((byte) => (byte === 'x'.charCodeAt(0) ? letter.charCodeAt(0) : byte));
    return Boolean(chat.publish('a', conversation.publishTopic, bytes));
  };
  expect(publish(65_000)).toBe(false);
  expect(publish(60_000)).toBe(true);
  // Each byte that is no text is read as a character of three.
  expect(publish(40_000, '\xff')).toBe(false);
  const sender = { account: 'a', name: '欧阳'.repeat(50), avatar: `http://${'a'.repeat(500)}` };
  for (const { message } of messagesFor(chat, 'b')) {
    expect(() => message && frameOf(conversation, message, sender)).not.toThrow();
  }
});

test('only members write in a group, and only the owner says who was removed', () => {
  const chat = new Chat();
  const group = chat.createGroup(['owner', 'a', 'b', 'c'], '', '');
  const publish = (sender: string, frame: Uint8Array) => Boolean(chat.publish(sender, group.publishTopic, frame));
  expect(publish('stranger', text())).toBe(false);
  expect(publish('a', notice('6', 'b'))).toBe(false);

  chat.remove(group, ['a']);
  expect(publish('a', text())).toBe(false);
  expect(publish('a', notice('5', 'a'))).toBe(true);
  expect(publish('a', notice('5', 'a'))).toBe(false);

  chat.remove(group, ['b']);
  const before = messagesFor(chat, 'b').length;
  expect(publish('owner', notice('6', 'b'))).toBe(true);
  expect(publish('owner', text())).toBe(true);
  expect(messagesFor(chat, 'b')).toHaveLength(before + 1);
});
