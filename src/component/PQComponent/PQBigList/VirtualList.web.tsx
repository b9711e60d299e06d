/*
 * Scrolls a browser element that holds a window of rows, with empty blocks standing in for the
 * rest. `places` knows each row's top and height, and `look` reads the scroll position, chooses
 * the range to draw and reports to the caller. Scrolling, resizing and new rows all end in `look`.
 * What it leaves in `shown` lets the layout effect keep the reading position when rows change.
 * Without `heightOf`, drawn rows are measured and their places corrected.
 */
import { type CSSProperties, useEffect, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { windowSize } from '@/core/metrics';
import { ListRow } from './ListRow';
import { PullMark } from './PullMark';
import { rowPlaces } from './rowPlaces';
import { useRowObserver } from './useRowObserver';
import { uniqueKeys, type VirtualListProps } from './virtualListProps';

/** How many screens of rows are kept ready where the list is heading, and behind. */
const AHEAD = 1;
const BEHIND = 0.4;

/** Draws only the rows in sight and those close to them; the rest is empty space of their height. */
export function VirtualList<Row>(props: VirtualListProps<Row>) {
  const {
    ref,
    rows,
    keyOf,
    renderRow,
    heightOf,
    header,
    footer,
    sticky = [],
    endReachedThreshold = 1,
    scrollEnabled = true,
  } = props;
  const scroller = useRef<HTMLDivElement>(null);
  // An empty mark between header and rows: its `offsetTop` turns scroll positions into places
  // among the rows, whatever the header's height.
  const beforeRows = useRef<HTMLDivElement>(null);
  const places = useRef(rowPlaces()).current;
  // What the last look saw, kept in a ref so that noting it draws nothing. `last` is -1 while no
  // row has been in sight, and the window's height serves until the element's own is read.
  const shown = useRef({ top: 0, isDown: true, height: windowSize().height, firstKey: '', firstTop: 0, last: -1 });

  // biome-ignore lint/correctness/useExhaustiveDependencies: keys follow the rows, not the function written in place
  const keys = useMemo(() => {
    const unique = uniqueKeys(rows, keyOf);
    // Runs while rendering, because the range and the gaps below are read from `places` in the
    // same pass.
    places.setRows(unique, heightOf);
    return unique;
  }, [rows, heightOf, places]);

  /** The first rows are drawn alone, where it is known how many fill the list; those beyond the edge follow. */
  const hasPainted = useRef(false);
  // At 2000 into the rows with a height of 800, heading down covers 2000 - 320 = 1680 to 2000 +
  // 1600 = 3600; heading up covers 1200 to 3120.
  const rangeInSight = () => {
    const { top, isDown, height } = shown.current;
    const start = top - (beforeRows.current?.offsetTop ?? 0);
    const first = places.indexAt(start - height * (isDown ? BEHIND : AHEAD));
    const ahead = hasPainted.current || !heightOf ? (isDown ? AHEAD : BEHIND) : 0;
    const last = places.indexAt(start + height * (1 + ahead));
    return { first, last };
  };
  const [range, setRange] = useState(rangeInSight);

  // The rows for which the end was last reported. The same array is not reported twice until the
  // reader has left the end; a new array is, so short pages go on loading until the screen is
  // full.
  const reachedFor = useRef<readonly Row[]>(undefined);
  /** A screen that lies under another one has no size: it scrolls when it is seen again. */
  const awaitedTop = useRef<number>(undefined);
  const look = () => {
    const element = scroller.current!;
    if (!element.clientHeight) return;
    if (awaitedTop.current !== undefined) element.scrollTop = awaitedTop.current;
    awaitedTop.current = undefined;
    const { scrollTop, clientHeight, scrollHeight } = element;
    if (scrollTop !== shown.current.top) {
      shown.current.isDown = scrollTop > shown.current.top;
      props.onScroll?.(scrollTop);
    }
    shown.current.top = scrollTop;
    shown.current.height = clientHeight;
    // The first row in sight is the anchor: its key finds it again after the rows change, and its
    // old top tells how far it has moved.
    const firstInSight = places.indexAt(scrollTop - beforeRows.current!.offsetTop);
    shown.current.firstKey = keys[firstInSight];
    shown.current.firstTop = places.topOf(firstInSight);
    // `indexAt` gives 0 for an empty list too, so having no rows needs its own answer.
    const lastInSight = rows.length ? places.indexAt(scrollTop + clientHeight - beforeRows.current!.offsetTop) : -1;
    if (lastInSight !== shown.current.last) props.onLastVisible?.(lastInSight);
    shown.current.last = lastInSight;
    const next = rangeInSight();
    // Handing back the same object lets React skip the render while scrolling stays within the
    // same rows.
    setRange((now) => (now.first === next.first && now.last === next.last ? now : next));

    const isNearEnd = scrollHeight - scrollTop - clientHeight <= endReachedThreshold * clientHeight;
    if (isNearEnd && reachedFor.current !== rows) props.onEndReached();
    reachedFor.current = isNearEnd ? rows : undefined;
  };
  const latestLook = useRef(look);
  latestLook.current = look;
  const observe = useRowObserver(scroller, places, {
    readFrom: () => scroller.current!.scrollTop - beforeRows.current!.offsetTop,
    makeUp(growth) {
      scroller.current!.scrollTop += growth;
    },
    look,
  });

  /** New rows above what is being read must not push it away; new rows below may leave room for more. */
  useLayoutEffect(() => {
    // If the anchor lay at 1000 and three rows of 100 come in above it, its top is now 1300 and
    // the list scrolls on by 300. At the very top nothing is made up for, so new first rows come
    // into view. An anchor that is gone moves nothing.
    const { top, firstKey, firstTop } = shown.current;
    const first = top > 0 ? keys.indexOf(firstKey) : -1;
    const moved = first >= 0 ? places.topOf(first) - firstTop : 0;
    if (scroller.current!.clientHeight) scroller.current!.scrollTop += moved;
    else if (moved) awaitedTop.current = top + moved;
    latestLook.current();
  }, [keys, places]);
  const hasRows = rows.length > 0;
  useEffect(() => {
    if (!hasRows) return;
    let timer: ReturnType<typeof setTimeout>;
    // The frame's callback runs before the browser paints and the timer set in it afterwards, so
    // the rows beyond the edge don't hold up the first picture.
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => {
        hasPainted.current = true;
        latestLook.current();
      });
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
      // A list that is emptied and filled again starts with the rows in sight once more.
      hasPainted.current = false;
    };
  }, [hasRows]);
  useImperativeHandle(ref, () => {
    const scrollToOffset = (top: number) => {
      if (!scroller.current?.clientHeight) {
        awaitedTop.current = top;
        // Drops the old anchor, so that rows arriving meanwhile don't replace the place asked for
        // with one reckoned from it.
        shown.current.firstKey = '';
      }
      scroller.current?.scrollTo({ top });
    };
    return { scrollToOffset, scrollToTop: () => scrollToOffset(0) };
  });

  /** Rows that come into an empty list are drawn at once, not after a first look at one of them. */
  const inSight = hasRows && shown.current.last < 0 ? rangeInSight() : range;
  // The range may stem from a longer list, so both ends are cut to the rows there are. With none,
  // `last` is -1 and `first` 0, and the loop draws nothing.
  const last = Math.min(inSight.last, rows.length - 1);
  const first = Math.min(inSight.first, Math.max(last, 0));
  const drawn: number[] = [];
  // A sticky row sticks only while it is in the page, so the nearest one above the range is drawn
  // too: with 0, 20 and 40 sticky and a range from 30, that is row 20.
  const stuck = sticky.findLast((index) => index < first);
  if (stuck !== undefined) drawn.push(stuck);
  for (let index = first; index <= last; index += 1) drawn.push(index);

  return (
    <View style={[styles.list, props.style]} onLayout={props.onLayout}>
      <div
        ref={scroller}
        style={{
          ...scrollerStyle,
          ...(!scrollEnabled && heldStyle),
          scrollbarWidth: props.showsScrollIndicator ? 'thin' : 'none',
        }}
      >
        <View style={[styles.content, props.contentStyle]}>
          {header}
          <div ref={beforeRows} />
          {drawn.flatMap((index, position) => {
            // After a stuck row 20 and before row 30, the gap is the height of rows 21 to 29;
            // before the first drawn row it is all that lies above.
            const end = position ? places.topOf(drawn[position - 1] + 1) : 0;
            const gap = places.topOf(index) - end;
            return [
              gap > 0 && <div key={position ? 'gap' : 'above'} style={{ height: gap, flexShrink: 0 }} />,
              <div
                key={keys[index]}
                ref={heightOf ? undefined : observe}
                data-row={index}
                style={{ ...rowStyle, height: heightOf?.(index), ...(sticky.includes(index) && stickyStyle) }}
              >
                <ListRow row={rows[index]} index={index} render={renderRow} />
              </div>,
            ];
          })}
          <div style={{ height: places.topOf(rows.length) - places.topOf(last + 1), flexShrink: 0 }} />
          {footer}
        </View>
      </div>
      <PullMark
        scroller={scroller}
        refreshing={props.refreshing}
        top={props.coveredTop}
        onRefresh={scrollEnabled ? props.onRefresh : undefined}
      />
    </View>
  );
}

/**
 * The browser's own scroll anchoring is off because `scrollTop` is corrected here; with both, a
 * change above would be made up for twice.
 */
const scrollerStyle: CSSProperties = {
  flex: 1,
  minHeight: 0,
  overflowX: 'hidden',
  overflowY: 'auto',
  overflowAnchor: 'none',
  // Upright drags are the list's own; a pager around it turns its pages on sideways ones.
  overscrollBehaviorX: 'auto',
  overscrollBehaviorY: 'contain',
  willChange: 'transform',
};
const heldStyle: CSSProperties = { overflowY: 'hidden', touchAction: 'none' };
/**
 * Without `flexShrink: 0` the flex column could squeeze rows below the heights that `places`
 * counts with.
 */
const rowStyle: CSSProperties = { display: 'flex', flexDirection: 'column', flexShrink: 0 };
const stickyStyle: CSSProperties = { position: 'sticky', top: 0, zIndex: 1 };

const styles = StyleSheet.create({
  list: { flex: 1, overflow: 'hidden' },
  content: { minHeight: '100%' },
});
