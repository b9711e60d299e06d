/*
 * Draws a sheet that slides up over its parent and can be dragged between its resting places. The
 * parent owns the resting place: a drag or the back key only reports a wish through onSnap, and
 * the sheet settles there once the snap prop has changed. One animated value holds the distance
 * from the top edge, written by the effect, the drag and the slide alike. The pan responder
 * outlives single renders, so it reads the current props through a ref.
 */
import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, Easing, PanResponder, Platform, StyleSheet, View } from 'react-native';
import { useBackKey } from '@/device/BackPressListener';

/** How much of the screen the sheet covers. */
export const SNAP = { closed: 0, middle: 0.35, full: 1 } as const;
export type Snap = keyof typeof SNAP;

interface Props {
  snap: Snap;
  /** The user has drawn the sheet elsewhere. */
  onSnap: (snap: Snap) => void;
  /** Always moves the sheet; the content does so only while the sheet is not fully open. */
  header: ReactNode;
  children: ReactNode;
}

const TAP = 6;
/** Points a millisecond: a flick goes on to the next snap point, wherever it ends. */
const FLICK = 0.5;
const ORDER: Snap[] = ['closed', 'middle', 'full'];

/**
 * speed is positive downwards. On a height of 800, a slow drag of 200 up from middle leaves the
 * top at 320, a share of 0.6; that is 0.25 from middle and 0.4 from full, so middle wins. The
 * clamp keeps a flick beyond either end at that end.
 */
function snapAfter(from: Snap, share: number, speed: number): Snap {
  if (Math.abs(speed) > FLICK) {
    const next = ORDER.indexOf(from) + (speed < 0 ? 1 : -1);
    return ORDER[Math.min(Math.max(next, 0), ORDER.length - 1)];
  }
  return ORDER.reduce((nearest, snap) =>
    Math.abs(SNAP[snap] - share) < Math.abs(SNAP[nearest] - share) ? snap : nearest,
  );
}

/** A sheet over the whole screen that rests closed, a third open or fully open. */
export function SnapSheet({ snap, onSnap, header, children }: Props) {
  const [height, setHeight] = useState(0);
  const [isDrawn, setDrawn] = useState(snap !== 'closed');
  const top = useRef(new Animated.Value(0)).current;
  // Set during render, so that the sheet is mounted before the effect starts to slide it in.
  if (snap !== 'closed' && !isDrawn) setDrawn(true);

  const topOf = (at: Snap) => height * (1 - SNAP[at]);
  const slide = useRef((_to: Snap) => {});
  // Renewed with each render to use the current height. A closing slide that is interrupted
  // reports finished as false, so a sheet reopened midway stays mounted.
  slide.current = (to) =>
    Animated.timing(top, {
      toValue: topOf(to),
      duration: 260,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    }).start(({ finished }) => finished && to === 'closed' && setDrawn(false));

  const wasMeasured = useRef(false);
  useEffect(() => {
    if (!height) return;
    // Only the first measurement puts the sheet below the edge; a later change of height slides it
    // from where it stands.
    if (!wasMeasured.current) top.setValue(height);
    wasMeasured.current = true;
    slide.current(snap);
  }, [snap, height, top]);

  useBackKey(() => {
    if (snap === 'closed') return false;
    onSnap('closed');
    return true;
  });

  const latest = useRef({ snap, onSnap, height, topOf });
  latest.current = { snap, onSnap, height, topOf };
  const drag = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dy) > TAP && Math.abs(dy) > Math.abs(dx),
        onPanResponderMove: (_event, { dy }) => {
          const { snap: from, topOf: of } = latest.current;
          top.setValue(Math.max(of(from) + dy, 0));
        },
        onPanResponderTerminationRequest: () => false,
        onPanResponderRelease: (_event, { dy, vy }) => {
          const { snap: from, onSnap: tell, height: all, topOf: of } = latest.current;
          const next = snapAfter(from, 1 - (of(from) + dy) / all, vy);
          // An unchanged snap would not run the effect, so the sheet must be sent back from here.
          if (next === from) slide.current(from);
          else tell(next);
        },
      }),
    [top],
  );

  const handlers = snap === 'full' ? undefined : drag.panHandlers;
  return (
    <View style={styles.screen} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {isDrawn && height > 0 && (
        <Animated.View style={[styles.sheet, { height, transform: [{ translateY: top }] }]} {...handlers}>
          <View {...(handlers ? undefined : drag.panHandlers)} style={styles.handle}>
            {header}
          </View>
          {children}
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFillObject, zIndex: 4, overflow: 'hidden', pointerEvents: 'box-none' },
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: 0,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.1)',
  },
  handle: Platform.select({ web: { touchAction: 'none' } as object, default: {} }),
});
