import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, type StyleProp, type ViewStyle } from 'react-native';
import { useEvent } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';

const MOVES = 200;
/** Milliseconds that it stands in full. */
const STAYS = 2000;
const MAIN_PAGE = 'RootPage';

/** Since the app has started; it outlives the button, which chats take away. */
let hasStood = false;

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
 * Rests at the edge, so that it covers nothing. When the user first sees the main page it stands there in full, until he
 * scrolls, leaves that page, or some time has gone by.
 */
export function Aside({ distance, isHeld, style, children }: Props) {
  const [isAside, setAside] = useState(() => hasStood || !isOnMainPage());
  const place = isAside && !isHeld ? distance : 0;
  const [way] = useState(() => new Animated.Value(place));
  useEvent('ScreenDragged', () => setAside(true));
  useEvent('ScreenChanged', (name) => {
    if (name !== MAIN_PAGE) setAside(true);
    else if (!hasStood) setAside(false);
  });

  useEffect(() => {
    if (isAside) return;
    hasStood = true;
    const timer = setTimeout(() => setAside(true), STAYS);
    return () => clearTimeout(timer);
  }, [isAside]);

  useEffect(() => {
    Animated.timing(way, { toValue: place, duration: MOVES, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [way, place]);

  return <Animated.View style={[style, { transform: [{ translateX: way }] }]}>{children}</Animated.View>;
}
