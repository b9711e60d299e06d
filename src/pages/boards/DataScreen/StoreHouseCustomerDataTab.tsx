/*
 * Shows houses, stores and customers of one city and period. House and customer totals pass
 * through `barsOf` into the same four bars, while the two store replies go on to
 * `StoreStatistics`. The house load also depends on the kind of house chosen in its card, so that
 * switch leaves the other loads alone. Which bar is chosen is kept here for both cards, outside
 * the loaded content, and so outlasts a new reply.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { useIsShown } from '@/core/hooks/useIsShown';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { numberFormat } from '@/core/utils/money';
import { dataScreenApi, type StockTotals, type StockType } from '@/services/dataScreenService';
import { CardScroll } from '../parts/CardScroll';
import { ScreenPeriodFilter } from '../parts/ScreenPeriodFilter';
import { freshFilter, requestOf } from '../parts/screenPeriod';
import { type TotalBar, TotalBars } from '../parts/TotalBars';
import { openDetail } from './openDetail';
import { StoreStatistics } from './StoreStatistics';
import { useScreenLoad } from './useScreenLoad';

/**
 * The ids have to run from 1 in this order, since the tab shown as active is the id less one: id 2
 * is caption 1.
 */
const houseFilters: { name: string; id: StockType }[] = [
  { name: '在售', id: 1 },
  { name: '资料盘', id: 2 },
];

/**
 * Matched with `colorList` by position. The position is also what a tap reports and what the
 * chosen bar is stored as, so moving an entry changes the bar that is chosen at the start.
 */
const columns = [
  { name: '总数', field: 'totalNum' },
  { name: '新增', field: 'addNum' },
  { name: '带看', field: 'lookNum' },
  { name: '成交', field: 'dealNum' },
] as const;

/** From the lower left to the upper right. */
const colorList = [
  ['#FF6A3D', '#FBD249'],
  ['#AFBFE7', '#495DA3'],
  ['#45E0B0', '#21BE78'],
  ['#1677FF', '#7444FC'],
] as const;

/**
 * A total that is absent counts as 0, so there are four bars whatever the reply holds.
 */
const barsOf = (totals: StockTotals): TotalBar[] =>
  columns.map(({ name, field }, index) => ({ name, value: totals[field] ?? 0, colors: colorList[index] }));

/** What a city holds and wins: houses, stores with their staff, and customers. */
export function StoreHouseCustomerDataTab() {
  const [filter, setFilter] = useState(freshFilter);
  const [categorizeFilterIndex, setCategorizeFilterIndex] = useState<StockType>(1);
  // No house bar is chosen at first, whereas the customer card begins with index 3, the last of
  // `columns`.
  const [barIndex, setBarIndex] = useState<number>();
  const [showCustomerIndex, setShowCustomerIndex] = useState<number | undefined>(3);

  // Does what `useScreenLoad` does, but written out, because the request carries the house type
  // besides the filter. Both values stand in the dependency list; without the type there,
  // switching between the two kinds would not count as a change. The quiet flag is turned round
  // because the service takes the opposite one, whether to show loading.
  const houseData = useLoad(
    (isQuiet) => dataScreenApi.getHouseData({ ...requestOf(filter), type: categorizeFilterIndex }, !isQuiet),
    [filter, categorizeFilterIndex],
    { isWaiting: !useIsShown() },
  );
  const storeData = useScreenLoad(dataScreenApi.getStoreData, filter);
  const storeDataLine = useScreenLoad(dataScreenApi.getStoreDataLine, filter);
  const customerData = useScreenLoad(dataScreenApi.getCustomerData, filter);
  // Makes a state updater for the bar that was tapped. With bar 3 chosen, a tap on 3 gives
  // undefined and clears the choice, and a tap on 1 gives 1. Working from the previous state lets
  // one helper serve both cards.
  const other = (index: number) => (chosen?: number) => (chosen === index ? undefined : index);

  return (
    <ScreenPeriodFilter filter={filter} setFilter={setFilter} hasCity>
      <CardScroll>
        <LoadedCard
          title="房源数据"
          load={houseData}
          onMore={openDetail('房源数据分析', filter, categorizeFilterIndex)}
          beside={
            <CaptionTabs
              captions={houseFilters.map(({ name }) => name)}
              index={categorizeFilterIndex - 1}
              onChange={(index) => setCategorizeFilterIndex(houseFilters[index].id)}
              style={styles.switch}
            />
          }
          style={styles.totals}
        >
          {(totals) => (
            <TotalBars
              bars={barsOf(totals)}
              valueText={numberFormat}
              isDiagonal
              chosen={barIndex}
              onTap={(index) => setBarIndex(other(index))}
            />
          )}
        </LoadedCard>
        <StoreStatistics filter={filter} storeData={storeData} storeDataLine={storeDataLine} />
        <LoadedCard
          title="客源数据"
          load={customerData}
          onMore={openDetail('客源数据分析', filter)}
          style={styles.totals}
        >
          {(totals) => (
            <TotalBars
              bars={barsOf(totals)}
              valueText={numberFormat}
              isDiagonal
              chosen={showCustomerIndex}
              onTap={(index) => setShowCustomerIndex(other(index))}
            />
          )}
        </LoadedCard>
      </CardScroll>
    </ScreenPeriodFilter>
  );
}

/**
 * Shared by the house and the customer card, so a change of height moves both.
 */
const styles = StyleSheet.create({
  switch: { width: scaleSize(260), height: scaleSize(60) },
  // As high as with its figures, so that nothing below moves.
  totals: { minHeight: scaleSize(130) + 220 },
});
