/*
 * Lets a pan and the native scroll run side by side and turns the pan into a pull once the content
 * is at an end. The scroll view's events keep `place` current, the grip reads it to tell whether
 * an end is reached, and while the grip reports a pull, scrolling is switched off.
 */
import { useMemo, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import { pullGrip } from '@/component/PQComponent/PQBigList/pullGrip';
import type { PullScrollerProps } from './pullScrollerProps';

/** A scroll view that reports when it is pulled past its ends. */
export function PullScroller({ pull, onWheelAtEnd: _none, onScroll, ...rest }: PullScrollerProps) {
  // The gesture is built once, so the grip reads the newest `pull` from here instead of the one of
  // the first drawing.
  const latest = useRef(pull);
  latest.current = pull;
  const place = useRef({ top: 0, view: 0, content: 0 }).current;
  const [isPulling, setPulling] = useState(false);

  const gesture = useMemo(() => {
    // The end counts as reached one unit early, as offsets can be fractions: 599.4 + 400 is enough
    // for a content of 1000.
    const grip = pullGrip(
      () => latest.current,
      () => ({ atTop: place.top <= 0, atEnd: place.top + place.view >= place.content - 1 }),
    );
    const scroll = Gesture.Native();
    const drag = Gesture.Pan()
      .withTestId('pull')
      .runOnJS(true)
      .onBegin(({ absoluteX, absoluteY }) => grip.begin({ x: absoluteX, y: absoluteY }))
      .onUpdate(({ absoluteX, absoluteY }) => setPulling(grip.move({ x: absoluteX, y: absoluteY })))
      .onFinalize(() => {
        // Finalize also follows a cancelled or failed gesture, so scrolling cannot stay switched
        // off.
        grip.end();
        setPulling(false);
      });
    return Gesture.Simultaneous(drag, scroll);
  }, [place]);

  return (
    <GestureHandlerRootView style={styles.all}>
      <GestureDetector gesture={gesture}>
        <ScrollView
          scrollEventThrottle={16}
          {...rest}
          bounces={false}
          overScrollMode="never"
          scrollEnabled={!isPulling}
          onScroll={(event) => {
            place.top = event.nativeEvent.contentOffset.y;
            onScroll?.(event);
          }}
          onLayout={({ nativeEvent }) => {
            place.view = nativeEvent.layout.height;
          }}
          onContentSizeChange={(_width, height) => {
            place.content = height;
          }}
        />
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 } });
