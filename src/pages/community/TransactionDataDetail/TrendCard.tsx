/*
 * Draws one trend as a titled card with a switch between periods. A press calls trend.choose,
 * which reloads the figures; the new tabIndex and data come back through the trend prop, so the
 * card keeps no state of its own.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Chart } from '@/component/shared/figures/Chart';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ChartOption } from '@/device/chartTypes';
import type { Trend } from './useTrend';

interface Props<Series> {
  title: string;
  /** Of the figures, beside the title. */
  unit?: string;
  trend: Trend<Series>;
  optionOf: (series: Series) => ChartOption;
}

/**
 * Serves both as the chart's height and as the minimum of its frame, so the card does not collapse
 * while there is no chart.
 */
const HEIGHT = 200;
/**
 * The position is the meaning: useTrend asks for type index + 1, so 按周 sends 1 and 按月 sends 2.
 * Reordering would swap the figures.
 */
const PERIODS = ['按周', '按月'];

export const TrendCard = <Series,>({ title, unit, trend, optionOf }: Props<Series>) => (
  <TitledCard
    title={title}
    beside={
      <>
        <Text style={styles.unit}>{unit}</Text>
        {PERIODS.map((period, index) => (
          <Pressable
            key={period}
            onPress={() => trend.choose(index)}
            hitSlop={10}
            accessibilityRole="tab"
            aria-selected={index === trend.tabIndex}
          >
            <Text style={[styles.period, index === trend.tabIndex && styles.chosen]}>{period}</Text>
          </Pressable>
        ))}
      </>
    }
  >
    <View style={styles.chart}>
      <LoadedPart load={trend}>{(series) => <Chart option={optionOf(series)} height={HEIGHT} />}</LoadedPart>
    </View>
  </TitledCard>
);

/**
 * The unit's text is rendered even when empty, and its flex pushes the periods to the right edge.
 */
const styles = StyleSheet.create({
  unit: { flex: 1, marginLeft: scaleSize(16), fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  period: {
    marginLeft: scaleSize(32),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.T_999,
  },
  chosen: { color: TEXT_COLOR.THEME },
  chart: { minHeight: HEIGHT },
});
