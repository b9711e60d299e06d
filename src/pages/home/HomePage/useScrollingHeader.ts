import { useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { HEADER_HEIGHT } from './HomeHeader';
import { CATEGORY_BAR_HEIGHT } from './VideoCategoryBar';

/** From here on the header's pictures stand on white. */
const MOSTLY_BANNER = 0.1;
/** Out of sight, and out of reach of taps. */
const AWAY = -2 * (HEADER_HEIGHT + CATEGORY_BAR_HEIGHT);

/**
 * The header and the bar of the video categories stand twice: in the page, and over it. While the page scrolls, the
 * copies change places without the page being drawn again.
 */
export function useScrollingHeader() {
  const [isOverPage, setOverPage] = useState(false);
  const videoTagY = useRef(Number.POSITIVE_INFINITY);
  const isBarShown = useRef(false);
  const [{ opacity, inPage, barPlace }] = useState(() => ({
    opacity: new Animated.Value(0),
    inPage: new Animated.Value(1),
    barPlace: new Animated.Value(AWAY),
  }));
  const baseColor = useRef(0);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    const shown = y > videoTagY.current - HEADER_HEIGHT;
    if (shown !== isBarShown.current) {
      isBarShown.current = shown;
      barPlace.setValue(shown ? 0 : AWAY);
    }
    const next = y < 1 ? 0 : Math.min(Math.round((y / HEADER_HEIGHT) * 100) / 100, 1);
    if (next === baseColor.current) return;
    baseColor.current = next;
    opacity.setValue(next);
    inPage.setValue(next > 0 ? 0 : 1);
    setOverPage(next >= MOSTLY_BANNER);
  };

  return {
    onScroll,
    /** Of all that stands above the bar in the page: a browser tells new sizes, not new places. */
    onTopLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      videoTagY.current = nativeEvent.layout.height;
    },
    isOverPage,
    opacity,
    inPage,
    barPlace,
  };
}
