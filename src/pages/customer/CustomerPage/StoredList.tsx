import { type ReactElement, useEffect, useRef } from 'react';
import type { VirtualListHandle } from '@/component/PQComponent/PQBigList/virtualListProps';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { RefreshState } from '@/core/paging/RefreshState';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { AppliedFilters } from './AppliedFilters';
import { type CustomerListName, customerLists } from './customerLists';

interface Props<Row> {
  name: CustomerListName;
  rows: Row[];
  renderItem: (row: Row, position: number) => ReactElement;
}

/** One list of the tab with what narrows it; whatever is loaded anew shows from its top. */
export function StoredList<Row extends { id: string }>({ name, rows, renderItem }: Props<Row>) {
  const dispatch = useAppDispatch();
  const { refresh, loadNext, catchUp, stateOf, textOf } = customerLists[name];
  const refreshState = useAppSelector(({ customerList }) => stateOf(customerList));
  const keyword = useAppSelector(({ customerList }) => textOf(customerList));
  const list = useRef<VirtualListHandle>(null);
  useEffect(() => {
    if (refreshState === RefreshState.HeaderRefreshing) list.current?.scrollToTop();
  }, [refreshState]);

  return (
    <WatermarkContainer>
      <AppliedFilters list={name} />
      <PagedList
        ref={list}
        list={{
          rows,
          refreshState,
          refresh: () => refresh(dispatch),
          loadNext: () => loadNext(dispatch),
          catchUp: () => catchUp(dispatch),
        }}
        // A customer who came while the pages were loaded moves the last one of a page to the next page too.
        keyExtractor={({ id }, position) => `${id}-${position}`}
        skeleton="renderCustomerList"
        onEndReachedThreshold={0.1}
        empty={<NothingFound keyword={keyword} />}
        renderItem={renderItem}
      />
    </WatermarkContainer>
  );
}
