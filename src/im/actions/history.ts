import { AppStorage } from '@/core/AppStorage';
import { actionTypes } from '@/core/actionTypes';
import { base64ToUint8Array } from '@/core/utils/base64';
import { FAILED, type ImHistoryRecord, imService } from '@/services/imService';
import type { AsyncAction } from '@/store/appStore';
import { type ChatItem, generateIMMsg, READ_STATUS, type ReadStatus } from '../chatItem';
import { inTurn } from '../conversationQueue';
import {
  clearedUntil,
  getMsgFromDbByConversationType,
  type ImMessageRow,
  insertLargeNumsToDbByConversationType,
  knownMessageIds,
  MESSAGE_FLAG,
  unacknowledgedIds,
  updateImDBMsgId,
  updateImDBMsgStatus,
} from '../imDatabase';
import type { ImAction, SessionInfo } from '../imReducer';
import { itemOfRow, messageRow } from '../messageRows';
import { type DecodedChatMessage, isChatMessage } from '../messageTypes';
import { ReadStatusInstance } from '../ReadStatusInstance';
import { addOaCards, refreshOaCardStatus } from './oaCards';

const PAGE_SIZE = 20;
/** With fewer messages left on the phone the server is asked at once. */
const FEW = 10;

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

/** Changes the open conversation, unless it is another one, or opened anew, by now. */
const changeOpening =
  (opening: number, fields: Partial<SessionInfo>): AsyncAction<void> =>
  (dispatch, getState) => {
    const { sessionInfo } = getState().im;
    if (sessionInfo.opening !== opening) return;
    dispatch<ImAction>({ type: actionTypes.UPDATE_SESSION_INFO, sessionInfo: { ...sessionInfo, ...fields } });
  };

/** Puts earlier messages after those in the open chat; gives the number of those it did not have. */
const appendEarlier =
  (opening: number, items: ChatItem[]): AsyncAction<number> =>
  (dispatch, getState) => {
    const { sessionInfo, imMsgArr } = getState().im;
    if (sessionInfo.opening !== opening) return 0;
    const shown = new Set(imMsgArr.map(({ _id }) => _id));
    const added = items.filter(({ _id }) => !shown.has(_id));
    if (added.length) dispatch<ImAction>({ type: actionTypes.SEND_IM_MESSAGE, imMsgArr: [...imMsgArr, ...added] });
    const oldest = items.findLast(({ msgId }) => msgId)?.msgId;
    if (oldest) dispatch<ImAction>({ type: actionTypes.UPDATE_IM_MSGID, imMsgId: oldest });
    dispatch(addOaCards(added));
    return added.length;
  };

/** The next earlier messages of the open conversation: from this phone while it has any, then from the server. */
export const getConversationMsg =
  (conversationId: string): AsyncAction =>
  async (dispatch, getState) => {
    const { sessionInfo } = getState().im;
    const { opening, conversationType, imCurrentPage: page = 0 } = sessionInfo as SessionInfo;
    if (sessionInfo.conversationId !== conversationId) return;
    if (sessionInfo.isLocalUsedUp) return dispatch(getServerHistory(conversationId));

    const rows = await getMsgFromDbByConversationType(conversationType, conversationId, PAGE_SIZE, page);
    const isLocalUsedUp = rows.length < FEW;
    dispatch(changeOpening(opening, { imCurrentPage: page + 1, isLocalUsedUp }));
    const added = dispatch(appendEarlier(opening, rows.map(itemOfRow)));
    if (isLocalUsedUp) return dispatch(getServerHistory(conversationId));

    // Messages that have come since the last page push the pages down, until one may hold nothing new.
    if (!added) return dispatch(getConversationMsg(conversationId));
    await updateImDBMsgStatus(conversationId);
    await dispatch(refreshOaCardStatus());
  };

