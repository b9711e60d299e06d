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
  /** Stands in the middle; a function is given the percentage that the ring has turned to. */
  children?: ReactNode | ((turned: number) => ReactNode);
}

/** A ring that is filled clockwise up to a percentage, to which it turns in a second. */
export function RateRing({ rate, size = scaleSize(200), width = scaleSize(10), children }: Props) {
  const percent = useRef(new Animated.Value(0)).current;
  const [turned, setTurned] = useState(0);

  useEffect(() => {
    const listener = percent.addListener(({ value }) => setTurned(value));
    return () => percent.removeListener(listener);
  }, [percent]);

  useEffect(() => {
    const turn = Animated.timing(percent, {
      toValue: Math.max(rate, 0),
      duration: slideTime(1000),
      easing: Easing.linear,
      useNativeDriver: false,
    });
    turn.start();
    return () => turn.stop();
  }, [percent, rate]);

  return (
    <View style={[styles.ring, { width: size, height: size }]}>
      <ProgressRing progress={Math.min(turned / 100, 1)} size={size} width={width} color="#E4E6EA" hasDot />
      <View style={styles.middle}>{typeof children === 'function' ? children(turned) : children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  middle: { ...StyleSheet.absoluteFillObject, alignItems: 'center', justifyContent: 'center' },
});
