import { type RefObject, useEffect } from 'react';
import type { ScrollView } from 'react-native';

/** A mouse that moves less is clicking. */
const CLICK = 6;
/** So much of a page has to be drawn in for the page to follow. */
const ENOUGH = 0.15;

const sideways = { way: 'x', pointer: 'clientX', offset: 'scrollLeft', length: 'clientWidth' } as const;
const upright = { way: 'y', pointer: 'clientY', offset: 'scrollTop', length: 'clientHeight' } as const;

/**
 * Lets the mouse draw a row that scrolls sideways, or what stands above each other, as a finger does; pages come to rest
 * on a whole one.
 */
export function useDragToScroll(scroller: RefObject<ScrollView | null>, isPaged = false, isUpright = false) {
  useEffect(() => {
    const element = scroller.current?.getScrollableNode() as HTMLElement | undefined;
    if (!element) return;
    const { way: axis, pointer, offset, length } = isUpright ? upright : sideways;
    let start = { at: 0, offset: 0, snapType: '' };
    let isDragging = false;

    const onMove = (event: MouseEvent) => {
      const way = event[pointer] - start.at;
      if (!isDragging && Math.abs(way) < CLICK) return;
      if (!isDragging) getSelection()?.removeAllRanges();
      isDragging = true;
      event.preventDefault();
      // The browser would put the page back at every step.
      element.style.scrollSnapType = 'none';
      element[offset] = start.offset - way;
    };
    const snapAgain = () => {
      element.style.scrollSnapType = start.snapType;
    };
    const onUp = () => {
      removeEventListener('mousemove', onMove);
      removeEventListener('mouseup', onUp);
      if (!isDragging) return;
      isDragging = false;
      const page = element[offset] / element[length];
      const rest = element[offset] > start.offset ? Math.ceil(page - ENOUGH) : Math.floor(page + ENOUGH);
      if (isPaged && page !== rest) {
        element.addEventListener('scrollend', snapAgain, { once: true });
        scroller.current?.scrollTo({ [axis]: rest * element[length], animated: true });
      } else {
        snapAgain();
      }
      // Letting go is no click on what lies under the mouse.
      const swallow = (click: Event) => click.stopPropagation();
      addEventListener('click', swallow, { capture: true, once: true });
      setTimeout(() => removeEventListener('click', swallow, { capture: true }));
    };
    const onDown = (event: MouseEvent) => {
      // A slider inside moves by itself.
      if (event.button !== 0 || (event.target as Element).closest('[role=slider]')) return;
      if (element.style.scrollSnapType !== 'none') start.snapType = element.style.scrollSnapType;
      start = { ...start, at: event[pointer], offset: element[offset] };
      addEventListener('mousemove', onMove);
      addEventListener('mouseup', onUp);
    };
    const onSelectStart = (event: Event) => {
      if (isDragging) event.preventDefault();
    };
    // Text marked before would be carried off in place of the row.
    const onDragStart = (event: Event) => event.preventDefault();

    element.addEventListener('mousedown', onDown);
    element.addEventListener('selectstart', onSelectStart);
    element.addEventListener('dragstart', onDragStart);
    return () => {
      element.removeEventListener('mousedown', onDown);
      element.removeEventListener('selectstart', onSelectStart);
      element.removeEventListener('dragstart', onDragStart);
      removeEventListener('mousemove', onMove);
      removeEventListener('mouseup', onUp);
    };
  }, [scroller, isPaged, isUpright]);
}