const getServerHistory =
  (conversationId: string): AsyncAction =>
  async (dispatch, getState) => {
    const { sessionInfo, imMsgId } = getState().im;
    const { opening, imIsLoadingEarlier } = sessionInfo as SessionInfo;
    if (sessionInfo.conversationId !== conversationId || imIsLoadingEarlier) return;
    dispatch(changeOpening(opening, { imIsLoadingEarlier: true }));

    // A failed request is no empty list: the user can ask again.
    const page = await loadServerPage(sessionInfo as SessionInfo, imMsgId).catch(() => undefined);
    dispatch(changeOpening(opening, { imIsLoadingEarlier: false, imLoadEarlier: !page?.isEnd }));
    if (!page || getState().im.sessionInfo.opening !== opening) return;

    const added = dispatch(appendEarlier(opening, page.items));
    if (page.oldest) dispatch<ImAction>({ type: actionTypes.UPDATE_IM_MSGID, imMsgId: page.oldest });
    // Nothing but messages that are here already: the user asked for earlier ones.
    if (!added && !page.isEnd) return dispatch(getServerHistory(conversationId));
    await dispatch(refreshOaCardStatus());
  };

/** What the user has cleared away ends the history. */
async function loadServerPage(session: SessionInfo, lastMessageId: string) {
  const { conversationId, conversationType } = session;
  const token = AppStorage.get<string>('imToken') ?? '';
  const records = await imService.getHistoryMessageList({ token, conversationId, page: 0, lastMessageId });
  if (records === FAILED) throw new Error('the history could not be loaded');
  const limit = await clearedUntil(conversationType, conversationId);
  const wanted = records.filter(({ timestamp }) => timestamp > limit);
  return {
    // A message may arrive live at the same time.
    items: await inTurn(conversationId, () => takeInHistory(session, wanted)),
    oldest: records.at(-1)?.msgId,
    isEnd: !records.length || wanted.length < records.length,
  };
}

/**
 * Stores what this phone does not have yet, and gives it. An own message whose acknowledgement was lost is here
 * already, under the id that it was sent with.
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

  const items: ChatItem[] = [];
  const rows: ImMessageRow[] = [];
  for (const { message, record } of messages) {
    const { msgId, clientMsgId, timestamp } = message;
    if (known.has(msgId)) continue;
    const { from, name, avatar } = record;
    const readStatus = transformReadStatusFromBackEndData(record.readStatus, from, account);
    const user = { _id: from, name, avatar };
    const item = generateIMMsg(message, { user, hasRead: readStatus, createdAt: timestamp, pending: false, msgId });
    const isHere = unacknowledged.has(clientMsgId);
    if (readStatus === READ_STATUS.hasNotRead) {
      ReadStatusInstance()?.addUnreadItem(isHere ? clientMsgId : item._id, msgId);
    }
    if (isHere) {
      await updateImDBMsgId(clientMsgId, msgId, timestamp, conversationType);
      continue;
    }
    const flag = MESSAGE_FLAG.seen;
    items.push(item);
    rows.push(messageRow(message, item, { conversationId, userId: from, flag, readStatus, msgId, name, avatar }));
  }
  await insertLargeNumsToDbByConversationType(conversationType, rows);
  return items;
}

/** A record that cannot be read is left out; it would stand in the way of all earlier ones. */
async function decodeRecords(records: ImHistoryRecord[]) {
  const { decodeMsg } = await import('../messageFrames');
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

/** What the server keeps for the user; an empty list when it cannot be asked. */
export const getOfflineMessages =
  (conversationIds?: string[]): AsyncAction<Promise<ImHistoryRecord[] | undefined>> =>
  async (_dispatch, getState) => {
    const listed = getState().im.sessionIdList.map(({ conversationId }) => conversationId);
    if (!listed.length) return undefined;
    const messages = await imService.getOfflineMessageList({ conversationIds: conversationIds ?? listed });
    return messages === FAILED ? [] : messages;
  };
