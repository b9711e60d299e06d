import { useEffect } from 'react';
import { turnOffSystemHandling } from '@/device/keyboard';
import { imActions } from '@/im/imActions';
import type { SessionInfo } from '@/im/imReducer';
import { CONVERSATION_TYPE } from '@/im/messageTypes';
import { ReadStatusInstance } from '@/im/ReadStatusInstance';
import { useAppDispatch } from '@/store/appStore';

/** How often the marks of read messages follow, and how often the other side hears what was read. */
const MARKS_EVERY = 1000;
const RECEIPTS_EVERY = 500;

/** From opening to leaving: what was read is marked on both sides, and the chat is put away with its draft. */
export function useOpenChat({ conversationId, conversationType, opening }: SessionInfo) {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const clearUnread = () => dispatch(imActions.clearUnread(conversationId)).catch(() => undefined);
    clearUnread();
    return () => {
      clearUnread();
      dispatch(imActions.clearSessionInfo(opening)).catch(() => undefined);
      dispatch(imActions.reloadListEnable());
    };
  }, [dispatch, conversationId, opening]);

  useEffect(() => {
    const tracker = ReadStatusInstance(conversationId);
    tracker?.init();
    if (conversationType === CONVERSATION_TYPE.group) return () => tracker?.clearInstance();

    const marks = setInterval(() => dispatch(imActions.updateMsgReadStatus()), MARKS_EVERY);
    const receipts = setInterval(
      () => dispatch(imActions.sendReadMsgAck(conversationId)).catch(() => undefined),
      RECEIPTS_EVERY,
    );
    return () => {
      clearInterval(marks);
      clearInterval(receipts);
      tracker?.clearInstance();
    };
  }, [dispatch, conversationId, conversationType]);

  useEffect(turnOffSystemHandling, []);
}
