import { actionTypes } from '@/core/actionTypes';
import { FAILED, type ImHistoryRecord, imService } from '@/services/imService';
import type { AsyncAction } from '@/store/appStore';
import type { ChatItem } from '../chatItem';
import { getMsgFromDbByConversationType } from '../imDatabase';
import type { ImAction, SessionInfo } from '../imReducer';
import { itemOfRow } from '../messageRows';
import { loadServerPage } from '../serverHistory';
import { refreshOaCardStatus } from './oaCards';
import { changeOpening, showAmong } from './openChat';

const PAGE_SIZE = 20;

/**
 * The next earlier messages of the open conversation. They come from the server, which alone has what went to another
 * phone; those on this phone go on while it does not answer, and where its history ends.
 */
export const getConversationMsg =
  (conversationId: string): AsyncAction =>
  async (dispatch, getState) => {
    const session = () => getState().im.sessionInfo as SessionInfo;
    const { opening, isServerAnswering } = session();
    if (session().conversationId !== conversationId) return;
    const stored = isServerAnswering ? 0 : await dispatch(showStoredPage(opening));
    const answer = dispatch(askServer(opening, { isSilent: stored > 0 }));
    if (stored) return;

    dispatch(changeOpening(opening, { imIsLoadingEarlier: true }));
    const { added, isEnd } = await answer;
    dispatch(changeOpening(opening, { imIsLoadingEarlier: false }));
    if (session().opening !== opening || (added && !isEnd)) return;
    // Nothing but messages that are here already: the user asked for earlier ones.
    if (session().isServerAnswering && !isEnd) return dispatch(getConversationMsg(conversationId));
    const rest = await dispatch(showStoredPage(opening));
    if (isEnd) dispatch(changeOpening(opening, { imLoadEarlier: rest > 0 }));
  };

/** After a connection: what came since the last one may have gone to another phone. */
export const refreshOpenChat = (): AsyncAction => async (dispatch, getState) => {
  const { sessionInfo, imMsgArr, imMsgId } = getState().im;
  const { opening } = sessionInfo;
  if (opening === undefined) return;
  const wholeUntil = (imMsgId && imMsgArr.find(({ msgId }) => msgId)?.createdAt) || 0;
  while (asking?.opening === opening) await asking.answer;
  await dispatch(askServer(opening, { isSilent: true, wholeUntil }));
};

/** Shows the next messages that this phone has, and gives their number. */
const showStoredPage =
  (opening: number): AsyncAction<Promise<number>> =>
  async (dispatch, getState) => {
    const { sessionInfo, imMsgArr } = getState().im;
    if (sessionInfo.opening !== opening) return 0;
    const { conversationType, conversationId } = sessionInfo as SessionInfo;
    const until = imMsgArr.findLast(({ msgId }) => msgId)?.createdAt;
    const rows = await getMsgFromDbByConversationType(conversationType, conversationId, { until, limit: PAGE_SIZE });
    const added = dispatch(showAmong(opening, rows.map(itemOfRow)));
    dispatch(refreshOaCardStatus()).catch(() => undefined);
    return added;
  };

interface Question {
  isSilent: boolean;
  /** Asks for the newest messages again, back to this time. */
  wholeUntil?: number;
}

interface Answer {
  added: number;
  /** The server has nothing earlier. */
  isEnd: boolean;
}

/** One question at a time: whoever asks meanwhile gets the same answer. */
let asking: { opening: number; answer: Promise<Answer> } | undefined;

const askServer =
  (opening: number, question: Question): AsyncAction<Promise<Answer>> =>
  (dispatch) => {
    if (asking?.opening === opening) return asking.answer;
    const answer = dispatch(getServerHistory(opening, question)).finally(() => {
      if (asking?.answer === answer) asking = undefined;
    });
    asking = { opening, answer };
    return answer;
  };

/**
 * Takes the page before those that the server has given, and goes on through what this phone showed by itself. Where a
 * page is all new, messages may be missing before it: what is shown there goes, and comes back with its own page.
 */
const getServerHistory =
  (opening: number, { isSilent, wholeUntil }: Question): AsyncAction<Promise<Answer>> =>
  async (dispatch, getState) => {
    const im = () => getState().im;
    const session = im().sessionInfo as SessionInfo;
    const given = im().imMsgId;
    const setOldest = (imMsgId: string) => dispatch<ImAction>({ type: actionTypes.UPDATE_IM_MSGID, imMsgId });
    let lastMessageId = wholeUntil === undefined ? given : '';
    let until = im().imMsgArr.find(({ msgId }) => msgId === lastMessageId)?.createdAt;
    let added = 0;
    for (;;) {
      const page = await loadServerPage(session, { lastMessageId, until, isSilent }).catch(() => undefined);
      if (im().sessionInfo.opening !== opening) return { added, isEnd: false };
      dispatch(changeOpening(opening, { isServerAnswering: Boolean(page) }));
      // A failed request is no empty list: the user can ask again.
      if (!page) {
        if (wholeUntil !== undefined) setOldest('');
        return { added: 0, isEnd: false };
      }

      const shown = new Set(im().imMsgArr.map(({ _id }) => _id));
      const isAllNew = !page.items.some(({ _id, msgId, createdAt }) => msgId && createdAt !== until && shown.has(_id));
      added += dispatch(showAmong(opening, page.items));
      dispatch(refreshOaCardStatus()).catch(() => undefined);
      const isWhole = Boolean(wholeUntil) && page.from <= Number(wholeUntil);
      setOldest(isWhole ? given : page.oldest);
      if (isWhole || page.isEnd) return { added, isEnd: !isWhole };

      const isBefore = ({ msgId, createdAt }: ChatItem) => Boolean(msgId) && createdAt < page.from;
      const others = im().imMsgArr.filter((item) => !isBefore(item));
      const hasBefore = others.length < im().imMsgArr.length;
      if (hasBefore && isAllNew) dispatch<ImAction>({ type: actionTypes.SEND_IM_MESSAGE, imMsgArr: others });
      if (!hasBefore || isAllNew) return { added, isEnd: false };
      lastMessageId = page.oldest;
      until = page.from;
    }
  };

/** What the server keeps for the user; an empty list when it cannot be asked. */
export const getOfflineMessages =
  (conversationIds?: string[]): AsyncAction<Promise<ImHistoryRecord[] | undefined>> =>
  async (_dispatch, getState) => {
    const listed = getState().im.sessionIdList.map(({ conversationId }) => conversationId);
    if (!listed.length) return undefined;
    const messages = await imService.getOfflineMessageList({ conversationIds: conversationIds ?? listed });
    return messages === FAILED ? [] : (messages ?? []);
  };
