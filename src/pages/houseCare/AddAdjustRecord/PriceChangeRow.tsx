/*
 * Renders one entry of the price log as a card, with old and new price, a tag for the direction
 * and amount, and the lines on who, which number and when. The direction is worked out from the
 * two prices, whereas the amount is taken from `diffPrice` as it came.
 */
import ArrowDown from 'lucide-react-native/icons/arrow-down';
import ArrowUp from 'lucide-react-native/icons/arrow-up';
import { StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { PriceChange } from '@/services/houseDetailService';

/** One change: from what to what, who made it and when. */
export function PriceChangeRow({ change, unit }: { change: PriceChange; unit: string }) {
  // The defaults stand in for undefined fields, so a label is followed by nothing instead of the
  // word undefined.
  const { fromPrice, toPrice, diffPrice = 0, updateBy = '', code = '', time = '' } = change;
  // From 300 to 320 the difference is 20, a rise. From 320 to 300 it is -20, not a rise. An
  // undefined price becomes NaN, and since no comparison with NaN holds, it is not a rise either.
  const hasRisen = Number(toPrice) - Number(fromPrice) > 0;
  // One colour serves the border, the arrow and the words of the tag, so the three cannot
  // disagree.
  const color = hasRisen ? TEXT_COLOR.TEXT_RED_VI_COLOR : TEXT_COLOR.T_999;
  // The capital letter matters: JSX takes a lower-case tag for a built-in element, not for a
  // variable. Below, the words for a fall already say the direction, so Math.abs drops the sign:
  // -20 with 万元 reads 下降20万元.
  const Arrow = hasRisen ? ArrowUp : ArrowDown;
  return (
    <View style={styles.card}>
      <View style={styles.first}>
        <Text style={styles.prices}>{`${priceText(fromPrice, unit)} -> ${priceText(toPrice, unit)}`}</Text>
        <View style={[styles.tag, { borderColor: color }]}>
          <Arrow size={scaleSize(24)} color={color} strokeWidth={2.25} />
          <Text style={[styles.tagText, { color }]}>
            {hasRisen ? `上涨${diffPrice}${unit}` : `下降${Math.abs(diffPrice)}${unit}`}
          </Text>
        </View>
      </View>
      <Text style={styles.text} numberOfLines={1}>{`修改人: ${updateBy}`}</Text>
      <Text style={styles.text}>{`系统号: ${code}`}</Text>
      <Text style={[styles.text, styles.date]}>{`日期: ${time}`}</Text>
    </View>
  );
}

/**
 * An undefined price gives an empty string without its unit; a price of 0 is still printed, as in
 * 0元.
 */
const priceText = (price: number | undefined, unit: string) => (price === undefined ? '' : `${price}${unit}`);

const styles = StyleSheet.create({
  card: {
    marginTop: scaleSize(20),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(28),
    gap: scaleSize(12),
    backgroundColor: '#FFFFFF',
  },
  first: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaleSize(16) },
  prices: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_RED_VI_COLOR,
  },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(4),
    paddingHorizontal: scaleSize(10),
    borderWidth: pixelRatio(2),
    borderRadius: scaleSize(6),
  },
  tagText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, lineHeight: scaleSize(38) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  date: { color: TEXT_COLOR.T_999 },
});
