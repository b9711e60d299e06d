import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { useDragToScroll } from '@/device/dragToScroll';

interface Props {
  pages: ReactNode[];
  /** Each page is as wide. */
  width?: number;
  height: number;
  /** The page in sight, where something else leads to pages too; a change turns to it. */
  index?: number;
  /** After the last page comes the first. */
  loop?: boolean;
  /** Turns to the next page by itself, after so many milliseconds. */
  interval?: number;
  /** Marks over the pages, when there are several. */
  showsDots?: boolean;
  dotColor?: string;
  onPage?: (index: number) => void;
  /** How many pages have been turned, with every step on the way. */
  onMove?: (pages: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Pages side by side, one in sight. */
export function Carousel({
  pages,
  width = deviceWidth,
  height,
  index: wanted,
  interval,
  showsDots,
  dotColor = '#FFFFFF',
  onPage,
  onMove,
  style,
  ...props
}: Props) {
  const scroller = useRef<ScrollView>(null);
  const [index, setIndex] = useState(0);
  const count = pages.length;
  const isLooping = Boolean(props.loop) && count > 1;
  // A copy of the last page stands before the first and one of the first after the last; on a copy, the row jumps home.
  const row = isLooping ? [pages[count - 1], ...pages, pages[0]] : pages;
  const lead = isLooping ? 1 : 0;
  useDragToScroll(scroller, true);

  const show = (place: number, animated: boolean) => scroller.current?.scrollTo({ x: place * width, animated });
  // biome-ignore lint/correctness/useExhaustiveDependencies: other pages begin at the first one
  useLayoutEffect(() => show(lead, false), [lead, count]);

  /** The page that was asked for, and how many pages away it still is. */
  const turning = useRef({ to: 0, distance: -1 });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change from outside leads
  useEffect(() => {
    if (wanted === undefined || wanted === index) return;
    turning.current = { to: wanted, distance: Number.POSITIVE_INFINITY };
    show(wanted + lead, true);
  }, [wanted]);

  useEffect(() => {
    if (!interval || count < 2) return;
    const timer = setTimeout(() => show(isLooping ? index + lead + 1 : (index + 1) % count, true), interval);
    return () => clearTimeout(timer);
  });

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = nativeEvent.contentOffset.x / width;
    if (isLooping && place <= 0) return show(count, false);
    if (isLooping && place >= count + 1) return show(1, false);
    onMove?.(Math.max(place - lead, 0));
    const inSight = (Math.round(place) - lead + count) % count;
    const distance = Math.abs(place - lead - turning.current.to);
    const isOnTheWay = distance <= turning.current.distance && inSight !== turning.current.to;
    turning.current.distance = isOnTheWay ? distance : -1;
    // The pages passed on the way count for nothing.
    if (isOnTheWay) return;
    if (inSight === index) return;
    setIndex(inSight);
    onPage?.(inSight);
  };

  return (
    <View style={[{ width, height }, style]}>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={1}
        onScroll={onScroll}
        onLayout={() => show(index + lead, false)}
      >
        {row.map((page, place) => (
          <View key={place} style={{ width, height }} aria-hidden={place - lead !== index}>
            {page}
          </View>
        ))}
      </ScrollView>
      {showsDots && count > 1 && <PageDots count={count} index={index} color={dotColor} />}
    </View>
  );
}

function PageDots({ count, index, color }: { count: number; index: number; color: string }) {
  return (
    <View style={styles.dots}>
      {Array.from({ length: count }, (_, place) => (
        <View key={place} style={[styles.dot, { backgroundColor: color }, place === index && styles.current]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    bottom: scaleSize(24),
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'center',
    gap: scaleSize(12),
    pointerEvents: 'none',
  },
  dot: {
    width: scaleSize(12),
    height: scaleSize(12),
    borderRadius: scaleSize(6),
    opacity: 0.4,
  },
  current: { opacity: 1 },
});
