/*
 * Lists the splits of commissions page by page, narrowed by status tab, signing days, type of
 * business and search text. The four choices live in this component's state and feed one query, so
 * changing any of them leads to a new load. A decision made on another screen arrives as an event
 * and renews the list. The rows themselves are drawn by ExamineCard, which opens the detail.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ChoicePanel } from '@/component/shared/filters/ChoicePanel';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchablePage, SearchedText } from '@/component/shared/lists/SearchablePage';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { DateRangePanel } from '@/component/shared/pickers/DateRangePanel';
import type { DayRange } from '@/component/shared/pickers/range';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { useEvent } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import { commissionExamineApi } from '@/services/commissionExamineService';
import { EXAMINE_ROW, ExamineCard } from './ExamineCard';

/**
 * The tab index is a position in this array, and the key at that position is what the query sends.
 * Captions are taken from the same array, so reordering it keeps tabs and queries in step.
 */
const examineStatus = [
  { key: 0, label: '待审核' },
  { key: 1, label: '已通过' },
  { key: -1, label: '已驳回' },
  { key: 2, label: '已关闭' },
];

const ALL = 0;
/**
 * Each value must equal its position, because the filter's text is looked up with the value as
 * index: 2 finds '租赁'.
 */
const businessType = [
  { value: ALL, label: '全部' },
  { value: 1, label: '二手买卖' },
  { value: 2, label: '租赁' },
];

/** The splits of commissions that the regional manager judges. */
export default function AchievementExamineList() {
  const [tabIndex, setTabIndex] = useState(0);
  const [businessTypeKey, setBusinessTypeKey] = useState<number>(ALL);
  const [signingDate, setSigningDate] = useState<DayRange>([]);
  const [searchText, setSearchText] = useState('');
  // A single label is held, so no two filters can be open at once.
  const [openFilter, setOpenFilter] = useState<string>();

  // Whatever the query reads from state must also stand in the list of dependencies, or a change
  // of it would not load anew. With no days chosen both times are null. A single day is sent as
  // start and as end.
  const list = usePagedList(
    (page) =>
      commissionExamineApi.getExamineList({
        examineStatus: examineStatus[tabIndex].key,
        contractType: businessTypeKey,
        startTime: signingDate[0] ?? null,
        endTime: signingDate[1] ?? signingDate[0] ?? null,
        size: 5,
        page,
        searchKeyword: searchText,
      }),
    [tabIndex, businessTypeKey, signingDate, searchText],
  );
  // tellOfDecision emits this event after a split was passed or sent back.
  useEvent('onloadExamineList', list.renew);

  // Pressing the tab that is already open refreshes the list, since setting the same index would
  // change no state and so load nothing. An open filter is closed in both cases.
  const chooseTab = (index: number) => {
    setOpenFilter(undefined);
    if (index === tabIndex) list.refresh();
    else setTabIndex(index);
  };

  // A row's key joins the contract with its position, so a contract that comes twice still gets
  // two different keys. The row height is the one that ExamineCard gives itself.
  return (
    <SearchablePage
      title="业绩审核"
      placeholder="合同编号、房源编号、客源编号、客户姓名、签约人、签约店组"
      searchText={searchText}
      onSearch={setSearchText}
      onOpenSearch={() => setOpenFilter(undefined)}
      ownsSearchedText
    >
      <CaptionTabs
        captions={examineStatus.map(({ label }) => label)}
        index={tabIndex}
        onChange={chooseTab}
        style={styles.tabs}
      />
      <FilterBar
        open={openFilter}
        onOpen={setOpenFilter}
        filters={[
          {
            label: '签约时间',
            text: signingDate.join('-'),
            panel: (panel) => <DateRangePanel {...panel} value={signingDate} onConfirm={setSigningDate} />,
          },
          {
            label: '业务类型',
            text: businessTypeKey === ALL ? '' : businessType[businessTypeKey].label,
            // A panel that confirms without a choice passes undefined, which the default turns
            // into ALL.
            panel: (panel) => (
              <ChoicePanel
                {...panel}
                title="业务类型"
                options={businessType}
                all={ALL}
                value={businessTypeKey}
                onConfirm={(chosen = ALL) => setBusinessTypeKey(chosen)}
              />
            ),
          },
        ]}
      >
        <SearchedText text={searchText} onClear={() => setSearchText('')} />
        <PagedList
          list={list}
          skeleton="examineList"
          keyExtractor={({ contractId }, index) => `${contractId}${index}`}
          rowHeight={() => scaleSize(EXAMINE_ROW)}
          renderItem={(row) => <ExamineCard row={row} />}
        />
      </FilterBar>
    </SearchablePage>
  );
}

const styles = StyleSheet.create({ tabs: { backgroundColor: '#FFFFFF' } });
