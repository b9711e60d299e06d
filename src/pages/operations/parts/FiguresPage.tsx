/*
 * Combines a search box, a period and sort bar, a strip of totals and a paged list for any kind of
 * row. Period, search and sort feed one query: the totals and the list share its days, text and
 * store, and the list adds page and order. A change of period or search loads both again, a change
 * of sort only the list. The caller owns the period through useDays and supplies the loader, the
 * row and its height.
 */
import ArrowUpDown from 'lucide-react-native/icons/arrow-up-down';
import { type ReactElement, type ReactNode, useState } from 'react';
import { PickPanel } from '@/component/shared/filters/PickPanel';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchablePage } from '@/component/shared/lists/SearchablePage';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { OperationPageQuery } from '@/services/operationsRecords';
import { DateTabFilter } from './DateTabFilter';
import { sortContentList } from './sortContentList';
import { TotalsStrip } from './TotalsStrip';
import type { useDays } from './useDays';
import { useTotals } from './useTotals';

interface Props<Row> {
  title: string;
  placeholder: string;
  chosen: ReturnType<typeof useDays>;
  /** Of `sortContentList`. */
  firstSort?: number;
  /** Whose figures alone are asked for. */
  storeId?: string;
  load: (params: { queryVO: OperationPageQuery }) => Promise<PagedListReply<Row>>;
  /** Above the totals. */
  header?: ReactNode;
  keyOf: (row: Row) => string;
  /** Layout units. */
  rowHeight: number;
  renderItem: (row: Row, searchText: string) => ReactElement;
}

const SIZE = 10;

/** The totals of a period and the rows that they are made of. */
export function FiguresPage<Row>(props: Props<Row>) {
  const { title, placeholder, chosen, firstSort = 0, storeId, load, header, keyOf, rowHeight, renderItem } = props;
  const { period, days, choose } = chosen;
  // Wrapped in an object so that each pick makes a new dependency: picking the order in force
  // again loads the list anew, which a bare number would not do.
  const [sort, setSort] = useState({ index: firstSort });
  // An object for the same reason as the sort, so searching for the same text again counts as a
  // new search.
  const [search, setSearch] = useState({ text: '' });
  // Only its change matters: it goes to the filter bar as page, which closes an open panel when
  // the search opens.
  const [searches, setSearches] = useState(0);
  // An index outside the list falls back to the default order, whose null orderType makes the bar
  // show the icon instead of a name.
  const { name, orderType, seq } = sortContentList[sort.index] ?? sortContentList[0];

  const query = { startTime: days[0], endTime: days[1], searchText: search.text || null, storeId };
  // The sort is left out of the dependencies because the order of the rows does not alter their
  // sum.
  const totals = useTotals(query, [period, search]);
  const list = usePagedList(
    (page) => load({ queryVO: { ...query, page, size: SIZE, orderByVO: { orderType, seq } } }),
    [period, search, sort],
  );
  // The promise of the list is what the caller gets; the totals reload beside it.
  const refresh = () => {
    totals.reload();
    return list.refresh();
  };
  // Totals that failed get another try when the next page is asked for; those that are loading or
  // there are left alone.
  const loadNext = () => {
    if (totals.status === 'failed') totals.reload();
    return list.loadNext();
  };

  return (
    <SearchablePage
      title={title}
      placeholder={placeholder}
      searchText={search.text}
      onSearch={(text) => setSearch({ text })}
      onClear={() => search.text && setSearch({ text: '' })}
      onOpenSearch={() => setSearches(searches + 1)}
    >
      <DateTabFilter
        period={period}
        onChange={choose}
        page={searches}
        filter={{
          label: '排序',
          icon: orderType ? undefined : ArrowUpDown,
          text: orderType ? name : undefined,
          panel: (panel) => (
            <PickPanel
              {...panel}
              animationDuration={200}
              options={sortContentList.map(({ name: label }, value) => ({ label, value }))}
              value={sort.index}
              onPick={(index) => setSort({ index })}
              rowHeight={88}
            />
          ),
        }}
      >
        {header}
        <TotalsStrip totals={totals} />
        <PagedList
          list={{ ...list, refresh, loadNext }}
          keyExtractor={keyOf}
          rowHeight={() => rowHeight}
          skeleton="estateOperationList"
          failureText="加载失败, 点击重新加载"
          onEndReachedThreshold={0.1}
          renderItem={(row) => renderItem(row, search.text)}
        />
      </DateTabFilter>
    </SearchablePage>
  );
}
