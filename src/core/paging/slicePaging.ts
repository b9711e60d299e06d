import type { Action, Dispatch } from 'redux';
import { type PagedListReply, type PagedRows, pageLoader } from './pageLoader';
import { RefreshState } from './RefreshState';

/** How a slice keeps its lists; `List` names one of them (a prefix, a tab), `void` where the slice has only one. */
interface SliceLists<State, List, Row, Parameters> {
  /** Lists that share a loading state share one count of loads. By default each `List` has its own. */
  loadingKey?: (list: List) => string;
  read: (state: State, list: List) => PagedRows<Row>;
  /** The applied filters, without the page. */
  parameters: (state: State, list: List) => Parameters;
  request: (parameters: Parameters, page: number) => Promise<PagedListReply<Row> | null>;
  startRefresh: (list: List, start: { page: 1; listLoading: RefreshState; parameters: Parameters }) => Action<string>;
  startLoad: (list: List, start: { page: number; listLoading: RefreshState; parameters: Parameters }) => Action<string>;
  success: (
    list: List,
    loaded: { listData: Row[]; listLoading: RefreshState; totalRecords: number },
    reply: PagedListReply<Row>,
  ) => Action<string>;
  fail: (list: List, listLoading: RefreshState) => Action<string>;
}

/**
 * What loads a slice's lists: their first page, the next one, or those on show once more. The store gives back a
 * promise that tells whether the answer reached the list.
 */
export function slicePaging<State, List, Row, Parameters>(lists: SliceLists<State, List, Row, Parameters>) {
  const loaders = new Map<string, ReturnType<typeof pageLoader<Row, Parameters>>>();

  function loaderOf(list: List) {
    const key = lists.loadingKey ? lists.loadingKey(list) : JSON.stringify(list ?? null);
    const loader = loaders.get(key) ?? pageLoader<Row, Parameters>();
    loaders.set(key, loader);
    return loader;
  }

  const sourceOf = (list: List, dispatch: Dispatch, getState: () => State) => ({
    read: () => lists.read(getState(), list),
    parameters: () => lists.parameters(getState(), list),
    request: lists.request,
    onStart: ({
      page,
      refreshState,
      parameters,
    }: {
      page: number;
      refreshState: RefreshState;
      parameters: Parameters;
    }) =>
      dispatch(
        page === 1
          ? lists.startRefresh(list, { page, listLoading: refreshState, parameters })
          : lists.startLoad(list, { page, listLoading: refreshState, parameters }),
      ),
    onSuccess: ({
      rows,
      refreshState,
      reply,
    }: {
      rows: Row[];
      refreshState: RefreshState;
      reply: PagedListReply<Row>;
    }) =>
      dispatch(
        lists.success(
          list,
          { listData: rows, listLoading: refreshState, totalRecords: reply.totalRecords ?? rows.length },
          reply,
        ),
      ),
    onFail: () => dispatch(lists.fail(list, RefreshState.Failure)),
  });

  return {
    refresh: (list: List) => (dispatch: Dispatch, getState: () => State) =>
      loaderOf(list).refresh(sourceOf(list, dispatch, getState)),
    renew: (list: List) => (dispatch: Dispatch, getState: () => State) =>
      loaderOf(list).renew(sourceOf(list, dispatch, getState)),
    catchUp: (list: List) => async (dispatch: Dispatch, getState: () => State) =>
      loaderOf(list).isOutdated() && loaderOf(list).renew(sourceOf(list, dispatch, getState)),
    loadNext: (list: List) => (dispatch: Dispatch, getState: () => State) =>
      loaderOf(list).loadNext(sourceOf(list, dispatch, getState)),
  };
}
