import { type CSSProperties, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { ListRow } from '@/component/PQComponent/PQBigList/ListRow';
import { rowPlaces } from '@/component/PQComponent/PQBigList/rowPlaces';
import { useRowObserver } from '@/component/PQComponent/PQBigList/useRowObserver';
import { windowSize } from '@/core/metrics';
import type { InvertedListProps } from './invertedListProps';

/** How many screens of rows are kept ready where the list is heading, and behind. */
const AHEAD = 1;
const BEHIND = 0.4;
/** Rows drawn beyond these at either end, so that several are exchanged at once: each exchange costs a frame its time. */
const SPARE = 1;
/** Near enough to the first row to follow when another one comes before it. */
const FOLLOWS_WITHIN = 60;

/**
 * Draws only the rows in sight and those close to them. The browser counts the offset of a reversed column from its
 * bottom, so rows that are added or measured above what is read move nothing.
 */
export function InvertedList<Row>(props: InvertedListProps<Row>) {
  const { ref, rows, keyOf, renderRow, end, onEndNear } = props;
  const scroller = useRef<HTMLDivElement>(null);
  const [places] = useState(rowPlaces);
  const shown = useRef({ offset: 0, isUp: true, height: windowSize().height, firstKey: '', firstPlace: 0, seen: '' });
  /** On the way to the first row, which a correction of the offset would end. */
  const isReturning = useRef(false);

  const keys = useMemo(() => {
    const all = rows.map(keyOf);
    places.setRows(all);
    return all;
  }, [rows, keyOf, places]);

  const rangeInSight = () => {
    const { offset, isUp, height } = shown.current;
    return {
      first: places.indexAt(offset - height * (isUp ? BEHIND : AHEAD)),
      last: places.indexAt(offset + height * (1 + (isUp ? AHEAD : BEHIND))),
    };
  };
  const [range, setRange] = useState(rangeInSight);

  const nearFor = useRef<readonly Row[]>(undefined);
  const look = () => {
    const { scrollTop, clientHeight, scrollHeight } = scroller.current!;
    // A screen that lies under another one has no size.
    if (!clientHeight) return;
    const offset = Math.max(0, -scrollTop);
    const now = shown.current;
    if (offset < 1 || offset > now.offset) isReturning.current = false;
    if (offset !== now.offset) now.isUp = offset > now.offset;
    now.offset = offset;
    now.height = clientHeight;
    const next = rangeInSight();
    const isCovered = (old: typeof next) =>
      Math.abs(old.first - next.first) <= SPARE && Math.abs(old.last - next.last) <= SPARE;
    setRange((old) => (isCovered(old) ? old : next));
    props.onAway(offset > clientHeight / 2);
    if (!rows.length) return;

    const first = places.indexAt(offset);
    const last = places.indexAt(offset + clientHeight);
    now.firstKey = keys[first];
    now.firstPlace = places.topOf(first);
    const seen = `${keys[first]} ${keys[last]}`;
    if (seen !== now.seen) props.onSeen(rows.slice(first, last + 1));
    now.seen = seen;

    const isNear = scrollHeight - offset - clientHeight <= clientHeight;
    if (!isNear) nearFor.current = undefined;
    else if (onEndNear && nearFor.current !== rows) {
      nearFor.current = rows;
      onEndNear();
    }
  };
  const latestLook = useRef(look);
  latestLook.current = look;
  const observe = useRowObserver(scroller, places, {
    readFrom: () => (shown.current.offset > FOLLOWS_WITHIN ? shown.current.offset : -1),
    makeUp(growth) {
      if (!isReturning.current) scroller.current!.scrollTop -= growth;
    },
    look,
  });

  /** New rows show themselves to whoever reads the newest ones, and push nobody else away. */
  useLayoutEffect(() => {
    if (isReturning.current) return;
    const { offset, firstKey, firstPlace } = shown.current;
    const first = offset > FOLLOWS_WITHIN ? keys.indexOf(firstKey) : -1;
    if (first >= 0) scroller.current!.scrollTop -= places.topOf(first) - firstPlace;
    else scroller.current!.scrollTop = 0;
  }, [keys, places]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: looks again when there are other rows or more can be asked for
  useLayoutEffect(() => latestLook.current(), [keys, onEndNear]);

  useImperativeHandle(ref, () => ({
    scrollToStart() {
      const { offset, height } = shown.current;
      isReturning.current = true;
      scroller.current?.scrollTo({ top: 0, behavior: offset < 2 * height ? 'smooth' : 'instant' });
    },
  }));

  const last = Math.min(range.last + SPARE, rows.length - 1);
  const first = Math.max(Math.min(range.first - SPARE, last), 0);
  const drawn = Array.from({ length: last - first + 1 }, (_, position) => last - position);
  return (
    <div ref={scroller} style={scrollerStyle}>
      <div style={contentStyle}>
        {end}
        <div style={{ height: places.topOf(rows.length) - places.topOf(last + 1), flexShrink: 0 }} />
        {drawn.map((index) => (
          <div key={keys[index]} ref={observe} data-row={index} style={rowStyle}>
            <ListRow row={rows[index]} index={index} render={renderRow} />
          </div>
        ))}
        <div style={{ height: places.topOf(first), flexShrink: 0 }} />
      </div>
    </div>
  );
}

const scrollerStyle: CSSProperties = {
  display: 'flex',
  flexDirection: 'column-reverse',
  flex: 1,
  minHeight: 0,
  overflowX: 'hidden',
  overflowY: 'auto',
  overflowAnchor: 'none',
  overscrollBehavior: 'contain',
  scrollbarWidth: 'none',
  willChange: 'transform',
};
const contentStyle: CSSProperties = { display: 'flex', flexDirection: 'column', flexShrink: 0, minHeight: '100%' };
const rowStyle: CSSProperties = { display: 'flex', flexDirection: 'column', flexShrink: 0 };
