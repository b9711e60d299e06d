import { type DependencyList, useEffect, useMemo, useRef, useState } from 'react';
import { useEvent } from '../events';
import { askAfterEqual } from '../http/request';
import { writeCount } from '../http/writeCount';
import { latestOnly } from '../latestOnly';
import { useIsShown } from './useIsShown';
import { useShowing } from './useReturn';

export interface Load<T> {
  /** `undefined` until it is there, and also where there is none: `status` tells which. */
  data: T | undefined;
  status: 'loading' | 'ready' | 'failed';
  reload: () => Promise<void>;
}

/** The rows of a list, which may come without any: `undefined` until that is known. */
export const listOf = <Row>({ data, status }: Pick<Load<Row[]>, 'data' | 'status'>) =>
  data ?? (status === 'ready' ? [] : undefined);

export interface Waiting {
  /** Loads nothing before this ends: for a page that is built before it is shown. */
  isWaiting?: boolean;
}

const NEVER = -1;

interface LoadOptions extends Waiting {
  /** For a request that does something, and for a form that its answer fills: it does not run again when the user comes back. */
  isOnce?: boolean;
  /** What was loaded for the choice before stays when that for the new one fails. */
  keepsData?: boolean;
}

/**
 * Loads what one screen shows, again whenever `deps` change; late answers of older loads are dropped. After a failure
 * the data stays only if it belongs to the same `deps`, unless it `keepsData`. Who comes back to it after something was
 * written sees it brought up to date: `load` is told that it `isQuiet` then, since the user has not asked for it.
 */
export function useLoad<T>(
  load: (isQuiet: boolean) => Promise<T | null | undefined>,
  deps: DependencyList,
  { isWaiting = false, isOnce = false, keepsData = false }: LoadOptions = {},
): Load<T> {
  const [state, setState] = useState<Omit<Load<T>, 'reload'>>({ data: undefined, status: 'loading' });
  const latest = useRef(latestOnly()).current;
  const source = useRef<unknown>(undefined);
  const begun = useRef<unknown>(undefined);
  /** The writes that had ended when the data was last asked for. */
  const asOf = useRef(0);
  const isUnderWay = useRef(false);
  const newestLoad = useRef(load);
  newestLoad.current = load;

  const [reload, renew] = useMemo(() => {
    const ask = async (isQuiet: boolean) => {
      asOf.current = writeCount.now();
      const isNewest = latest.begin();
      isUnderWay.current = true;
      // Where the page itself loads anew for who comes back, that load is the one.
      if (isQuiet) await undefined;
      else setState((held) => (held.status === 'loading' ? held : { data: held.data, status: 'loading' }));
      try {
        const data = (await askAfterEqual(() => newestLoad.current(isQuiet), isNewest, isQuiet)) ?? undefined;
        if (!isNewest()) return;
        source.current = again;
        setState({ data, status: 'ready' });
      } catch {
        if (!isNewest()) return;
        const isSame = keepsData || source.current === again;
        if (isQuiet) asOf.current = NEVER;
        else setState(({ data }) => ({ data: isSame ? data : undefined, status: 'failed' }));
      } finally {
        if (isNewest()) isUnderWay.current = false;
      }
    };
    const again = () => ask(false);
    return [again, () => ask(true)];
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what a load depends on
  }, deps);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a load ends with what it was for
  useEffect(() => latest.cancel, [reload, latest]);
  useEffect(() => {
    if (isWaiting || begun.current === reload) return;
    begun.current = reload;
    reload();
  }, [reload, isWaiting]);
  const isShown = useIsShown();
  const catchUp = () => {
    if (isOnce || begun.current !== reload || asOf.current === writeCount.now()) return;
    if (state.status === 'loading') reload();
    else renew();
  };
  useShowing(isShown, catchUp);
  useEvent('WriteRefused', () => {
    // What a load itself is refused must not begin it anew.
    if (isShown && !isUnderWay.current) catchUp();
  });
  useEvent('NetworkReturned', () => {
    if (state.status === 'failed') reload();
  });

  return { ...state, reload };
}
