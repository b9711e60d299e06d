import { useEffect, useState } from 'react';

const QUICK = 250;

/** Whether what a mark waits for takes longer than a moment: a quick answer would only make the mark flash. */
export function useHasWaited() {
  const [hasWaited, setWaited] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setWaited(true), QUICK);
    return () => clearTimeout(timer);
  }, []);
  return hasWaited;
}
