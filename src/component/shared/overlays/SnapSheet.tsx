import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, Easing, PanResponder, Platform, StyleSheet, View } from 'react-native';
import { measured } from '@/core/measured';
import { slideTime } from '@/device/lessMotion';
import { useBackKey } from '@/device/useBackKey';

interface Props<Snap extends string> {
  /** Where it rests, the lowest first, and how much of the screen it covers there; at 0 it is closed. */
  points: Readonly<Record<Snap, number>>;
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

function snapAfter<Snap extends string>(points: Record<Snap, number>, from: Snap, share: number, speed: number): Snap {
  const order = Object.keys(points) as Snap[];
  if (Math.abs(speed) > FLICK) {
    const next = order.indexOf(from) + (speed < 0 ? 1 : -1);
    return order[Math.min(Math.max(next, 0), order.length - 1)];
  }
  return order.reduce((nearest, snap) =>
    Math.abs(points[snap] - share) < Math.abs(points[nearest] - share) ? snap : nearest,
  );
}

/** A sheet over the screen's lower end that can be drawn from one resting point to the next. */
export function SnapSheet<Snap extends string>({ points, snap, onSnap, header, children }: Props<Snap>) {
  const [screen, setScreen] = useState(0);
  const [isDrawn, setDrawn] = useState(points[snap] > 0);
  const top = useRef(new Animated.Value(0)).current;
  if (points[snap] > 0 && !isDrawn) setDrawn(true);

  const highest = Math.max(...Object.values<number>(points));
  const height = screen * highest;
  const topOf = (at: Snap) => screen * (highest - points[at]);
  const slide = useRef((_to: Snap) => {});
  slide.current = (to) =>
    Animated.timing(top, {
      toValue: topOf(to),
      duration: slideTime(260),
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    }).start(({ finished }) => finished && !points[to] && setDrawn(false));

  const wasMeasured = useRef(false);
  useEffect(() => {
    if (!height) return;
    if (!wasMeasured.current) top.setValue(height);
    wasMeasured.current = true;
    slide.current(snap);
  }, [snap, height, top]);

  useBackKey(() => {
    const closed = (Object.keys(points) as Snap[]).find((point) => !points[point]);
    if (closed === undefined || snap === closed) return false;
    onSnap(closed);
    return true;
  });

  const latest = useRef({ points, snap, onSnap, screen, highest, topOf });
  latest.current = { points, snap, onSnap, screen, highest, topOf };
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
          const now = latest.current;
          const share = now.highest - (now.topOf(now.snap) + dy) / now.screen;
          const next = snapAfter(now.points, now.snap, share, vy);
          if (next === now.snap) slide.current(next);
          else now.onSnap(next);
        },
      }),
    [top],
  );

  const handlers = points[snap] === highest ? undefined : drag.panHandlers;
  return (
    <View style={styles.screen} onLayout={measured((place) => setScreen(place.height))}>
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
    bottom: 0,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.1)',
  },
  handle: Platform.select({ web: { touchAction: 'none' } as object, default: {} }),
});
