import { GROUP_FUN_TEXT_TYPE } from '@/im/groupNotices';
import { decodeMsg, encodeChatMessage, encodeFrame, LONGEST_FRAME } from '@/im/messageFrames';
import {
  type ChatContent,
  CONVERSATION_TYPE,
  type ConversationType,
  CUSTOMER_SERVICE_NOTICE_TYPE,
  DISSOLVE_GROUP_CONVERSATION,
  GROUP_CONVERSATION_CREATED,
  GROUP_FUN_TYPE,
  HOUSE_CARD_TYPE,
  IMAGE_TYPE,
  type ImGroupFunBody,
  isChatMessage,
  KICK_OFF_MEMBER_FROM_GROUP_CONVERSATION,
  MESSAGE_READ_TYPE,
  NEW_MEMBER_ENTER_GROUP_CONVERSATION,
  OA_CARD_TYPE,
  type PubAck,
  READ_ACK_TYPE,
  type ReadReceipt,
} from '@/im/messageTypes';
import { isOurPicture } from '../addresses';

export interface StoredChatMessage {
  msgId: string;
  clientMsgId: string;
  timestamp: number;
  from: string;
  content: ChatContent;
  isRead: boolean;
}

export interface Conversation {
  conversationId: string;
  conversationType: ConversationType;
  publishTopic: string;
  /** The accounts; the first one of a group owns it. */
  members: string[];
  name: string;
  avatar: string;
  lastActTime: number;
  /** The oldest first. */
  messages: StoredChatMessage[];
  pinnedBy: Set<string>;
  /** Who has deleted it, or has never heard of it; the next message brings it back. */
  hiddenFor: Set<string>;
  /** Gone from the group, and not yet heard of in a notice. */
  justLeft: Set<string>;
}

/** What waits for an account until it has acknowledged it. */
export interface Delivery {
  key: string;
  conversation: Conversation;
  /** A message, or else the frame of a system message. */
  message?: StoredChatMessage;
  frame?: Uint8Array;
}

interface Sender {
  account: string;
  name: string;
  avatar: string;
}

/** How an account is shown to others. */
type ContactOf = (account: string) => Sender;

const TOPIC = 'conversation/';
/** What the sender's name, picture and the ids of a message may take. */
const ADDED_FIELDS = 2048;

const startedAt = Date.now();
let made = 0;
/** Rises, and never repeats, whenever the platform is started. */
const nextId = () => {
  made += 1;
  return `${startedAt}${String(made).padStart(9, '0')}`;
};

/** The conversations of all accounts, and what each account has still to be told. */
export class Chat {
  private readonly conversations = new Map<string, Conversation>();
  private readonly waiting = new Map<string, Map<string, Delivery>>();
  /** Answers given, by sender and the sender's own id, so that a repeat gets the same one. */
  private readonly acknowledged = new Map<string, PubAck>();
  /** Approvals that cards in chats show, by the approval's id. */
  readonly approvals = new Map<string, { status: number; statusName: string }>();
  /** Hands a delivery to the account's connection, when it has one. */
  deliver: (account: string, delivery: Delivery) => void = () => undefined;

  get(conversationId: string) {
    return this.conversations.get(conversationId);
  }

  private joinedBy(account: string) {
    return [...this.conversations.values()].filter(({ members }) => members.includes(account));
  }

  conversationsOf(account: string) {
    return this.joinedBy(account).filter(({ hiddenFor }) => !hiddenFor.has(account));
  }

  /** Also those whose conversation the account has deleted. */
  groupsOf(account: string) {
    return this.joinedBy(account).filter(({ conversationType }) => conversationType === CONVERSATION_TYPE.group);
  }

  /** Whether a chat of the account shows the card of an approval. */
  hasCard(account: string, targetId: string) {
    return this.joinedBy(account).some(({ messages }) =>
      messages.some(({ content }) => content.msgType === OA_CARD_TYPE && content.msg.targetId === targetId),
    );
  }

  private create(fields: Pick<Conversation, 'conversationId' | 'conversationType' | 'members' | 'name' | 'avatar'>) {
    const conversation: Conversation = {
      ...fields,
      publishTopic: TOPIC + fields.conversationId,
      lastActTime: Date.now(),
      messages: [],
      pinnedBy: new Set(),
      hiddenFor: new Set(),
      justLeft: new Set(),
    };
    this.conversations.set(conversation.conversationId, conversation);
    return conversation;
  }

