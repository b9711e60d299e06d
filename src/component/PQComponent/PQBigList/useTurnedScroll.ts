import { type RefObject, useEffect } from 'react';
import { alongFace, useIsTurned } from '@/core/hooks/useIsTurned';

/** A finger that moves less is tapping. */
const TAP = 8;
/** What is left of the speed after a millisecond of gliding. */
const GLIDE = 0.997;
/** Points in a millisecond; what is slower stands still. */
const SLOWEST = 0.02;
/** A finger that has not moved for so many milliseconds holds the rows still. */
const RESTING = 60;

/** A browser scrolls by the axes of its window. On a turned face the rows follow the finger by this. */
export function useTurnedScroll(scroller: RefObject<HTMLElement | null>) {
  const isTurned = useIsTurned();

  useEffect(() => {
    if (!isTurned) return;
    const element = scroller.current!;
    element.style.touchAction = 'none';
    let start = { x: 0, y: 0, top: 0 };
    let isScrolling: boolean | undefined;
    let last = { top: 0, time: 0 };
    let speed = 0;
    let frame = 0;

    const placeOf = ({ touches }: TouchEvent) => alongFace(true, touches[0].clientX, touches[0].clientY);

    const onStart = (event: TouchEvent) => {
      cancelAnimationFrame(frame);
      start = { ...placeOf(event), top: element.scrollTop };
      last = { top: start.top, time: event.timeStamp };
      isScrolling = undefined;
      speed = 0;
    };
    const onMove = (event: TouchEvent) => {
      const { x, y } = placeOf(event);
      const [across, down] = [Math.abs(x - start.x), Math.abs(y - start.y)];
      if (isScrolling === undefined && Math.max(across, down) > TAP) isScrolling = down > across;
      if (!isScrolling) return;
      const top = start.top + start.y - y;
      speed = (top - last.top) / Math.max(event.timeStamp - last.time, 1);
      last = { top, time: event.timeStamp };
      element.scrollTop = top;
    };
    const glide = (before: number) => {
      frame = requestAnimationFrame((now) => {
        const passed = Math.max(now - before, 0);
        last.top += speed * passed;
        element.scrollTop = last.top;
        speed *= GLIDE ** passed;
        if (Math.abs(speed) > SLOWEST) glide(now);
      });
    };
    const onEnd = ({ timeStamp }: TouchEvent) => {
      if (isScrolling && timeStamp - last.time < RESTING) glide(performance.now());
    };

    element.addEventListener('touchstart', onStart, { passive: true });
    element.addEventListener('touchmove', onMove, { passive: true });
    element.addEventListener('touchend', onEnd);
    return () => {
      cancelAnimationFrame(frame);
      element.style.touchAction = '';
      element.removeEventListener('touchstart', onStart);
      element.removeEventListener('touchmove', onMove);
      element.removeEventListener('touchend', onEnd);
    };
  }, [isTurned, scroller]);
}
