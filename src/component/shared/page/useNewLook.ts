import { useEffect, useRef } from 'react';
import { useIsShown } from '@/core/hooks/useIsShown';
import { useReturn } from '@/core/hooks/useReturn';
import { pendingRequests } from '@/core/http/PendingRequests';
import { onForeground } from '@/device/foreground';

/** Runs whenever the user comes back to this page: from another screen, tab or app. */
export function useNewLook(look: () => unknown) {
  const isShown = useIsShown();
  const latest = useRef(look);
  latest.current = look;

  useReturn(isShown, look);
  useEffect(() => (isShown ? onForeground(() => pendingRequests.quietly(latest.current)) : undefined), [isShown]);
}
