import { createContext, useContext, useEffect, useMemo, useRef } from 'react';

export interface ScreenHandle {
  /** Closes the screen that calls it and no other, also when another one lies on top of it by now. */
  closeScreen(): void;
  isOnTop(): boolean;
  /** No swipe closes it meanwhile. */
  holdOpen(isHeld: boolean): void;
}

/** Filled by the navigator for every screen. */
export const ScreenContext = createContext<ScreenHandle>({
  closeScreen: () => {},
  isOnTop: () => true,
  holdOpen: () => {},
});

export function useScreen() {
  const screen = useContext(ScreenContext);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return useMemo(
    () => ({
      ...screen,
      /** Leaves after the user has had time to read; the timer dies with the screen. */
      leaveAfter(ms: number, leave: () => void = screen.closeScreen) {
        clearTimeout(timer.current);
        timer.current = setTimeout(leave, ms);
      },
    }),
    [screen],
  );
}
