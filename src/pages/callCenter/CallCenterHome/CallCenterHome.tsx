/*
 * Shows potential houses and potential customers in tabs, with a third tab for quotas when the
 * stored role is 'S'. The page owns the tab index, search text, filters and open panel, and passes
 * search, filter and the shared convert function down to the lists. Both clue tabs use the same
 * search text, but each has a filter of its own. On the quota tab there is no clue tab to look up,
 * and this switches off the search text, the filter and the tips.
 */
import Funnel from 'lucide-react-native/icons/funnel';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { SearchablePage } from '@/component/shared/lists/SearchablePage';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { AppStorage } from '@/core/AppStorage';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { type ClueFilter, clueKinds, isFiltered } from '@/services/clueKinds';
import { useClueConversion } from '../parts/useClueConversion';
import { ClueFilterPanel } from './ClueFilterPanel';
import { CustomerClues, HouseClues } from './ClueLists';
import { QuotaPage } from './QuotaPage';
import { TipsStrip } from './TipsStrip';

/**
 * The order must match the first two entries of `pages`, since one index addresses captions, clue
 * tabs and pages.
 */
const clueTabs = [
  { type: 'house', title: '潜在房源', placeholder: '请输入楼盘名称搜索' },
  { type: 'customer', title: '潜在客源', placeholder: '请搜索客源名称' },
] as const;

/** The owners whom a store's people call, and for its owner who may do so. */
export default function CallCenterHome() {
  // Computed once on mounting, so the captions cannot change in number while an index into them is
  // held.
  const [titles] = useState(() => [
    ...clueTabs.map(({ title }) => title),
    ...(AppStorage.get('Role') === 'S' ? ['配额配置'] : []),
  ]);
  const [index, setIndex] = useState(0);
  const [search, setSearch] = useState('');
  const [filters, setFilters] = useState<Record<'house' | 'customer', ClueFilter>>({ house: {}, customer: {} });
  const [panel, setPanel] = useState<string>();
  const convert = useClueConversion();
  useWholeScreen();
  // Undefined at index 2, the quota tab; the checks on `tab` below rely on that.
  const tab = clueTabs.at(index);

  // An open panel edits the filter of the tab being left, so it is closed along with the change.
  const showTab = (next: number) => {
    setPanel(undefined);
    setIndex(next);
  };
  const pages = [
    { key: 'houseList', content: <HouseClues search={search} filter={filters.house} convert={convert} /> },
    { key: 'customerList', content: <CustomerClues search={search} filter={filters.customer} convert={convert} /> },
    { key: 'quotaConfigure', content: <QuotaPage /> },
  ];

  return (
    <SearchablePage
      title="呼叫中心"
      placeholder={tab?.placeholder ?? ''}
      searchText={tab ? search : ''}
      onSearch={setSearch}
      onOpenSearch={() => setPanel(undefined)}
      hideUnderLine
      {...(!tab && { rightIcon: undefined })}
    >
      <FilterBar
        left={<CaptionTabs captions={titles} index={index} onChange={showTab} style={styles.tabs} />}
        open={panel}
        onOpen={setPanel}
        filters={
          tab
            ? [
                {
                  label: '筛选',
                  text: isFiltered(filters[tab.type]) ? '筛选' : '',
                  icon: Funnel,
                  // Confirming replaces the filter of the current tab and copies the other one
                  // over, so that choice survives.
                  panel: (shown) => (
                    <ClueFilterPanel
                      {...shown}
                      kinds={clueKinds[tab.type].filters}
                      value={filters[tab.type]}
                      onConfirm={(filter) => setFilters({ ...filters, [tab.type]: filter })}
                    />
                  ),
                },
              ]
            : []
        }
      >
        {tab && <TipsStrip />}
        <TabPages pages={pages} index={index} />
      </FilterBar>
    </SearchablePage>
  );
}

const styles = StyleSheet.create({ tabs: { height: '100%' } });
