/*
 * Renders the round VR mark in two forms: a small still badge that the caller places through
 * `style`, or a large one whose ring turns. The turning form is a component of its own, so its
 * animated value and effect exist only while it is mounted. One value running from 0 to 1 drives
 * the ring's angle, while the text stays still.
 */
import { useEffect, useRef } from 'react';
import { Animated, Easing, Platform, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Device, scaleSize } from '@/core/metrics';

interface Props {
  /** The mark in motion, larger and always in its own place. */
  isDynamic?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Marks a house picture that has a VR survey; lies over a corner of it. */
export function VrBadge({ isDynamic = false, style }: Props) {
  // `style` is not passed on, so it has no effect on the moving form.
  if (isDynamic) return <MovingBadge />;
  return (
    <View style={[styles.badge, styles.small, style]}>
      <Text style={styles.smallText}>VR</Text>
    </View>
  );
}

const vrBadgeAnimation = { turns: 1, duration: 1000, speed: 0.5 };

function MovingBadge() {
  const turn = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    // Speed divides the duration: 1000 / 0.5 gives 2000 ms for the one turn.
    const once = Animated.timing(turn, {
      toValue: vrBadgeAnimation.turns,
      duration: vrBadgeAnimation.duration / vrBadgeAnimation.speed,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: Platform.OS !== 'web',
    });
    // Without the loop the ring makes a single turn and rests at 360deg, which looks the same as
    // 0deg.
    const animation = Device.isiOSX_pro ? Animated.loop(once) : once;
    animation.start();
    // Without this a loop would run on after the badge is unmounted.
    return () => animation.stop();
  }, [turn]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View style={[styles.badge, styles.large]}>
      <Animated.View style={[styles.ring, { transform: [{ rotate }] }]} />
      <Text style={styles.largeText}>VR</Text>
    </View>
  );
}

const SMALL = scaleSize(30);
const LARGE = scaleSize(88);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
  small: { width: SMALL, height: SMALL, borderRadius: SMALL / 2 },
  smallText: { fontSize: SMALL * 0.45, fontWeight: '600', color: '#FFFFFF' },
  large: { width: LARGE, height: LARGE, borderRadius: LARGE / 2 },
  largeText: { fontSize: LARGE * 0.32, fontWeight: '600', color: '#FFFFFF' },
  ring: {
    ...StyleSheet.absoluteFillObject,
    margin: scaleSize(6),
    borderWidth: scaleSize(4),
    borderRadius: LARGE / 2,
    borderColor: '#FFFFFF',
    borderTopColor: 'transparent',
  },
});
