/*
 * Puts the filters of a bonus list above its paged rows. The filter values live in the `BonusList`
 * that the caller spreads in: a confirmed panel calls `changeFilter`, and the new values come back
 * as props. Which panel is open is likewise the caller's state.
 */
import Funnel from 'lucide-react-native/icons/funnel';
import type { ReactElement } from 'react';
import { ChoicePanel } from '@/component/shared/filters/ChoicePanel';
import { FilterBar, type FilterPanelProps } from '@/component/shared/filters/FilterBar';
import { PagedList } from '@/component/shared/lists/PagedList';
import { DateRangePanel } from '@/component/shared/pickers/DateRangePanel';
import type { BonusStatus, TakeLookBonusItem } from '@/services/takeLookBonusService';
import type { BonusList } from './useBonusList';

/**
 * The codes become the `status` of the filter; 50 is also the one under which `ClaimedBonusCard`
 * adds the time of payment.
 */
const filterArraystatus: { value: BonusStatus; label: string }[] = [
  { value: 10, label: '案场待确认' },
  { value: 20, label: '新房财务待审核' },
  { value: 30, label: '新房财务审核驳回' },
  { value: 40, label: '财务待打款' },
  { value: 50, label: '财务已打款' },
];

interface Props extends BonusList {
  /** The panel on show. */
  open?: string;
  /**
   * Called without a label, it leaves no panel open.
   */
  onOpen: (label?: string) => void;
  /** Its rows were claimed and can be filtered by what became of them. */
  hasStatus?: boolean;
  renderItem: (row: TakeLookBonusItem) => ReactElement;
}

export function BonusTab({ list, filter, changeFilter, open, onOpen, hasStatus = false, renderItem }: Props) {
  const { days, status } = filter;
  // Its `text` stays undefined until a status is chosen, whereas the date filter joins its days,
  // so no days give an empty text.
  const byStatus = {
    label: '筛选',
    text: status && '筛选',
    icon: Funnel,
    panel: (panel: FilterPanelProps) => (
      <ChoicePanel
        {...panel}
        title="状态"
        column={2}
        options={filterArraystatus}
        value={status}
        onConfirm={(chosen) => changeFilter({ status: chosen })}
      />
    ),
  };
  return (
    <FilterBar
      open={open}
      onOpen={onOpen}
      filters={[
        {
          label: '日期筛选',
          text: days.join('~~'),
          panel: (panel) => (
            <DateRangePanel {...panel} value={days} onConfirm={(chosen) => changeFilter({ days: chosen })} />
          ),
        },
        ...(hasStatus ? [byStatus] : []),
      ]}
    >
      <PagedList
        list={list}
        skeleton="examineList"
        onEndReachedThreshold={0.1}
        keyExtractor={({ takeLookId }) => takeLookId}
        renderItem={renderItem}
      />
    </FilterBar>
  );
}
