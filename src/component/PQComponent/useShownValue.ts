import { useEffect, useRef, useState } from 'react';

/**
 * The value of a control whose screen owns it. The user's change stays through the drawing that follows it; from the
 * next one on the screen's value holds. `isControlled`: it holds at once, so that a refused change never shows.
 */
export function useShownValue<T>(isGiven: boolean, given: T, isControlled = false) {
  const [own, setOwn] = useState({ value: given });
  const drawn = useRef(own);
  useEffect(() => {
    drawn.current = own;
  });

  const isNew = own !== drawn.current && !isControlled;
  const value = isNew || !isGiven ? own.value : given;
  return [value, (next: T) => setOwn({ value: next })] as const;
}
