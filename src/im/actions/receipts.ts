/*
 * Keeps the stored read status in step with receipts in both directions. Own receipts go out in
 * batches as messages come into view, are noted in the database before sending, and count as done
 * when they come back; the rest is sent again after a connection. Receipts from the other side
 * change the stored status and the preview, and the open chat takes its marks from the tracker
 * that ReadStatusInstance gives.
 */
import { actionTypes } from '@/core/actionTypes';
import type { AsyncAction } from '@/store/appStore';
import { READ_STATUS } from '../chatItem';
import { IM_CONNECTED_STATUS, Im, type ImClient } from '../Im';
import { getContactRow, getDataFromTable, updateContact, updateLargeMsgReadStatusToDb } from '../imDatabase';
import type { ImAction } from '../imReducer';
import { IM_MESSAGE_TABLE_NAME, OWN_MARK } from '../imTables';
import { READ_ACK_TYPE, type ReadReceipt } from '../messageTypes';
import { ReadStatusInstance } from '../ReadStatusInstance';
import { updateLatestMessage } from './conversations';

/** So many messages go into one receipt. */
const BATCH = 8;
const RESEND_PAUSE = 500;

/** Either the other side has read own messages, or an own receipt has come back and is thereby confirmed. */
export const handleReadReceipt =
  ({ conversationId, msgIdStr, timestamp, from, type, cmdId }: ReadReceipt): AsyncAction =>
  async (dispatch, getState) => {
    const contact = await getContactRow(conversationId);
    if (!contact) return;
    // The tracker is used just for the open conversation; for another one the ids are taken
    // straight from the receipt.
    const tracker = getState().im.sessionInfo.conversationId === conversationId ? ReadStatusInstance() : undefined;

    if (from !== contact.account) {
      if (type !== READ_ACK_TYPE.hasReadMsgAck) return;
      const msgIds = msgIdStr.split(',');
      for (const msgId of msgIds) tracker?.stashSendAckSuccessObj.add(msgId);
      // This status takes the rows out of what sendMsgReadAckFromLocalDb looks for, so they are
      // not sent again.
      await updateLargeMsgReadStatusToDb(msgIds, READ_STATUS.sendAckHasRecived);
      return;
    }

    const msgIds = tracker?.stashNeedUpdateLocalUnreadMsg(msgIdStr) ?? msgIdStr.split(',');
    // The preview changes only if its own message was read: with m3 as the last message, a receipt
    // for m1,m2 leaves it marked unread.
    if (contact.preString === OWN_MARK.unread && msgIds.includes(contact.messageId ?? '')) {
      await updateContact(conversationId, { lastActTime: timestamp, preString: OWN_MARK.read });
      dispatch(updateLatestMessage(conversationId, timestamp, { ...contact, preString: OWN_MARK.read }));
    }
    await updateLargeMsgReadStatusToDb(msgIds);
    if (type === READ_ACK_TYPE.hasReadMsgAck) {
      // Confirmed only after the database writes; if one of them rejects, no confirmation goes
      // out.
      Im().sendMsgReadStatus?.({ msgIdStr, conversationId, type: READ_ACK_TYPE.hasRecivedAck, cmdId });
    }
  };

/** Tells the other side of messages that have come into view; the conversation's screen calls it again and again. */
export const sendReadMsgAck =
  (conversationId: string): AsyncAction =>
  async () => {
    // Splicing takes the ids out at once, so a call that overlaps gets the next ones: 20 ids go
    // out as 8, 8 and 4.
    const msgIds = ReadStatusInstance()?.needSendAckMsgIds.splice(0, BATCH);
    if (!msgIds?.length) return;
    // Written before sending: if the receipt is lost, the row keeps this status and is found again
    // after the next connection.
    await updateLargeMsgReadStatusToDb(msgIds, READ_STATUS.sendAckHasRead);
    Im().sendMsgReadStatus?.({ msgIdStr: msgIds.join(','), conversationId });
  };

/** Shows in the open chat which own messages have been read. */
export const updateMsgReadStatus = (): AsyncAction<void> => (dispatch, getState) => {
  const tracker = ReadStatusInstance();
  if (!tracker?.stashMsgArr.length) return;
  const { imMsgArr } = getState().im;
  const read = new Set(tracker.stashMsgArr);
  const shown = new Set(imMsgArr.filter(({ _id }) => read.has(_id)).map(({ _id }) => _id));
  if (!shown.size) return;
  // Ids whose messages are not in the chat yet stay for a later call, when an earlier page may
  // have brought them.
  tracker.stashMsgArr = tracker.stashMsgArr.filter((id) => !shown.has(id));
  dispatch<ImAction>({
    type: actionTypes.SEND_IM_MESSAGE,
    imMsgArr: imMsgArr.map((item) => (shown.has(item._id) ? { ...item, hasRead: true as const } : item)),
  });
};

let resending: ReturnType<typeof setInterval> | undefined;

/** After a connection: sends again the receipts that have not come back, until all are out or the client has ended. */
export async function sendMsgReadAckFromLocalDb(client: Partial<ImClient>) {
  const rows = await getDataFromTable(IM_MESSAGE_TABLE_NAME, 'readStatus', READ_STATUS.sendAckHasRead);
  const waiting = new Map<string, string[]>();
  for (const { conversationId, msgId } of rows) {
    if (msgId) waiting.set(conversationId, [...(waiting.get(conversationId) ?? []), msgId]);
  }
  // Clearing and starting follow each other without a wait, so one timer runs at most, even when
  // connections come in quick succession.
  clearInterval(resending);
  if (!waiting.size) return;
  // Each tick sends one batch of the first conversation. Ten ids there take two ticks, 8 and then
  // 2, before the next conversation has its turn. While the client is not connected, ticks pass
  // and the ids stay; once another client has taken its place, the timer ends.
  resending = setInterval(() => {
    const [next] = waiting;
    if (!next || Im() !== client) return clearInterval(resending);
    if (client.connectedStatus !== IM_CONNECTED_STATUS) return;
    const [conversationId, msgIds] = next;
    client.sendMsgReadStatus?.({ msgIdStr: msgIds.splice(0, BATCH).join(','), conversationId });
    if (!msgIds.length) waiting.delete(conversationId);
  }, RESEND_PAUSE);
}
