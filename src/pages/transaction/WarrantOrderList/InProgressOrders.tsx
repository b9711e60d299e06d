/*
 * Lists the orders in progress under four filters and a pair of tabs for running and closed ones.
 * Ranges, choices and the tab are state that the paged list depends on, so each change leads to a
 * new request. A separate load of the user's configuration decides whether officers can be
 * assigned, and that goes down to the rows and on to the order's screen. Tapping the tab that is
 * already shown refreshes the list instead of changing state.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ChoicePanel } from '@/component/shared/filters/ChoicePanel';
import { type Filter, FilterBar } from '@/component/shared/filters/FilterBar';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useRenewal } from '@/component/shared/lists/useRenewal';
import type { DayRange } from '@/component/shared/pickers/range';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { WARRANT_LIST } from '@/core/warrantSteps';
import { systemApi } from '@/services/systemService';
import { warrantApi } from '@/services/warrantService';
import { boundsOf, dayFilter } from './dayFilter';
import { OrderList } from './OrderList';

/**
 * Stands for no restriction in both choice filters, and is sent to the platform as it is.
 */
const ALL = 0;
/**
 * Each value must equal its position, because choiceFilter looks up the label with
 * `options[value]`. For 2 it reads the third entry, 商贷; an entry put in between without
 * renumbering would show the wrong label.
 */
const products = [
  { label: '全部', value: ALL },
  { label: '全款', value: 1 },
  { label: '商贷', value: 2 },
];
/**
 * Values must follow the positions here too.
 */
const payStates = [
  { label: '全部', value: ALL },
  { label: '已收齐', value: 1 },
  { label: '未收齐', value: 2 },
];

/**
 * Builds a filter with one choice from a list. With ALL the text is empty, so no chosen label is
 * reported, though 全部 is an option in the panel. A confirmation without a value counts as ALL.
 */
const choiceFilter = (
  label: string,
  options: typeof products,
  value: number,
  onConfirm: (value: number) => void,
): Filter => ({
  label,
  text: value === ALL ? '' : options[value].label,
  panel: (panel) => (
    <ChoicePanel
      {...panel}
      title={label}
      options={options}
      all={ALL}
      value={value}
      onConfirm={(next) => onConfirm(next ?? ALL)}
    />
  ),
});

/**
 * The label of the open filter lives in the parent, which can thus close it when the tab changes
 * or a search starts.
 */
interface Props {
  open?: string;
  onOpen: (label?: string) => void;
}

/** Orders that officers lead on, and those whose contract was closed. */
export function InProgressOrders(filterBar: Props) {
  const [escrowDays, setEscrowDays] = useState<DayRange>([]);
  const [signingDays, setSigningDays] = useState<DayRange>([]);
  // Both choices share one object, so the list needs a single dependency for them. A change must
  // spread the old object, or the other choice would be lost.
  const [choices, setChoices] = useState({ product: ALL, payState: ALL });
  const { product, payState } = choices;
  // 0 is 在途单 and 1 is 已关闭; the request carries the number one higher, so `contractStatus` is 1 or
  // 2.
  const [statusIndex, setStatusIndex] = useState(0);
  // Loaded once for the life of the component, with the region stored at that moment; a later
  // change of region does not repeat it.
  const configuration = useLoad(() => systemApi.getUserConfigList(AppStorage.get('region') ?? ''), []);
  // Stays false while the configuration is loading, after a failure without data, and when the
  // answer lacks the field.
  const isAvailable = configuration.data?.configWarrantAllocationDto?.available ?? false;

  const list = usePagedList(
    (page) => {
      // The days of signing go into the general `startTime` and `endTime`, and those of the escrow
      // into the trusteeship pair; swapping the two would filter by the wrong date.
      const [startTime, endTime] = boundsOf(signingDays);
      const [startTrusteeshipDate, endTrusteeshipDate] = boundsOf(escrowDays);
      return warrantApi.warrantList({
        queryType: 0,
        value: '',
        warrantStatus: WARRANT_LIST.inProgress,
        startTime,
        endTime,
        size: 5,
        page,
        contractPayType: product,
        contractPayStatus: payState,
        startTrusteeshipDate,
        endTrusteeshipDate,
        contractStatus: statusIndex + 1,
      });
    },
    [escrowDays, signingDays, choices, statusIndex],
  );
  // Keeps the current filters, since the list itself is renewed and no state is touched.
  useRenewal(list.renew, 'refreshWarrantList');

  return (
    <FilterBar
      {...filterBar}
      filters={[
        dayFilter('托管日期', escrowDays, setEscrowDays),
        dayFilter('签约日期', signingDays, setSigningDays),
        choiceFilter('交易产品', products, product, (next) => setChoices({ ...choices, product: next })),
        choiceFilter('佣金状态', payStates, payState, (next) => setChoices({ ...choices, payState: next })),
      ]}
    >
      <CaptionTabs
        captions={['在途单', '已关闭']}
        index={statusIndex}
        onChange={(index) => (index === statusIndex ? list.refresh() : setStatusIndex(index))}
        style={styles.statuses}
      />
      <OrderList list={list} typeIndex={0} isAvailable={isAvailable} />
    </FilterBar>
  );
}

const styles = StyleSheet.create({ statuses: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR } });
