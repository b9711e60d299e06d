/*
 * Lists the store's statements ten a page, searched by number and filtered by days and status.
 * Search text, days and status live in one `query` object, the list's only dependency: each
 * control replaces it with a copy that differs in its own field. A tap on a card opens the detail
 * page with the statement's id. When that page emits `refreshShopSettlement`, the list is renewed.
 */
import Funnel from 'lucide-react-native/icons/funnel';
import { useState } from 'react';
import { ChoicePanel } from '@/component/shared/filters/ChoicePanel';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchablePage } from '@/component/shared/lists/SearchablePage';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { DateRangePanel } from '@/component/shared/pickers/DateRangePanel';
import type { DayRange } from '@/component/shared/pickers/range';
import { DateUtils } from '@/core/DateUtils';
import { useEvent } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { type SettlementStatus, ShopSettlementService } from '@/services/shopSettlementService';
import { filterArrayStatus } from '../parts/settlementStatus';
import { SettlementCard } from './SettlementCard';

/** The platform takes moments for days. */
const midnight = (day?: string) => (day ? `${day} 00:00:00 ` : '');

/**
 * An empty `searchText`, no `days` and an undefined `status` mean that nothing is filtered; the
 * request then carries '', '' and null.
 */
interface Query {
  searchText: string;
  days: DayRange;
  status?: SettlementStatus;
}

/** What the store is paid for its sales of new homes. */
export default function ShopReconciliationList() {
  const [query, setQuery] = useState<Query>({ searchText: '', days: [] });
  const { searchText, days, status } = query;
  // Kept here and not within `FilterBar`, so that opening the search can close a panel that is
  // still open.
  const [openPanel, setOpenPanel] = useState<string>();
  // One chosen day is sent as both start and end, because `days[1]` falls back to `days[0]`; with
  // no day `midnight` gives '' for both.
  const list = usePagedList(
    (page) =>
      ShopSettlementService.postSettlementList({
        settlementNo: searchText,
        page,
        size: 10,
        startSellTime: midnight(days[0]),
        endSellTime: midnight(days[1] ?? days[0]),
        auditStatus: status ?? null,
      }),
    [query],
  );
  // Without this a statement confirmed on the detail page would keep its former steps in the list
  // behind it.
  useEvent('refreshShopSettlement', list.renew);

  return (
    <SearchablePage
      title="门店结佣"
      placeholder="请输入门店结佣编号"
      searchText={searchText}
      onSearch={(text) => setQuery({ ...query, searchText: text })}
      onOpenSearch={() => setOpenPanel(undefined)}
    >
      <FilterBar
        open={openPanel}
        onOpen={setOpenPanel}
        filters={[
          {
            label: '日期筛选',
            text: days.join('-'),
            // Today is handed over as the latest day. Confirming spreads the current `query`, so
            // search text and status outlast a change of days.
            panel: (panel) => (
              <DateRangePanel
                {...panel}
                maxDate={DateUtils._format(Date.now())}
                value={days}
                onConfirm={(next) => setQuery({ ...query, days: next })}
              />
            ),
          },
          {
            label: '筛选',
            text: status && '筛选',
            icon: Funnel,
            // The bar's text for this filter is the same word whichever status is chosen, and
            // undefined while none is; the status itself is marked by `value` in the panel.
            panel: (panel) => (
              <ChoicePanel
                {...panel}
                title="状态"
                options={filterArrayStatus}
                value={status}
                onConfirm={(next) => setQuery({ ...query, status: next })}
              />
            ),
          },
        ]}
      >
        <PagedList
          list={list}
          skeleton="settlementList"
          failureText="加载失败, 点击重新加载"
          onEndReachedThreshold={0.1}
          keyExtractor={({ settlementId }) => settlementId}
          renderItem={(settlement) => (
            <SettlementCard
              settlement={settlement}
              onPress={() =>
                NavigationService.goPage({ id: settlement.settlementId ?? '' }, 'ShopReconciliationDetail')
              }
            />
          )}
        />
      </FilterBar>
    </SearchablePage>
  );
}
