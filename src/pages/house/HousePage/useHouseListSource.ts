/*
 * Joins the rows and loading state of one store list with its load actions, in the shape
 * `PagedList` takes, plus `renew`.
 */
import { useEffect, useMemo } from 'react';
import type { PagedListSource } from '@/component/shared/lists/usePagedList';
import { resAt } from '@/core/houseKinds';
import { houseListActions } from '@/store/actions/houseListActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';

interface RenewableList<Row> extends PagedListSource<Row> {
  renew: () => unknown;
}

/** One list of the store for `PagedList`; its first page is asked for when the list opens. */
export function useHouseListSource<Row>(tabIndex: number): RenewableList<Row> {
  const dispatch = useAppDispatch();
  const res = resAt(tabIndex);
  const rows = useAppSelector(({ houseList }) => houseList[`${res}ListData`]) as Row[];
  const refreshState = useAppSelector(({ houseList }) => houseList[`${res}ListLoading`]);
  // Must stay the same object between renders: the effect below depends on it, and a new one each
  // time would refresh the list after every render. It changes only with `dispatch` or the list.
  const loads = useMemo(
    () => ({
      refresh: () => dispatch(houseListActions.refreshHouseList(res)),
      renew: () => dispatch(houseListActions.renewHouseList(res)),
      catchUp: () => dispatch(houseListActions.catchUpHouseList(res)),
      loadNext: () => dispatch(houseListActions.loadHouseList(res)),
    }),
    [dispatch, res],
  );
  // Runs on mount, and again if `tabIndex` leads to another list.
  useEffect(() => {
    loads.refresh();
  }, [loads]);
  return { rows, refreshState, ...loads };
}
