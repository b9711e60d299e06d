import { useCallback, useEffect, useRef } from 'react';

/** For answers that come late: tells whether what has asked for them is still there. */
export function useIsOpen() {
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return useCallback(() => isOpen.current, []);
}
