import { useEffect, useRef } from 'react';

/** Reloads a page of a pager whenever it is shown again; what others have changed meanwhile is seen then. */
export function useReturn(isShown: boolean, reload: () => unknown) {
  const wasShown = useRef(false);
  const latest = useRef(reload);
  latest.current = reload;

  useEffect(() => {
    if (!isShown) return;
    if (wasShown.current) latest.current();
    wasShown.current = true;
  }, [isShown]);
}

/** Runs whenever a page that stands already comes to be seen, also one that was built beside the page shown. */
export function useShowing(isShown: boolean, look: () => unknown) {
  const isBuilt = useRef(false);
  const latest = useRef(look);
  latest.current = look;

  useEffect(() => {
    if (isShown && isBuilt.current) latest.current();
    isBuilt.current = true;
  }, [isShown]);
}
