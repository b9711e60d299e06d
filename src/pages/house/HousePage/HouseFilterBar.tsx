/*
 * Puts the region, sort and filter buttons above the lists and opens the matching panel over them.
 * The button texts are derived from the chips of the applied filters, so they follow the store
 * without state of their own. Which panel is open belongs to the parent: this component prepares
 * the store for the panel and then reports the choice through onChange.
 */
import type { ReactNode } from 'react';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { chipsOf } from '@/core/houseFilters/chips';
import { houseTabFilters } from '@/core/houseFilters/sections';
import { fieldsUnder, kindAt, paraAt } from '@/core/houseKinds';
import { houseListActions, houseTabLists } from '@/store/actions/houseListActions';
import { appStore, useAppDispatch, useAppSelector } from '@/store/appStore';
import type { RootState } from '@/store/rootReducer';
import { FilterPanel } from './FilterPanel';
import { RegionPanel } from './RegionPanel';
import { SortPanel } from './SortPanel';

interface Props {
  tabIndex: 0 | 1 | 2;
  /** The text of the open panel's button. */
  panel: string | undefined;
  onChange: (panel: string | undefined) => void;
  reloadWords: (tabIndex: number) => Promise<void>;
  /** The lists, which the panels slide over. */
  children: ReactNode;
}

/** What the three buttons say: the place, the sort and the number of filters that apply. */
function labelsOf({ houseList, ...state }: RootState, tabIndex: 0 | 1 | 2) {
  const prefix = paraAt(tabIndex);
  const sources = {
    sections: houseTabFilters[tabIndex],
    lists: houseTabLists({ houseList, ...state }),
    districts: houseList.cityAreaTrade,
    sortOptions: houseList[`${kindAt(tabIndex)}_Sort`],
  };
  const chips = chipsOf(fieldsUnder(prefix, houseList), sources);
  // Takes the keys in order of preference and returns the first value that is not empty, so a
  // trade area wins over the city area it lies in.
  const textOf = (...keys: string[]) => keys.map((key) => chips.find((chip) => chip.key === key)?.value).find(Boolean);
  // Place, search text and school are not counted as filters. With chips for CityAreaName,
  // OrderByType and two others, the count is 2 and the button says "筛选 2".
  const outside = [
    'SearchTextUsed',
    'SchoolObjUsed',
    'CityAreaName',
    'TradeAreaName',
    'MetroLineName',
    'MetroSiteName',
  ];
  const filters = chips.filter(({ key }) => key !== 'OrderByType' && !outside.includes(key)).length;
  // The selector's result is compared by identity. A string with the same content counts as equal,
  // whereas a new array would re-render the bar on every store change.
  return JSON.stringify([
    textOf('TradeAreaName', 'CityAreaName', 'MetroSiteName', 'MetroLineName') ?? '',
    textOf('OrderByType') ?? '',
    filters ? `筛选 ${filters}` : '',
  ]);
}

export function HouseFilterBar({ tabIndex, panel, onChange, reloadWords, children }: Props) {
  const dispatch = useAppDispatch();
  // Unpacks the three texts in the order labelsOf wrote them.
  const [region, sort, filter] = JSON.parse(useAppSelector((state) => labelsOf(state, tabIndex))) as string[];

  // Undefined closes the panel and skips the preparation. The names compared here must match the
  // labels of the filters below.
  const open = (next: string | undefined) => {
    const box = `${kindAt(tabIndex)}SearchBlockModalVisible` as const;
    // The search block modal is closed first if it is open. The store is read at the moment of the
    // press, which spares a subscription.
    if (next && appStore.getState().houseList[box]) dispatch(houseListActions.houseSearchChangePara(box, false));
    if (next === '区域') dispatch(houseListActions.proofAreaIndex(tabIndex));
    if (next === '筛选') dispatch(houseListActions.proofFilterIndex(tabIndex));
    onChange(next);
  };

  return (
    <FilterBar
      open={panel}
      onOpen={open}
      filters={[
        { label: '区域', text: region, panel: (shown) => <RegionPanel tabIndex={tabIndex} {...shown} /> },
        { label: '排序', text: sort, panel: (shown) => <SortPanel tabIndex={tabIndex} {...shown} /> },
        {
          label: '筛选',
          text: filter,
          panel: (shown) => <FilterPanel tabIndex={tabIndex} {...shown} reloadWords={reloadWords} />,
        },
      ]}
    >
      {children}
    </FilterBar>
  );
}
