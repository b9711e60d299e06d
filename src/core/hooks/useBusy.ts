import { useCallback, useRef, useState } from 'react';

/**
 * One tap at a time: while a routine runs, further calls are ignored.
 * `const [busy, run] = useBusy(); <Button disabled={busy} onPress={() => run(save)} />`
 */
export function useBusy() {
  const [busy, setBusy] = useState(false);
  const running = useRef(false);

  const run = useCallback(async (routine: () => Promise<unknown>) => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    try {
      await routine();
    } finally {
      running.current = false;
      setBusy(false);
    }
  }, []);

  return [busy, run] as const;
}
