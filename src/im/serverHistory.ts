import { AppStorage } from '@/core/AppStorage';
import { base64ToUint8Array } from '@/core/utils/base64';
import { FAILED, type ImHistoryRecord, imService } from '@/services/imService';
import { generateIMMsg, READ_STATUS, type ReadStatus } from './chatItem';
import { inTurn } from './conversationQueue';
import {
  clearedUntil,
  getMsgFromDbByConversationType,
  insertLargeNumsToDbByConversationType,
  knownMessageIds,
  unacknowledgedIds,
  updateImDBMsgId,
  updateLargeMsgReadStatusToDb,
} from './imDatabase';
import type { SessionInfo } from './imReducer';
import { type ImMessageRow, MESSAGE_FLAG } from './imTables';
import { itemOfRow, messageRow } from './messageRows';
import { type DecodedChatMessage, isChatMessage } from './messageTypes';
import { ReadStatusInstance } from './ReadStatusInstance';

/** The server's mark of a message that the other side has not read. */
const SERVICE_HAS_NOT_READ = 0;

const transformReadStatusFromBackEndData = (
  serverFlag: number,
  from: string,
  partner: string | undefined,
): ReadStatus => {
  const isUnread = serverFlag === SERVICE_HAS_NOT_READ;
  if (from === partner) return isUnread ? READ_STATUS.sendAckHasNotRead : READ_STATUS.sendAckHasRead;
  return isUnread ? READ_STATUS.hasNotRead : READ_STATUS.hasRead;
};

/** Stores a page of the server, and gives what this phone has of that time: also what waits for its answer. */
export async function loadServerPage(
  session: SessionInfo,
  { lastMessageId, until, isSilent }: { lastMessageId: string; until?: number; isSilent: boolean },
) {
  const { conversationId, conversationType } = session;
  const token = AppStorage.get('imToken') ?? '';
  const records = await imService.getHistoryMessageList({ token, conversationId, page: 0, lastMessageId }, isSilent);
  if (records === FAILED) throw new Error('the history could not be loaded');
  const last = records?.at(-1);
  if (!last) return { items: [], from: 0, oldest: lastMessageId, isEnd: true };

  // What the user has cleared away ends the history.
  const limit = await clearedUntil(conversationType, conversationId);
  const wanted = records.filter(({ timestamp }) => timestamp > limit);
  // A message may arrive live at the same time.
  await inTurn(conversationId, () => takeInHistory(session, wanted));
  const range = { from: last.timestamp, until };
  const rows = await getMsgFromDbByConversationType(conversationType, conversationId, range);
  for (const { id, msgId, readStatus } of rows) {
    if (msgId && readStatus === READ_STATUS.hasNotRead) ReadStatusInstance()?.addUnreadItem(id, msgId);
  }
  return {
    items: rows.map(itemOfRow),
    from: last.timestamp,
    oldest: last.msgId,
    isEnd: wanted.length < records.length,
  };
}

/**
 * Stores what this phone does not have yet. An own message whose acknowledgement was lost is here already, under the
 * id that it was sent with.
 */
async function takeInHistory({ conversationId, conversationType, account }: SessionInfo, records: ImHistoryRecord[]) {
  const messages = await decodeRecords(records);
  const known = await knownMessageIds(
    conversationType,
    messages.map(({ message }) => message.msgId),
  );
  const unacknowledged = await unacknowledgedIds(
    conversationType,
    messages.map(({ message }) => message.clientMsgId),
  );

  const rows: ImMessageRow[] = [];
  const read: string[] = [];
  for (const { message, record } of messages) {
    const { msgId, clientMsgId, timestamp } = message;
    const { from, name, avatar } = record;
    const readStatus = transformReadStatusFromBackEndData(record.readStatus, from, account);
    const isHere = unacknowledged.has(clientMsgId);
    if (isHere) await updateImDBMsgId(clientMsgId, msgId, timestamp, conversationType);
    if (isHere || known.has(msgId)) {
      if (readStatus === READ_STATUS.hasRead) read.push(msgId);
      continue;
    }
    const user = { _id: from, name, avatar };
    const item = generateIMMsg(message, { user, hasRead: readStatus, createdAt: timestamp, pending: false, msgId });
    const flag = MESSAGE_FLAG.seen;
    rows.push(messageRow(message, item, { conversationId, userId: from, flag, readStatus, msgId, name, avatar }));
  }
  await insertLargeNumsToDbByConversationType(conversationType, rows);
  await updateLargeMsgReadStatusToDb(read);
}

/** A record that cannot be read is left out; it would stand in the way of all earlier ones. */
async function decodeRecords(records: ImHistoryRecord[]) {
  const { decodeMsg } = await import('./messageFrames');
  const decoded: { message: DecodedChatMessage; record: ImHistoryRecord }[] = [];
  for (const record of records) {
    try {
      const message = decodeMsg(base64ToUint8Array(record.payload));
      if (message && isChatMessage(message)) decoded.push({ message, record });
    } catch {
      // Left out.
    }
  }
  return decoded;
}
