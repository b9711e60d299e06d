import { type ReactNode, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native';
import { measured } from '@/core/measured';
import { windowSize } from '@/core/metrics';
import { pageSteps, pageStyles, useMouseToTurn } from '@/device/uprightPages';

interface Props {
  count: number;
  /** The page that takes most of the screen. */
  index: number;
  onTurn: (index: number) => void;
  /** The user pulls beyond the last page. */
  onEnd: () => void;
  renderPage: (index: number) => ReactNode;
  /** Below the last page. */
  footer?: ReactNode;
}

/** Pages as high as the screen, one above the other; a swipe turns one. */
export function UprightPager({ count, index, onTurn, onEnd, renderPage, footer }: Props) {
  const scroller = useRef<ScrollView>(null);
  const [height, setHeight] = useState(windowSize().height);
  const shown = useRef(index);
  // A phone would jump there whenever it changes.
  const [start] = useState({ x: 0, y: index * height });
  useMouseToTurn(scroller);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    // A browser tells of a hidden page that it stands at its beginning.
    if (!layoutMeasurement.height) return;
    if (contentOffset.y > (count - 1) * height + 1) onEnd();
    const next = Math.min(Math.max(Math.round(contentOffset.y / height), 0), count - 1);
    if (next === shown.current) return;
    shown.current = next;
    onTurn(next);
  };

  return (
    <ScrollView
      ref={scroller}
      {...pageSteps(height)}
      contentOffset={start}
      showsVerticalScrollIndicator={false}
      onScroll={onScroll}
      scrollEventThrottle={16}
      onLayout={measured((place) => {
        setHeight(place.height);
        scroller.current?.scrollTo({ y: shown.current * place.height, animated: false });
      })}
      style={[styles.pager, pageStyles.scroller]}
    >
      {Array.from({ length: count }, (_, place) => (
        // A video may stand there twice: the place is its key.
        <View key={place} style={[{ height }, pageStyles.page]}>
          {renderPage(place)}
        </View>
      ))}
      {footer}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ pager: { flex: 1, backgroundColor: '#000000' } });
