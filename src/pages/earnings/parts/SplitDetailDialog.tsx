/*
 * Opens a dialog that breaks an amount down, with a row for each entry of `kinds`. `show` hands
 * the title and the numbers on to `Breakdown`, which only draws them.
 */
import HandCoins from 'lucide-react-native/icons/hand-coins';
import { StyleSheet, Text, View } from 'react-native';
import { Dialog } from '@/component/PQComponent';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { SplitBreakdown } from '@/services/partnerService';

/**
 * `as const` keeps the field names as literals, so the compiler checks each against
 * `SplitBreakdown`.
 */
const kinds = [
  ['二手(元)', 'tradeProfit'],
  ['租赁(元)', 'rentProfit'],
  ['客源(元)', 'guestProfit'],
] as const;

/** What an amount is made of. */
export const SplitDetailDialog = {
  // `Breakdown` is a constant defined further down; that works because it is read when `show` is
  // called, not when this object is made.
  show: (title: string, breakdown?: SplitBreakdown) =>
    Dialog.show({ rightText: '知道了', contentComponent: <Breakdown title={title} breakdown={breakdown} /> }),
};

/**
 * Without a breakdown the captions still stand, each with an empty amount.
 */
const Breakdown = ({ title, breakdown }: { title: string; breakdown?: SplitBreakdown }) => (
  <View style={styles.box}>
    <SoftIcon icon={HandCoins} tone="orange" size={112} />
    <Text style={styles.title}>{title}</Text>
    {kinds.map(([name, field]) => (
      <View key={field} style={styles.row}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.amount}>{breakdown?.[field]}</Text>
      </View>
    ))}
  </View>
);

/**
 * `box` centres its children, which would make a row only as wide as its text. `alignSelf:
 * 'stretch'` gives it the full width, so that `space-between` can push the amount to the right.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: scaleSize(20), padding: scaleSize(48) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'stretch' },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  amount: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
});
