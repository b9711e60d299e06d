import Search from 'lucide-react-native/icons/search';
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { ChoicePanel } from '@/component/shared/filters/ChoicePanel';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { SearchLayer } from '@/component/shared/lists/SearchLayer';
import { Page } from '@/component/shared/page/Page';
import { DateRangePanel } from '@/component/shared/pickers/DateRangePanel';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { actionTypes } from '@/core/actionTypes';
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
const names = orderKinds.map(({ name }) => name);

/** The orders behind the figures of one agent. */
export default function SingleAgentDetails({ params: { item, storeInfo, days, searchText } }: ScreenProps<Params>) {
  const dispatch = useAppDispatch();
  const [tabIndex, setTabIndex] = useState(0);
  const [open, setOpen] = useState<string>();
  const [isSearching, setSearching] = useState(false);
  const name = AGENT_LISTS[tabIndex];
  const shown = useAppSelector(({ agentDetails }) => agentDetails);
  const [range, status] = [shown[`${name}TimeShow`], shown[`${name}FilterShow`]];
  useFreshLists(days, searchText);

  const apply = (field: AgentListField, value: unknown) => {
    dispatch(agentDetailListChangePara(field, value, tabIndex));
    dispatch(proofAgentDetailFilterIndex(tabIndex));
    dispatch(agentDetailListRefreshList(tabIndex, item));
  };
  const switchTab = (index: number) => {
    setOpen(undefined);
    setTabIndex(index);
  };

  return (
    <Page
      midView={<CaptionTabs captions={names} index={tabIndex} onChange={switchTab} style={styles.tabs} isFitted />}
      rightIcon={Search}
      rightIconLabel="搜索"
      isRightIconActive={Boolean(shown[`${name}SearchText`])}
      rightClick={() => {
        setOpen(undefined);
        setSearching(true);
      }}
    >
      <FilterBar
        open={open}
        onOpen={setOpen}
        left={<Text style={styles.number}>共{shown[`${name}Number`]}单</Text>}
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
      <SearchLayer
        isOpen={isSearching}
        placeholder="请输入楼盘名称、楼盘地址"
        text={shown[`${name}SearchText`] ?? ''}
        onClear={() => shown[`${name}SearchText`] && apply('SearchText', null)}
        onCancel={() => setSearching(false)}
        onSearch={(text) => {
          setSearching(false);
          apply('SearchText', text || null);
        }}
      />
    </Page>
  );
}

/** The lists begin with the days and the search of the figures; the next agent finds nothing of this one. */
function useFreshLists(days: string[] = [], searchText = '') {
  const dispatch = useAppDispatch();
  // Before the lists ask for their first pages, which they do in an effect.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only what the screen opens with
  useLayoutEffect(() => {
    for (const tab of AGENT_LISTS.keys()) {
      dispatch(agentDetailListChangePara('Time', days, tab));
      dispatch(agentDetailListChangePara('SearchText', searchText || null, tab));
      dispatch(proofAgentDetailFilterIndex(tab));
    }
  }, []);
  useEffect(() => () => void dispatch({ type: actionTypes.AGENT_DETAILS_RESET_FILTER_PARA_ALL }), [dispatch]);
}

const styles = StyleSheet.create({
  tabs: { width: '100%' },
  number: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
});
