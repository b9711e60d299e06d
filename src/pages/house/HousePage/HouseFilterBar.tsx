import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { DropButton } from '@/component/shared/houseFilters/DropButton';
import { chipsOf } from '@/core/houseFilters/chips';
import { houseTabFilters } from '@/core/houseFilters/sections';
import { fieldsUnder, kindAt, paraAt } from '@/core/houseKinds';
import { scaleSize } from '@/core/metrics';
import { houseListActions, houseTabLists } from '@/store/actions/houseListActions';
import { appStore, useAppDispatch, useAppSelector } from '@/store/appStore';
import type { RootState } from '@/store/rootReducer';
import { FilterPanel } from './FilterPanel';
import { RegionPanel } from './RegionPanel';
import { SortPanel } from './SortPanel';

export type HousePanel = 'region' | 'sort' | 'filter';

interface Props {
  tabIndex: 0 | 1 | 2;
  panel: HousePanel | undefined;
  onChange: (panel: HousePanel | undefined) => void;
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
  const textOf = (...keys: string[]) => keys.map((key) => chips.find((chip) => chip.key === key)?.value).find(Boolean);
  const outside = [
    'SearchTextUsed',
    'SchoolObjUsed',
    'CityAreaName',
    'TradeAreaName',
    'MetroLineName',
    'MetroSiteName',
  ];
  const filters = chips.filter(({ key }) => key !== 'OrderByType' && !outside.includes(key)).length;
  return JSON.stringify([
    textOf('TradeAreaName', 'CityAreaName', 'MetroSiteName', 'MetroLineName') ?? '',
    textOf('OrderByType') ?? '',
    filters ? `筛选 ${filters}` : '',
  ]);
}

export function HouseFilterBar({ tabIndex, panel, onChange, reloadWords, children }: Props) {
  const dispatch = useAppDispatch();
  const [region, sort, filter] = JSON.parse(useAppSelector((state) => labelsOf(state, tabIndex))) as string[];
  const close = () => onChange(undefined);
  /** A panel tells that it has slid shut when another one may be open already. */
  const closeOf = (closed: HousePanel) => () => {
    if (panel === closed) close();
  };

  const toggle = (next: HousePanel) => {
    if (panel === next) return close();
    const box = `${kindAt(tabIndex)}SearchBlockModalVisible` as const;
    if (appStore.getState().houseList[box]) dispatch(houseListActions.houseSearchChangePara(box, false));
    if (next === 'region') dispatch(houseListActions.proofAreaIndex(tabIndex));
    if (next === 'filter') dispatch(houseListActions.proofFilterIndex(tabIndex));
    onChange(next);
  };

  const button = (name: HousePanel, idle: string, applied: string) => (
    <DropButton
      style={styles.button}
      idle={idle}
      applied={applied}
      isOpen={panel === name}
      onPress={() => toggle(name)}
    />
  );

  return (
    <>
      <View style={styles.bar}>
        {button('region', '区域', region)}
        {button('sort', '排序', sort)}
        {button('filter', '筛选', filter)}
      </View>
      <DividerLine />
      <View style={styles.area}>
        {children}
        <RegionPanel tabIndex={tabIndex} isOpen={panel === 'region'} onClose={closeOf('region')} />
        <SortPanel tabIndex={tabIndex} isOpen={panel === 'sort'} onClose={closeOf('sort')} />
        <FilterPanel
          tabIndex={tabIndex}
          isOpen={panel === 'filter'}
          onClose={closeOf('filter')}
          reloadWords={reloadWords}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: scaleSize(80), paddingHorizontal: scaleSize(16) },
  button: { flex: 1 },
  area: { flex: 1, overflow: 'hidden' },
});
