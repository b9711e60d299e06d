import { useEffect, useMemo, useRef } from 'react';
import { Animated, Easing, PanResponder } from 'react-native';

const TAP = 6;
/** So many milliseconds of its last speed are left when the finger lets go. */
const FLING = 180;

/** Lets fingers move columns sideways, `reach` points at most; what moves up and down is left to the list. */
export function useSideways(reach: number) {
  const offset = useRef(new Animated.Value(0)).current;
  const place = useRef({ now: 0, reach });
  place.current.reach = reach;
  // biome-ignore lint/correctness/useExhaustiveDependencies: other columns are shown from the first one
  useEffect(() => {
    place.current.now = 0;
    offset.setValue(0);
  }, [reach, offset]);

  const { panHandlers } = useMemo(() => {
    const within = (x: number) => Math.min(Math.max(x, -place.current.reach), 0);
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
        place.current.reach > 0 && Math.abs(dx) > TAP && Math.abs(dx) > Math.abs(dy),
      onPanResponderGrant: () => offset.stopAnimation((x) => (place.current.now = x)),
      onPanResponderMove: (_event, { dx }) => offset.setValue(within(place.current.now + dx)),
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease(_event, { dx, vx }) {
        place.current.now = within(place.current.now + dx + vx * FLING);
        Animated.timing(offset, {
          toValue: place.current.now,
          duration: 260,
          easing: Easing.out(Easing.cubic),
          useNativeDriver: false,
        }).start();
      },
    });
  }, [offset]);
  return { offset, panHandlers };
}
