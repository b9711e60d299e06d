import { useEffect, useMemo, useRef } from 'react';
import { Animated, Easing, PanResponder, type PanResponderGestureState } from 'react-native';
import { alongFace, useIsTurned } from '@/core/hooks/useIsTurned';

const TAP = 6;
/** So many milliseconds of its last speed are left when the finger lets go. */
const FLING = 180;

/** Lets fingers move columns sideways, `reach` points at most; what moves up and down is left to the list. */
export function useSideways(reach: number) {
  const isTurned = useIsTurned();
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
    const wayOf = ({ dx, dy }: PanResponderGestureState) => alongFace(isTurned, dx, dy);
    return PanResponder.create({
      onMoveShouldSetPanResponder(_event, gesture) {
        const { x, y } = wayOf(gesture);
        return place.current.reach > 0 && Math.abs(x) > TAP && Math.abs(x) > Math.abs(y);
      },
      onPanResponderGrant: () => offset.stopAnimation((x) => (place.current.now = x)),
      onPanResponderMove: (_event, gesture) => offset.setValue(within(place.current.now + wayOf(gesture).x)),
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease(_event, gesture) {
        const speed = alongFace(isTurned, gesture.vx, gesture.vy).x;
        place.current.now = within(place.current.now + wayOf(gesture).x + speed * FLING);
        Animated.timing(offset, {
          toValue: place.current.now,
          duration: 260,
          easing: Easing.out(Easing.cubic),
          useNativeDriver: false,
        }).start();
      },
    });
  }, [offset, isTurned]);
  return { offset, panHandlers };
}
