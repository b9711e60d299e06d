import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, type StyleProp, type ViewStyle } from 'react-native';
import { useEvent } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';

const MOVES = 200;
/** Milliseconds that it stands in full. */
const STAYS = 2000;
const MAIN_PAGE = 'RootPage';

function isOnMainPage() {
  const state = NavigationService.navigation?.getState();
  return state?.routes[state.index].name === MAIN_PAGE;
}

interface Props {
  /** How far it moves to the right. */
  distance: number;
  /** In use, it stays where it is. */
  isHeld: boolean;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Rests at the edge, so that it covers nothing. On the main page it first stands in full, until the user scrolls or some
 * time has gone by, and again when he comes back to it.
 */
export function Aside({ distance, isHeld, style, children }: Props) {
  const [isAside, setAside] = useState(() => !isOnMainPage());
  const [way] = useState(() => new Animated.Value(0));
  useEvent('ScreenDragged', () => setAside(true));
  useEvent('ScreenChanged', (name) => setAside(name !== MAIN_PAGE));
  const place = isAside && !isHeld ? distance : 0;

  useEffect(() => {
    if (isAside) return;
    const timer = setTimeout(() => setAside(true), STAYS);
    return () => clearTimeout(timer);
  }, [isAside]);

  useEffect(() => {
    Animated.timing(way, { toValue: place, duration: MOVES, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [way, place]);

  return <Animated.View style={[style, { transform: [{ translateX: way }] }]}>{children}</Animated.View>;
}
