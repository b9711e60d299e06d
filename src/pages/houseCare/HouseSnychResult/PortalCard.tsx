/*
 * Draws one portal's record as a card: logo, name and status on top, times and reason in the
 * middle, a query button below. Missing texts show as a dash and a missing logo as an empty box of
 * the same size, so the parts stay in place. The card has a fixed height, which it exports with
 * its gap for the list that holds it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Cell } from '@/component/PQComponent/Cell';
import { Line } from '@/component/PQComponent/Line';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { HouseSyncRecord } from '@/services/houseUpkeepService';

const GOOD = 0;

/**
 * The status may be a number or a numeric string: 0 and '0' give green, 1 and '1' give red, and an
 * absent one gives the title colour.
 */
function colorOf(status: number | string = '') {
  // Has to come before the comparison, because Number('') is 0 and an unknown status would show as
  // good.
  if (status === '') return TEXT_COLOR.TITLE;
  return Number(status) === GOOD ? TEXT_COLOR.T_3CB298 : TEXT_COLOR.TEXT_E64340_COLOR;
}

/** A house on one portal. */
export function PortalCard({ record, onAsk }: { record: HouseSyncRecord; onAsk: () => unknown }) {
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        {record.logo ? <NetworkPicture uri={record.logo} style={styles.logo} /> : <View style={styles.logo} />}
        <Text style={styles.name} numberOfLines={1}>
          {record.platformName || '-'}
        </Text>
        <Text style={[styles.status, { color: colorOf(record.queryStatus) }]}>{record.queryStatusStr || '-'}</Text>
      </View>
      <Line />
      <View style={styles.facts}>
        <Cell title="同步更新时间：" content={record.lastSyncTime || '-'} />
        <Cell title="查询时间：" content={record.lastQueryTime || '-'} />
        <Cell title="下架原因：" content={record.thirdHouseStatus || '-'} numberOfLines={2} />
      </View>
      <Line />
      <Button type="primary" text="查询" onPress={() => onAsk()} style={styles.ask} textStyle={styles.askText} />
    </View>
  );
}

const HEIGHT = scaleSize(390);
const GAP = scaleSize(24);

/**
 * HouseSnychResult hands this to the list as the row height, so it must equal what a card takes
 * up: its own height plus the top margin. A margin added below the card would have to be counted
 * here too.
 */
export const CARD_HEIGHT = HEIGHT + GAP;

/**
 * In design units the head takes 96 and the button 60 plus twice 16, which leaves 202 of the 390
 * for the facts and the two lines. A further fact needs a larger HEIGHT.
 */
const styles = StyleSheet.create({
  card: {
    height: HEIGHT,
    marginTop: GAP,
    marginHorizontal: GAP,
    paddingHorizontal: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16), height: scaleSize(96) },
  logo: { width: scaleSize(64), height: scaleSize(64), borderRadius: scaleSize(12) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  status: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
  facts: { flex: 1, justifyContent: 'center' },
  ask: {
    alignSelf: 'flex-end',
    width: scaleSize(135),
    height: scaleSize(60),
    marginVertical: scaleSize(16),
  },
  askText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
});
