/*
 * Draws a ring that turns while its children stand still in the middle. One animated value runs
 * from 0 to 1 over and over and is mapped to an angle for the layer that holds the drawing. The
 * children are siblings of that layer, not inside it, so the rotation doesn't reach them.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';
import { scaleSize } from '@/core/metrics';
import { slideTime } from '@/device/lessMotion';

const TURN = 4000;
/**
 * Sizes the box and the drawing alike. The shapes use a grid of 160 units, so they scale with it
 * and their numbers stay as they are.
 */
const SIDE = scaleSize(320);

/** Turns anticlockwise behind what stands in it, for as long as it exists. */
export function TurningRing({ children }: { children: ReactNode }) {
  // The ref keeps the same value through later renders; a new one would cut the view off from the
  // running loop.
  const turned = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    const duration = slideTime(TURN);
    // A duration of 0 starts no loop, and the ring rests at its first angle.
    if (!duration) return;
    const turning = Animated.loop(
      Animated.timing(turned, { toValue: 1, duration, easing: Easing.linear, useNativeDriver: true }),
    );
    turning.start();
    // Without this the endless loop would run on after the ring has gone.
    return () => turning.stop();
  }, [turned]);

  // A quarter of the way, 0.25, is -90 degrees. The end, -360, looks the same as the start, so the
  // loop begins again without a jump.
  const rotate = turned.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '-360deg'] });
  return (
    <View style={styles.ring}>
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ rotate }] }]}>
        <Svg width={SIDE} height={SIDE} viewBox="0 0 160 160">
          <Defs>
            <LinearGradient id="turningRing" x1="0" y1="0" x2="1" y2="1">
              <Stop offset="0" stopColor="#1677FF" />
              <Stop offset="1" stopColor="#1677FF" stopOpacity={0.08} />
            </LinearGradient>
          </Defs>
          <Circle cx={80} cy={80} r={72} stroke="url(#turningRing)" strokeWidth={6} fill="none" />
          <Circle cx={80} cy={80} r={60} stroke="#1677FF" strokeOpacity={0.3} strokeDasharray="3 7" fill="none" />
          <Circle cx={29} cy={29} r={5} fill="#1677FF" />
        </Svg>
      </Animated.View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: SIDE, height: SIDE, alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
});