  /** Two accounts have one conversation, whoever begins it, also when the platform has started anew. */
  privateConversation(account: string, other: string) {
    const conversationId = `private-${[account, other].sort().join('-')}`;
    const known = this.conversations.get(conversationId);
    known?.hiddenFor.delete(account);
    if (known) return known;
    const members = [account, other];
    const created = this.create({
      conversationId,
      conversationType: CONVERSATION_TYPE.private,
      members,
      name: '',
      avatar: '',
    });
    created.hiddenFor.add(other);
    return created;
  }

  createGroup(members: string[], name: string, avatar: string, conversationId = `group-${nextId()}`) {
    const group = this.create({ conversationId, conversationType: CONVERSATION_TYPE.group, members, name, avatar });
    this.announce(group, GROUP_CONVERSATION_CREATED);
    return group;
  }

  invite(group: Conversation, inviter: string, invited: Sender[]) {
    const accounts = invited.map(({ account }) => account);
    group.members.push(...accounts.filter((account) => !group.members.includes(account)));
    for (const account of accounts) group.justLeft.delete(account);
    this.announce(group, NEW_MEMBER_ENTER_GROUP_CONVERSATION, { from: inviter, inviteMembers: invited });
  }

  remove(group: Conversation, accounts: string[]) {
    const removed = group.members.filter((member) => accounts.includes(member));
    group.members = group.members.filter((member) => !removed.includes(member));
    for (const account of removed) {
      group.justLeft.add(account);
      this.announce(group, KICK_OFF_MEMBER_FROM_GROUP_CONVERSATION, { accoutn: account });
    }
  }

  /** Whoever stands after him owns what was his. */
  leaveGroups(account: string) {
    for (const group of this.groupsOf(account)) this.remove(group, [account]);
  }

  dismiss(group: Conversation) {
    this.announce(group, DISSOLVE_GROUP_CONVERSATION);
    this.conversations.delete(group.conversationId);
  }

  /**
   * Takes a message from an account and answers it. Nothing for somebody who may not write there: only members do,
   * besides somebody who has just left and says so, and only the owner says who was removed.
   */
  publish(sender: string, topic: string, frame: Uint8Array, contactOf: ContactOf): PubAck | undefined {
    const conversation = this.conversations.get(topic.slice(TOPIC.length));
    const message = readMessage(frame);
    if (!conversation || !message || !hasOurPictures(message)) return undefined;
    const repeated = this.acknowledged.get(`${sender} ${message.clientMsgId}`);
    if (repeated) return repeated;

    const { members, justLeft } = conversation;
    const notice = message.msgType === GROUP_FUN_TYPE ? message.msg : undefined;
    if (notice && !isNoticeFor(conversation, notice)) return undefined;
    const { msgType, msg } = message;
    const content = notice ? noticeOf(conversation, sender, notice, contactOf) : ({ msgType, msg } as ChatContent);
    const isFarewell = notice?.status === GROUP_FUN_TEXT_TYPE.withdrawFromGroup && justLeft.delete(sender);
    if (!members.includes(sender) && !isFarewell) return undefined;

    const removed: string[] = [];
    if (notice?.status === GROUP_FUN_TEXT_TYPE.kickMemberFromGroup) {
      if (members[0] !== sender) return undefined;
      removed.push(...notice.members.flatMap(({ account = '' }) => (justLeft.delete(account) ? account : [])));
    }
    return this.post(conversation, sender, content, message.clientMsgId, { alsoTo: removed });
  }

  /** Times within a conversation rise strictly, whatever the clock does. */
  post(
    conversation: Conversation,
    from: string,
    content: ChatContent,
    clientMsgId: string,
    { alsoTo = [], time = Date.now(), msgId = nextId() }: { alsoTo?: string[]; time?: number; msgId?: string } = {},
  ): PubAck {
    const { conversationId, conversationType, messages, members } = conversation;
    const timestamp = Math.max(time, (messages.at(-1)?.timestamp ?? 0) + 1);
    const message = { msgId, clientMsgId, timestamp, from, content, isRead: false };
    messages.push(message);
    conversation.lastActTime = timestamp;
    conversation.hiddenFor.clear();

    const ack = { clientMsgId, msgId, timestamp, conversationId, conversationType };
    this.acknowledged.set(`${from} ${clientMsgId}`, ack);
    for (const account of [...members, ...alsoTo]) {
      if (account !== from) this.keepAndDeliver(account, { key: msgId, conversation, message });
    }
    return ack;
  }

