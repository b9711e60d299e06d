import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { ProgressRing } from '@/component/shared/media/ProgressRing';
import { scaleSize } from '@/core/metrics';
import { slideTime } from '@/device/lessMotion';

interface Props {
  /** A percentage; above 100 the ring is full. */
  rate: number;
  size?: number;
  /** Of the line. */
  width?: number;
  /** Stands in the middle. */
  children?: ReactNode;
}

/** A ring that is filled clockwise up to a percentage, to which it turns in a second. */
export function RateRing({ rate, size = scaleSize(200), width = scaleSize(10), children }: Props) {
  const degrees = useRef(new Animated.Value(0)).current;
  const [turned, setTurned] = useState(0);

  useEffect(() => {
    const listener = degrees.addListener(({ value }) => setTurned(value));
    return () => degrees.removeListener(listener);
  }, [degrees]);

  useEffect(() => {
    const turn = Animated.timing(degrees, {
      toValue: Math.min(Math.max(rate, 0), 100) * 3.6,
      duration: slideTime(1000),
      easing: Easing.linear,
      useNativeDriver: false,
    });
    turn.start();
    return () => turn.stop();
  }, [degrees, rate]);

  return (
    <View style={[styles.ring, { width: size, height: size }]}>
      <ProgressRing progress={turned / 360} size={size} width={width} color="#E4E6EA" />
      <View style={styles.middle}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  middle: { ...StyleSheet.absoluteFillObject, alignItems: 'center', justifyContent: 'center' },
});
