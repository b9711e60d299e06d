import { useCallback, useEffect } from 'react';
import { useBusy } from '@/core/hooks/useBusy';
import { imActions } from '@/im/imActions';
import type { SessionInfo } from '@/im/imReducer';
import { useAppDispatch, useAppSelector } from '@/store/appStore';

export interface EarlierMessages {
  isLoading: boolean;
  /** Missing while nothing can be asked for. */
  load?: () => void;
}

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

  const hasEarlier = useAppSelector(({ im }) => Boolean(im.sessionInfo.imLoadEarlier)) && !isCreate;
  return { isLoading, load: hasEarlier && !isLoading ? load : undefined };
}
