/*
 * Shows the orders of one agent in a tab per order kind, with the period, status and search of
 * each tab held in the agentDetails slice instead of local state. On opening, useFreshLists writes
 * the days and the search of the figures into every tab, before the OrderList components load.
 * Later changes go through apply, which writes one field for the current tab and then refreshes
 * that tab's list; the bar and the search box read their values back from the slice. Leaving the
 * screen resets the filters.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { ChoicePanel } from '@/component/shared/filters/ChoicePanel';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { SearchablePage } from '@/component/shared/lists/SearchablePage';
import { DateRangePanel } from '@/component/shared/pickers/DateRangePanel';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { actionTypes } from '@/core/actionTypes';
import { scaleSize } from '@/core/metrics';
import { RefreshState } from '@/core/paging/RefreshState';
import type { ScreenProps } from '@/core/routes';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { OperationAgentRow, OperationStoreRow } from '@/services/operationsRecords';
import { filterData } from '@/services/operationsService';
import { agentDetailActions } from '@/store/actions/agentDetailActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { AGENT_LISTS, type AgentListField } from '@/store/slices/agentDetailsReducer';
import { orderKinds } from '../parts/orderKinds';
import { OrderList } from './OrderList';

interface Params {
  item: OperationAgentRow;
  storeInfo: OperationStoreRow;
  /** Of the figures that the orders explain: the first and the last one. */
  days?: string[];
  /** What the figures were searched for. */
  searchText?: string;
}

const { agentDetailListChangePara, agentDetailListRefreshList, proofAgentDetailFilterIndex } = agentDetailActions;
/**
 * Captions and pages follow orderKinds, while the slice fields follow AGENT_LISTS. One index
 * serves both, so the two must keep the same order, or a tab would show the filters of another
 * kind.
 */
const names = orderKinds.map(({ name }) => name);

/** The orders behind the figures of one agent. */
export default function SingleAgentDetails({ params: { item, storeInfo, days, searchText } }: ScreenProps<Params>) {
  const dispatch = useAppDispatch();
  const [tabIndex, setTabIndex] = useState(0);
  const [open, setOpen] = useState<string>();
  const name = AGENT_LISTS[tabIndex];
  // Takes the whole slice, so the screen renders again when the fields of a tab that is not in
  // front change too.
  const shown = useAppSelector(({ agentDetails }) => agentDetails);
  // The field names are built from the prefix of the current tab. A range that holds the same day
  // twice, such as 2026-12-05 and 2026-12-05, is shown below as the single day 2026/12/05.
  const [range, status] = [shown[`${name}TimeShow`], shown[`${name}FilterShow`]];
  const searched = shown[`${name}SearchText`] ?? '';
  /** Nothing is known before the first answer. */
  const isCounted = shown[`${name}ListData`].length > 0 || shown[`${name}IsLoading`] === RefreshState.EmptyData;
  useFreshLists(days, searchText);

  // The new value has to be in the slice before the refresh is dispatched, so the order of the
  // three dispatches matters. Null stands for no search and no status.
  const apply = (field: AgentListField, value: unknown) => {
    dispatch(agentDetailListChangePara(field, value, tabIndex));
    dispatch(proofAgentDetailFilterIndex(tabIndex));
    // storeId comes after the spread, so the store that the screen was opened with wins over one
    // in the item.
    dispatch(agentDetailListRefreshList(tabIndex, { ...item, storeId: storeInfo.storeId }));
  };
  // Serves both the captions and the swipe. An open panel is closed because it holds the values of
  // the tab that is being left.
  const switchTab = (index: number) => {
    setOpen(undefined);
    setTabIndex(index);
  };

  return (
    <SearchablePage
      midView={<CaptionTabs captions={names} index={tabIndex} onChange={switchTab} style={styles.tabs} isFitted />}
      placeholder="请输入楼盘名称、楼盘地址"
      searchText={searched}
      onSearch={(text) => apply('SearchText', text || null)}
      onClear={() => searched && apply('SearchText', null)}
      onOpenSearch={() => setOpen(undefined)}
    >
      <FilterBar
        open={open}
        onOpen={setOpen}
        left={<Text style={styles.number}>{isCounted && `共${shown[`${name}Number`]}单`}</Text>}
        filters={[
          {
            label: '时间',
            text: [...new Set(range)].map((day) => day.replaceAll('-', '/')).join('—'),
            panel: (panel) => (
              <DateRangePanel {...panel} value={range} onConfirm={(chosen) => apply('Time', [...chosen])} />
            ),
          },
          {
            label: filterData.nameCN,
            text: filterData.value.find(({ value }) => value === status)?.label,
            // A status that is not among the options finds nothing and leaves the panel without a
            // choice. Confirming without a choice stores null, while a status of 0 is kept, since
            // only null and undefined are replaced.
            panel: (panel) => (
              <ChoicePanel
                {...panel}
                title="状态"
                options={filterData.value}
                value={filterData.value.find(({ value }) => value === status)?.value}
                onConfirm={(chosen) => apply('Filter', chosen ?? null)}
              />
            ),
          },
        ]}
      >
        <SwipePager
          index={tabIndex}
          onChange={switchTab}
          pages={names.map((key, kind) => ({
            key,
            content: <OrderList kind={kind} params={item} storeInfo={storeInfo} />,
          }))}
        />
      </FilterBar>
    </SearchablePage>
  );
}

/** The lists begin with the days and the search of the figures; the next agent finds nothing of this one. */
function useFreshLists(days: string[] = [], searchText = '') {
  const dispatch = useAppDispatch();
  // Before the lists ask for their first pages, which they do in an effect.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only what the screen opens with
  useLayoutEffect(() => {
    // Each tab has fields of its own, so all of them are filled here, not just the one in front.
    for (const tab of AGENT_LISTS.keys()) {
      dispatch(agentDetailListChangePara('Time', days, tab));
      dispatch(agentDetailListChangePara('SearchText', searchText || null, tab));
      dispatch(proofAgentDetailFilterIndex(tab));
    }
  }, []);
  // The outer function does nothing on mounting and only returns the cleanup, which runs when the
  // screen goes.
  useEffect(() => () => void dispatch({ type: actionTypes.AGENT_DETAILS_RESET_FILTER_PARA_ALL }), [dispatch]);
}

const styles = StyleSheet.create({
  tabs: { width: '100%' },
  number: { paddingLeft: scaleSize(16), fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
});
