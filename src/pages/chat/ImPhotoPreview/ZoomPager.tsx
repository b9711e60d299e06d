/*
 * Shows a row of pictures that can be swiped and zoomed. The gestures write shared values on the
 * UI thread: track and page for the row, scale, x and y for the zoom, with start holding what they
 * were when a gesture began. The animated styles read these values, so movement needs no React
 * render. React learns of a new page through onChange, and the caller has to pass it back as
 * index, which decides what is mounted.
 */
import { useMemo, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { windowSize } from '@/core/metrics';
import { NetworkPicture } from '@/device/NetworkPicture';

interface Props {
  pictures: string[];
  /** The picture shown. */
  index: number;
  /**
   * Called when a swipe ends on another page; one that springs back is not reported.
   */
  onChange: (index: number) => void;
}

const MAX_SCALE = 4;
const DOUBLE_TAP_SCALE = 2.5;
const SETTLE = { duration: 220 };
/** How far a fling carries on, in seconds of its speed. */
const FLING = 0.15;

interface Size {
  width: number;
  height: number;
}

/** How far the middle of a zoomed picture may leave the middle of the window: up to the picture's edge. */
const within = (place: number, picture: number, window: number) => {
  'worklet';
  // A picture 1000 wide in a window of 400 may move 300 either way. One smaller than the window
  // gets 0 and stays in the middle.
  const limit = Math.max(0, (picture - window) / 2);
  return Math.max(-limit, Math.min(limit, place));
};

/** A picture as large as the window lets it be. */
function fitted(window: Size, picture = window): Size {
  // The smaller ratio wins, so both sides fit: 1200 by 900 in a window of 400 by 800 becomes 400
  // by 300. Without a picture size the result is the window itself.
  const scale = Math.min(window.width / picture.width, window.height / picture.height);
  return { width: picture.width * scale, height: picture.height * scale };
}

/** Pictures side by side: a swipe turns to the next, two fingers or a double tap zoom, one finger moves a zoomed one. */
export function ZoomPager({ pictures, index, onChange }: Props) {
  // The window's size serves until onLayout reports the real one.
  const [{ width, height }, setSize] = useState(windowSize);
  const [loaded, setLoaded] = useState<Record<number, Size | undefined>>({});
  // Gives the edges for moving a zoomed picture, without the empty bands beside it. Until the
  // picture has loaded, the whole window counts as the picture.
  const shown = fitted({ width, height }, loaded[index]);
  const track = useSharedValue(-index * width);
  const page = useSharedValue(index);
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const start = useSharedValue({ track: 0, scale: 1, x: 0, y: 0, focalX: 0, focalY: 0 });

  // Built anew when one of the listed values changes, so the caller should pass a stable onChange.
  const gesture = useMemo(() => {
    const last = pictures.length - 1;

    // Called from gesture callbacks on the UI thread, which is why it and its neighbours are
    // marked as worklets. It reads scale, so a new scale has to be set first.
    const moveTo = (nextX: number, nextY: number) => {
      'worklet';
      x.value = within(nextX, shown.width * scale.value, width);
      y.value = within(nextY, shown.height * scale.value, height);
    };
    const remember = (focalX: number, focalY: number) => {
      'worklet';
      start.value = { track: track.value, scale: scale.value, x: x.value, y: y.value, focalX, focalY };
    };
    const zoomOut = () => {
      'worklet';
      scale.value = withTiming(1, SETTLE);
      x.value = withTiming(0, SETTLE);
      y.value = withTiming(0, SETTLE);
    };

    const pinch = Gesture.Pinch()
      .onStart(({ focalX, focalY }) => remember(focalX - width / 2, focalY - height / 2))
      .onUpdate((event) => {
        const from = start.value;
        // Kept between 1 and 4: a pinch by 3 that starts at 2 stops at 4.
        scale.value = Math.max(1, Math.min(MAX_SCALE, from.scale * event.scale));
        // Taken from the limited scale and not from event.scale, or the picture would drift on
        // after the limit is reached.
        const growth = scale.value / from.scale;
        // Keeps the point under the fingers in place, measured from the middle. Fingers resting
        // 100 to the right while the scale goes from 1 to 2 give 100 - 100 * 2 = -100, and that
        // point, now 200 from the picture's middle, is still seen at 100.
        moveTo(
          event.focalX - width / 2 - (from.focalX - from.x) * growth,
          event.focalY - height / 2 - (from.focalY - from.y) * growth,
        );
      });

    const drag = Gesture.Pan()
      .maxPointers(1)
      .onStart(() => remember(0, 0))
      .onUpdate(({ translationX, translationY }) => {
        const from = start.value;
        if (scale.value > 1) return moveTo(from.x + translationX, from.y + translationY);
        // Pulling right on the first page or left on the last moves the track by just 0.3 of the
        // way, so 100 becomes 30.
        const isPastEnd = page.value === (translationX > 0 ? 0 : last);
        track.value = from.track + translationX * (isPastEnd ? 0.3 : 1);
      })
      .onFinalize(({ velocityX }) => {
        if (scale.value > 1) return;
        // With a width of 400, a track at -900 and a speed of -1000, this is (900 + 150) / 400 =
        // 2.625, so page 3. Without speed it would be 2.25, and page 2 would spring back.
        const wanted = Math.round(-(track.value + velocityX * FLING) / width);
        // One swipe turns one page at most, however fast it is, and stays within the row.
        const next = Math.max(0, page.value - 1, Math.min(last, page.value + 1, wanted));
        track.value = withTiming(-next * width, SETTLE);
        if (next === page.value) return;
        // Set at once, so a swipe that follows before React has rendered already counts from the
        // new page.
        page.value = next;
        // onChange belongs to React's side and cannot be called directly from the UI thread.
        scheduleOnRN(onChange, next);
      });

    const doubleTap = Gesture.Tap()
      .numberOfTaps(2)
      .onEnd((event) => {
        if (scale.value > 1) return zoomOut();
        const growth = DOUBLE_TAP_SCALE - 1;
        scale.value = withTiming(DOUBLE_TAP_SCALE, SETTLE);
        // Keeps the tapped point in place: a tap at 100 in a width of 400 gives (200 - 100) * 1.5
        // = 150. The limit uses the final scale, because scale has only begun to move towards it.
        const toX = within((width / 2 - event.x) * growth, shown.width * DOUBLE_TAP_SCALE, width);
        const toY = within((height / 2 - event.y) * growth, shown.height * DOUBLE_TAP_SCALE, height);
        x.value = withTiming(toX, SETTLE);
        y.value = withTiming(toY, SETTLE);
      });

    return Gesture.Simultaneous(pinch, drag, doubleTap);
  }, [pictures.length, width, height, shown.width, shown.height, onChange, track, page, scale, x, y, start]);

  const trackStyle = useAnimatedStyle(() => ({ transform: [{ translateX: track.value }] }));
  // The moves stand before the scale, so x and y stay in window units and are not multiplied by
  // it.
  const zoomStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: x.value }, { translateY: y.value }, { scale: scale.value }],
  }));

  // Just the shown picture and its neighbours are mounted, each at its own place on the track;
  // places beyond the ends are skipped. The zoom applies to the shown one alone.
  return (
    <GestureHandlerRootView style={styles.all}>
      <GestureDetector gesture={gesture}>
        <View
          style={styles.window}
          onLayout={({ nativeEvent: { layout } }) => {
            // Sets the track without animation, so the same page stays in view when the width
            // changes: page 2 goes from -800 to -1600 as 400 becomes 800.
            track.value = -page.value * layout.width;
            setSize({ width: layout.width, height: layout.height });
          }}
        >
          <Animated.View style={[styles.all, trackStyle]}>
            {[index - 1, index, index + 1].map(
              (position) =>
                pictures[position] !== undefined && (
                  <Animated.View
                    key={position}
                    style={[styles.page, { left: position * width, width }, position === index && zoomStyle]}
                  >
                    <Picture
                      uri={pictures[position]}
                      onLoaded={(size) => setLoaded((known) => ({ ...known, [position]: size }))}
                    />
                  </Animated.View>
                ),
            )}
          </Animated.View>
        </View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

/**
 * The spinner ends on failure as well as on success, but a size is reported just for a picture
 * that loaded.
 */
function Picture({ uri, onLoaded }: { uri: string; onLoaded: (size: Size) => void }) {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <>
      <NetworkPicture
        uri={uri}
        isWhole
        style={styles.all}
        onLoad={(size) => {
          setIsLoading(false);
          onLoaded(size);
        }}
        onError={() => setIsLoading(false)}
      />
      {isLoading && <ActivityIndicator size="small" color="#FFFFFF" style={StyleSheet.absoluteFill} />}
    </>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1 },
  window: { flex: 1, overflow: 'hidden' },
  page: { position: 'absolute', top: 0, bottom: 0 },
});
