/*
 * Lays out one line of a chart's legend: a colour swatch, a title that takes the free width and is
 * cut to one line, and a share at the right end.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { LegendSwatch } from './LegendSwatch';

interface Props {
  /**
   * Goes straight to the swatch, undefined included; no colour is filled in here.
   */
  bgColor?: string;
  title: string;
  /** With its "%". */
  percent: string;
}

export const ViewingDetailLegend = ({ bgColor, title, percent }: Props) => (
  <View style={styles.row}>
    <LegendSwatch bgColor={bgColor} />
    <Text style={styles.title} numberOfLines={1}>
      {title}
    </Text>
    <Text style={styles.percent}>{percent}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12), paddingVertical: scaleSize(10) },
  title: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  percent: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: '600', color: TEXT_COLOR.T_333 },
});
