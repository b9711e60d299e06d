/*
 * Draws the top of a community's page from its loaded details. Name and place are always there;
 * the block of figures comes only where `whether` is truthy. Within it, `MonthCard` shows the
 * price and the counts and may lead to the sales control chart, while `DataReport` is a card that
 * opens the report. Both get the same details object, and neither loads anything of its own.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Building2 from 'lucide-react-native/icons/building-2';
import ChartNoAxesCombined from 'lucide-react-native/icons/chart-no-axes-combined';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { AppStorage } from '@/core/AppStorage';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { EstateDetails } from '@/services/estateService';
import { openDataReport } from './openDataReport';

/**
 * Shared by the three components here. Despite its name, `estateDetailList` is the details object
 * of one community, not a list.
 */
interface Props {
  estateDetailList: EstateDetails;
}

/** Name and place of a community; where it has figures, its price of the month, its market and its data report. */
export const CommunityHeaderBlock = ({ estateDetailList: estate }: Props) => (
  <View>
    <LinearGradient colors={['#EBF0FF', '#FFFFFF']} locations={[0.1, 0.9]} style={styles.top}>
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={2}>
          {estate.name}
        </Text>
        <Text style={styles.place} numberOfLines={1}>
          {[estate.county, estate.tradeName].filter(Boolean).join('-')}
        </Text>
      </View>
      <Building2 size={scaleSize(128)} color="#A9C4F5" strokeWidth={1} />
    </LinearGradient>
    {estate.whether && (
      <View style={styles.figures}>
        <MonthCard estateDetailList={estate} />
        <DataReport estateDetailList={estate} />
      </View>
    )}
  </View>
);

/**
 * Price and counts treat missing values differently. A price of 0 or none hides the whole amount
 * and leaves only its caption, whereas a count of 0 is shown as 0 and only a missing one becomes
 * "-". The month in the caption falls back to "-" as well.
 */
function MonthCard({ estateDetailList }: Props) {
  const { id, name, month, houseAvgPrice, theSale, rentSale, dealCount } = estateDetailList;
  // The empty object stands in when no rights are stored, so the chart button is just hidden
  // instead of the read below throwing.
  const authenticate = AppStorage.get('Authenticate') ?? {};
  // The captions double as keys of the columns and so must differ. Their order is the order on the
  // screen, and each column after the first gets a line on its left.
  const cardList = [
    { name: '在售', value: theSale },
    { name: '在租', value: rentSale },
    { name: '近30天成交', value: dealCount },
  ];
  return (
    <View style={styles.card}>
      <View style={styles.priceLine}>
        <View style={styles.price}>
          <Text style={styles.caption}>{`房价(${month ?? '-'}月挂牌均价)`}</Text>
          {Boolean(houseAvgPrice) && (
            <Text style={styles.amount}>
              {houseAvgPrice}
              <Text style={styles.unit}>元/m²</Text>
            </Text>
          )}
        </View>
        {authenticate.houseModuleSalesControlChart && (
          <Button
            type="primary"
            line
            size="small"
            text="销控图"
            onPress={() => NavigationService.goPage({ estateName: name, estateId: id }, 'SalesControlChart')}
          />
        )}
      </View>
      <View style={styles.counts}>
        {cardList.map(({ name: caption, value }, index) => (
          <View key={caption} style={[styles.count, index > 0 && styles.ruled]}>
            <Text style={styles.caption}>{caption}</Text>
            <Text style={styles.value}>{value ?? '-'}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The whole card is one press target. It passes on the full details, from which `openDataReport`
 * picks the codes it needs.
 */
const DataReport = ({ estateDetailList }: Props) => (
  <PressableCard onPress={() => openDataReport(estateDetailList)}>
    <LinearGradient colors={['#337DE0', '#6FA8F5']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.report}>
      <ChartNoAxesCombined size={scaleSize(72)} color="#FFFFFF" strokeWidth={1.5} />
      <View style={styles.texts}>
        <Text style={styles.reportTitle}>数据报告</Text>
        <Text style={styles.reportText}>小区全方位数据报告</Text>
        <Text style={styles.reportText}>大数据精确统计</Text>
      </View>
      <ChevronRight size={scaleSize(40)} color="#FFFFFF" />
    </LinearGradient>
  </PressableCard>
);

/**
 * `texts` serves both the top and the report card: its flex takes the free width, which pushes the
 * icon after it to the right edge. `unit` resets the weight because a nested text would otherwise
 * inherit the bold of `amount`. The three columns of `counts` share the width equally through the
 * flex of `count`, however long their values are.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(24), padding: scaleSize(32) },
  texts: { flex: 1, gap: scaleSize(8) },
  name: { fontSize: setSpText(44), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  place: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  figures: {
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(32),
    paddingBottom: scaleSize(32),
    backgroundColor: '#FFFFFF',
  },
  card: {
    padding: scaleSize(28),
    gap: scaleSize(28),
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    boxShadow: '0 2px 12px rgba(51,125,224,0.12)',
  },
  priceLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  price: { gap: scaleSize(8) },
  caption: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  amount: { fontSize: setSpText(48), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, fontWeight: 'normal', color: TEXT_COLOR.T_666 },
  counts: { flexDirection: 'row' },
  count: { flex: 1, alignItems: 'center', gap: scaleSize(8) },
  ruled: { borderLeftWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_DDDDDD },
  value: { fontSize: setSpText(40), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
  report: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    padding: scaleSize(28),
    borderRadius: scaleSize(16),
  },
  reportTitle: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  reportText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: 'rgba(255,255,255,0.85)' },
});
