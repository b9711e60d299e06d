/*
 * Lays out a swatch and a name for each kind passed in, in a row that wraps when the width runs
 * out. The name doubles as the React key, so two kinds in one legend must not share a name.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LegendSwatch } from '@/component/shared/figures/LegendSwatch';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** What the colours of a chart stand for. */
export const ChartLegend = ({ kinds }: { kinds: readonly { name: string; color: string }[] }) => (
  <View style={styles.legend}>
    {kinds.map(({ name, color }) => (
      <View key={name} style={styles.kind}>
        <LegendSwatch bgColor={color} />
        <Text style={styles.name}>{name}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(32) },
  kind: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(10) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
});
