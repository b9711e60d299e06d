import { Toast } from '@/component/PQComponent/Toast';
import { actionTypes } from '@/core/actionTypes';
import { NavigationService } from '@/core/NavigationService';
import { isEmptyObject } from '@/core/utils/text';
import { FAILED, imService } from '@/services/imService';
import type { AsyncAction } from '@/store/appStore';
import {
  deleteDataFromTable,
  getContactRow,
  hasMessages,
  updateDraftToContactTable,
  updateUnreadNum,
} from '../imDatabase';
import type { ImAction, SessionInfo } from '../imReducer';
import { type ConversationRecord, IM_CONTACTLIST_TABLE_NAME } from '../imTables';
import { CONVERSATION_TYPE } from '../messageTypes';
import { newGroups } from '../newGroups';
import {
  moveConversationToFront,
  reloadListAfterDelete,
  reloadSessionList,
  updateLatestDraft,
  withPlace,
} from './conversations';
import { updateIMInputText } from './sending';

/** Whom to write to. */
export interface ImPeer {
  /** The public id, which is also the chat account. */
  userId: string;
  name: string;
  avatar?: string;
  /** 1 for the customer service. */
  isService?: 0 | 1;
}

/** A house that a chat was opened from, to be offered as a card. */
export interface HouseShareInfo {
  houseNo: string;
  houseId: string;
  houseType: string;
  houseName: string;
  houseDesc: string;
  /** A number and its unit. */
  housePrice: string;
  houseImage?: string;
  houseIsVR?: boolean;
}

const LIST_PAUSE = 200;

let openings = 0;

/** Makes a conversation the open one; another one that is still open is closed first. */
export const enterConversation =
  (record: ConversationRecord): AsyncAction<SessionInfo> =>
  (dispatch, getState) => {
    const open = getState().im.sessionInfo;
    if (open.conversationId === record.conversationId) return open as SessionInfo;
    dispatch(clearSessionInfo());
    openings += 1;
    const { conversationId, conversationType, publishTopic, name, avatar, account, extras, top, lastActTime } = record;
    const sessionInfo: SessionInfo = {
      conversationId,
      conversationType,
      publishTopic,
      name,
      avatar,
      account,
      extras,
      top,
      lastActTime,
      opening: openings,
      isServerAnswering: false,
      imLoadEarlier: true,
      imIsLoadingEarlier: false,
      uploads: 0,
    };
    dispatch(updateIMInputText(getState().im.lastestMessage[conversationId]?.draft ?? ''));
    dispatch<ImAction>({ type: actionTypes.UPDATE_SESSION_INFO, sessionInfo });
    updateUnreadNum(conversationId, 0).catch(() => undefined);
    return sessionInfo;
  };

const openConversation =
  (peer: ImPeer, record: ConversationRecord, house?: HouseShareInfo): AsyncAction<void> =>
  (dispatch) => {
    const sessionInfo = dispatch(
      enterConversation({
        ...record,
        name: record.name || peer.name,
        avatar: record.avatar || peer.avatar || '',
      }),
    );
    NavigationService.goPage({ sessionInfo, house }, 'IMDetail');
  };

/** Asks the server for the conversation with somebody. Nothing when there is none; the user has read why. */
const createConversation =
  ({ userId, isService = 0 }: ImPeer): AsyncAction<Promise<ConversationRecord | undefined>> =>
  async (dispatch) => {
    const reply = await imService.createSession({ account: userId, isService });
    if (reply !== FAILED && reply.data?.conversationId) {
      const record = withPlace(reply.data);
      await dispatch(reloadSessionList(record));
      return record;
    }
    const refusal = reply !== FAILED && Number(reply.code) === -1 && reply.errorMsg;
    Toast.show(refusal || '网络异常，请检查网络');
  };

let isCreateConversation = false;

/** Opens the chat with somebody, with a listed conversation when there is one. */
export const createImSession =
  (peer: ImPeer, record?: ConversationRecord, house?: HouseShareInfo): AsyncAction =>
  async (dispatch, getState) => {
    if (record && !isEmptyObject(record)) return dispatch(openConversation(peer, record, house));
    if (isCreateConversation) return;
    isCreateConversation = true;
    try {
      // A group has no account, which is no reason to open it for somebody whose account is not known.
      const listed = getState().im.sessionIdList.find(
        ({ account, conversationType }) =>
          conversationType !== CONVERSATION_TYPE.group && String(account) === String(peer.userId),
      );
      const found = listed ?? (await dispatch(createConversation(peer)));
      if (found) dispatch(openConversation(peer, found, house));
    } finally {
      isCreateConversation = false;
    }
  };

/**
 * Closes the open conversation. A screen names its own `opening`, so that leaving it late closes no other chat.
 * The next chat does not wait for what is tidied up here.
 */
export const clearSessionInfo =
  (opening?: number): AsyncAction =>
  async (dispatch, getState) => {
    const { sessionInfo, inputText, lastestMessage } = getState().im;
    const { conversationId } = sessionInfo;
    if (!conversationId || (opening !== undefined && opening !== sessionInfo.opening)) return;

    dispatch(updateIMInputText(''));
    dispatch<ImAction>({ type: actionTypes.UPDATE_SESSION_INFO, sessionInfo: {} });
    dispatch<ImAction>({ type: actionTypes.SEND_IM_MESSAGE, imMsgArr: [] });
    dispatch<ImAction>({ type: actionTypes.UPDATE_IM_MSGID, imMsgId: '' });
    dispatch<ImAction>({ type: actionTypes.UPDATE_OA_NOT_AUDIT_CARD_MSG, oaNotAuditCard: [] });
    dispatch(moveConversationToFront(conversationId));

    if (inputText !== (lastestMessage[conversationId]?.draft ?? '')) {
      const now = Math.floor(Date.now() / 1000) * 1000;
      dispatch(updateLatestDraft(conversationId, inputText, now));
      await updateDraftToContactTable(conversationId, now, inputText);
    }
    await dispatch(dropUnusedConversation(conversationId));
  };

/** A conversation that was opened and never used leaves the list again, unless it is a group still to be announced. */
const dropUnusedConversation =
  (conversationId: string): AsyncAction =>
  async (dispatch, getState) => {
    const row = await getContactRow(conversationId);
    if (row?.status !== 0 || newGroups.has(conversationId) || (await hasMessages(row.conversationType, conversationId)))
      return;
    if (getState().im.sessionInfo.conversationId === conversationId) return;
    await deleteDataFromTable(IM_CONTACTLIST_TABLE_NAME, 'conversationId', conversationId);
    dispatch(reloadListAfterDelete(conversationId));
  };

/** A second tap on the list, just after a chat was left, opens nothing. */
export const reloadListEnable = (): AsyncAction => async (dispatch) => {
  dispatch<ImAction>({ type: actionTypes.UPDATE_LIST_ENABLE, listEnable: false });
  await new Promise((resolve) => setTimeout(resolve, LIST_PAUSE));
  dispatch<ImAction>({ type: actionTypes.UPDATE_LIST_ENABLE, listEnable: true });
};
