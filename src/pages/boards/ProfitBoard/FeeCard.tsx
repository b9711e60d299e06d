/*
 * Draws one profit row as a white card, with an icon and the title on top and three amounts below:
 * due, received and still open. FeeCard finds the icon through the row's brand and leaves the
 * formatting of each amount to Amount. Nothing is computed here, so the three amounts appear as
 * the row gives them.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import Coins from 'lucide-react-native/icons/coins';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import Waypoints from 'lucide-react-native/icons/waypoints';
import { StyleSheet, Text, View } from 'react-native';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { Utils } from '@/core/Utils';
import type { ProfitRow } from '@/services/profitBoardService';

/** By the row's `brand`. */
const marks = [
  { icon: Building2, tone: 'blue' },
  { icon: HandCoins, tone: 'orange' },
  { icon: Coins, tone: 'amber' },
  { icon: Waypoints, tone: 'green' },
] as const;

/**
 * The brand is a position in marks, counted from 0, so a brand of 2 gives the amber coins. Moving
 * an entry of marks would change the icons of existing rows.
 */
export const FeeCard = ({ row }: { row: ProfitRow }) => (
  <View style={styles.card}>
    <View style={styles.top}>
      <SoftIcon {...marks[row.brand]} size={56} />
      <Text style={styles.title}>{row.title}</Text>
    </View>
    <View style={styles.amounts}>
      <Amount caption="应收" amount={row.totalUseFee} isMain />
      <Amount caption="已收" amount={row.receiveUseFee} />
      <Amount caption="未收" amount={row.unrevisedUseFee} />
    </View>
  </View>
);

/**
 * Numbers and strings go to the same formatter. The main style comes last in its list, so its
 * colour overrides the plain one; without isMain the entry is undefined, which React Native skips.
 */
const Amount = ({ caption, amount, isMain }: { caption: string; amount: number | string; isMain?: boolean }) => (
  <View style={styles.amount}>
    <Text style={styles.caption}>{caption}</Text>
    <Text style={[styles.number, isMain && styles.main]}>{Utils.formatAmountThousand(amount)}</Text>
  </View>
);

/**
 * Three amounts at 31% take 93% of the width and leave 7% for the two gaps. A long number widens
 * its column, and what no longer fits wraps to the next line.
 */
const styles = StyleSheet.create({
  card: { gap: scaleSize(24), padding: scaleSize(24), borderRadius: scaleSize(16), backgroundColor: '#FFFFFF' },
  top: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  title: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  // Three beside each other, as long as they fit.
  amounts: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(16) },
  amount: { minWidth: '31%', gap: scaleSize(8) },
  caption: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  number: {
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    fontVariant: ['tabular-nums'],
    color: TEXT_COLOR.TITLE,
  },
  main: { color: TEXT_COLOR.TEXT_PRICE_COLOR },
});
