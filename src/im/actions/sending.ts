import { Toast } from '@/component/PQComponent/Toast';
import { actionTypes } from '@/core/actionTypes';
import { FAILED, imService } from '@/services/imService';
import type { AsyncAction } from '@/store/appStore';
import { type ChatItem, generateIMMsg, type PictureItem, READ_STATUS } from '../chatItem';
import { inTurn } from '../conversationQueue';
import { Im } from '../Im';
import { getDataFromTable, hasNewerMessage, storeMessage, updateContact, updateImDBMsgId } from '../imDatabase';
import type { ImAction, SessionInfo } from '../imReducer';
import { MESSAGE_FLAG, messageTableOf, OWN_MARK } from '../imTables';
import { contentOfRow, itemOfRow, messageRow } from '../messageRows';
import {
  type ChatContent,
  CONVERSATION_TYPE,
  HOUSE_CARD_TYPE,
  IMAGE_TYPE,
  type ImHouseCard,
  type PubAck,
  TEXT_TYPE,
} from '../messageTypes';
import { ownUser } from '../ownUser';
import { lastMessageOf } from '../previews';
import { ReadStatusInstance } from '../ReadStatusInstance';
import { updateLatestMessage } from './conversations';
import { changeOpening, showAmong } from './openChat';

export type Addressee = Pick<SessionInfo, 'publishTopic' | 'conversationId' | 'conversationType'>;

export const updateIMInputText = (inputText: string): ImAction => ({ type: actionTypes.UPDATE_INPUT_TEXT, inputText });

/** Puts an own message before the others of the open chat, also when it stood there already. */
const showNewest =
  (item: ChatItem): AsyncAction<void> =>
  (dispatch, getState) => {
    const others = getState().im.imMsgArr.filter(({ _id }) => _id !== item._id);
    dispatch<ImAction>({ type: actionTypes.SEND_IM_MESSAGE, imMsgArr: [item, ...others] });
  };

/**
 * Shows a message at once and sends it. Only for a connected client: the screens check `imIsConnected`.
 * A picture that stands in the chat already keeps its place there, and its look.
 */
export const sendMsg =
  (
    content: ChatContent,
    { publishTopic, conversationId, conversationType }: Addressee,
    local?: PictureItem,
  ): AsyncAction =>
  async (dispatch, getState) => {
    const user = ownUser();
    const item = generateIMMsg(content, { user, hasRead: READ_STATUS.hasNotRead, localId: local?._id });
    if (getState().im.sessionInfo.conversationId === conversationId) {
      dispatch(showNewest(local ? ({ ...item, image: local.image } as PictureItem) : item));
      if (content.msgType === TEXT_TYPE) dispatch(updateIMInputText(''));
    }

    const row = messageRow(content, item, {
      conversationId,
      userId: user._id,
      flag: MESSAGE_FLAG.seen,
      readStatus: READ_STATUS.hasNotRead,
    });
    // Waits in the queue before the acknowledgement does, which needs the row.
    const stored = inTurn(conversationId, () => storeMessage(conversationType, row, { status: 1 }));
    Im().publishIMMsg?.(content, publishTopic, item._id, conversationType);
    await stored.catch(() => undefined);
  };

/** The server has taken an own message: it has an id and a time now, and becomes the conversation's last one. */
export const handlePubAck =
  ({ clientMsgId, msgId, timestamp, conversationId, conversationType }: PubAck): AsyncAction =>
  (dispatch, getState) =>
    inTurn(conversationId, async () => {
      if (getState().im.sessionInfo.conversationId === conversationId) {
        ReadStatusInstance()?.addUnreadItem(clientMsgId, msgId);
      }
      await updateImDBMsgId(clientMsgId, msgId, timestamp, conversationType);
      const [row] = await getDataFromTable(messageTableOf(conversationType), 'id', clientMsgId);
      const { sessionInfo } = getState().im;
      if (row && sessionInfo.conversationId === conversationId) {
        dispatch(showAmong(sessionInfo.opening as number, [itemOfRow(row)]));
      }
      if (!row || (await hasNewerMessage(conversationType, conversationId, timestamp))) return;

      const message = {
        lastMessage: lastMessageOf(contentOfRow(row)),
        messageType: row.messageType,
        preString: conversationType === CONVERSATION_TYPE.private ? OWN_MARK.unread : '',
      };
      await updateContact(conversationId, { ...message, messageId: msgId, lastActTime: timestamp, status: 1 });
      dispatch(updateLatestMessage(conversationId, timestamp, message));
    });

/**
 * Sends a picture to the chat in which it was picked, whichever is open when it has been uploaded. With its file it
 * stands there at once; it goes again when it cannot be sent.
 */
export const uploadImageFile =
  (form: FormData, file?: LocalFile): AsyncAction =>
  async (dispatch, getState) => {
    const addressee = getState().im.sessionInfo as SessionInfo;
    const local = file && localPicture(file);
    if (local) dispatch(showNewest(local));
    dispatch(countUploads(addressee.opening, 1));
    let isSent = false;
    try {
      const picture = await imService.uploadMessageImage(form);
      if (picture === FAILED || !picture?.url) return;
      if (!getState().im.imIsConnected) return void Toast.show('当前未登录，不可发送消息～');
      isSent = true;
      await dispatch(sendMsg({ msgType: IMAGE_TYPE, msg: picture }, addressee, local));
    } finally {
      dispatch(countUploads(addressee.opening, -1));
      if (local && !isSent) dispatch(takeBack(local));
    }
  };

/** The chat's screen shows that it is busy; another chat does not. */
const countUploads =
  (opening: number, more: number): AsyncAction<void> =>
  (dispatch, getState) => {
    const { uploads = 0 } = getState().im.sessionInfo;
    dispatch(changeOpening(opening, { uploads: uploads + more }));
  };

interface LocalFile {
  uri: string;
  width: number;
  height: number;
}

const localPicture = ({ uri, width, height }: LocalFile) =>
  generateIMMsg(
    { msgType: IMAGE_TYPE, msg: { url: uri, thumb: uri, width, height } },
    { user: ownUser(), hasRead: READ_STATUS.hasNotRead },
  ) as PictureItem;

const takeBack =
  ({ _id: id }: ChatItem): AsyncAction<void> =>
  (dispatch, getState) => {
    const others = getState().im.imMsgArr.filter(({ _id }) => _id !== id);
    dispatch<ImAction>({ type: actionTypes.SEND_IM_MESSAGE, imMsgArr: others });
  };

export const sendHouseMsg =
  (card: ImHouseCard): AsyncAction =>
  (dispatch, getState) =>
    dispatch(sendMsg({ msgType: HOUSE_CARD_TYPE, msg: card }, getState().im.sessionInfo as Addressee));
