/*
 * Feeds the touches and mouse drags on a scrolling element to a pullGrip, which decides whether
 * they pull the list past an end. Pressing begins a grip, moving feeds it and letting go ends it;
 * while it pulls, the browser's scrolling or text selection is held back. The listeners stay in
 * place between renders and reach the newest handlers through `latest`.
 */
import { type RefObject, useEffect, useRef } from 'react';
import { alongFace, useIsTurned } from '@/core/hooks/useIsTurned';
import { type Pull, pullGrip } from './pullGrip';
import { useTurnedScroll } from './useTurnedScroll';

/** Lets finger and mouse pull a scrolling element of a web page past its ends. */
export function usePull(scroller: RefObject<HTMLElement | null>, pull: Pull) {
  useTurnedScroll(scroller);
  const isTurned = useIsTurned();
  const latest = useRef(pull);
  latest.current = pull;

  useEffect(() => {
    const element = scroller.current!;
    // The end has 1 pixel of slack, because `scrollTop` can be a fraction while the two heights
    // are whole numbers.
    const ends = () => ({
      atTop: element.scrollTop <= 0,
      atEnd: element.scrollTop + element.clientHeight >= element.scrollHeight - 1,
    });
    const grip = pullGrip(() => latest.current, ends);

    const placeOf = ({ clientX, clientY }: Touch | MouseEvent) => alongFace(isTurned, clientX, clientY);

    const onTouchStart = ({ touches }: TouchEvent) => {
      if (touches.length === 1) grip.begin(placeOf(touches[0]));
    };
    const onTouchMove = (event: TouchEvent) => {
      // Once the browser is scrolling, its touch moves can't be cancelled; they are not shown to
      // the grip, which would otherwise pull while the list scrolls.
      if (event.cancelable && grip.move(placeOf(event.touches[0]))) event.preventDefault();
    };
    /** A listener that may stop scrolling makes the browser wait for it, so there is one only at the ends. */
    let isBlocking = false;
    const onScroll = () => {
      const { atTop, atEnd } = ends();
      const shouldBlock = atTop || atEnd;
      if (shouldBlock === isBlocking) return;
      isBlocking = shouldBlock;
      if (isBlocking) element.addEventListener('touchmove', onTouchMove, { passive: false });
      else element.removeEventListener('touchmove', onTouchMove);
    };

    let isPulling = false;
    const onMouseMove = (event: MouseEvent) => {
      const wasPulling = isPulling;
      isPulling = grip.move(placeOf(event));
      // The first pixels of a drag, before it counts as a pull, may have selected text; that is
      // cleared once, and `onSelectStart` stops new selections.
      if (isPulling && !wasPulling) getSelection()?.removeAllRanges();
    };
    const onSelectStart = (event: Event) => {
      if (isPulling) event.preventDefault();
    };
    const onMouseUp = () => {
      removeEventListener('mousemove', onMouseMove);
      removeEventListener('mouseup', onMouseUp);
      isPulling = false;
      if (!grip.end()) return;
      // Letting go of the list is no click on the row under the mouse.
      const swallow = (event: Event) => event.stopPropagation();
      // Capturing on the window catches the click before any row gets it. The click follows the
      // release directly, so the timer then removes the listener in case none came.
      addEventListener('click', swallow, { capture: true, once: true });
      setTimeout(() => removeEventListener('click', swallow, { capture: true }));
    };
    const onMouseDown = (event: MouseEvent) => {
      if (event.button !== 0) return;
      grip.begin(placeOf(event));
      // Moves and release are heard on the window, so a drag goes on when the mouse leaves the
      // list.
      addEventListener('mousemove', onMouseMove);
      addEventListener('mouseup', onMouseUp);
    };

    element.addEventListener('touchstart', onTouchStart, { passive: true });
    element.addEventListener('touchend', grip.end);
    element.addEventListener('touchcancel', grip.end);
    element.addEventListener('mousedown', onMouseDown);
    element.addEventListener('selectstart', onSelectStart);
    element.addEventListener('scroll', onScroll, { passive: true });
    // A list that starts at an end needs its blocking listener before anything has scrolled.
    onScroll();
    return () => {
      element.removeEventListener('touchstart', onTouchStart);
      element.removeEventListener('touchmove', onTouchMove);
      element.removeEventListener('touchend', grip.end);
      element.removeEventListener('touchcancel', grip.end);
      element.removeEventListener('mousedown', onMouseDown);
      element.removeEventListener('selectstart', onSelectStart);
      element.removeEventListener('scroll', onScroll);
      // The list may go away in the middle of a drag, while these two are still on the window.
      removeEventListener('mousemove', onMouseMove);
      removeEventListener('mouseup', onMouseUp);
    };
  }, [scroller, isTurned]);
}
