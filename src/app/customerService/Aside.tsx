import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, type StyleProp, type ViewStyle } from 'react-native';
import { useEvent } from '@/core/events';

const MOVES = 200;

interface Props {
  /** How far it moves to the right. */
  distance: number;
  /** In use, it stays where it is. */
  isHeld: boolean;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Moves out of the way when the user scrolls a screen, and stays there until another one opens. */
export function Aside({ distance, isHeld, style, children }: Props) {
  const [isAside, setAside] = useState(false);
  const [way] = useState(() => new Animated.Value(0));
  useEvent('ScreenDragged', () => setAside(true));
  useEvent('ScreenChanged', () => setAside(false));
  const place = isAside && !isHeld ? distance : 0;

  useEffect(() => {
    Animated.timing(way, { toValue: place, duration: MOVES, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [way, place]);

  return <Animated.View style={[style, { transform: [{ translateX: way }] }]}>{children}</Animated.View>;
}
