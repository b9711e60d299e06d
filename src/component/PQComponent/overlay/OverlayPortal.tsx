import { type ReactNode, useContext, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShownContext, useIsShown } from '@/core/hooks/useIsShown';
import { ScreenContext } from '@/core/hooks/useScreen';
import { type OverlayHandle, showOverlay } from './overlays';

/**
 * Draws its children above every screen for as long as it stands in one; they still belong to that screen. When another
 * one comes on top they wait aside until theirs is back; what opens meanwhile is seen.
 */
export function OverlayPortal({ children }: { children: ReactNode }) {
  const screen = useContext(ScreenContext);
  const isAside = useIsAside();
  const overlay = useRef<OverlayHandle>(undefined);

  useLayoutEffect(() => {
    const node = (
      <ScreenContext.Provider value={screen}>
        <ShownContext.Provider value={!isAside}>
          <View aria-hidden={isAside} style={[styles.overlay, isAside && styles.aside]}>
            {children}
          </View>
        </ShownContext.Provider>
      </ScreenContext.Provider>
    );
    if (overlay.current) overlay.current.update(node);
    else overlay.current = showOverlay(node);
  }, [screen, isAside, children]);

  useLayoutEffect(
    () => () => {
      overlay.current?.destroy();
      overlay.current = undefined;
    },
    [],
  );

  return null;
}

function useIsAside() {
  const isShown = useIsShown();
  const [last, setLast] = useState({ isShown, isAside: false });
  if (last.isShown !== isShown) setLast({ isShown, isAside: !isShown });
  return last.isAside;
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFillObject, pointerEvents: 'box-none' },
  /** Out of sight, where it keeps its size and what was scrolled. */
  aside: { transform: [{ translateX: 100_000 }] },
});
