/*
 * Renders the sales block of a community: the average price with its change against the month
 * before, two links, and the deals themselves. It loads nothing and keeps no state; the record and
 * the list come in as props, and either may be missing. Prices and the change are worked out by
 * the helpers in dealChange, so the component only places their results. Each press opens another
 * page for the same estateId, together with a BURIED_API code of its own.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Picture } from '@/component/PQComponent/Picture';
import { MoreLink } from '@/component/shared/details/MoreLink';
import { averagePrice, dealChange, unitPrice } from '@/component/shared/houseCards/dealChange';
import { BURIED_API } from '@/core/BURIED_API';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { DealRecordInfo, EstateDeal } from '@/services/houseEstateService';

interface Props {
  estateId: string;
  /**
   * May be undefined; the block is still drawn then, with a dash as the estate's name.
   */
  dealRecordInfo?: DealRecordInfo;
  /**
   * Drawn in the order given and without a limit. An empty list leaves the heading but takes away
   * 更多成交.
   */
  dealtList?: EstateDeal[];
}

/** What homes of the community were sold for. */
export function CommunityDeals({ estateId, dealRecordInfo, dealtList = [] }: Props) {
  // The empty object lets the destructuring work without a record: price and mom are then
  // undefined and go to the helpers as such. The dash stands in for an undefined name only; null
  // would pass through.
  const { price, mom, estateName = '-' } = dealRecordInfo ?? {};
  // One result supplies text, colour and icon, so the three can't disagree about the direction of
  // the change.
  const change = dealChange(mom);
  const explain = () => NavigationService.pushPage({ estateId }, 'ExpertVillageDetail', BURIED_API.PERDETAIL_XQJD);
  // The one page of the three that also gets estateName, which may be the dash from above.
  const showDeals = () =>
    NavigationService.pushPage({ estateId, estateName }, 'TransactionDataDetail', BURIED_API.PERDETAIL_PQCJ);
  const showHistory = () =>
    NavigationService.goPage({ estateId }, 'SameCommunityTransactionl', BURIED_API.PERDETAIL_TXQCJ);

  // A deal's first line joins three values with slashes: 2室1厅, 89 and 南 give 2室1厅/89/南, and
  // without an area 2室1厅//南, because join writes nothing for undefined. Rows are keyed by their
  // place, which suffices as long as they hold no state.
  return (
    <View style={styles.block}>
      <View style={styles.summary}>
        <Text style={styles.price}>
          {averagePrice(price)}
          <Text style={styles.unit}>元/平</Text>
        </Text>
        <Text style={styles.unit}>环比</Text>
        <Text style={[styles.change, { color: change.color }]}>{change.text}</Text>
        <Picture source={change.icon} color={change.color} style={styles.trend} />
      </View>
      <Text style={styles.caption}>成交均价</Text>
      <View style={styles.buttons}>
        <Button type="primary" line text="小区解读" onPress={explain} style={styles.button} />
        <Button type="primary" line text="Pelqo成交" onPress={showDeals} style={styles.button} />
      </View>
      <View style={styles.header}>
        <Text style={styles.title}>同小区成交</Text>
        {dealtList.length > 0 && <MoreLink text="更多成交" onPress={showHistory} />}
      </View>
      {dealtList.map((deal, index) => (
        <View key={index} style={styles.deal}>
          <View style={styles.facts}>
            <Text style={styles.home}>{[deal.roomType, deal.area, deal.face].join('/')}</Text>
            <Text style={styles.caption}>{`单价${unitPrice(deal)}元/平，${deal.dealTime}成交`}</Text>
          </View>
          <Text style={styles.dealPrice}>{`${deal.dealPrice}万`}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The unit sets its weight to normal because it is nested in the price's Text and would inherit
 * the heavier one. The trend icon centres itself, as the rest of its row is aligned on the
 * baseline of the text. In a deal's row, flex 1 on the facts pushes the price to the right edge.
 */
const styles = StyleSheet.create({
  block: {
    gap: scaleSize(16),
    paddingTop: scaleSize(24),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  summary: { flexDirection: 'row', alignItems: 'baseline', gap: scaleSize(12) },
  price: { fontSize: setSpText(40), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, fontWeight: 'normal', color: TEXT_COLOR.T_666 },
  change: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
  trend: { width: scaleSize(28), height: scaleSize(28), alignSelf: 'center' },
  caption: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  buttons: { flexDirection: 'row', gap: scaleSize(20) },
  button: { flex: 1, height: scaleSize(72) },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingTop: scaleSize(8) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  deal: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20), paddingVertical: scaleSize(6) },
  facts: { flex: 1, gap: scaleSize(6) },
  home: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  dealPrice: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
});
