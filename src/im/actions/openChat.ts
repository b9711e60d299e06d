import { actionTypes } from '@/core/actionTypes';
import type { AsyncAction } from '@/store/appStore';
import type { ChatItem } from '../chatItem';
import type { ImAction, SessionInfo } from '../imReducer';
import { addOaCards } from './oaCards';

/** Changes the open conversation, unless it is another one, or opened anew, by now. */
export const changeOpening =
  (opening: number, fields: Partial<SessionInfo>): AsyncAction<void> =>
  (dispatch, getState) => {
    const session = getState().im.sessionInfo as SessionInfo;
    if (session.opening !== opening) return;
    dispatch<ImAction>({ type: actionTypes.UPDATE_SESSION_INFO, sessionInfo: { ...session, ...fields } });
  };

/** An own message that waits for its answer has this phone's time, cut to the second. */
const latestTimeOf = ({ msgId, createdAt }: ChatItem) => (msgId ? createdAt : createdAt + 999);

/** The look of a message stays: a picture that was sent from here shows its own file. */
function withFacts(shown: ChatItem, { msgId, createdAt, hasRead }: ChatItem): ChatItem {
  const read = shown.hasRead === true ? true : hasRead;
  const isSame = shown.msgId === msgId && shown.createdAt === createdAt && shown.hasRead === read;
  return isSame ? shown : { ...shown, msgId, createdAt, hasRead: read };
}

/** Both lists have the newest first. */
function inOrder(shown: ChatItem[], added: ChatItem[]) {
  const items: ChatItem[] = [];
  let next = 0;
  for (const item of shown) {
    for (; next < added.length && latestTimeOf(item) < added[next].createdAt; next += 1) items.push(added[next]);
    items.push(item);
  }
  return items.concat(added.slice(next));
}

/** Puts stored messages among those of the open chat, by their time; gives the number of those it did not show. */
export const showAmong =
  (opening: number, stored: ChatItem[]): AsyncAction<number> =>
  (dispatch, getState) => {
    const { sessionInfo, imMsgArr } = getState().im;
    if (sessionInfo.opening !== opening) return 0;
    const waiting = new Map(stored.map((item) => [item._id, item]));
    const shown = imMsgArr.map((item) => {
      const known = waiting.get(item._id);
      waiting.delete(item._id);
      return known ? withFacts(item, known) : item;
    });
    const items = inOrder(shown, [...waiting.values()]);
    const isChanged = items.length > imMsgArr.length || items.some((item, index) => item !== imMsgArr[index]);
    if (isChanged) dispatch<ImAction>({ type: actionTypes.SEND_IM_MESSAGE, imMsgArr: items });
    dispatch(addOaCards([...waiting.values()]));
    return waiting.size;
  };
