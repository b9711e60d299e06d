/*
 * Puts the contract list and, for those with the right, the review lists under one search field.
 * Search text, days and filter live here and flow down to the lists, which load by themselves when
 * these change. The rights decide which contents exist, and tabs appear in the header only when
 * there are two. Inside the review, a second pair of tabs switches between waiting and decided
 * entries.
 */
import { useState } from 'react';
import { type Filter, FilterBar } from '@/component/shared/filters/FilterBar';
import { SearchablePage } from '@/component/shared/lists/SearchablePage';
import { usePickers } from '@/component/shared/pickers/usePickers';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { HeaderTabs } from '@/component/shared/tabs/HeaderTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { ContractFilterPanel } from './ContractFilterPanel';
import { type ContractFilter, ContractList } from './ContractList';
import type { ContractLists } from './contractLists';
import { ReviewList } from './ReviewList';

/**
 * The order must match the pages of the pager below, as index 0 also selects the pending day and
 * index 1 the processed one.
 */
const reviewTabs = ['待审核', '已处理'];
/** The days of what waits, of what was decided, and of the contracts; empty for every day. */
const everyDay = { pending: '', processed: '', contracts: '' };

interface Props {
  lists: ContractLists;
  /** It is a bottom tab. */
  isTab?: boolean;
}

/** Contracts, and for those who may decide about them first what waits for their review. */
export function ContractsPage({ lists, isTab = false }: Props) {
  // Read once when the page mounts, so the set of tabs stays the same while it lives, even if the
  // stored rights change.
  const [rights] = useState(() => AppStorage.get('Authenticate') ?? {});
  const [contentIndex, setContentIndex] = useState(0);
  const [reviewIndex, setReviewIndex] = useState(0);
  const [days, setDays] = useState(everyDay);
  const [filter, setFilter] = useState<ContractFilter>({});
  const [searchText, setSearchText] = useState('');
  // Held here and not in the bar, so that opening the search can close an open filter panel.
  const [openFilter, setOpenFilter] = useState<string>();
  const { pickDate } = usePickers();

  const dayFilter = (label: string, key: keyof typeof days): Filter => ({
    label,
    text: days[key],
    onPress: async () => {
      const day = await pickDate({ value: days[key], canReset: true });
      // Undefined means that nothing was chosen: the days stay and no event goes out. An empty
      // text is an answer of its own.
      if (day === undefined) return;
      // A chosen day changes only its own key, while an empty one clears all three. With pending
      // at 2026-03-05 and contracts at 2026-03-01, a reset from either filter leaves both empty.
      setDays((chosen) => (day ? { ...chosen, [key]: day } : everyDay));
      events.emit('FilterSubmitted');
    },
  });

  const common = { lists, rights, searchText };
  const review = (
    <FilterBar
      left={<CaptionTabs captions={reviewTabs} index={reviewIndex} onChange={setReviewIndex} />}
      filters={[dayFilter('审核时间', reviewIndex ? 'processed' : 'pending')]}
    >
      <SwipePager
        index={reviewIndex}
        onChange={setReviewIndex}
        pages={[
          { key: 'pending', content: <ReviewList {...common} isPending day={days.pending} /> },
          { key: 'processed', content: <ReviewList {...common} isPending={false} day={days.processed} /> },
        ]}
      />
    </FilterBar>
  );

  // A constant of its own keeps the check for undefined valid inside the panel callback, where
  // TypeScript would not narrow `lists.statuses`.
  const { statuses } = lists;
  const contracts = <ContractList {...common} day={days.contracts} filter={filter} />;
  // Lists without states get no filter bar at all, so they show the bare list and its day stays
  // empty.
  const filteredContracts = statuses && (
    <FilterBar
      open={openFilter}
      onOpen={setOpenFilter}
      filters={[
        {
          label: '筛选',
          text: filter.status || filter.type ? '筛选' : '',
          panel: (panel) => <ContractFilterPanel {...panel} statuses={statuses} value={filter} onConfirm={setFilter} />,
        },
        dayFilter('创建时间', 'contracts'),
      ]}
    >
      {contracts}
    </FilterBar>
  );

  // The tab index counts within this array: without the review right, index 0 is the contract
  // list. A list that names no contractsRight shows its contracts to everyone; if no right fits,
  // the array is empty.
  const contents = [
    ...(rights[lists.reviewRight] ? [{ key: 'review', title: '合同审核', content: review }] : []),
    ...(!lists.contractsRight || rights[lists.contractsRight]
      ? [{ key: 'contracts', title: lists.title, content: filteredContracts ?? contracts }]
      : []),
  ];

  return (
    <SearchablePage
      title={lists.title}
      midView={
        contents.length > 1 ? <HeaderTabs tabs={contents} index={contentIndex} onChange={setContentIndex} /> : undefined
      }
      showLeftIcon={!isTab}
      placeholder="合同编号、房源编号、小区、客户、经纪人"
      searchText={searchText}
      onSearch={setSearchText}
      onOpenSearch={() => setOpenFilter(undefined)}
    >
      <TabPages pages={contents} index={contentIndex} />
    </SearchablePage>
  );
}
