/*
 * Shows the total earnings and their two parts on a gradient card, with a link to the bills. The
 * card loads nothing itself: it is given a load and reads data, status and reload from it. Amounts
 * stay blank until data arrives, and a failed first load turns the place of the total into a
 * button for trying again.
 */
import { LinearGradient } from 'expo-linear-gradient';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { Load } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { formatAmountThousand } from '@/core/utils/money';
import type { WalletStatistics } from '@/services/earningsService';

interface Props {
  /**
   * Its data may be null as well as undefined, hence the optional reads below.
   */
  load: Load<WalletStatistics | null>;
  onBills: () => void;
}

/** What has been earned so far, in all and by its two kinds. */
export function EarningsCard({ load: { data, status, reload }, onBills }: Props) {
  // An undefined amount becomes an empty text instead of being formatted, so a pending load
  // doesn't look like earnings of zero.
  const figure = (amount?: string) => (amount === undefined ? '' : formatAmountThousand(amount, true));
  // The failure text appears only when there is no data at all; if a later load fails while data
  // is still held, the known figures stay visible. reload returns a promise that nobody awaits
  // here, which void makes explicit.
  return (
    <LinearGradient colors={['#5B97E6', '#337DE0']} start={[0, 0]} end={[1, 1]} style={styles.card}>
      <View style={styles.top}>
        <Text style={styles.name}>总收益(元)</Text>
        <Pressable style={styles.bills} onPress={onBills} hitSlop={12} accessibilityRole="button">
          <Text style={styles.name}>我的账单</Text>
          <ChevronRight size={scaleSize(28)} color={PALE} />
        </Pressable>
      </View>
      {status === 'failed' && !data ? (
        <Pressable onPress={() => void reload()} accessibilityRole="button">
          <Text style={[styles.total, styles.failure]}>加载失败，点击重新加载</Text>
        </Pressable>
      ) : (
        <Text style={styles.total} numberOfLines={1} adjustsFontSizeToFit>
          {figure(data?.total)}
        </Text>
      )}
      <View style={styles.parts}>
        <Part name="奖金收入(元)" amount={figure(data?.bonus)} />
        <View style={styles.divider} />
        <Part name="佣金收入(元)" amount={figure(data?.commission)} />
      </View>
    </LinearGradient>
  );
}

/**
 * Shrinks a long amount to fit its half of the card, so it stays on one line without being cut
 * short.
 */
const Part = ({ name, amount }: { name: string; amount?: string | number | null }) => (
  <View style={styles.part}>
    <Text style={styles.name}>{name}</Text>
    <Text style={styles.amount} numberOfLines={1} adjustsFontSizeToFit>
      {amount}
    </Text>
  </View>
);

/**
 * Has to stand before the styles, which read it as the module loads. EarningsCard above can use it
 * because it reads it only when rendering.
 */
const PALE = 'rgba(255,255,255,0.85)';

/**
 * Total and amounts have fixed heights equal to their line heights, so the card keeps its size
 * while the texts are blank. failure overrides only size and weight, so the retry text inherits
 * the 92 of height from total and nothing below it moves.
 */
const styles = StyleSheet.create({
  card: { margin: scaleSize(24), marginBottom: scaleSize(8), padding: scaleSize(32), borderRadius: scaleSize(20) },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  bills: { flexDirection: 'row', alignItems: 'center' },
  name: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: PALE },
  total: {
    height: scaleSize(92),
    lineHeight: scaleSize(92),
    fontSize: setSpText(56),
    fontWeight: FONT_WEIGHT,
    color: '#FFFFFF',
  },
  failure: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: '400' },
  parts: { flexDirection: 'row', marginTop: scaleSize(20), gap: scaleSize(32) },
  part: { flex: 1, gap: scaleSize(8) },
  amount: {
    height: scaleSize(52),
    lineHeight: scaleSize(52),
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: FONT_WEIGHT,
    color: '#FFFFFF',
  },
  divider: { width: pixelRatio(2), marginVertical: scaleSize(8), backgroundColor: 'rgba(255,255,255,0.3)' },
});
