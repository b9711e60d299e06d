/*
 * Holds three tabs, for companies, stores and opening steps, under one header whose search and
 * filter work on the tab that is shown. Each tab has its own question, kept in one array by the
 * tab's place, so switching loses nothing. The lists get their question from here and load by it;
 * changes go through ask. A company card can lead over to the store tab, narrowed to that company.
 */
import Funnel from 'lucide-react-native/icons/funnel';
import Plus from 'lucide-react-native/icons/plus';
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { ChoicePanel } from '@/component/shared/filters/ChoicePanel';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { FilterChips } from '@/component/shared/houseFilters/FilterChips';
import { SearchLayer } from '@/component/shared/lists/SearchLayer';
import { Page } from '@/component/shared/page/Page';
import { HeaderTabs } from '@/component/shared/tabs/HeaderTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { NavigationService } from '@/core/NavigationService';
import type { CompanyRow } from '@/services/expansionService';
import { companyStateEnum, StoreOpeningStepsStateEnum } from '../parts/states';
import { useIsSpecialist } from '../parts/useIsSpecialist';
import { type Asked, everything } from './asked';
import { CompanyList } from './CompanyList';
import { StoreList } from './StoreList';
import { StoreOpeningSteps } from './StoreOpeningSteps';

const STORE_WORDS = '公司名称、门店名称、法人姓名、地址';

/**
 * The order counts: the questions, the pages of the pager and the numbers below go by the same
 * places, so a tab must be moved in all of them at once.
 */
const tabs = [
  { title: '公司管理', placeholder: '公司名称、法人姓名、地址', filter: '审核状态', states: companyStateEnum },
  { title: '门店管理', placeholder: STORE_WORDS, filter: '审核状态', states: companyStateEnum },
  { title: '开业清单', placeholder: STORE_WORDS, filter: '开业状态', states: StoreOpeningStepsStateEnum },
];
const [COMPANIES, STORES] = [0, 1];

/** The companies and stores that join the network, up to the day they open. */
export default function CompanyManage() {
  const isSpecialist = useIsSpecialist();
  const [tabIndex, setTabIndex] = useState(COMPANIES);
  // The tabs can start from one shared object because ask copies an entry before it changes it.
  const [asked, setAsked] = useState(tabs.map(() => everything));
  const [isSearching, setSearching] = useState(false);
  // Undefined means that no filter panel is open.
  const [panel, setPanel] = useState<string>();
  const { placeholder, filter, states } = tabs[tabIndex];
  const { searchText, state, companyInfos } = asked[tabIndex];

  // Replaces the question of one tab and keeps the others as the same objects, so only the list
  // concerned sees a change. Working from the held value lets two changes in a row build on each
  // other.
  const ask = (change: Partial<Asked>, tab = tabIndex) =>
    setAsked((held) => held.map((one, index) => (index === tab ? { ...one, ...change } : one)));
  // The panel closes first, as its title and choices belong to the tab that is being left.
  const showTab = (index: number) => {
    setPanel(undefined);
    setTabIndex(index);
  };
  // Shared by both forms of the header below, where it sits in different places.
  const search = {
    icon: Search,
    open: () => {
      setPanel(undefined);
      setSearching(true);
    },
  };
  // A company with exactly one known store leads straight to that store, as a list of one would be
  // a needless step. The number may come as text, so "1" counts too.
  const queryCompanyOwnershipStore = (company: CompanyRow, tab: number) => {
    if (Number(company.storeNum) === 1 && company.storeId) {
      return NavigationService.goPage({ storeDetails: { id: company.storeId } }, 'StoreDetails');
    }
    showTab(tab);
    // The tab is named outright, because tabIndex still holds the old one in this render. With 3
    // stores and tab 1, the store tab opens with the company as its filter and keeps its own text
    // and state.
    ask({ companyInfos: company }, tab);
  };

  // The plus takes the first place on the right only for a specialist on the company tab and moves
  // the search to the second; otherwise the search stands first.
  const canAdd = isSpecialist && tabIndex === COMPANIES;
  const right = canAdd
    ? {
        rightIcon: Plus,
        rightIconLabel: '新增公司',
        rightClick: () => NavigationService.goPage({}, 'AddCompanyInfo'),
        rightIconExtro: search.icon,
        rightIconExtroLabel: '搜索',
        rightExtroClick: search.open,
      }
    : { rightIcon: search.icon, rightIconLabel: '搜索', rightClick: search.open };
  // Text and company show as chips that can be taken off one by one. The state has no chip: it
  // marks the filter button instead, and is changed in the panel.
  const chips = [
    ...(searchText ? [{ key: 'searchText', value: searchText }] : []),
    ...(companyInfos ? [{ key: 'companyInfos', value: companyInfos.name }] : []),
  ];

  return (
    <Page midView={<HeaderTabs tabs={tabs} index={tabIndex} onChange={showTab} />} {...right}>
      <FilterBar
        open={panel}
        onOpen={setPanel}
        left={
          <FilterChips
            isInBar
            chips={chips}
            onRemove={({ key }) => ask(key === 'searchText' ? { searchText: '' } : { companyInfos: undefined })}
          />
        }
        filters={[
          {
            label: '筛选',
            text: state === null ? undefined : '筛选',
            icon: Funnel,
            // The panel knows "nothing chosen" as undefined and the question as null, so it is
            // turned round on the way in and out. Using ?? rather than || keeps a key of 0 intact.
            panel: (shown) => (
              <ChoicePanel
                {...shown}
                title={filter}
                column={3}
                options={states.map(({ key, name }) => ({ label: name, value: key }))}
                value={state ?? undefined}
                onConfirm={(chosen) => ask({ state: chosen ?? null })}
              />
            ),
          },
        ]}
      >
        <SwipePager
          index={tabIndex}
          onChange={showTab}
          pages={[
            {
              key: 'CompanyList',
              content: <CompanyList asked={asked[COMPANIES]} queryCompanyOwnershipStore={queryCompanyOwnershipStore} />,
            },
            { key: 'StoreList', content: <StoreList asked={asked[STORES]} /> },
            { key: 'StoreOpeningSteps', content: <StoreOpeningSteps asked={asked[2]} /> },
          ]}
        />
      </FilterBar>
      <SearchLayer
        isOpen={isSearching}
        placeholder={placeholder}
        text={searchText}
        onSearch={(text) => {
          // The text goes to the tab that is shown, and its state and company stay as they are.
          // Cancelling closes the layer and leaves the old question in force.
          setSearching(false);
          ask({ searchText: text });
        }}
        onCancel={() => setSearching(false)}
      />
    </Page>
  );
}
