/*
 * Shows a talent's results against the standard as a radar chart, with a legend above it. The
 * chart's option comes from talentRadar, and the legend takes its colours and the standard's name
 * from the same module, so both sides change together.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Chart } from '@/component/shared/figures/Chart';
import { LegendSwatch } from '@/component/shared/figures/LegendSwatch';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { TalentInfo } from '@/services/directoryService';
import { STANDARD, talentColors, talentRadar } from './talentRadar';

/**
 * Passed to the chart as it is, without scaleSize, unlike the spacing in the styles.
 */
const HEIGHT = 220;

export const TalentAnalysis = ({ talent }: { talent: TalentInfo }) => (
  <TitledCard title="达人分析">
    <DividerLine />
    <View style={styles.legend}>
      <Entry color={talentColors.own} name={talent.masterName} />
      <Entry color={talentColors.standard} name={STANDARD} />
    </View>
    {/* A finger on it scrolls the page. */}
    <View style={styles.chart}>
      <Chart height={HEIGHT} option={talentRadar(talent)} />
    </View>
  </TitledCard>
);

/**
 * One line of the legend. Being a const, it is set only after TalentAnalysis is defined, which
 * works because it is first read when that component renders.
 */
const Entry = ({ color, name }: { color: string; name?: string }) => (
  <View style={styles.entry}>
    <LegendSwatch bgColor={color} />
    <Text style={styles.name}>{name}</Text>
  </View>
);

/**
 * pointerEvents 'none' on the chart is what lets touches pass through to the scrolling page;
 * without it the chart could take them itself.
 */
const styles = StyleSheet.create({
  legend: { flexDirection: 'row', justifyContent: 'center', gap: scaleSize(40) },
  entry: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(10) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
  chart: { marginTop: scaleSize(10), marginBottom: scaleSize(20), pointerEvents: 'none' },
});
