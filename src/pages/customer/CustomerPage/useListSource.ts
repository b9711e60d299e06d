import { useEffect, useRef } from 'react';
import type { VirtualListHandle } from '@/component/PQComponent/PQBigList/virtualListProps';
import { RefreshState } from '@/core/paging/RefreshState';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { type CustomerListName, customerLists } from './customerLists';

/** One list of the tab for `PagedList`; what is loaded anew shows from its top. */
export function useListSource<Row extends { id: string }>(name: CustomerListName, rows: Row[]) {
  const dispatch = useAppDispatch();
  const { refresh, loadNext, stateOf } = customerLists[name];
  const refreshState = useAppSelector(({ customerList }) => stateOf(customerList));
  const ref = useRef<VirtualListHandle>(null);
  useEffect(() => {
    if (refreshState === RefreshState.HeaderRefreshing) ref.current?.scrollToTop();
  }, [refreshState]);
  const list = { rows, refreshState, refresh: () => refresh(dispatch), loadNext: () => loadNext(dispatch) };
  /** A customer who came while the pages were loaded moves the last one of a page to the next page too. */
  const keyExtractor = (row: Row, position: number) => `${row.id}-${position}`;
  return { ref, list, keyExtractor };
}
