/*
 * Lists contracts page by page with their totals, as cards or as a landscape table. Range and
 * search text sit together in query, which drives both the totals and the pages, so the two cover
 * the same selection. The combined list object keeps them in step on refresh, and both layouts
 * share it with the same state.
 */
import Search from 'lucide-react-native/icons/search';
import TabletSmartphone from 'lucide-react-native/icons/tablet-smartphone';
import { useState } from 'react';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchLayer } from '@/component/shared/lists/SearchLayer';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import type { ScreenProps } from '@/core/routes';
import { brandFinanceApi } from '@/services/brandFinanceService';
import { DateRangeFilter } from '../finance/DateRangeFilter';
import { type DateRangeChoice, rangeUntilToday, requestedDays } from '../finance/dateRange';
import { useFinanceTotals } from '../finance/useFinanceTotals';
import { BrandFinanceLandscapeTable } from './BrandFinanceLandscapeTable';
import { ContractFinanceCard } from './ContractFinanceCard';
import { TotalsStrip } from './TotalsStrip';

/**
 * Contracts asked for with each page.
 */
const SIZE = 5;

/** The contracts behind the totals, upright as cards and along the phone's long side as a table. */
export default function BrandFinanceDataList({ params }: ScreenProps<{ screenDate?: DateRangeChoice }>) {
  // Takes over the period handed in by the page before, or else the week up to today. Both filters
  // share one object so that a change to either gives the list a single new dependency.
  const [query, setQuery] = useState(() => ({ range: params.screenDate ?? rangeUntilToday('week'), search: '' }));
  const [isWide, setWide] = useState(false);
  const [isSearching, setSearching] = useState(false);
  const { tiles, hasFailed, reload } = useFinanceTotals(query);
  // The chosen range is turned into request days on each call, and query is the dependency that
  // ties the pages to the filters.
  const contracts = usePagedList(
    (page) =>
      brandFinanceApi.getBrandFinanceDataList({
        page,
        size: SIZE,
        ...requestedDays(query.range),
        nameParm: query.search,
      }),
    [query],
  );
  // Keeps all that usePagedList returns but swaps in two methods that also look after the totals.
  const list = {
    ...contracts,
    // Reloads both, but returns the promise of the contracts alone, so whoever waits for it does
    // not wait for the totals.
    refresh() {
      void reload();
      return contracts.refresh();
    },
    loadNext() {
      // Totals that failed get another chance while scrolling; those already loaded are left
      // alone, since a further page does not alter them.
      if (hasFailed) void reload();
      return contracts.loadNext();
    },
  };
  // Spreads the old query so that the search text survives a new range; search does the same for
  // the range.
  const changeDate = (range: DateRangeChoice) => setQuery({ ...query, range });
  // Also serves as cancel, with an empty text that lifts the filter, whereas dismissing the layer
  // leaves the query as it is.
  const search = (text: string) => {
    setSearching(false);
    setQuery({ ...query, search: text });
  };

  // Must stay below the hooks, which have to run in the same order in both layouts. As the state
  // lives in this component, turning the view keeps range, search text and loaded contracts.
  if (isWide) {
    return (
      <BrandFinanceLandscapeTable
        list={list}
        tiles={tiles}
        range={query.range}
        search={query.search}
        onRange={changeDate}
        onSearch={search}
        onTurnBack={() => setWide(false)}
      />
    );
  }
  return (
    <Page
      title="品牌财务"
      hideUnderLine
      rightIcon={Search}
      rightIconLabel="搜索"
      isRightIconActive={query.search !== ''}
      rightClick={() => setSearching(true)}
      rightIconExtro={TabletSmartphone}
      rightIconExtroLabel="横屏查看"
      rightExtroClick={() => setWide(true)}
    >
      <DateRangeFilter screenDate={query.range} changeDate={changeDate}>
        <PagedList
          list={list}
          skeleton="singleLine"
          keyExtractor={({ contractId }) => contractId}
          onEndReachedThreshold={0.2}
          header={<TotalsStrip tiles={tiles} />}
          renderItem={(contract) => <ContractFinanceCard contract={contract} />}
        />
      </DateRangeFilter>
      <SearchLayer
        isOpen={isSearching}
        placeholder="搜索"
        text={query.search}
        onSearch={search}
        onCancel={() => search('')}
        onDismiss={() => setSearching(false)}
      />
    </Page>
  );
}
