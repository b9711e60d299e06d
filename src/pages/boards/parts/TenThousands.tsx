/*
 * Shows an amount in 万元 with its unit in smaller type behind it. Figure and unit come from two
 * separate calls of Utils, which must get the same amount, or the unit might not fit the figure.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { Utils } from '@/core/Utils';

interface Props {
  /** In 万元. */
  amount?: number | string;
  style?: StyleProp<TextStyle>;
}

export const TenThousands = ({ amount, style }: Props) => (
  <Text style={[styles.amount, style]}>
    {Utils.tenThousandsPrice(amount)}
    <Text style={styles.unit}>{Utils.tenThousandsUnit(amount)}</Text>
  </Text>
);

const styles = StyleSheet.create({
  amount: {
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    fontWeight: FONT_WEIGHT,
    fontVariant: ['tabular-nums'],
    color: TEXT_COLOR.TITLE,
  },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, fontWeight: '400' },
});
