import { useEffect } from 'react';
import { useScreen } from './useScreen';

/** Leaving takes a question meanwhile: on an iPhone no swipe from the edge closes the screen. */
export function useHeldOpen(isHeld: boolean) {
  const { holdOpen } = useScreen();
  useEffect(() => {
    if (!isHeld) return;
    holdOpen(true);
    return () => holdOpen(false);
  }, [holdOpen, isHeld]);
}
