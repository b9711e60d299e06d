import { type DependencyList, useEffect, useMemo, useRef, useState } from 'react';
import type { Waiting } from '@/core/hooks/useLoad';
import { type PagedListReply, type PagedRows, type PagedSource, pageLoader } from '@/core/paging/pageLoader';
import { RefreshState } from '@/core/paging/RefreshState';

/** What `PagedList` shows, be it from a screen's own `usePagedList` or from a slice. */
export interface PagedListSource<Row> {
  rows: Row[];
  refreshState: RefreshState;
  /** From page 1; the rows stay until the answer is there. */
  refresh: () => unknown;
  /** The next page, or after a failure the load that failed. */
  loadNext: () => unknown;
}

interface Held<Row> extends PagedRows<Row> {
  /** Of the last reply. */
  totalRecords: number;
}

const opening = { page: 1, rows: [], refreshState: RefreshState.HeaderRefreshing, totalRecords: 0 };
const closed = { ...opening, refreshState: RefreshState.Idle };

/** A paged list of one screen, loaded anew whenever `deps` change; `load` gets the page, counting from 1. */
export function usePagedList<Row>(
  load: (page: number) => Promise<PagedListReply<Row>>,
  deps: DependencyList,
  { isWaiting = false }: Waiting = {},
): PagedListSource<Row> & { totalRecords: number } {
  const [shown, setShown] = useState<Held<Row>>(opening);
  const held = useRef(shown);
  const loader = useRef(pageLoader<Row, number>()).current;
  const version = useRef(0);
  const begun = useRef<unknown>(undefined);
  const newestLoad = useRef(load);
  newestLoad.current = load;

  const list = useMemo(() => {
    version.current += 1;
    const change = (part: Partial<Held<Row>>) => {
      held.current = { ...held.current, ...part };
      setShown(held.current);
    };
    const ofThisVersion = version.current;
    const source: PagedSource<Row, number> = {
      read: () => held.current,
      parameters: () => ofThisVersion,
      request: (_version, page) => newestLoad.current(page),
      onStart: ({ page, refreshState }) => change({ page, refreshState }),
      onSuccess: ({ rows, refreshState, reply }) => change({ rows, refreshState, totalRecords: reply.totalRecords }),
      onFail: () => change({ refreshState: RefreshState.Failure }),
    };
    return { refresh: () => loader.refresh(source), loadNext: () => loader.loadNext(source) };
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what the list depends on
  }, deps);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the answers of a list end with it
  useEffect(
    () => () => {
      held.current = closed;
    },
    [list],
  );
  useEffect(() => {
    if (isWaiting || begun.current === list) return;
    begun.current = list;
    held.current = opening;
    list.refresh();
  }, [list, isWaiting]);

  return { ...shown, ...list };
}
