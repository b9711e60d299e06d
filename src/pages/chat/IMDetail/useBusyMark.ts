import { useEffect } from 'react';
import { Loading } from '@/component/shared/overlays/Loading';
import { useAppSelector } from '@/store/appStore';

/** An answer within this time needs no mark of waiting. */
const PATIENCE = 300;

/** Marks the open chat as busy while earlier messages are on their way, or pictures; the mark ends with its screen. */
export function useBusyMark() {
  const isBusy = useAppSelector(({ im }) => Boolean(im.sessionInfo.imIsLoadingEarlier || im.sessionInfo.uploads));
  useEffect(() => {
    if (!isBusy) return;
    const timer = setTimeout(Loading.show, PATIENCE);
    return () => {
      clearTimeout(timer);
      Loading.hidden();
    };
  }, [isBusy]);
}
