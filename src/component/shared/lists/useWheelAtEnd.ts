import { type RefObject, useEffect, useRef } from 'react';

/** A mouse cannot pull a page past its end with the wheel, but it can be turned on there. */
export function useWheelAtEnd(scroller: RefObject<HTMLElement | null>, onWheelAtEnd: () => void) {
  const latest = useRef(onWheelAtEnd);
  latest.current = onWheelAtEnd;

  useEffect(() => {
    const element = scroller.current!;
    const onWheel = ({ deltaY }: WheelEvent) => {
      const isAtEnd = element.scrollTop + element.clientHeight >= element.scrollHeight - 1;
      if (deltaY > 0 && isAtEnd) latest.current();
    };
    element.addEventListener('wheel', onWheel, { passive: true });
    return () => element.removeEventListener('wheel', onWheel);
  }, [scroller]);
}
