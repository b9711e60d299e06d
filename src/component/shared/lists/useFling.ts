import { type RefObject, useEffect, useRef } from 'react';

/** A page that still moves so soon after the finger has left it is in flight. */
const SOON = 100;

/** Browsers do not tell when a scrolling page goes on by itself. */
export function useFling(scroller: RefObject<HTMLElement | null>, onFling?: () => void) {
  const latest = useRef(onFling);
  latest.current = onFling;

  useEffect(() => {
    const element = scroller.current!;
    let released = 0;
    const onTouchStart = () => {
      released = 0;
    };
    const onTouchEnd = () => {
      released = Date.now();
    };
    const onScroll = () => {
      if (released && Date.now() - released < SOON) latest.current?.();
      released = 0;
    };
    element.addEventListener('touchstart', onTouchStart, { passive: true });
    element.addEventListener('touchend', onTouchEnd, { passive: true });
    element.addEventListener('scroll', onScroll, { passive: true });
    return () => {
      element.removeEventListener('touchstart', onTouchStart);
      element.removeEventListener('touchend', onTouchEnd);
      element.removeEventListener('scroll', onScroll);
    };
  }, [scroller]);
}
