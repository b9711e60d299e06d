/*
 * Shows an agent's notes of the last seven days as a bar chart. One list of kinds feeds both the
 * legend and the series, so names and colours agree between them, and the loaded trend supplies
 * the days and the counts.
 */
import { StyleSheet } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { Chart } from '@/component/shared/figures/Chart';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import type { ChartOption } from '@/device/chartTypes';
import { type FollowUpTrend, personalCenterApi } from '@/services/personalCenterService';
import { ChartLegend } from '../parts/ChartLegend';

/**
 * Each values entry names a field of the trend; as const keeps these names exact, so that they can
 * index it.
 */
const kinds = [
  { name: '房源跟进', values: 'houseValues', color: '#337DE0' },
  { name: '客源跟进', values: 'customerValues', color: '#3CB298' },
] as const;

/** What an agent has noted on houses and customers, day by day. */
export function FollowUpSection({ Id }: { Id: string }) {
  const notes = useLoad(() => personalCenterApi.getAgentFollowUps(Id), [Id]);
  return (
    <LoadedCard title="跟进统计 ｜ 近7天" load={notes} style={styles.card}>
      {(trend) => (
        <>
          <DividerLine />
          <ChartLegend kinds={kinds} />
          <Chart height={200} option={noteBars(trend)} />
        </>
      )}
    </LoadedCard>
  );
}

/**
 * The shared stack puts both kinds on one bar per day: 3 notes on houses and 2 on customers reach
 * 5. Since notes are whole, minInterval keeps fractions off the axis. A missing list leaves its
 * series empty.
 */
const noteBars = (trend: FollowUpTrend): ChartOption => ({
  grid: { left: 28, right: 4, top: 12, bottom: 24 },
  tooltip: { trigger: 'axis', axisPointer: { type: 'none' }, valueFormatter: (value) => `${value}条` },
  xAxis: {
    type: 'category',
    data: trend.xAxis ?? [],
    axisTick: { show: false },
    axisLine: { lineStyle: { color: '#EEEEEE' } },
    axisLabel: { color: '#999999' },
  },
  yAxis: { type: 'value', minInterval: 1, splitLine: { lineStyle: { type: 'dashed', color: '#EEEEEE' } } },
  series: kinds.map(({ name, values, color }) => ({
    type: 'bar' as const,
    name,
    color,
    stack: 'notes',
    barWidth: 8,
    data: trend[values] ?? [],
  })),
});

/**
 * The 200 is the height of the chart, which isn't scaled either; change both together.
 */
const styles = StyleSheet.create({ card: { minHeight: scaleSize(180) + 200 } });
