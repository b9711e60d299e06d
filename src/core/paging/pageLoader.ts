import { askAfterEqual } from '../http/request';
import { writeCount } from '../http/writeCount';
import { latestOnly } from '../latestOnly';
import { isLoading, RefreshState } from './RefreshState';

export interface PagedListRequest {
  /** Counts from 1. */
  page: number;
  size: number;
}

/** Whatever a reply leaves out, its list ends. */
export interface PagedListReply<Row> {
  data?: Row[];
  totalRecords?: number;
  totalPages?: number;
  page?: number;
}

/** A list that comes as a whole. */
export const onlyPage = <Row>(rows: Row[] | null | undefined): PagedListReply<Row> => {
  const data = rows ?? [];
  return { data, totalRecords: data.length, totalPages: 1, page: 1 };
};

export interface PagedRows<Row> {
  /** The page last asked for. */
  page: number;
  rows: Row[];
  refreshState: RefreshState;
}

/** Where the rows of a list are kept and how its pages are asked for. */
export interface PagedSource<Row, Parameters> {
  read: () => PagedRows<Row>;
  /** Read when a refresh starts; the next pages and a retry repeat them. */
  parameters: () => Parameters;
  request: (parameters: Parameters, page: number) => Promise<PagedListReply<Row> | null>;
  onStart: (start: { page: number; refreshState: RefreshState; parameters: Parameters }) => void;
  onSuccess: (loaded: { rows: Row[]; refreshState: RefreshState; reply: PagedListReply<Row> }) => void;
  onFail: () => void;
}

/** How the list stands that holds `held` rows once `page` has been answered. */
function stateAfter(
  held: number,
  page: number,
  { data, totalRecords, totalPages, page: own }: PagedListReply<unknown>,
) {
  if (totalRecords === 0 || held === 0) return RefreshState.EmptyData;
  const isLast = totalPages === undefined ? held >= (totalRecords ?? 0) : totalPages <= (own ?? page);
  return isLast || !data?.length ? RefreshState.NoMoreData : RefreshState.Idle;
}

const NEVER = -1;

/**
 * Loads the pages of one list. All calls tell whether their answer reached the list: one that a newer refresh
 * or a reset has overtaken changes nothing, be it rows or a failure.
 */
export function pageLoader<Row, Parameters>() {
  const latest = latestOnly();
  const renewals = latestOnly();
  let loading: Promise<unknown> | undefined;
  const underWay = new Map<string, Promise<unknown>>();
  let firstPage: { parameters: Parameters } | undefined;
  /** The writes that had ended when the first page was last asked for. */
  let asOf = 0;
  /** The first page was asked for in this very moment: whoever wants it newer now, has it. */
  let isNew = false;

  /** An equal request waits for the one under way: its answer may be older than what made the caller ask again. */
  async function ask(
    source: PagedSource<Row, Parameters>,
    parameters: Parameters,
    page: number,
    wanted: () => boolean,
    isQuiet = false,
  ) {
    const key = JSON.stringify([parameters, page]);
    while (wanted()) {
      const equal = underWay.get(key);
      if (equal) {
        await equal.catch(() => {});
        continue;
      }
      const request = async () => (await source.request(parameters, page)) ?? {};
      const answer = askAfterEqual(request, wanted, isQuiet).finally(() => underWay.delete(key));
      underWay.set(key, answer);
      return answer;
    }
  }

  /** Rows that were changed before the answer came are asked for again: the answer may be older than they are. */
  async function askForFirst(source: PagedSource<Row, Parameters>, parameters: Parameters, wanted: () => boolean) {
    while (wanted()) {
      const { rows } = source.read();
      const reply = await ask(source, parameters, 1, wanted);
      if (source.read().rows === rows) return reply;
    }
  }

  async function load(source: PagedSource<Row, Parameters>, parameters: Parameters, page: number) {
    const refreshState = page === 1 ? RefreshState.HeaderRefreshing : RefreshState.FooterRefreshing;
    const isNewest = latest.begin();
    // A reset takes the list out of the state that this load has put it in.
    const wanted = () => isNewest() && source.read().refreshState === refreshState;

    source.onStart({ page, refreshState, parameters });
    try {
      const reply = await (page === 1
        ? askForFirst(source, parameters, wanted)
        : ask(source, parameters, page, wanted));
      if (!reply || !wanted()) return false;
      const loaded = reply.data ?? [];
      const rows = page === 1 ? loaded : [...source.read().rows, ...loaded];
      source.onSuccess({ rows, refreshState: stateAfter(rows.length, page, reply), reply });
      return true;
    } catch {
      if (wanted()) source.onFail();
      return false;
    }
  }

  function begin(source: PagedSource<Row, Parameters>, parameters: Parameters, page: number) {
    const answer = load(source, parameters, page);
    loading = answer;
    return answer;
  }

  return {
    refresh(source: PagedSource<Row, Parameters>) {
      asOf = writeCount.now();
      isNew = true;
      queueMicrotask(() => {
        isNew = false;
      });
      renewals.cancel();
      firstPage = { parameters: source.parameters() };
      return begin(source, firstPage.parameters, 1);
    },
    /**
     * All pages on show once more, without a sign of it; when that fails, the rows stay. Rows that were changed
     * meanwhile are asked for again here, too.
     */
    async renew(source: PagedSource<Row, Parameters>) {
      if (isNew) return false;
      asOf = writeCount.now();
      const isNewest = renewals.begin();
      while (isNewest()) {
        await loading;
        if (!isNewest()) return false;
        const { page, rows, refreshState } = source.read();
        const isUntouched = refreshState === RefreshState.Idle && !rows.length;
        if (!firstPage || isUntouched || isLoading(refreshState)) return false;
        const { parameters } = firstPage;
        const wanted = () => {
          const now = source.read();
          return isNewest() && now.rows === rows && now.refreshState === refreshState;
        };
        const pages = Array.from({ length: page }, (_, index) => ask(source, parameters, index + 1, wanted, true));
        const replies = await Promise.all(pages).catch(() => []);
        const reply = replies.at(-1);
        if (!replies.length) {
          asOf = NEVER;
          return false;
        }
        if (!reply || !wanted()) continue;
        const renewed = replies.flatMap((answer) => answer?.data ?? []);
        source.onSuccess({ rows: renewed, refreshState: stateAfter(renewed.length, page, reply), reply });
        return true;
      }
      return false;
    },
    /** Whether anything was written since the rows were asked for. */
    isOutdated: () => asOf !== writeCount.now(),
    /** The next page, or after a failure the page that failed. */
    async loadNext(source: PagedSource<Row, Parameters>) {
      const { page, rows, refreshState } = source.read();
      if (isLoading(refreshState)) return false;
      const failed = refreshState === RefreshState.Failure;
      if (!firstPage || !(failed || rows.length)) firstPage = { parameters: source.parameters() };
      return begin(source, firstPage.parameters, failed ? page : page + 1);
    },
  };
}
