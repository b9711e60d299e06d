/*
 * Shows the sum for each order kind side by side, in the order of orderKinds. Each total is looked
 * up by the field name in its entry, and two dashes stand in where there is no data or the field
 * is missing; a total of 0 shows as 0. During a load the figures are faded, and a failed load
 * leaves them at full strength.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Load } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { OperationTotals } from '@/services/operationsRecords';
import { orderKinds } from './orderKinds';

/** What all rows of a list add up to; pale until the figures of another period are there. */
export const TotalsStrip = ({ totals: { data, status } }: { totals: Load<OperationTotals> }) => (
  <View style={styles.strip}>
    {orderKinds.map(({ name, total }, index) => (
      <View key={name} style={[styles.cell, index > 0 && styles.parted]}>
        <Text style={styles.name}>{name}总数</Text>
        <Text style={[styles.total, status === 'loading' && styles.outdated]}>{data?.[total] ?? '--'}</Text>
      </View>
    ))}
  </View>
);

/**
 * Equal flex gives the five cells the same width, and lines go only between them, four in all.
 * Digits of equal width keep a total from shifting when its value changes.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    paddingVertical: scaleSize(20),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  cell: { flex: 1, alignItems: 'center', gap: scaleSize(4) },
  parted: { borderLeftWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  name: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, lineHeight: scaleSize(32), color: TEXT_COLOR.T_999 },
  total: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    lineHeight: scaleSize(44),
    fontWeight: FONT_WEIGHT,
    fontVariant: ['tabular-nums'],
    color: TEXT_COLOR.TITLE,
  },
  outdated: { opacity: 0.3 },
});
