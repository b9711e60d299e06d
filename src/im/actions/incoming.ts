import { actionTypes } from '@/core/actionTypes';
import type { AsyncAction } from '@/store/appStore';
import { type ChatItem, generateIMMsg, READ_STATUS } from '../chatItem';
import { inTurn } from '../conversationQueue';
import {
  type ConversationRecord,
  getContactRow,
  hasNewerMessage,
  knownMessageIds,
  MESSAGE_FLAG,
  storeMessage,
  updateContact,
} from '../imDatabase';
import type { ImAction } from '../imReducer';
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
import { fetchConversationInfo, putFirst, setUnread, updateLatestMessage } from './conversations';
import {
  dealGroupMsg,
  onCreateGroupConversation,
  onMembersAddedToGroup,
  onMembersDeletedFromGroup,
} from './groupEvents';
import { addOaCards, refreshOaCardStatus } from './oaCards';
import { handleReadReceipt } from './receipts';

/** Resolves when the message is stored, or was dropped on purpose. When it rejects, the server delivers it again. */
export const handleIncomingMessage =
  (message: DecodedChatMessage): AsyncAction =>
  async (dispatch) => {
    const { conversationId } = message;
    if (conversationId) await inTurn(conversationId, () => dispatch(takeIn(message)));
  };

const takeIn =
  (message: DecodedChatMessage): AsyncAction =>
  async (dispatch) => {
    const { conversationId, conversationType, msgId, account, timestamp, msgType } = message;
    if (msgType === GROUP_FUN_TYPE && !(await dispatch(dealGroupMsg(message.msg, account, conversationId)))) return;

    const listed = await getContactRow(conversationId);
    const isKnown = (await knownMessageIds(conversationType, [msgId])).has(msgId);
    const isLatest = !(await hasNewerMessage(conversationType, conversationId, timestamp));
    if (isKnown && !(listed && isLatest)) return;

    const preview = { lastMessage: lastMessageOf(message), messageType: msgType, preString: prefixOf(message) };
    const changes = isLatest ? { ...preview, messageId: msgId, lastActTime: timestamp } : {};
    if (isKnown) await updateContact(conversationId, changes);
    else await dispatch(storeAndShow(message, listed, changes));
    if (isLatest) dispatch(updateLatestMessage(conversationId, timestamp, preview));
  };

/** A message of a conversation that this phone does not have yet lists it. */
const storeAndShow =
  (
    message: DecodedChatMessage,
    listed: ConversationRecord | undefined,
    latest: Partial<ConversationRecord>,
  ): AsyncAction =>
  async (dispatch, getState) => {
    const { conversationId, conversationType, msgId, account, name, avatar, timestamp, msgType } = message;
    const contact = listed ?? (await fetchConversationInfo({ conversationId, conversationType }));
    const isOpen = () => getState().im.sessionInfo.conversationId === conversationId;
    const isSeen = isOpen();
    const isCounted = !isSeen && msgType !== GROUP_FUN_TYPE;
    const unreadNum = (listed?.unreadNum ?? 0) + Number(isCounted);

    const readStatus = READ_STATUS.sendAckHasNotRead;
    const user = { _id: account, name, avatar };
    const item = generateIMMsg(message, { user, hasRead: readStatus, createdAt: timestamp, pending: false, msgId });
    const flag = isSeen ? MESSAGE_FLAG.seen : MESSAGE_FLAG.unseen;
    const row = messageRow(message, item, { conversationId, userId: account, flag, readStatus, msgId, name, avatar });
    const changes = { ...latest, unreadNum, status: 1 };
    await storeMessage(conversationType, row, { contact: listed ? undefined : contact, changes });

    if (!listed || !isOpen()) dispatch(putFirst({ ...contact, ...changes }));
    if (isOpen()) dispatch(showInChat(item));
    else dispatch(setUnread(conversationId, unreadNum));
  };

const showInChat =
  (item: ChatItem): AsyncAction<void> =>
  (dispatch, getState) => {
    const { imMsgArr, imMsgId } = getState().im;
    // The chat may have been opened, and its stored messages read, while this one was being stored.
    if (imMsgArr.some(({ _id }) => _id === item._id)) return;
    dispatch<ImAction>({ type: actionTypes.SEND_IM_MESSAGE, imMsgArr: [item, ...imMsgArr] });
    if (!imMsgId && item.msgId) dispatch<ImAction>({ type: actionTypes.UPDATE_IM_MSGID, imMsgId: item.msgId });
    dispatch(addOaCards([item]));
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
