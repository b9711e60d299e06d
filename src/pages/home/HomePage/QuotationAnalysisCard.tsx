/*
 * Shows the average prices of second-hand and new homes side by side, with their latest change,
 * under the name of the stored city. The card takes the raw quotation, splits it into two sets of
 * fields and gives each to a `Block`, which handles missing values and picks the arrow. The whole
 * card is a single button that opens the mini program with the quotations, so the blocks have no
 * press handling of their own.
 */
import { LinearGradient } from 'expo-linear-gradient';
import MapPin from 'lucide-react-native/icons/map-pin';
import TrendingDown from 'lucide-react-native/icons/trending-down';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/component/PQComponent/Picture';
import { AppLinkRouter } from '@/core/AppLinkRouter';
import { AppStorage } from '@/core/AppStorage';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, PublicStyles, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { formatAmountThousand } from '@/core/utils/money';
import type { Quotation } from '@/services/homeService';

/**
 * The path is fixed, so the same page opens whatever city and prices the card shows.
 */
const openQuotations = () => AppLinkRouter.openUniApp('quotation-mini', { path: 'pages/map/index?refid=100000013' });

/** What homes cost in the user's city. */
export function QuotationAnalysisCard({ quotation, isCare }: { quotation: Quotation; isCare: boolean }) {
  // Any of these may be undefined, as the parent passes an empty object until the quotation is
  // there.
  const { secondAvgPrice, secondGrowth, secondTrend, newHouseAvgPrice, newHouseGrowth, newTrend } = quotation;
  return (
    <Pressable style={styles.card} onPress={openQuotations} accessibilityRole="button" accessibilityLabel="行情">
      <LinearGradient colors={['#EAF2FD', '#FFFFFF']} style={styles.ground} />
      <View style={styles.titleRow}>
        <Text style={[styles.title, isCare && styles.largeTitle]}>{isCare ? '行情' : 'Pelqo行情'}</Text>
        <Picture source={MapPin} style={styles.pin} color={TEXT_COLOR.THEME} />
        <Text style={[styles.city, isCare && styles.largeSmall]} numberOfLines={1}>
          {AppStorage.get('regionString') ?? '苏州'}
        </Text>
      </View>
      <View style={styles.blocks}>
        <Block name="二手房" price={secondAvgPrice} growth={secondGrowth} trend={secondTrend} isCare={isCare} />
        <View style={PublicStyles.columnSeparator} />
        <Block name="新房" price={newHouseAvgPrice} growth={newHouseGrowth} trend={newTrend} isCare={isCare} />
      </View>
    </Pressable>
  );
}

interface BlockProps {
  name: string;
  price?: number | null;
  /**
   * May carry the prefix 环比, which is cut off for display: "环比1.2%" becomes "1.2%". Where nothing
   * remains or no text came, a dash is shown.
   */
  growth?: string;
  /**
   * 1 means rising and -1 falling, as a number or as text.
   */
  trend?: number | string;
  isCare: boolean;
}

function Block({ name, price, growth, trend, isCare }: BlockProps) {
  // Converted once so that "1" and 1 both pass the strict comparisons below. A missing trend
  // becomes NaN and equals neither 1 nor -1, so it gets no arrow, just like 0. Only a rise also
  // colours the text; a fall is shown by its arrow alone.
  const direction = Number(trend);
  // Shared by the name, the caption and the growth. The growth nests this array in its own, where
  // later entries win, so its colours override the one set here.
  const small = [styles.small, isCare && styles.largeSmall];
  return (
    <View style={styles.block}>
      <Text style={small}>
        {name}
        <Text style={styles.unit}>(单位:元/m²)</Text>
      </Text>
      <Text style={[styles.price, isCare && styles.largePrice]} numberOfLines={1} adjustsFontSizeToFit>
        {formatAmountThousand(price)}
        <Text style={styles.priceUnit}>元/m²</Text>
      </Text>
      <View style={styles.change}>
        <Text style={small}>当前涨跌</Text>
        <Text style={[small, styles.growth, direction === 1 && styles.rising]}>
          {growth?.replace('环比', '') || '-'}
        </Text>
        {direction === 1 && <Picture source={TrendingUp} style={styles.trend} color={TEXT_COLOR.TEXT_E64340_COLOR} />}
        {direction === -1 && <Picture source={TrendingDown} style={styles.trend} color={TEXT_COLOR.T_3CB298} />}
      </View>
    </View>
  );
}

/**
 * The gradient is positioned absolutely, so it ignores the card's padding and reaches the edges,
 * and as the first child it lies behind the rest. It ends in the card's own white, which hides its
 * lower edge. `priceUnit` sets its weight back to 400 because a nested `Text` inherits that of the
 * price.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: scaleSize(24),
    marginHorizontal: scaleSize(24),
    padding: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
    overflow: 'hidden',
  },
  ground: { position: 'absolute', top: 0, left: 0, right: 0, height: scaleSize(120) },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  largeTitle: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE },
  pin: { width: scaleSize(28), height: scaleSize(28), marginRight: scaleSize(4) },
  city: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.SUBTITLE },
  blocks: { flexDirection: 'row', gap: scaleSize(24), marginTop: scaleSize(24) },
  block: { flex: 1, gap: scaleSize(12) },
  small: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.SUBTITLE },
  largeSmall: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, color: TEXT_COLOR.T_999 },
  price: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  largePrice: { fontSize: TEXT_FONTSIZE.TEXT_24_SIZE },
  priceUnit: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, fontWeight: '400' },
  change: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  growth: { color: TEXT_COLOR.TITLE },
  rising: { color: TEXT_COLOR.TEXT_E64340_COLOR },
  trend: { width: scaleSize(28), height: scaleSize(28) },
});
