import { useEffect, useRef } from 'react';
import { onForeground } from '@/device/foreground';

/** A system's question hides the app, which comes back a little after the answer: that is no return. */
const AFTER_QUESTION = 1000;

/** Runs at once, and again whenever the user comes back to the app while it is still needed; one run at a time. */
export function useRunOnReturn(isNeeded: boolean, run: () => Promise<unknown>) {
  const newest = useRef(run);
  newest.current = run;
  const state = useRef({ isRunning: false, endedAt: 0 }).current;

  useEffect(() => {
    if (!isNeeded) return;
    const begin = async () => {
      if (state.isRunning || Date.now() - state.endedAt < AFTER_QUESTION) return;
      state.isRunning = true;
      await newest.current();
      Object.assign(state, { isRunning: false, endedAt: Date.now() });
    };
    begin();
    return onForeground(begin);
  }, [isNeeded, state]);
}
