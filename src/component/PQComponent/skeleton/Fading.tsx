/*
 * Pulses its children between full and half opacity with a native-driven loop that runs from mount
 * to unmount.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Its content pales and comes back for as long as it is shown. */
export function Fading({ style, children }: Props) {
  const opacity = useRef(new Animated.Value(1)).current;
  useEffect(() => {
    const to = (toValue: number) => Animated.timing(opacity, { toValue, duration: 700, useNativeDriver: true });
    // Each step takes 700 ms, so one pulse lasts 1400 ms; ending at 1 lets the next round begin
    // without a jump.
    const pulse = Animated.loop(Animated.sequence([to(0.5), to(1)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);
  return (
    <Animated.View testID="skeleton" style={style}>
      <Animated.View style={{ opacity }}>{children}</Animated.View>
    </Animated.View>
  );
}
