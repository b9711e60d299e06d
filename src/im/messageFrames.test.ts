/*
 * Checks the frame encoder and decoder against each other: messages are encoded, decoded and
 * compared, and single bytes are looked at where the layout itself matters. The tests share one
 * set of sender facts, with values that a careless number conversion would spoil.
 */
import { decodeMsg, decodePubAck, encodeChatMessage, encodeFrame, encodePubAck, encodeReceipt } from './messageFrames';
import {
  type ChatContent,
  GROUP_FUN_TYPE,
  HOUSE_CARD_TYPE,
  IMAGE_TYPE,
  isChatMessage,
  TEXT_TYPE,
} from './messageTypes';

/**
 * The id is 2^53 + 1, which a JavaScript number would round to 9007199254740992, so it has to stay
 * a string. The time needs more than 32 bits but still fits a number exactly.
 */
const facts = {
  clientMsgId: 'local-1',
  msgId: '9007199254740993',
  timestamp: 1_797_976_421_517,
  from: 'a',
  name: '陆远',
};

test.each<ChatContent>([
  { msgType: TEXT_TYPE, msg: '周六上午十点🏠' },
  { msgType: IMAGE_TYPE, msg: { url: 'u', thumb: 't', width: 1200, height: 600 } },
  {
    msgType: HOUSE_CARD_TYPE,
    msg: { houseNo: '1', houseId: '2', houseType: 'RentList', name: '', desc: '', price: '', image: '', vr: true },
  },
  {
    msgType: GROUP_FUN_TYPE,
    msg: {
      members: [{ account: 'b', name: '周敏', avatar: '', extras: '', groupOwner: false, userId: '' }],
      status: '3',
      extraInform: { groupName: '', name: '陆远', id: 'a' },
    },
  },
])('a message of type $msgType comes back as it was sent, its time a plain number', (content) => {
  // The wire calls the sender `from`, the decoded message calls it `account`.
  const { from: account, ...common } = facts;
  expect(decodeMsg(encodeChatMessage(content, facts))).toMatchObject({ ...common, ...content, account });
});

test('a frame tells type and length before the message and ends in a check byte, which nobody compares', () => {
  // 300 characters push the length past 255, so the high length byte is not zero.
  const frame = encodeChatMessage({ msgType: TEXT_TYPE, msg: 'x'.repeat(300) }, { clientMsgId: '' });
  const length = frame.length - 4;
  expect([...frame.slice(0, 3)]).toEqual([0, Math.floor(length / 256), length % 256]);
  expect(frame.slice(3, -1).reduce((check, byte) => check ^ byte, 0)).toBe(frame.at(-1));
  const altered = Uint8Array.from(frame);
  altered[altered.length - 1] ^= 1;
  expect(decodeMsg(altered)).toEqual(decodeMsg(frame));
  // The text alone is one byte more than the 65,535 that two length bytes can tell.
  expect(() => encodeChatMessage({ msgType: TEXT_TYPE, msg: 'x'.repeat(65_536) }, { clientMsgId: '' })).toThrow();
});

test('system messages', () => {
  const receipt = decodeMsg(encodeReceipt({ conversationId: 'c', msgIdStr: '1,2' }));
  expect(receipt).toMatchObject({ msgType: 101, type: 1, cmdId: '', conversationType: 'PRIVATE', msgIdStr: '1,2' });
  expect(receipt && isChatMessage(receipt)).toBe(false);
  expect(decodeMsg(encodeFrame(106, { conversationId: 'c', accoutn: 'b' }))).toMatchObject({ account: 'b' });
  // 102 has no entry among the message types, which gives undefined instead of an error.
  expect(decodeMsg(Uint8Array.of(102, 0, 0, 0))).toBeUndefined();
  expect(decodePubAck(encodePubAck({ msgId: '7', timestamp: facts.timestamp }))).toMatchObject({
    clientMsgId: '',
    msgId: '7',
    timestamp: facts.timestamp,
  });
});
