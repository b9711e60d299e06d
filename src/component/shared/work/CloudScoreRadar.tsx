/*
 * Draws the scores by dimension as a radar chart with the total in a disc over its centre. The
 * numbers pass through `radarOf` into the chart's option, while the total is an ordinary Pressable
 * in a layer above. The chart itself takes no touches, so the disc is the one part that can be
 * pressed.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Chart } from '@/component/shared/figures/Chart';
import { cloudScoreDimensions } from '@/core/cloudScore';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ChartOption } from '@/device/chartTypes';
import type { CloudScore } from '@/services/personalCenterService';

interface Props extends Pick<CloudScore, 'totalScore' | 'nums'> {
  /** Of the total in the middle. */
  onPress?: () => void;
}

/**
 * A missing total reads as 0, and missing numbers leave the axes without a polygon. Without
 * `onPress` the disc is disabled and not announced as a button.
 */
export const CloudScoreRadar = ({ totalScore = 0, nums = [], onPress }: Props) => (
  <View>
    <View style={styles.chart}>
      <Chart height={scaleSize(448)} option={radarOf(nums)} />
    </View>
    <View style={styles.middle}>
      <Pressable
        style={styles.total}
        onPress={onPress}
        disabled={!onPress}
        accessibilityRole={onPress && 'button'}
        accessibilityLabel={`云分 ${totalScore}`}
      >
        <Text style={styles.score}>{totalScore}</Text>
        <Text style={styles.unit}>云分</Text>
      </Pressable>
    </View>
  </View>
);

const LINE = '#D4E2F5';

/**
 * Numbers belong to dimensions by position alone: the first lies on the axis of the first entry in
 * `cloudScoreDimensions`, so reordering those entries moves the values to other names. Each
 * entry's value is the end of its axis; where that is 20, a score of 10 lies on the inner of the
 * two rings and 20 on the rim.
 */
const radarOf = (nums: number[]): ChartOption => ({
  // The points would stand far from the lines that grow towards them.
  animation: false,
  radar: {
    indicator: Object.entries(cloudScoreDimensions).map(([name, max]) => ({ name, max })),
    center: ['50%', '50%'],
    radius: '75%',
    splitNumber: 2,
    axisNameGap: 8,
    axisName: { color: TEXT_COLOR.T_666 },
    axisLine: { lineStyle: { type: 'dashed', color: LINE } },
    splitLine: { lineStyle: { color: LINE } },
    splitArea: { areaStyle: { color: ['#F3F8FE', '#FFFFFF'] } },
  },
  series: {
    type: 'radar',
    symbol: 'circle',
    symbolSize: 6,
    color: TEXT_COLOR.THEME,
    areaStyle: { opacity: 0.15 },
    // A polygon without points would tell the chart that there are no axes.
    data: nums.length ? [{ name: '查看细分明细', value: nums }] : [],
  },
});

/**
 * `middle` covers the whole chart to centre the disc, and `box-none` lets touches beside the disc
 * pass through it. The disc is a circle of 112 for a short total; a longer one widens it into a
 * pill, as `minWidth` is no upper limit and the radius stays half the height.
 */
const styles = StyleSheet.create({
  // A finger on it scrolls the page.
  chart: { pointerEvents: 'none' },
  middle: {
    ...StyleSheet.absoluteFillObject,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  total: {
    minWidth: scaleSize(112),
    height: scaleSize(112),
    paddingHorizontal: scaleSize(12),
    borderRadius: scaleSize(56),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.86)',
  },
  score: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.T_666 },
});
