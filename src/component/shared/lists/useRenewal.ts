import { useRef } from 'react';
import { useNewLook } from '@/component/shared/page/useNewLook';
import { type EventName, useEvent } from '@/core/events';
import { useIsShown } from '@/core/hooks/useIsShown';

/** Milliseconds in which a form closes once it has told of its change. */
const RETURN = 3000;

/**
 * Brings a list up to date where it stands: when `event` tells of a change, and when the user comes back to it. Who
 * comes back from making that change finds it there already.
 */
export function useRenewal(renew: (change?: unknown) => unknown, event: EventName) {
  const isShown = useIsShown();
  const toldUnseen = useRef(0);
  useEvent(event, (change) => {
    if (!isShown) toldUnseen.current = Date.now();
    renew(change);
  });
  useNewLook(() => {
    if (Date.now() - toldUnseen.current > RETURN) renew();
  });
}
