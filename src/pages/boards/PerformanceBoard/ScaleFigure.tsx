/*
 * Draws one count above its label, as a column that takes an equal share of its row.
 */
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { Utils } from '@/core/Utils';

interface Props {
  label: string;
  count?: number;
  color?: string;
}

/**
 * Only an undefined count shows '--'; a count of 0 is a real figure and goes through the
 * formatter. Without a colour of its own the count takes the title's.
 */
export const ScaleFigure = ({ label, count, color = TEXT_COLOR.TITLE }: Props) => (
  <View style={styles.figure}>
    <Text style={[styles.count, { color }]}>{count === undefined ? '--' : Utils.formatAmountThousand(count)}</Text>
    <Text style={styles.label}>{label}</Text>
  </View>
);

const styles = StyleSheet.create({
  figure: { flex: 1, alignItems: 'center', gap: scaleSize(8) },
  count: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, fontVariant: ['tabular-nums'] },
  label: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
