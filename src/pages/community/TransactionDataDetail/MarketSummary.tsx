/*
 * Heads the market page of a community with a banner and a card of this week's figures. The load
 * is started by the caller and only shown here: the banner stands from the beginning, while the
 * figures appear through LoadedCard. The name settled on for the banner is also the one passed to
 * the lists of houses, so both speak of the same community.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/component/PQComponent/Picture';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { MoreLink } from '@/component/shared/details/MoreLink';
import { dealChange } from '@/component/shared/houseCards/dealChange';
import type { Load } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { DealSummary } from '@/services/houseEstateService';

interface Props {
  load: Load<DealSummary>;
  /** By which the lists of its houses find it, where the figures do not name it. */
  estateName: string;
  /** The trade area it belongs to. */
  areaName?: string;
}

/** What is asked for a square metre this week, and how many houses can be had. */
export function MarketSummary({ load, estateName, areaName = '' }: Props) {
  // The name from the figures wins once it is there. An empty one falls back as well, which ??
  // would not do.
  const name = load.data?.estateName || estateName;
  return (
    <View>
      <LinearGradient colors={['#337DE0', '#6FA8F5']} start={START} end={END} style={styles.banner}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        <Text style={styles.area}>{`所属商圈：${areaName}`}</Text>
      </LinearGradient>
      <LoadedCard title="本周挂牌均价" load={load}>
        {(summary) => <Figures summary={summary} estateName={name} />}
      </LoadedCard>
    </View>
  );
}

function Figures({ summary, estateName }: { summary: DealSummary; estateName: string }) {
  // The defaults apply to undefined only, so figures that are left out show as 0.
  const { price = 0, mom, tradeCount = 0, rentCount = 0 } = summary;
  const change = dealChange(mom);
  // Returns a handler for each kind of house, so nothing is opened during rendering.
  // RentAndSellHouse compares houseType with 'preOwnedRes' and treats other values as rent, so
  // that spelling must match. The name goes along because the lists search by it.
  const showHouses = (houseType: string) => () =>
    NavigationService.pushPage({ houseType, estateName }, 'RentAndSellHouse');
  // A price is shown with two decimals, 15234.5 as "15234.50", but a price of zero as a plain "0".
  // Colour, text and icon of the change all come from the one dealChange result, so they agree.
  return (
    <>
      <View style={styles.line}>
        <Text style={styles.price}>
          {price ? price.toFixed(2) : 0}
          <Text style={styles.unit}>元/平</Text>
        </Text>
        <Text style={styles.unit}>{'比上周 '}</Text>
        <Text style={[styles.change, { color: change.color }]}>{change.text}</Text>
        <Picture source={change.icon} color={change.color} style={styles.trend} />
      </View>
      <View style={styles.counts}>
        <Count count={tradeCount} text="在售房源" onPress={showHouses('preOwnedRes')} />
        <View style={styles.rule} />
        <Count count={rentCount} text="在租房源" onPress={showHouses('rentRes')} />
      </View>
    </>
  );
}

/**
 * The number is plain text; only the link under it reacts to a tap.
 */
const Count = ({ count, text, onPress }: { count: number; text: string; onPress: () => void }) => (
  <View style={styles.count}>
    <Text style={styles.number}>
      {count}
      <Text style={styles.unit}>套</Text>
    </Text>
    <MoreLink text={text} onPress={onPress} />
  </View>
);

/**
 * Gradient points are fractions of the banner's size: from the top left corner to the right edge,
 * 0.6 of the way down.
 */
const START = { x: 0, y: 0 };
const END = { x: 1, y: 0.6 };

/**
 * The automatic right margin of price pushes the weekly change to the far end of the line. Text
 * nested in Text inherits its style, so unit sets a normal weight to undo the bold of the number
 * around it. The trend icon leaves the baseline alignment of the line and is placed from the
 * bottom by its margin.
 */
const styles = StyleSheet.create({
  banner: { height: scaleSize(176), justifyContent: 'center', gap: scaleSize(12), paddingHorizontal: scaleSize(32) },
  name: { fontSize: setSpText(44), fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  area: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: '#FFFFFF' },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: scaleSize(8) },
  price: { marginRight: 'auto', fontSize: setSpText(48), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, fontWeight: 'normal', color: TEXT_COLOR.T_666 },
  change: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
  trend: { width: scaleSize(28), height: scaleSize(28), alignSelf: 'flex-end', marginBottom: scaleSize(12) },
  counts: {
    flexDirection: 'row',
    paddingTop: scaleSize(24),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  count: { flex: 1, alignItems: 'center', gap: scaleSize(8) },
  rule: { width: pixelRatio(1), backgroundColor: LINE_COLOR.LINE_DDDDDD },
  number: { fontSize: setSpText(40), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
