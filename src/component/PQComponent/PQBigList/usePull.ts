import { type RefObject, useEffect, useRef } from 'react';

export interface Pull {
  canPullDown?: boolean;
  canPullUp?: boolean;
  /** How far the finger has gone past the end: above 0 when it pulls the top down, below 0 when it draws the end up. */
  onMove: (distance: number) => void;
  onRelease: () => void;
}

/** A finger or mouse that moves less is tapping. */
const TAP = 8;

interface Grip {
  x: number;
  y: number;
  /** The ends that the list stood at when it was touched. */
  atTop: boolean;
  atEnd: boolean;
  direction: -1 | 0 | 1;
}

/** Lets finger and mouse draw an element of a web page past the ends of its scrolling. */
export function usePull(scroller: RefObject<HTMLElement | null>, pull: Pull) {
  const latest = useRef(pull);
  latest.current = pull;

  useEffect(() => {
    const element = scroller.current!;
    let grip: Grip | undefined;
    let isBlocking = false;

    const atTop = () => Boolean(latest.current.canPullDown) && element.scrollTop <= 0;
    const atEnd = () =>
      Boolean(latest.current.canPullUp) && element.scrollTop + element.clientHeight >= element.scrollHeight - 1;

    const begin = (x: number, y: number) => {
      grip = { x, y, atTop: atTop(), atEnd: atEnd(), direction: 0 };
    };
    /** Tells whether the movement pulls; otherwise it is the browser's to scroll with. */
    const move = (x: number, y: number) => {
      if (!grip) return false;
      const [across, down] = [x - grip.x, y - grip.y];
      if (!grip.direction) {
        if (Math.abs(down) < TAP || Math.abs(down) < Math.abs(across)) return false;
        if (!(down > 0 ? grip.atTop : grip.atEnd)) {
          grip = undefined;
          return false;
        }
        grip.direction = down > 0 ? 1 : -1;
        getSelection()?.removeAllRanges();
      }
      const distance = Math.max(grip.direction * down - TAP, 0);
      latest.current.onMove(grip.direction * distance);
      return true;
    };
    const end = () => {
      const pulled = Boolean(grip?.direction);
      grip = undefined;
      if (pulled) latest.current.onRelease();
      return pulled;
    };

    const onTouchStart = ({ touches }: TouchEvent) => {
      if (touches.length === 1) begin(touches[0].clientX, touches[0].clientY);
    };
    const onTouchMove = (event: TouchEvent) => {
      if (event.cancelable && move(event.touches[0].clientX, event.touches[0].clientY)) event.preventDefault();
    };
    /** A listener that may stop scrolling makes the browser wait for it, so there is one only at the ends. */
    const onScroll = () => {
      const shouldBlock = atTop() || atEnd();
      if (shouldBlock === isBlocking) return;
      isBlocking = shouldBlock;
      if (isBlocking) element.addEventListener('touchmove', onTouchMove, { passive: false });
      else element.removeEventListener('touchmove', onTouchMove);
    };

    const onMouseMove = (event: MouseEvent) => {
      if (move(event.clientX, event.clientY)) event.preventDefault();
    };
    const onMouseUp = () => {
      removeEventListener('mousemove', onMouseMove);
      removeEventListener('mouseup', onMouseUp);
      if (!end()) return;
      // Letting go of the list is no click on the row under the mouse.
      const swallow = (event: Event) => event.stopPropagation();
      addEventListener('click', swallow, { capture: true, once: true });
      setTimeout(() => removeEventListener('click', swallow, { capture: true }));
    };
    const onMouseDown = (event: MouseEvent) => {
      if (event.button !== 0) return;
      begin(event.clientX, event.clientY);
      addEventListener('mousemove', onMouseMove);
      addEventListener('mouseup', onMouseUp);
    };
    const onSelectStart = (event: Event) => {
      if (grip?.direction) event.preventDefault();
    };

    element.addEventListener('touchstart', onTouchStart, { passive: true });
    element.addEventListener('touchend', end);
    element.addEventListener('touchcancel', end);
    element.addEventListener('mousedown', onMouseDown);
    element.addEventListener('selectstart', onSelectStart);
    element.addEventListener('scroll', onScroll, { passive: true });
    onScroll();
    return () => {
      element.removeEventListener('touchstart', onTouchStart);
      element.removeEventListener('touchmove', onTouchMove);
      element.removeEventListener('touchend', end);
      element.removeEventListener('touchcancel', end);
      element.removeEventListener('mousedown', onMouseDown);
      element.removeEventListener('selectstart', onSelectStart);
      element.removeEventListener('scroll', onScroll);
      removeEventListener('mousemove', onMouseMove);
      removeEventListener('mouseup', onMouseUp);
    };
  }, [scroller]);
}
