import { type ChatItem, READ_STATUS } from './chatItem';
import { getCurConversationAllUnreadMsg, updateLargeMsgReadStatusToDb } from './imDatabase';

/** Who has read what in the open one-to-one conversation. */
interface ReadStatusTracker {
  conversationId: string;
  /** Own messages that wait for the other side's receipt: server id to local id. */
  msgObj: Map<string, string>;
  /** Local ids of own messages that have been read and do not show it yet. */
  stashMsgArr: string[];
  /** The other side's messages whose receipt has come back. */
  stashSendAckSuccessObj: Set<string>;
  /** The other side's messages to send a receipt for. */
  needSendAckMsgIds: string[];
  init(): Promise<void>;
  addUnreadItem(localId: string | undefined, msgId: string | undefined): void;
  /** Takes in a receipt's ids, and gives them back as a list. */
  stashNeedUpdateLocalUnreadMsg(msgIdStr: string): string[];
  /** Queues receipts for messages that have come into view. */
  stashNeedSendReadAckMsgIds(rows: { isViewable?: boolean; item: ChatItem }[], partner: string): Promise<void>;
  clearInstance(): void;
}

/** The receipt has come back, or the other side has answered it. */
const CONFIRMED: ChatItem['hasRead'][] = [READ_STATUS.sendAckHasRecived, READ_STATUS.hasRead];

let instance: ReadStatusTracker | undefined;

/** The tracker there is; for a conversation that it is not for, a new one. */
export function ReadStatusInstance(conversationId?: string): ReadStatusTracker | undefined {
  if (conversationId && instance?.conversationId !== conversationId) instance = createTracker(conversationId);
  return instance;
}

function createTracker(conversationId: string) {
  const tracker: ReadStatusTracker = {
    conversationId,
    msgObj: new Map(),
    stashMsgArr: [],
    stashSendAckSuccessObj: new Set(),
    needSendAckMsgIds: [],

    async init() {
      tracker.stashSendAckSuccessObj.clear();
      const rows = await getCurConversationAllUnreadMsg(conversationId).catch(() => []);
      for (const { id, msgId } of rows) tracker.addUnreadItem(id, msgId ?? undefined);
    },

    addUnreadItem(localId, msgId) {
      if (localId && msgId) tracker.msgObj.set(msgId, localId);
    },

    stashNeedUpdateLocalUnreadMsg(msgIdStr) {
      const msgIds = msgIdStr ? msgIdStr.split(',') : [];
      for (const msgId of msgIds) {
        const localId = tracker.msgObj.get(msgId);
        if (localId) tracker.stashMsgArr.push(localId);
        tracker.msgObj.delete(msgId);
      }
      return msgIds;
    },

    async stashNeedSendReadAckMsgIds(rows, partner) {
      const unread = rows.filter(
        ({ isViewable, item }) => isViewable && item.user._id === partner && !CONFIRMED.includes(item.hasRead),
      );
      const msgIds = new Set(unread.map(({ item }) => item.msgId ?? ''));
      for (const known of ['', ...tracker.stashSendAckSuccessObj, ...tracker.needSendAckMsgIds]) msgIds.delete(known);
      if (!msgIds.size) return;
      tracker.needSendAckMsgIds.push(...msgIds);
      await updateLargeMsgReadStatusToDb([...msgIds], READ_STATUS.sendAckHasRead);
    },

    clearInstance() {
      if (instance === tracker) instance = undefined;
    },
  };
  return tracker;
}
