/*
 * Draws one recorded house as a card of a fixed height. The `mergeResult` code steers its look:
 * three codes give a coloured label, the void code gives greyed text and a stamp, and others give
 * neither. Status names come from the same tables that feed the filters, so cards and filters use
 * the same wording.
 */
import Copy from 'lucide-react-native/icons/copy';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { copyText } from '@/component/shared/contact/copyText';
import { Facts } from '@/component/shared/houseCards/cardParts';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { splitStrings } from '@/core/utils/dates';
import { orientationShow } from '@/core/utils/houseDictionaries';
import { formatAmountThousand } from '@/core/utils/money';
import type { HousePreInput } from '@/services/prerecordHouseService';
import { gridConnectionStatusData, houseStatusData } from './recordedFilters';

/**
 * Keyed by `mergeResult`, with the codes of `houseStatusData`. Code 4 has no entry on purpose of
 * the layout: such a card carries the stamp in place of a label.
 */
const grounds: Record<number, string | undefined> = { 1: '#1677FF', 2: '#E64340', 3: '#F5A623' };
const VOID = 4;

/**
 * Looks up a code by strict equality and falls back to an empty string. Code 0 gives 待并网 in the
 * connection list. An undefined code does not match the 全部 entry, whose status is null.
 */
const nameIn = ({ value }: typeof gridConnectionStatusData | typeof houseStatusData, code?: number) =>
  value.find(({ status }) => status === code)?.name ?? '';

interface Props {
  record: HousePreInput;
  isForSale: boolean;
  /**
   * Set by the list, which also reports it as its row height; the card must not pick a height of
   * its own.
   */
  height: number;
  onPress: () => void;
}

export function RecordedHouseCell({ record, isForSale, height, onPress }: Props) {
  const { mergeResult, houseNo } = record;
  // A missing result becomes 0, which is not a key of `grounds`, so it ends up without a label
  // just like an unknown code.
  const ground = grounds[mergeResult ?? 0];
  const isVoid = mergeResult === VOID;
  // Is `false` for a house that is not void, which React Native skips in a style. Otherwise it
  // strikes the text through as well as greying it.
  const faded = isVoid && styles.void;
  // The price of a void house turns grey but is not struck through. The later style in the array
  // wins over the red.
  const price = [styles.price, isVoid && styles.voidPrice];
  // The two times fall back to `--` when nothing comes out of `splitStrings`. The title is also
  // the React key, so titles have to differ.
  const facts = [
    ['录入人名', record.createBy],
    ['录入时间', splitStrings(record.createTime) || '--'],
    ['并网状态', nameIn(gridConnectionStatusData, record.status)],
    ['并网时间', splitStrings(record.mergeStartTime) || '--'],
  ];

  // The label row appears when there is a label or a number. With a number alone, its first `Text`
  // is still rendered, empty, so that `space-between` keeps the number at the right edge. Room
  // count and area are tested against undefined, so a real 0 is shown: 3 rooms without a hall
  // count read 3室0厅. The unit price appears for sales only.
  return (
    <PressableCard style={[styles.cell, { height }]} onPress={onPress} holdsButton={Boolean(houseNo)}>
      {Boolean(ground || houseNo) && (
        <View style={styles.labelRow}>
          <Text style={ground && [styles.label, { backgroundColor: ground }]}>
            {ground && nameIn(houseStatusData, mergeResult)}
          </Text>
          {Boolean(houseNo) && (
            <Pressable style={styles.number} onPress={() => copyText(houseNo)} hitSlop={8} accessibilityRole="button">
              <Text style={styles.fact}>{houseNo}</Text>
              <Copy size={scaleSize(26)} color={TEXT_COLOR.THEME} />
            </Pressable>
          )}
        </View>
      )}
      <Text style={[styles.title, faded]} numberOfLines={1}>
        {record.houseName}
      </Text>
      <Facts
        style={faded}
        facts={[
          record.houseRoomcount !== undefined && `${record.houseRoomcount}室${record.houseHallcount ?? 0}厅`,
          record.houseArea !== undefined && `${record.houseArea}m²`,
          orientationShow(record.houseFace),
          Boolean(record.floorName) && `${record.floorName}层`,
        ]}
      />
      <View style={styles.prices}>
        <Text style={price}>
          {formatAmountThousand(record.housePrice)}
          <Text style={styles.unit}>{isForSale ? '万' : '元/月'}</Text>
        </Text>
        {isForSale && record.houseUnitPrice !== undefined && (
          <Text style={[styles.fact, isVoid && styles.voidPrice]}>
            {formatAmountThousand(record.houseUnitPrice)}元/m²
          </Text>
        )}
      </View>
      <View style={styles.facts}>
        {facts.map(([title, value]) => (
          <Text key={title} style={[styles.fact, styles.half, faded]} numberOfLines={1}>
            {title}：{value}
          </Text>
        ))}
      </View>
      {isVoid && (
        <View style={styles.stamp}>
          <Text style={styles.stampText}>无效</Text>
        </View>
      )}
    </PressableCard>
  );
}

/**
 * The card's bottom border is the grey gap between cards and counts towards the fixed height.
 * Facts are half a row wide, which puts the four of them in two lines. The stamp is positioned
 * absolutely, so it takes no room from the text, and its radius of 60 is half its side of 120,
 * which makes it a circle.
 */
const styles = StyleSheet.create({
  cell: {
    justifyContent: 'center',
    gap: scaleSize(10),
    paddingHorizontal: scaleSize(32),
    borderBottomWidth: scaleSize(16),
    borderColor: '#F5F6F8',
    backgroundColor: '#FFFFFF',
  },
  labelRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: scaleSize(40) },
  label: {
    paddingHorizontal: scaleSize(12),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    lineHeight: scaleSize(38),
    color: '#FFFFFF',
  },
  number: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: scaleSize(20) },
  price: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.T_FF3B30 },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
  facts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: scaleSize(8) },
  fact: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  half: { width: '50%' },
  void: { color: TEXT_COLOR.T_CCC, textDecorationLine: 'line-through' },
  voidPrice: { color: TEXT_COLOR.T_CCC },
  stamp: {
    position: 'absolute',
    right: scaleSize(48),
    top: scaleSize(96),
    width: scaleSize(120),
    height: scaleSize(120),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(60),
    borderWidth: scaleSize(4),
    borderColor: TEXT_COLOR.T_CCC,
    transform: [{ rotate: '-20deg' }],
  },
  stampText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.T_CCC },
});
