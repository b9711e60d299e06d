import { type DependencyList, useCallback, useEffect, useRef, useState } from 'react';
import { useEvent } from '../events';
import { askAfterEqual } from '../http/request';
import { latestOnly } from '../latestOnly';

export interface Load<T> {
  data: T | undefined;
  status: 'loading' | 'ready' | 'failed';
  reload: () => Promise<void>;
}

export interface Waiting {
  /** Loads nothing before this ends: for a page that is built before it is shown. */
  isWaiting?: boolean;
}

/**
 * Loads what one screen shows, again whenever `deps` change; late answers of older loads are dropped. After a failure
 * the data stays only if it belongs to the same `deps`.
 */
export function useLoad<T>(load: () => Promise<T>, deps: DependencyList, { isWaiting = false }: Waiting = {}): Load<T> {
  const [state, setState] = useState<Omit<Load<T>, 'reload'>>({ data: undefined, status: 'loading' });
  const latest = useRef(latestOnly()).current;
  const source = useRef<unknown>(undefined);
  const begun = useRef<unknown>(undefined);
  const newestLoad = useRef(load);
  newestLoad.current = load;

  const reload = useCallback(async () => {
    const isNewest = latest.begin();
    setState(({ data }) => ({ data, status: 'loading' }));
    try {
      const data = await askAfterEqual(() => newestLoad.current(), isNewest);
      if (!isNewest()) return;
      source.current = reload;
      setState({ data, status: 'ready' });
    } catch {
      const isSame = source.current === reload;
      if (isNewest()) setState(({ data }) => ({ data: isSame ? data : undefined, status: 'failed' }));
    }
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what a load depends on
  }, deps);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a load ends with what it was for
  useEffect(() => latest.cancel, [reload, latest]);
  useEffect(() => {
    if (isWaiting || begun.current === reload) return;
    begun.current = reload;
    reload();
  }, [reload, isWaiting]);
  useEvent('NetworkReturned', () => {
    if (state.status === 'failed') reload();
  });

  return { ...state, reload };
}
