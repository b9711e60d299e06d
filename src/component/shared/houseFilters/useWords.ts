import { useCallback, useEffect, useRef } from 'react';

type Load = () => Promise<unknown>;

/**
 * Loads the words that filter panels offer. A list that fails leaves its section out; the returned function asks for
 * those that are missing again.
 */
export function useWords(loads: () => Load[]) {
  const missing = useRef<Load[]>([]);
  const load = useCallback((all: Load[]) => {
    missing.current = [];
    for (const one of all) one().catch(() => missing.current.push(one));
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what is there already is read once
  useEffect(() => load(loads()), [load]);
  return useCallback(() => load(missing.current), [load]);
}
