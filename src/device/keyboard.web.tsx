import { type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

/** A phone's browser lays its keyboard over the page; what is left to see is the visual viewport. */
function coveredHeight() {
  const viewport = window.visualViewport;
  const isZoomed = viewport?.scale !== 1;
  return isZoomed ? 0 : Math.max(0, Math.round(window.innerHeight - viewport.offsetTop - viewport.height));
}

function subscribe(listener: () => void) {
  const viewport = window.visualViewport;
  viewport?.addEventListener('resize', listener);
  viewport?.addEventListener('scroll', listener);
  return () => {
    viewport?.removeEventListener('resize', listener);
    viewport?.removeEventListener('scroll', listener);
  };
}

const useCoveredHeight = () => useSyncExternalStore(subscribe, coveredHeight);

/** Ends above the open keyboard. It must fill its screen from the top. */
export function AboveKeyboard({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const covered = useCoveredHeight();
  // The browser has brought the input into sight while the page was still as long as before.
  useEffect(() => {
    if (covered) document.activeElement?.scrollIntoView({ block: 'nearest' });
  }, [covered]);
  return <View style={[style, { paddingBottom: covered }]}>{children}</View>;
}

/** Every scroll counts as a drag there, also the one that brings an input into sight as it is entered. */
export const keyboardDismissMode = 'none';

export const useKeyboardOpen = () => useCoveredHeight() > 0;

/** A browser moves no page. */
export const turnOffSystemHandling = () => undefined;
