/*
 * Turns a column by mouse wheel and keyboard in the browser. The listeners are attached to the
 * column's DOM element in an effect, while a ref refreshed in each drawing gives them the current
 * callbacks without attaching them again. Wheel and arrow keys end in turnBy with a signed number
 * of rows.
 */
import { type RefObject, useEffect, useRef } from 'react';
import type { View, ViewStyle } from 'react-native';
import type { Turning } from './turning';

const PAGE = 5;
const ROWS_OF_KEY: Record<string, number> = {
  ArrowUp: -1,
  ArrowDown: 1,
  PageUp: -PAGE,
  PageDown: PAGE,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};

/** How far a mouse wheel or two fingers must move for the next row. */
const NOTCH = 40;

export function useMouseAndKeys(column: RefObject<View | null>, turning: Turning) {
  const latest = useRef(turning);
  latest.current = turning;

  useEffect(() => {
    const element = column.current as unknown as HTMLElement;
    if (latest.current.isFirst) element.focus({ preventScroll: true });
    let moved = 0;

    const onWheel = (event: WheelEvent) => {
      event.preventDefault();
      // Small moves add up: 15, 15 and 15 make 45 and turn one row. A single move of 120 also
      // turns just one, as the rest is dropped.
      moved += event.deltaY;
      if (Math.abs(moved) < NOTCH) return;
      latest.current.turnBy(Math.sign(moved));
      moved = 0;
    };
    const onKeyDown = (event: KeyboardEvent) => {
      const rows = ROWS_OF_KEY[event.key];
      // No key maps to 0, so a missing entry is the only falsy case.
      if (rows) latest.current.turnBy(rows);
      else if (event.key === 'Enter') latest.current.confirm();
      else if (event.key === 'Escape') latest.current.cancel();
      else return;
      event.preventDefault();
    };

    // Without passive: false the browser may ignore preventDefault, and the page would scroll
    // along.
    element.addEventListener('wheel', onWheel, { passive: false });
    element.addEventListener('keydown', onKeyDown);
    return () => {
      element.removeEventListener('wheel', onWheel);
      element.removeEventListener('keydown', onKeyDown);
    };
  }, [column]);
}

/** Browsers know no `snapToInterval`. */
export const snapStyles = {
  scroller: { scrollSnapType: 'y mandatory' } as ViewStyle,
  row: { scrollSnapAlign: 'center' } as ViewStyle,
};
