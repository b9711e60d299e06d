/*
 * Shows an amount in 元, with figure and unit formatted by two functions that are given the same
 * amount so that they fit each other.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { numberFormatPrice, numberFormatUnit } from '@/core/utils/money';

interface Props {
  /** In 元. */
  amount?: number;
  isLarge?: boolean;
  style?: StyleProp<TextStyle>;
}

/** An amount with its unit, which is smaller. */
export const Yuan = ({ amount, isLarge = false, style }: Props) => (
  <Text style={[styles.amount, isLarge && styles.large, style]}>
    {numberFormatPrice(amount)}
    <Text style={isLarge ? styles.largeUnit : styles.unit}>{numberFormatUnit(amount)}</Text>
  </Text>
);

/**
 * The unit's Text is nested and inherits the colour, so its styles override only size and weight.
 * The caller's style comes last in the outer Text and wins over amount and large.
 */
const styles = StyleSheet.create({
  amount: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    fontVariant: ['tabular-nums'],
    color: TEXT_COLOR.TITLE,
  },
  large: { fontSize: TEXT_FONTSIZE.TEXT_24_SIZE },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, fontWeight: '400' },
  largeUnit: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: '400' },
});
