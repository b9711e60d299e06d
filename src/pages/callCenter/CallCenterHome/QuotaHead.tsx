/*
 * Draws the card above the quota list: the store's name, its call charges and how much of its
 * quota is used. It holds no state and loads nothing; the figures come in as a prop. Its two
 * buttons lead to the quota records, which receive the statistics, and to the wallet for
 * recharging.
 */
import { LinearGradient } from 'expo-linear-gradient';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { StoreQuotaStatistics } from '@/services/callCenterRecords';

interface Props {
  /**
   * May be undefined, for which an empty object steps in. The card then shows '-' for name and
   * charges and ' 0/- ' for the quota; with 3 used of 10 it reads ' 3/10 '. Charges of 0 are shown
   * as 0, because `??` replaces only null and undefined.
   */
  statistics?: StoreQuotaStatistics;
}

/** What the store's calls have cost, and how many of its people may make them. */
export const QuotaHead = ({ statistics = {} }: Props) => (
  <LinearGradient colors={['#5B97E6', '#337DE0']} start={[0, 0]} end={[1, 1]} style={styles.card}>
    <View style={styles.top}>
      <Text style={styles.store} numberOfLines={1}>
        {statistics.storeName || '-'}
      </Text>
      <HeadLink
        text="配额明细"
        onPress={() => NavigationService.goPage({ storeDetails: statistics }, 'CallCenteQuotaOperationRecord')}
      />
    </View>
    <View style={styles.figures}>
      <HeadFigure name="累计话费" value={statistics.free ?? '-'} />
      <HeadFigure name="呼叫中心配额" value={` ${statistics.used ?? 0}/${statistics.total ?? '-'} `} />
      <Pressable
        style={({ pressed }) => [styles.recharge, pressed && styles.pressed]}
        onPress={() => NavigationService.goPage({}, 'StoreCallWallet')}
        accessibilityRole="button"
      >
        <Text style={styles.rechargeText}>充值开通</Text>
      </Pressable>
    </View>
  </LinearGradient>
);

const HeadLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable style={styles.link} onPress={onPress} hitSlop={12} accessibilityRole="button">
    <Text style={styles.name}>{text}</Text>
    <ChevronRight size={scaleSize(28)} color={PALE} />
  </Pressable>
);

/**
 * A long value shrinks its font to stay on one line, so the figures keep their height beside the
 * recharge button.
 */
const HeadFigure = ({ name, value }: { name: string; value: string | number }) => (
  <View style={styles.figure}>
    <Text style={styles.value} numberOfLines={1} adjustsFontSizeToFit>
      {value}
    </Text>
    <Text style={styles.name}>{name}</Text>
  </View>
);

/**
 * HeadLink reads this only when it renders, so it may stand above. The styles below read it while
 * the module loads, so it must stay before them.
 */
const PALE = 'rgba(255,255,255,0.85)';

/**
 * The `name` style serves the link text as well as the captions of the figures, so a change shows
 * in both.
 */
const styles = StyleSheet.create({
  card: { margin: scaleSize(24), padding: scaleSize(32), gap: scaleSize(28), borderRadius: scaleSize(20) },
  top: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20) },
  store: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  link: { flexDirection: 'row', alignItems: 'center' },
  name: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: PALE },
  figures: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20) },
  figure: { flex: 1, gap: scaleSize(6) },
  value: { fontSize: TEXT_FONTSIZE.TEXT_22_SIZE, fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  recharge: {
    paddingHorizontal: scaleSize(28),
    paddingVertical: scaleSize(14),
    borderRadius: scaleSize(32),
    backgroundColor: '#FFFFFF',
  },
  pressed: { opacity: 0.7 },
  rechargeText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, fontWeight: FONT_WEIGHT, color: '#337DE0' },
});
