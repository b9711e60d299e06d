import ArrowDown from 'lucide-react-native/icons/arrow-down';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet } from 'react-native';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { usePull } from './usePull';

const SIZE = 36;
/** Where the mark waits while the list reloads; a pull that brings it there reloads. */
const REST = 56;
/** A reload that nobody pulled for shows only when it takes its time. */
const PATIENCE = 400;

interface Props {
  scroller: RefObject<HTMLElement | null>;
  refreshing: boolean;
  onRefresh?: () => void;
  /** From there the mark is drawn out. */
  top?: number;
  /** The finger is at something else, such as a row it has lifted. */
  isHeld?: () => boolean;
}

/** The round mark that a pull draws out from above the list, and that turns while the list reloads. The rows stay. */
export function PullMark({ scroller, refreshing, onRefresh, top = 0, isHeld }: Props) {
  const place = useRef(new Animated.Value(0)).current;
  const pulled = useRef(0);
  const [letGo, setLetGo] = useState(0);

  usePull(scroller, {
    canPull: (direction) => direction > 0 && Boolean(onRefresh) && !refreshing && !isHeld?.(),
    onMove(distance) {
      pulled.current = Math.min(distance / 2, REST * 1.4);
      place.setValue(pulled.current);
    },
    onRelease() {
      if (pulled.current >= REST) onRefresh?.();
      setLetGo((count) => count + 1);
    },
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each letting go sends the mark to where it belongs
  useEffect(() => {
    const delay = refreshing && !pulled.current ? PATIENCE : 0;
    pulled.current = 0;
    const move = Animated.timing(place, {
      toValue: refreshing ? REST : 0,
      duration: 180,
      delay,
      useNativeDriver: false,
    });
    move.start();
    return () => move.stop();
  }, [refreshing, letGo, place]);

  const turn = place.interpolate({
    inputRange: [REST - 8, REST],
    outputRange: ['0deg', '180deg'],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View
      pointerEvents="none"
      style={[
        styles.mark,
        {
          top: top - SIZE - 4,
          opacity: place.interpolate({ inputRange: [0, REST / 2], outputRange: [0, 1], extrapolate: 'clamp' }),
          transform: [{ translateY: place }],
        },
      ]}
    >
      {refreshing ? (
        <ActivityIndicator size="small" color={TEXT_COLOR.THEME} />
      ) : (
        <Animated.View style={{ transform: [{ rotate: turn }] }}>
          <ArrowDown size={18} color={TEXT_COLOR.THEME} />
        </Animated.View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.14)',
  },
});
