import { type RefObject, useEffect } from 'react';
import type { ScrollView, ViewStyle } from 'react-native';
import { useDragToScroll } from './dragToScroll';
import type * as phone from './uprightPages';

export const pageSteps: typeof phone.pageSteps = () => ({});

export const pageStyles: typeof phone.pageStyles = {
  scroller: { scrollSnapType: 'y mandatory' } as ViewStyle,
  page: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
};

/** A wheel that is quiet for so long has ended its turn. */
const QUIET = 150;

/** One turn of the wheel, however long two fingers keep it going, is one page; so is a pull. */
export function useMouseToTurn(scroller: RefObject<ScrollView | null>) {
  useDragToScroll(scroller, true, true);

  useEffect(() => {
    const element = scroller.current?.getScrollableNode() as HTMLElement | undefined;
    if (!element) return;
    let turnedAt = Number.NEGATIVE_INFINITY;
    const onWheel = (event: WheelEvent) => {
      event.preventDefault();
      const isGoingOn = event.timeStamp - turnedAt < QUIET;
      turnedAt = event.timeStamp;
      if (isGoingOn || !event.deltaY) return;
      const page = Math.round(element.scrollTop / element.clientHeight) + Math.sign(event.deltaY);
      scroller.current?.scrollTo({ y: page * element.clientHeight, animated: true });
    };
    element.addEventListener('wheel', onWheel, { passive: false });
    return () => element.removeEventListener('wheel', onWheel);
  }, [scroller]);
}
