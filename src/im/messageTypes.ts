export const TEXT_TYPE = 0;
export const IMAGE_TYPE = 1;
export const HOUSE_CARD_TYPE = 7;
export const GROUP_FUN_TYPE = 9;
export const OA_CARD_TYPE = 10;
export const CUSTOMER_SERVICE_NOTICE_TYPE = 11;

export const MESSAGE_READ_TYPE = 101;
export const GROUP_CONVERSATION_CREATED = 104;
export const NEW_MEMBER_ENTER_GROUP_CONVERSATION = 105;
export const KICK_OFF_MEMBER_FROM_GROUP_CONVERSATION = 106;
export const DISSOLVE_GROUP_CONVERSATION = 107;

export const CONVERSATION_TYPE = { group: 'GROUP', private: 'PRIVATE' } as const;
export type ConversationType = (typeof CONVERSATION_TYPE)[keyof typeof CONVERSATION_TYPE];

export const READ_ACK_TYPE = {
  /** Whoever sends the receipt has read the messages. */
  hasReadMsgAck: 1,
  /** Whoever sends the receipt has learnt that they were read. */
  hasRecivedAck: 2,
} as const;

export interface ImImageBody {
  url: string;
  thumb: string;
  width: number;
  height: number;
}

export interface ImHouseCard {
  houseNo: string;
  houseId: string;
  houseType: string;
  name: string;
  desc: string;
  price: string;
  image: string;
  vr: boolean;
}

/** An approval, as the approval system shows it in a chat. */
export interface ImOaCard {
  targetId: string;
  userId: string;
  userName: string;
  iconUrl: string;
  title: string;
  subTitle: string;
  status: string;
  type: number;
  typeRemark: string;
  /** Where the message server asks for the approval's present status. */
  callbackUrl: string;
  userIds: string[];
  startTime: string;
  endTime: string;
  leaveType: string;
  overtimeUserName: string;
  refundPrice: string;
  refundType: string;
  reissueApplyReason: string;
  flowKeyId: string;
  statusType: number;
  fromFlowKeyId: string;
}

export interface CustomerServiceNotice {
  content: string;
  typeRemark?: string;
}

export interface ImGroupMember {
  account: string;
  name: string;
  avatar: string;
  /** The second line: the organisation. */
  extras?: string;
  groupOwner?: boolean;
}

export interface ImGroupFunBody {
  members: (Partial<ImGroupMember> & { userId?: string })[];
  /** One of `GROUP_FUN_TEXT_TYPE`. */
  status: string;
  extraInform?: { groupName?: string; name?: string; id?: string };
}

/** What a message says, by its type. */
export interface MessageBodies {
  [TEXT_TYPE]: string;
  [IMAGE_TYPE]: ImImageBody;
  [HOUSE_CARD_TYPE]: ImHouseCard;
  [GROUP_FUN_TYPE]: ImGroupFunBody;
  [OA_CARD_TYPE]: ImOaCard;
  [CUSTOMER_SERVICE_NOTICE_TYPE]: CustomerServiceNotice;
}
type ChatMessageType = keyof MessageBodies;

/** A message's type and what it says. */
export type ChatContent<T extends ChatMessageType = ChatMessageType> = {
  [K in T]: { msgType: K; msg: MessageBodies[K] };
}[T];

export type DecodedChatMessage = ChatContent & {
  msgId: string;
  /** The sender's own id of the message. */
  clientMsgId: string;
  timestamp: number;
  conversationId: string;
  account: string;
  name: string;
  avatar: string;
  conversationType: ConversationType;
};

export interface ReadReceipt {
  msgType: typeof MESSAGE_READ_TYPE;
  conversationId: string;
  /** Message ids joined by ",". */
  msgIdStr: string;
  timestamp: number;
  from: string;
  type: number;
  /** Names the receipt; its answer carries the same. */
  cmdId: string;
  conversationType: ConversationType;
}

interface GroupEventOf<T extends number> {
  msgType: T;
  conversationId: string;
  timestamp: number;
  conversationType: ConversationType;
}

export type GroupInvitedEvent = GroupEventOf<typeof NEW_MEMBER_ENTER_GROUP_CONVERSATION> & {
  inviteMember: string;
  invitedMembers: ImGroupMember[];
};
export type GroupRemovedEvent = GroupEventOf<typeof KICK_OFF_MEMBER_FROM_GROUP_CONVERSATION> & { account: string };

export type DecodedSystemMessage =
  | ReadReceipt
  | GroupInvitedEvent
  | GroupRemovedEvent
  | GroupEventOf<typeof GROUP_CONVERSATION_CREATED>
  | GroupEventOf<typeof DISSOLVE_GROUP_CONVERSATION>;

export type DecodedImMessage = DecodedChatMessage | DecodedSystemMessage;

/** Acknowledges one message: the sender's by the server, a delivered one by the app. */
export interface PubAck {
  clientMsgId: string;
  msgId: string;
  timestamp: number;
  conversationId: string;
  conversationType: ConversationType;
}

const CHAT_TYPES: number[] = [
  TEXT_TYPE,
  IMAGE_TYPE,
  HOUSE_CARD_TYPE,
  GROUP_FUN_TYPE,
  OA_CARD_TYPE,
  CUSTOMER_SERVICE_NOTICE_TYPE,
];

export const isChatMessage = (message: DecodedImMessage): message is DecodedChatMessage =>
  CHAT_TYPES.includes(message.msgType);