  /** A receipt goes to the other side, and back to the account it came from as its confirmation. */
  receipt(from: string, { conversationId, msgIdStr, type, cmdId }: ReadReceipt) {
    const conversation = this.conversations.get(conversationId);
    if (!conversation?.members.includes(from) || conversation.conversationType !== CONVERSATION_TYPE.private) return;
    const msgIds = new Set(msgIdStr.split(','));
    if (type === READ_ACK_TYPE.hasReadMsgAck) {
      for (const message of conversation.messages) {
        if (message.from !== from && msgIds.has(message.msgId)) message.isRead = true;
      }
    }
    this.announce(conversation, MESSAGE_READ_TYPE, { from, msgIdStr, type, cmdId });
  }

  private announce(conversation: Conversation, type: number, fields: object = {}) {
    const { conversationId, conversationType, members } = conversation;
    const frame = encodeFrame(type, { conversationId, conversationType, timestamp: Date.now(), ...fields });
    for (const account of members) this.keepAndDeliver(account, { key: nextId(), conversation, frame });
  }

  private keepAndDeliver(account: string, delivery: Delivery) {
    const waiting = this.waiting.get(account) ?? new Map<string, Delivery>();
    this.waiting.set(account, waiting.set(delivery.key, delivery));
    this.deliver(account, delivery);
  }

  /** The oldest first. */
  waitingFor(account: string) {
    return [...(this.waiting.get(account)?.values() ?? [])];
  }

  hasReceived(account: string, key: string) {
    this.waiting.get(account)?.delete(key);
  }
}

/**
 * Nothing for what cannot be read, and for what would be too long with the fields that are added here, measured as it
 * goes out: bytes that are no text take more room then. Approval cards are the approval system's alone, and whoever has one
 * may ask how the approval stands; notices are the customer service's.
 */
function readMessage(frame: Uint8Array) {
  try {
    const message = decodeMsg(frame);
    if (!message || !isChatMessage(message) || [OA_CARD_TYPE, CUSTOMER_SERVICE_NOTICE_TYPE].includes(message.msgType))
      return undefined;
    const { length } = encodeChatMessage(message, { clientMsgId: message.clientMsgId });
    return length > LONGEST_FRAME - ADDED_FIELDS ? undefined : message;
  } catch {
    return undefined;
  }
}

function hasOurPictures({ msgType, msg }: ChatContent) {
  if (msgType === IMAGE_TYPE) return isOurPicture(msg.url) && isOurPicture(msg.thumb);
  return msgType !== HOUSE_CARD_TYPE || !msg.image || isOurPicture(msg.image);
}

const isNoticeFor = ({ conversationType }: Conversation, { status }: ImGroupFunBody) =>
  conversationType === CONVERSATION_TYPE.group && Object.values<string>(GROUP_FUN_TEXT_TYPE).includes(status);

/** Who did what in a group is entered here: whoever writes a notice could name anybody. */
function noticeOf(
  { members: present, justLeft, name: groupName }: Conversation,
  sender: string,
  { status, members }: ImGroupFunBody,
  contactOf: ContactOf,
): ChatContent<typeof GROUP_FUN_TYPE> {
  const isFarewell = status === GROUP_FUN_TEXT_TYPE.withdrawFromGroup;
  const sent = isFarewell ? [sender] : members.map(({ account, userId }) => account || userId || '');
  const named = [...new Set(sent)].filter((account) => present.includes(account) || justLeft.has(account));
  const extraInform = { groupName, name: contactOf(sender).name, id: sender };
  return {
    msgType: GROUP_FUN_TYPE,
    msg: { status, members: named.map((account) => ({ ...contactOf(account), userId: account })), extraInform },
  };
}

export const frameOf = (
  { conversationId, conversationType }: Conversation,
  message: StoredChatMessage,
  sender: Sender,
) =>
  encodeChatMessage(message.content, {
    clientMsgId: message.clientMsgId,
    conversationType,
    msgId: message.msgId,
    timestamp: message.timestamp,
    conversationId,
    from: sender.account,
    name: sender.name,
    avatar: sender.avatar,
  });
