/*
 * Shows a city's earnings in three cards under one filter of city and period. The first two cards
 * share a single reply, so the turnover bars and the performance analysis belong to the same
 * request; the chart over time has a load of its own. A change of filter goes to both loads, and
 * the detail screen opened from the first card gets the same filter.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { scaleSize } from '@/core/metrics';
import { numberFormatPrice, numberFormatUnit } from '@/core/utils/money';
import { dataScreenApi } from '@/services/dataScreenService';
import { CardScroll } from '../parts/CardScroll';
import { ScreenPeriodFilter } from '../parts/ScreenPeriodFilter';
import { freshFilter } from '../parts/screenPeriod';
import { TotalBars } from '../parts/TotalBars';
import { Yuan } from '../parts/Yuan';
import { CommissionAnalysis } from './CommissionAnalysis';
import { CommissionStatistics } from './CommissionStatistics';
import { openDetail } from './openDetail';
import { useScreenLoad } from './useScreenLoad';

/** From head to foot. */
const gmvColors = [
  ['#45D9E0', '#21BE78'],
  ['#FB9425', '#F5A623'],
  ['#4FEEF7', '#27D9EC'],
  ['#F08D8C', '#E64340'],
] as const;

/**
 * Paired with `gmvColors` by position, so an entry added, removed or moved here needs the same
 * change there.
 */
const gmvKinds = [
  { name: '买卖', line: 'tradeData' },
  { name: '租赁', line: 'rentData' },
  { name: '新房内渠', line: 'xfData' },
  { name: '新房外渠', line: 'xfOperateData' },
] as const;

/**
 * Number and unit are worked out separately from the same amount and then joined, so both calls
 * must get the amount unrounded and unchanged.
 */
const amountText = (amount: number) => numberFormatPrice(amount) + numberFormatUnit(amount);

/** What a city earns. */
export function PerformanceTab() {
  // Kept in the tab rather than in the screen, so that a choice made here leaves the other tabs
  // alone.
  const [filter, setFilter] = useState(freshFilter);
  // The reply is used twice below. Splitting it into two loads would let the two cards show
  // different moments.
  const GMVAndPerformanceData = useScreenLoad(dataScreenApi.getGmvCommission, filter);
  const performanceBarData = useScreenLoad(dataScreenApi.getDealCommissionStatistics, filter);

  return (
    <ScreenPeriodFilter filter={filter} setFilter={setFilter} hasCity>
      <CardScroll>
        <LoadedCard
          title="GMV分析"
          load={GMVAndPerformanceData}
          onMore={openDetail('GMV分析', filter)}
          style={styles.gmv}
        >
          {(data) => (
            <View>
              <Yuan amount={data.allGmv} isLarge />
              <TotalBars
                valueText={amountText}
                bars={gmvKinds.map(({ name, line }, index) => {
                  // The pairs are written from head to foot but handed over foot first, so they
                  // are swapped here: the first bar gets '#21BE78' and then '#45D9E0'.
                  const [head, foot] = gmvColors[index];
                  // A business that is missing from the reply keeps its bar, with a value of 0, so
                  // the places of the others and their colours hold.
                  return { name, value: data[line]?.gmv ?? 0, colors: [foot, head] };
                })}
              />
            </View>
          )}
        </LoadedCard>
        <LoadedCard title="业绩分析" load={GMVAndPerformanceData} style={styles.analysis}>
          {(data) => <CommissionAnalysis data={data} hasSeveralYears={filter.DateYear.length > 1} />}
        </LoadedCard>
        <LoadedCard title="业绩统计" load={performanceBarData} style={styles.statistics}>
          {(barData) => <CommissionStatistics barData={barData} />}
        </LoadedCard>
      </CardScroll>
    </ScreenPeriodFilter>
  );
}

// As high as they are with their figures, so that nothing below moves.
const styles = StyleSheet.create({
  gmv: { minHeight: scaleSize(120) + 260 },
  analysis: { minHeight: scaleSize(700) },
  statistics: { minHeight: scaleSize(180) + 320 },
});
