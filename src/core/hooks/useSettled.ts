import { useEffect, useState } from 'react';

/**
 * A value that follows another one once that has rested for `ms`, as a search follows what one types.
 * The second value sets it at once. Nothing happens any more when the screen has closed.
 */
export function useSettled<T>(value: T, ms = 400) {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), ms);
    return () => clearTimeout(timer);
  }, [value, ms]);
  return [settled, setSettled] as const;
}
