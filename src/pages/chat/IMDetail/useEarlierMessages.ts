import { useCallback, useEffect } from 'react';
import { Loading } from '@/component/shared/overlays/Loading';
import { useBusy } from '@/core/hooks/useBusy';
import { imActions } from '@/im/imActions';
import type { SessionInfo } from '@/im/imReducer';
import { useAppDispatch, useAppSelector } from '@/store/appStore';

export interface EarlierMessages {
  isLoading: boolean;
  /** Missing while nothing can be asked for. */
  load?: () => void;
}

/** An answer within this time needs no mark of waiting. */
const PATIENCE = 300;

/** The first messages of an opened chat, and page by page those before them. */
export function useEarlierMessages({
  conversationId,
  isCreate,
}: SessionInfo & { isCreate?: boolean }): EarlierMessages {
  const dispatch = useAppDispatch();
  const [isLoading, run] = useBusy();
  const load = useCallback(
    () => void run(() => dispatch(imActions.getConversationMsg(conversationId)).catch(() => undefined)),
    [dispatch, run, conversationId],
  );
  useEffect(() => {
    if (!isCreate) load();
  }, [load, isCreate]);

  const isAskingServer = useAppSelector(({ im }) => Boolean(im.sessionInfo.imIsLoadingEarlier));
  useEffect(() => {
    if (!isAskingServer) return;
    const timer = setTimeout(Loading.show, PATIENCE);
    return () => {
      clearTimeout(timer);
      Loading.hidden();
    };
  }, [isAskingServer]);

  const hasEarlier = useAppSelector(({ im }) => Boolean(im.sessionInfo.imLoadEarlier)) && !isCreate;
  return { isLoading, load: hasEarlier && !isLoading ? load : undefined };
}
