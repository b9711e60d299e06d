/*
 * Picks a region for the list of one tab, by district and trade area or, except on tab 2, by metro
 * line and station. A pick goes to the store at once as a pending value, while the fields ending
 * in `Used` change on confirm, which also empties the other kind and refreshes the list. Both
 * pairs of columns write through the panel's `set`, and a pick in the first column loads the
 * second.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import { PickColumn, PickColumns } from '@/component/shared/houseFilters/PickColumn';
import { paraAt, resAt } from '@/core/houseKinds';
import { scaleSize } from '@/core/metrics';
import { isSameId } from '@/core/utils/isSameId';
import { houseListActions } from '@/store/actions/houseListActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import type { HouseParameters } from '@/store/houseParameters';
import { scrollToTopOf } from './useHouseSearch';

const ROW = 70;
/**
 * The ids are the values written to `RegionTypeIndex`; the checks below take 1 for metro and
 * anything else for districts.
 */
const BY_AREA = { id: 0, name: '区域' };
const BY_METRO = { id: 1, name: '地铁' };

interface Props {
  tabIndex: 0 | 1 | 2;
  isOpen: boolean;
  onClose: () => void;
}

/** District and trade area, or metro line and station; never both apply. */
export function RegionPanel({ tabIndex, isOpen, onClose }: Props) {
  const dispatch = useAppDispatch();
  const prefix = paraAt(tabIndex);
  const houseList = useAppSelector((state) => state.houseList);
  const [resets, setResets] = useState(0);
  // Tab 2 offers no metro, so its type index is not looked at.
  const byMetro = tabIndex !== 2 && houseList[`${prefix}RegionTypeIndex`] === 1;
  // One dispatch per field. The names go in without the tab's prefix, and `tabIndex` tells which
  // tab is meant.
  const set = (fields: Partial<HouseParameters>) => {
    for (const [field, value] of Object.entries(fields)) {
      dispatch(houseListActions.houseListChangeFilter(field, value, tabIndex));
    }
  };

  // Empties the pending picks of the kind shown and loads its second column as if nothing were
  // picked. The applied values stay, so the list keeps its filter until confirm.
  const resetCityTradeArea = () => {
    setResets(resets + 1);
    if (byMetro) {
      set({ MetroLineName: '', MetroSiteName: '' });
      dispatch(houseListActions.getMetroSiteList('')).catch(() => {});
      return;
    }
    set({ CityAreaId: '', TradeAreaId: '' });
    dispatch(houseListActions.getTradeArea());
  };

  const confirmCityTradeArea = () => {
    // Read from this render's state before any `set`, so that clearing fields below does not alter
    // what is applied.
    const area = houseList[`${prefix}CityAreaId`];
    const trade = houseList[`${prefix}TradeAreaId`];
    const line = withoutAny(houseList[`${prefix}MetroLineName`]);
    const site = withoutAny(houseList[`${prefix}MetroSiteName`]);
    if (byMetro) {
      // A station counts only if the list now loaded has it. One left over from another line is
      // applied as '', and the line alone remains.
      const isOffered = houseList.metroSiteData.some(({ name }) => name === site);
      set({ CityAreaId: '', TradeAreaId: '', CityAreaIdUsed: '', TradeAreaIdUsed: '' });
      // The district is gone, so the trade areas are loaded again without one.
      dispatch(houseListActions.getTradeArea());
      set({ MetroLineNameUsed: line, MetroSiteNameUsed: isOffered ? site : '' });
    } else {
      // The same check as for stations: a trade area that is not on offer is applied as '',
      // leaving just the district.
      const isOffered = houseList.tradeArea.some(({ id }) => isSameId(id, trade));
      set({ MetroLineName: '', MetroSiteName: '', MetroLineNameUsed: '', MetroSiteNameUsed: '' });
      set({ CityAreaIdUsed: area, TradeAreaIdUsed: isOffered ? trade : '' });
    }
    onClose();
    dispatch(houseListActions.refreshHouseList(resAt(tabIndex)));
    scrollToTopOf(tabIndex);
  };

  return (
    <PQModalBox
      isOpen={isOpen}
      onClosed={onClose}
      hasFooter
      onReset={resetCityTradeArea}
      onConfirm={confirmCityTradeArea}
      style={styles.panel}
      contentView={
        // New columns begin at the top.
        <PickColumns key={resets}>
          <PickColumn
            width={140}
            isOfKinds
            rowHeight={ROW}
            items={tabIndex === 2 ? [BY_AREA] : [BY_AREA, BY_METRO]}
            isPicked={({ id }) => (id === 1) === byMetro}
            onPick={({ id }) => set({ RegionTypeIndex: id })}
          />
          {byMetro ? <MetroColumns {...{ tabIndex, set }} /> : <AreaColumns {...{ tabIndex, set }} />}
        </PickColumns>
      }
    />
  );
}

/** "不限" is a choice of the panel, not a name to search for. */
const withoutAny = (name: string) => (name === '不限' ? '' : name);

interface ColumnsProps {
  tabIndex: number;
  set: (fields: Record<string, unknown>) => void;
}

function AreaColumns({ tabIndex, set }: ColumnsProps) {
  const dispatch = useAppDispatch();
  const houseList = useAppSelector((state) => state.houseList);
  const areaId = houseList[`${paraAt(tabIndex)}CityAreaId`];
  const tradeId = houseList[`${paraAt(tabIndex)}TradeAreaId`];
  return (
    <>
      <PickColumn
        width={216}
        rowHeight={ROW}
        items={houseList.cityArea}
        isPicked={({ id }) => isSameId(id, areaId)}
        onPick={({ id, name }) => {
          // A trade area belongs to its district, so a new district drops it. The key of the next
          // column changes too, which builds that column anew.
          set({ CityAreaId: id, TradeAreaId: '' });
          dispatch(houseListActions.getTradeArea(id, name));
        }}
      />
      <PickColumn
        key={areaId}
        rowHeight={ROW}
        items={houseList.tradeArea}
        isPicked={({ id }) => isSameId(id, tradeId)}
        onPick={({ id }) => set({ TradeAreaId: id })}
      />
    </>
  );
}

function MetroColumns({ tabIndex, set }: ColumnsProps) {
  const dispatch = useAppDispatch();
  const houseList = useAppSelector((state) => state.houseList);
  // An empty name shows as '不限', so '' and a picked '不限' mark the same row; `withoutAny` turns
  // both into '' on confirm.
  const line = houseList[`${paraAt(tabIndex)}MetroLineName`] || '不限';
  const site = houseList[`${paraAt(tabIndex)}MetroSiteName`] || '不限';
  return (
    <>
      <PickColumn
        width={216}
        rowHeight={ROW}
        items={houseList.metroLineData}
        isPicked={({ name }) => name === line}
        onPick={({ name }) => {
          // The old station need not be on the new line, so it goes back to '不限' before the
          // stations are asked for.
          set({ MetroLineName: name, MetroSiteName: '不限' });
          dispatch(houseListActions.getMetroSiteList(name)).catch(() => {});
        }}
      />
      <PickColumn
        key={line}
        rowHeight={ROW}
        items={houseList.metroSiteData}
        isPicked={({ name }) => name === site}
        onPick={({ name }) => set({ MetroSiteName: name })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  panel: { height: scaleSize(800) },
});
