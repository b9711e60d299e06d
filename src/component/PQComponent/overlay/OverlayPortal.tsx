import { type ReactNode, useContext, useLayoutEffect, useRef } from 'react';
import { ScreenContext } from '@/core/hooks/useScreen';
import { type OverlayHandle, showOverlay } from './overlays';

/** Draws its children above every screen for as long as it stands in one; they still belong to that screen. */
export function OverlayPortal({ children }: { children: ReactNode }) {
  const screen = useContext(ScreenContext);
  const overlay = useRef<OverlayHandle>(undefined);

  useLayoutEffect(() => {
    const node = <ScreenContext.Provider value={screen}>{children}</ScreenContext.Provider>;
    if (overlay.current) overlay.current.update(node);
    else overlay.current = showOverlay(node);
  }, [screen, children]);

  useLayoutEffect(
    () => () => {
      overlay.current?.destroy();
      overlay.current = undefined;
    },
    [],
  );

  return null;
}
