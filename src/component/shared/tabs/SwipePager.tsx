import { type ReactNode, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native';
import { ShownContext, useIsShown } from '@/core/hooks/useIsShown';
import { measured } from '@/core/measured';
import { windowSize } from '@/core/metrics';

interface Props {
  pages: { key: string | number; content: ReactNode }[];
  /** The page shown. */
  index: number;
  /** The user has swiped to another page. Where `index` stays as it is, the pager goes back. */
  onChange: (index: number) => void;
  /** By default the window's. */
  width?: number;
  /** As high as the page shown, for a pager within a page that scrolls; else it fills its place. */
  fitsPage?: boolean;
  /** No swipe turns the pages for now. */
  isFixed?: boolean;
}

/** The page shown has so many milliseconds to itself before those beside it are built. */
const HEAD_START = 600;

/** Pages side by side, turned by a swipe. A page is built when it is first shown, or soon after its neighbour. */
export function SwipePager({ pages, index, onChange, width = windowSize().width, fitsPage = false, isFixed }: Props) {
  const scroller = useRef<ScrollView>(null);
  const shown = useRef(index);
  /** The page that a change of `index` is turning to; on the way there the pages passed count for nothing. */
  const target = useRef<number>(undefined);
  const [swipes, setSwipes] = useState(0);
  const [built, setBuilt] = useState(() => new Set([index]));
  const [heights, setHeights] = useState<Record<string, number>>({});
  const shownHeight = heights[pages[index]?.key];
  const isShown = useIsShown();

  const build = useCallback((...wanted: number[]) => {
    setBuilt((known) => (wanted.every((page) => known.has(page)) ? known : new Set([...known, ...wanted])));
  }, []);
  const buildBeside = useCallback(() => build(index - 1, index + 1), [build, index]);
  useEffect(() => {
    build(index);
    const timer = setTimeout(buildBeside, HEAD_START);
    return () => clearTimeout(timer);
  }, [build, buildBeside, index]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: after each swipe the page may have to go back
  useEffect(() => {
    if (shown.current === index) return;
    shown.current = index;
    target.current = index;
    scroller.current?.scrollTo({ x: index * width, animated: true });
  }, [index, width, swipes]);

  // A browser knows no first offset, and moves nothing that is hidden.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the page that it comes on show with
  useLayoutEffect(() => scroller.current?.scrollTo({ x: index * width, animated: false }), [isShown]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // A browser tells of a hidden page that it stands at its beginning.
    if (!nativeEvent.layoutMeasurement.width) return;
    const place = nativeEvent.contentOffset.x / width;
    const next = Math.round(place);
    if (Math.abs(place - next) > 0.02) return;
    if (target.current !== undefined) {
      if (next === target.current) target.current = undefined;
      return;
    }
    if (next === shown.current) return;
    shown.current = next;
    onChange(next);
    setSwipes((count) => count + 1);
  };
  /** A finger that was still down has held the page which the pager turned to. */
  const onTouchEnd = () => {
    if (target.current !== undefined) scroller.current?.scrollTo({ x: target.current * width, animated: true });
  };

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      scrollEnabled={!isFixed}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentOffset={{ x: index * width, y: 0 }}
      onScroll={onScroll}
      onTouchStart={buildBeside}
      onTouchEnd={onTouchEnd}
      scrollEventThrottle={16}
      style={fitsPage ? { flexGrow: 0, height: shownHeight } : styles.pager}
      contentContainerStyle={fitsPage ? styles.ownHeights : styles.pages}
    >
      {pages.map(({ key, content }, position) => (
        <View
          key={key}
          style={[!fitsPage && styles.page, { width }]}
          onLayout={measured(({ height }) => {
            if (fitsPage) setHeights((known) => ({ ...known, [key]: Math.ceil(height) }));
          })}
        >
          <ShownContext.Provider value={isShown && position === index}>
            {built.has(position) && content}
          </ShownContext.Provider>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  pager: { flex: 1 },
  pages: { height: '100%' },
  ownHeights: { alignItems: 'flex-start' },
  // A browser puts each page into a box of its own, which does not stretch it.
  page: { height: '100%' },
});
