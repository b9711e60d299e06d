/*
 * Shows three figures of a house in equal columns: price or rent, rooms, and area. The values are
 * first gathered in one list and then drawn by the same markup, so a further figure needs only
 * another entry. The component is computed from its props alone.
 */
import { StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { HouseDetailRecord } from '@/services/houseRecords';
import { priceOf } from './houseCard';

interface Props {
  record: HouseDetailRecord;
  isForSale: boolean;
  /** Counts every kind of room. */
  isBanked?: boolean;
}

/** Price, rooms and area, by which people compare houses. */
export function Figures({ record, isForSale, isBanked }: Props) {
  const { roomNum, parlorNum, bathroomNum, kitchenNum, area, isRecommend } = record;
  // With 3, 2, 1 and 1 the banked form is 3-2-1-1; a missing count leaves its place empty, as in
  // 3-2--1, so the positions keep their meaning. The other form reads 3室2厅 and writes 0 for a
  // missing count.
  const rooms = isBanked
    ? [roomNum, parlorNum, bathroomNum, kitchenNum].join('-')
    : `${roomNum ?? 0}室${parlorNum ?? 0}厅`;
  const { amount, unit } = priceOf(record, isForSale);
  // Captions serve as keys too and must differ. The dash replaces null and undefined only, so a 0
  // is still shown.
  const figures = [
    { caption: isForSale ? '售价' : '租金', value: amount ?? '-', unit },
    { caption: '户型', value: rooms, unit: '' },
    { caption: '面积', value: area ?? '-', unit: 'm²' },
  ];
  // Applies to all three figures, not just the price. A recommended house for rent keeps the usual
  // colour.
  const color = isForSale && isRecommend ? TEXT_COLOR.TEXT_E64340_COLOR : TEXT_COLOR.TEXT_PRICE_COLOR;
  return (
    <View style={styles.row}>
      {figures.map(({ caption, value, unit: after }, index) => (
        <View key={caption} style={[styles.figure, index > 0 && styles.next]}>
          <Text style={[styles.value, { color }]} numberOfLines={1} adjustsFontSizeToFit>
            {value}
            <Text style={styles.unit}>{after}</Text>
          </Text>
          <Text style={styles.caption}>{caption}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingTop: scaleSize(12),
    paddingBottom: scaleSize(28),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  figure: { flex: 1, alignItems: 'center', gap: scaleSize(6) },
  next: { borderLeftWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  value: { fontSize: setSpText(40), lineHeight: scaleSize(52), fontWeight: FONT_WEIGHT },
  unit: { fontSize: setSpText(24) },
  caption: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
