import { type DependencyList, useEffect, useMemo, useReducer, useRef, useState } from 'react';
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
  /**
   * Brings the rows up to date where they stand, if anything was written since. Who comes back to a list that was empty,
   * or has failed, finds it loaded anew. Rows of a `useLoad` need none, since that does so itself.
   */
  catchUp?: (isBack: boolean) => unknown;
  /**
   * A search or filter over the rows was submitted, changed or not: page 1 loads anew, once for both. Rows of the store
   * need none, since what changes their filters asks for them.
   */
  askAnew?: () => void;
  /** Changes when other rows are asked for, which are read from the top. */
  version?: number;
}

export interface ChangeablePagedList<Row> extends PagedListSource<Row> {
  totalRecords: number;
  /** Changes a row, adds or takes out one, without loading: `changeRows((rows) => rows.filter(({ id }) => id !== sold))`. */
  changeRows: (change: (rows: Row[]) => Row[]) => void;
  /** Brings the rows up to date where they stand, after what others have done. */
  renew: () => Promise<void>;
}

interface Held<Row> extends PagedRows<Row> {
  /** Of the last reply; where that names none, as many as are there. */
  totalRecords: number;
}

const opening = { page: 1, rows: [], refreshState: RefreshState.HeaderRefreshing, totalRecords: 0 };
const closed = { ...opening, refreshState: RefreshState.Idle };

interface ListOptions extends Waiting {
  /** The rows of the choice before stay until the new ones are there. When those do not come, they go. */
  keepsRows?: boolean;
}

/** A page that was asked for again brings rows that are there already. */
function withoutRepeated<Row>(rows: Row[]) {
  const seen = new Set<string>();
  return rows.filter((row) => {
    const { id } = row as { id?: unknown };
    const isRepeated = id !== undefined && seen.has(String(id));
    seen.add(String(id));
    return !isRepeated;
  });
}

/**
 * A paged list of one screen, loaded anew whenever `deps` change, and when the user submits a search or filter that
 * leaves them as they are; `load` gets the page, counting from 1.
 */
export function usePagedList<Row>(
  load: (page: number) => Promise<PagedListReply<Row> | null>,
  deps: DependencyList,
  { isWaiting = false, keepsRows = false }: ListOptions = {},
): ChangeablePagedList<Row> {
  const [shown, setShown] = useState<Held<Row>>(opening);
  const held = useRef(shown);
  const loader = useRef(pageLoader<Row, number>()).current;
  const version = useRef(0);
  /** The version that the rows belong to. */
  const rowsVersion = useRef(0);
  /** What the screen has changed since the last refresh: the platform's pages have moved by the rows taken out. */
  const own = useRef({ isChanged: false, takenOut: 0, pageSize: 1 }).current;
  const begun = useRef<unknown>(undefined);
  const newestLoad = useRef(load);
  newestLoad.current = load;
  const [submits, askAnew] = useReducer((count: number) => count + 1, 0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what the list depends on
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
      onSuccess({ rows, refreshState, reply }) {
        rowsVersion.current = ofThisVersion;
        if (held.current.page === 1) Object.assign(own, { isChanged: false, takenOut: 0, pageSize: rows.length || 1 });
        change({
          rows: own.isChanged ? withoutRepeated(rows) : rows,
          refreshState,
          totalRecords: reply.totalRecords ?? rows.length,
        });
      },
      onFail() {
        const isOther = rowsVersion.current !== ofThisVersion;
        change({ refreshState: RefreshState.Failure, ...(isOther && { rows: [] }) });
      },
    };
    const list = {
      version: ofThisVersion,
      refresh: () => loader.refresh(source),
      loadNext() {
        const pagesBack = Math.ceil(own.takenOut / own.pageSize);
        if (pagesBack) change({ page: Math.max(held.current.page - pagesBack, 0) });
        own.takenOut = 0;
        return loader.loadNext(source);
      },
      changeRows(changeOf: (rows: Row[]) => Row[]) {
        const { rows: before, refreshState, totalRecords } = held.current;
        const rows = changeOf(before);
        const added = rows.length - before.length;
        own.isChanged = true;
        own.takenOut = Math.max(own.takenOut - added, 0);
        const isNoLongerEmpty = refreshState === RefreshState.EmptyData && rows.length > 0;
        change({
          rows,
          totalRecords: totalRecords + added,
          refreshState: isNoLongerEmpty ? RefreshState.NoMoreData : refreshState,
        });
        if (!rows.length && refreshState === RefreshState.Idle) loader.refresh(source);
      },
      async renew() {
        own.isChanged = true;
        if (await loader.renew(source)) own.takenOut = 0;
      },
      async catchUp(isBack: boolean) {
        const { refreshState } = held.current;
        const isMissing = refreshState === RefreshState.EmptyData || refreshState === RefreshState.Failure;
        if (isBack && isMissing && !held.current.rows.length) await list.refresh();
        else if (loader.isOutdated()) await list.renew();
      },
      askAnew,
    };
    return list;
  }, [...deps, submits]);

  const begin = useRef((state: Held<Row>) => {
    const { rows, totalRecords } = held.current;
    held.current = keepsRows ? { ...state, rows, totalRecords } : state;
  }).current;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the answers of a list end with it
  useEffect(
    () => () => {
      begin(closed);
    },
    [list],
  );
  useEffect(() => {
    if (isWaiting || begun.current === list) return;
    begun.current = list;
    begin(opening);
    list.refresh();
  }, [list, isWaiting, begin]);

  /** The rows are still those of the choice before: their end must not ask for another page of this one. */
  const isBehind = keepsRows && !isWaiting && begun.current !== list;
  return { ...shown, ...(isBehind && { refreshState: RefreshState.HeaderRefreshing }), ...list };
}
