import { type RefObject, useCallback, useLayoutEffect, useRef, useState } from 'react';
import type { rowPlaces } from './rowPlaces';

interface Watched {
  /** How far the list is scrolled into its rows; rows before it that grow or shrink must not push away what is read. */
  readFrom: () => number;
  /** Makes up for rows that have grown by so much before what is read. */
  makeUp: (growth: number) => void;
  /** The list has been scrolled, or has another size. */
  look: () => void;
}

/** Watches a browser's scrolling element and the heights of its rows; give the result to each row as its `ref`. */
export function useRowObserver(
  scroller: RefObject<HTMLDivElement | null>,
  places: ReturnType<typeof rowPlaces>,
  watched: Watched,
) {
  const latest = useRef(watched);
  latest.current = watched;

  const [observer] = useState(
    () =>
      new ResizeObserver((entries) => {
        if (!scroller.current?.clientHeight) return;
        const { readFrom, makeUp, look } = latest.current;
        const offset = readFrom();
        let growth = 0;
        for (const { target, borderBoxSize } of entries) {
          const index = Number((target as HTMLElement).dataset.row);
          if (Number.isNaN(index)) continue;
          const isBefore = places.topOf(index + 1) <= offset + growth;
          const change = places.setHeight(index, borderBoxSize[0].blockSize);
          if (isBefore) growth += change;
        }
        if (growth) makeUp(growth);
        look();
      }),
  );

  useLayoutEffect(() => {
    const element = scroller.current!;
    const onScroll = () => latest.current.look();
    element.addEventListener('scroll', onScroll, { passive: true });
    observer.observe(element);
    return () => {
      element.removeEventListener('scroll', onScroll);
      observer.disconnect();
    };
  }, [observer, scroller]);

  return useCallback(
    (element: HTMLElement | null) => {
      if (!element) return;
      observer.observe(element);
      return () => observer.unobserve(element);
    },
    [observer],
  );
}
