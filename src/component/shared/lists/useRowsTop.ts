import { type RefObject, useEffect, useRef, useState } from 'react';
import type { VirtualListHandle } from '@/component/PQComponent/PQBigList/virtualListProps';
import { measured } from '@/core/measured';

/**
 * Other rows, by their `version`, are read from the top: of the list, or of the rows where the header has been scrolled
 * away. There the list stays while they load, and if they are few.
 */
export function useRowsTop(scroller: RefObject<VirtualListHandle | null>, version?: number) {
  const offset = useRef(0);
  const headerHeight = useRef(0);
  const listHeight = useRef(0);
  const [start, setStart] = useState({ version, top: 0, minHeight: 0 });
  // Before they are drawn: fewer rows would leave nothing to scroll, and the list at its top.
  if (start.version !== version) {
    const top = Math.min(offset.current, headerHeight.current);
    setStart({ version, top, minHeight: top && top + listHeight.current });
  }

  const shownVersion = useRef(version);
  useEffect(() => {
    if (shownVersion.current === start.version) return;
    shownVersion.current = start.version;
    scroller.current?.scrollToOffset(start.top);
  }, [start, scroller]);

  return {
    /** Of all that scrolls; 0 for no more than it takes. */
    minHeight: start.minHeight,
    scrolled(to: number) {
      offset.current = to;
    },
    headerLaidOut: measured(({ height }) => {
      headerHeight.current = height;
    }),
    listLaidOut: measured(({ height }) => {
      listHeight.current = height;
    }),
  };
}
