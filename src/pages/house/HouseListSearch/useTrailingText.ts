import { useCallback, useEffect, useRef, useState } from 'react';

const WINDOW = 500;

/**
 * The text as it stood at the end of each half second of typing: however fast one types, it changes at most twice
 * a second. An emptied text changes nothing. The second value takes the present text at once.
 */
export function useTrailingText(text: string) {
  const [taken, setTaken] = useState('');
  const latest = useRef(text);
  latest.current = text;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const take = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = undefined;
    if (latest.current) setTaken(latest.current);
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: every change of the text opens a window
  useEffect(() => {
    timer.current ??= setTimeout(take, WINDOW);
  }, [text, take]);
  useEffect(() => () => clearTimeout(timer.current), []);

  return [taken, take] as const;
}
