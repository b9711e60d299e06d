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
