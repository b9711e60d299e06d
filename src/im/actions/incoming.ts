/*
 * Takes decoded chat messages and system news into local storage, the conversation list and the
 * open chat. A chat message runs in its conversation's turn: it is checked against the stored ids,
 * its conversation is fetched when there is no contact row, and then it is stored and either shown
 * or counted as unread. The list and the preview follow last, from state read anew after the
 * waits. A read receipt takes a turn in the same way, while group news goes straight to the group
 * handlers.
 */
import type { AsyncAction } from '@/store/appStore';
import { generateIMMsg, READ_STATUS } from '../chatItem';
import { inTurn } from '../conversationQueue';
import { getContactRow, hasNewerMessage, knownMessageIds, storeMessage, updateContact } from '../imDatabase';
import { type ConversationRecord, MESSAGE_FLAG } from '../imTables';
import { messageRow } from '../messageRows';
import {
  type DecodedChatMessage,
  type DecodedSystemMessage,
  GROUP_CONVERSATION_CREATED,
  GROUP_FUN_TYPE,
  KICK_OFF_MEMBER_FROM_GROUP_CONVERSATION,
  MESSAGE_READ_TYPE,
  NEW_MEMBER_ENTER_GROUP_CONVERSATION,
} from '../messageTypes';
import { lastMessageOf, prefixOf } from '../previews';
import { fetchConversationInfo, putInPlace, reloadSessionList, setUnread, updateLatestMessage } from './conversations';
import {
  dealGroupMsg,
  followGroupNotice,
  onCreateGroupConversation,
  onMembersAddedToGroup,
  onMembersDeletedFromGroup,
} from './groupEvents';
import { refreshOaCardStatus } from './oaCards';
import { showAmong } from './openChat';
import { handleReadReceipt } from './receipts';

/** Resolves when the message is stored, or was dropped on purpose. When it rejects, the server delivers it again. */
export const handleIncomingMessage =
  (message: DecodedChatMessage): AsyncAction =>
  async (dispatch) => {
    const { conversationId } = message;
    // A message without a conversation id is dropped here; the promise still resolves, which
    // counts as handled.
    if (conversationId) await inTurn(conversationId, () => dispatch(takeIn(message)));
  };

const takeIn =
  (message: DecodedChatMessage): AsyncAction =>
  async (dispatch, getState) => {
    const { conversationId, conversationType, msgId, account, timestamp, msgType } = message;
    if (msgType === GROUP_FUN_TYPE && !(await dispatch(dealGroupMsg(message.msg, account, conversationId)))) return;

    // The same message can come twice. A known one is not stored or counted again; it can only
    // bring the contact's preview up to date, and without a contact row it does not bring the
    // conversation back.
    const isKnown = (await knownMessageIds(conversationType, [msgId])).has(msgId);
    const contact = await getContactRow(conversationId);
    if (isKnown && !contact) return;
    // Leaving a chat can drop a row with status 0, so a conversation that gets a message starts
    // with 1. If the fetch rejects, so does the whole handling, before the message is stored.
    const record = contact ?? { ...(await fetchConversationInfo({ conversationId, conversationType })), status: 1 };
    if (!contact) await dispatch(reloadSessionList(record));
    const isLatest = !(await hasNewerMessage(conversationType, conversationId, timestamp));
    if (isKnown && !isLatest) return;

    const preview = { lastMessage: lastMessageOf(message), messageType: msgType, preString: prefixOf(message) };
    // A late message must not replace a newer preview. With one of time 2000 stored and one of
    // 1000 arriving, this stays empty: the message is still stored, but preview and lastActTime
    // stay.
    const latest = isLatest ? { ...preview, messageId: msgId, lastActTime: timestamp } : {};
    if (isKnown) await updateContact(conversationId, latest);
    else await dispatch(storeAndShow(message, record, latest));

    const { sessionIdList, sessionInfo } = getState().im;
    const listed = sessionIdList.find((one) => one.conversationId === conversationId) ?? record;
    const isOpen = sessionInfo.conversationId === conversationId;
    // The open chat keeps its place in the list; clearSessionInfo moves it to the front on
    // leaving.
    if (isLatest && !isOpen) dispatch(putInPlace({ ...listed, ...latest }));
    if (isLatest) dispatch(updateLatestMessage(conversationId, timestamp, preview));
    if (msgType === GROUP_FUN_TYPE) dispatch(followGroupNotice(message.msg, conversationId)).catch(() => undefined);
  };

const storeAndShow =
  (message: DecodedChatMessage, contact: ConversationRecord, latest: Partial<ConversationRecord>): AsyncAction =>
  async (dispatch, getState) => {
    const { conversationId, conversationType, msgId, account, name, avatar, timestamp, msgType } = message;
    // Asked before and after the write, since the user can open or leave the chat in between.
    const openNow = () => {
      const { sessionInfo } = getState().im;
      return sessionInfo.conversationId === conversationId ? sessionInfo.opening : undefined;
    };
    const isSeen = openNow() !== undefined;
    const isCounted = !isSeen && msgType !== GROUP_FUN_TYPE;
    // With three unread, an ordinary message to a closed chat makes four; a group notice, or an
    // open chat, leaves three.
    const unreadNum = (contact.unreadNum ?? 0) + Number(isCounted);

    const readStatus = READ_STATUS.sendAckHasNotRead;
    const user = { _id: account, name, avatar };
    const item = generateIMMsg(message, { user, hasRead: readStatus, createdAt: timestamp, pending: false, msgId });
    const flag = isSeen ? MESSAGE_FLAG.seen : MESSAGE_FLAG.unseen;
    const row = messageRow(message, item, { conversationId, userId: account, flag, readStatus, msgId, name, avatar });
    await storeMessage(conversationType, row, { ...latest, unreadNum, status: 1 });

    // Taken afresh, so that a chat opened anew during the write still gets the message; showAmong
    // adds no second item for an _id that is already there.
    const opening = openNow();
    if (opening === undefined) return dispatch(setUnread(conversationId, unreadNum));
    dispatch(showAmong(opening, [item]));
    dispatch(refreshOaCardStatus());
  };

/** The server's news of receipts and groups; unlike messages they are not asked for again. */
export const handleSystemMessage =
  (message: DecodedSystemMessage): AsyncAction =>
  async (dispatch) => {
    const { conversationId } = message;
    switch (message.msgType) {
      case MESSAGE_READ_TYPE:
        return inTurn(conversationId, () => dispatch(handleReadReceipt(message)));
      case GROUP_CONVERSATION_CREATED:
        return onCreateGroupConversation(conversationId);
      case NEW_MEMBER_ENTER_GROUP_CONVERSATION:
        return onMembersAddedToGroup(message);
      case KICK_OFF_MEMBER_FROM_GROUP_CONVERSATION:
        return onMembersDeletedFromGroup(message);
    }
  };
