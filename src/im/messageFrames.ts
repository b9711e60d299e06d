/*
 * Turns messages into binary frames and back, using protobuf types parsed from the schema text
 * when the module loads. One map from type number to protobuf type serves both directions:
 * encoding looks up the given type, decoding the frame's first byte. The chat and receipt encoders
 * fill in defaults and then go through `encodeFrame`; `decodeMsg` undoes this and gives wire
 * fields the names the app uses. Acknowledgements have no type number and are encoded on their
 * own.
 */
import { parse } from 'protobufjs';
import { messageSchema } from './messageSchema';
import {
  type ChatContent,
  CONVERSATION_TYPE,
  type ConversationType,
  CUSTOMER_SERVICE_NOTICE_TYPE,
  type DecodedImMessage,
  DISSOLVE_GROUP_CONVERSATION,
  GROUP_CONVERSATION_CREATED,
  GROUP_FUN_TYPE,
  HOUSE_CARD_TYPE,
  IMAGE_TYPE,
  KICK_OFF_MEMBER_FROM_GROUP_CONVERSATION,
  MESSAGE_READ_TYPE,
  NEW_MEMBER_ENTER_GROUP_CONVERSATION,
  OA_CARD_TYPE,
  type PubAck,
  READ_ACK_TYPE,
  type ReadReceipt,
  TEXT_TYPE,
} from './messageTypes';

const { root } = parse(messageSchema);
const lookUp = (name: string) => root.lookupType(`awesomepackage.${name}`);

/**
 * `Object.entries` gives the keys as strings. Without `Number`, looking up a frame's first byte,
 * say 101, would miss the key '101'.
 */
const messages = new Map(
  Object.entries({
    [TEXT_TYPE]: 'TextMessage',
    [IMAGE_TYPE]: 'ImageMessage',
    [HOUSE_CARD_TYPE]: 'HouseCardMessage',
    [GROUP_FUN_TYPE]: 'GroupFunMessage',
    [OA_CARD_TYPE]: 'OaCardMessage',
    [CUSTOMER_SERVICE_NOTICE_TYPE]: 'CustomerServiceNoticeMessage',
    [MESSAGE_READ_TYPE]: 'MessageRead',
    [GROUP_CONVERSATION_CREATED]: 'GroupCreatedEvent',
    [NEW_MEMBER_ENTER_GROUP_CONVERSATION]: 'GroupInvitedEvent',
    [KICK_OFF_MEMBER_FROM_GROUP_CONVERSATION]: 'GroupRemovedEvent',
    [DISSOLVE_GROUP_CONVERSATION]: 'GroupDismissedEvent',
  }).map(([type, name]) => [Number(type), lookUp(name)]),
);
const pubAck = lookUp('PubAck');

/**
 * Times are int64 and come out as plain numbers. Fields that were not sent come out as '', 0,
 * false or an empty list, and a missing nested message as null.
 */
const toRecord = { longs: Number, defaults: true };
const HEAD = 3;
const LONGEST = 0xffff;
export const LONGEST_FRAME = HEAD + LONGEST + 1;

/**
 * A frame is the message's type, its length in two bytes, the message, and a check byte: all of the message's
 * bytes put together by XOR.
 */
export function encodeFrame(type: number, fields: object): Uint8Array {
  const message = messages.get(type);
  if (!message) throw new Error(`no message of type ${type}`);
  // `fromObject` takes over only the fields that the schema names, so extra ones in `fields` are
  // dropped here.
  const body = message.encode(message.fromObject(fields)).finish();
  if (body.length > LONGEST) throw new Error('the message is too long for a frame');
  const frame = new Uint8Array(HEAD + body.length + 1);
  // High byte first: a body of 300 bytes gives 1 and 44, as 1 * 256 + 44 = 300. The type has a
  // single byte, so it must stay below 256.
  frame.set([type, body.length >> 8, body.length & 0xff]);
  frame.set(body, HEAD);
  frame[frame.length - 1] = body.reduce((check, byte) => check ^ byte, 0);
  return frame;
}

/** The check byte is not compared: a frame comes over a connection that checks its bytes itself. */
export function decodeMsg(frame: Uint8Array): DecodedImMessage | undefined {
  const msgType = frame[0];
  const message = messages.get(msgType);
  if (!message) return undefined;
  // The length bytes are not read: whatever lies between head and check byte is the message, so
  // the caller must pass exactly one frame. The fields named here are taken out because they are
  // renamed or reshaped below.
  const { body, from, inviteMembers, accoutn, ...fields } = message.toObject(
    message.decode(frame.subarray(HEAD, -1)),
    toRecord,
  );
  // Group events carry no type of their own, so it comes from the frame.
  const common = { ...fields, msgType };
  switch (msgType) {
    case MESSAGE_READ_TYPE:
      return { ...common, from } as DecodedImMessage;
    case NEW_MEMBER_ENTER_GROUP_CONVERSATION:
      return { ...common, inviteMember: from, invitedMembers: inviteMembers } as DecodedImMessage;
    case KICK_OFF_MEMBER_FROM_GROUP_CONVERSATION:
      return { ...common, account: accoutn } as DecodedImMessage;
    case GROUP_CONVERSATION_CREATED:
    case DISSOLVE_GROUP_CONVERSATION:
      return common as DecodedImMessage;
    default:
      if (!body) throw new Error('a message without a body');
      // Texts travel wrapped in an object with `content`, as `encodeChatMessage` wraps them; other
      // bodies are passed on whole.
      return { ...common, account: from, msg: msgType === TEXT_TYPE ? body.content : body } as DecodedImMessage;
  }
}

/** A message as its sender frames it; the server adds who sent it, when and under which id. */
export const encodeChatMessage = (
  { msgType, msg }: ChatContent,
  fields: { clientMsgId: string; conversationType?: ConversationType } & Record<string, unknown>,
) =>
  encodeFrame(msgType, {
    conversationType: CONVERSATION_TYPE.private,
    ...fields,
    msgType,
    body: msgType === TEXT_TYPE ? { content: msg } : msg,
  });

/**
 * A caller can replace the values before the spread, but not the message type after it.
 */
export const encodeReceipt = (receipt: Pick<ReadReceipt, 'msgIdStr' | 'conversationId'> & Partial<ReadReceipt>) =>
  encodeFrame(MESSAGE_READ_TYPE, {
    type: READ_ACK_TYPE.hasReadMsgAck,
    cmdId: '',
    conversationType: CONVERSATION_TYPE.private,
    ...receipt,
    msgType: MESSAGE_READ_TYPE,
  });

/** Acknowledgements travel without a frame. */
export const encodePubAck = (ack: Partial<PubAck>): Uint8Array => pubAck.encode(pubAck.fromObject(ack)).finish();
export const decodePubAck = (bytes: Uint8Array) => pubAck.toObject(pubAck.decode(bytes), toRecord) as PubAck;
