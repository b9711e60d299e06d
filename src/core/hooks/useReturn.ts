import { useEffect, useRef } from 'react';
import { pendingRequests } from '../http/PendingRequests';

/** Reloads a page of a pager whenever it is shown again; what others have changed meanwhile is seen then. */
export function useReturn(isShown: boolean, reload: () => unknown) {
  const wasShown = useRef(false);
  const latest = useRef(reload);
  latest.current = reload;

  useEffect(() => {
    if (!isShown) return;
    if (wasShown.current) pendingRequests.quietly(latest.current);
    wasShown.current = true;
  }, [isShown]);
}

/** Runs whenever the user sees a page, be it for the first time or again: what it shows may stand there for long. */
export function useShowing(isShown: boolean, look: () => unknown) {
  const latest = useRef(look);
  latest.current = look;

  useEffect(() => {
    if (isShown) latest.current();
  }, [isShown]);
}
