import { useCallback, useEffect, useRef } from 'react';

type Load = () => Promise<unknown>;

/** The list that they filter comes first, by so many milliseconds. */
const LIST_FIRST = 600;

/**
 * Loads the words that filter panels offer. A list that fails leaves its section out; the returned function asks for
 * those that are missing at once.
 */
export function useWords(loads: () => Load[]) {
  const missing = useRef<Load[]>([]);
  const load = useCallback((all: Load[]) => {
    missing.current = [];
    for (const one of all) one().catch(() => missing.current.push(one));
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what is there already is read once
  useEffect(() => {
    missing.current = loads();
    const timer = setTimeout(() => load(missing.current), LIST_FIRST);
    return () => clearTimeout(timer);
  }, [load]);
  return useCallback(() => load(missing.current), [load]);
}
