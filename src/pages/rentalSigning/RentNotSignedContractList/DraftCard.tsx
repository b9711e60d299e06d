/*
 * Draws one unfinished contract as a ticket: the number on top, two facts about the customer, a
 * dashed tear line with a notch at either end, and the creation time below it. The heights are
 * fixed, because the list that shows the cards takes `CARD_HEIGHT` as the height of its rows.
 * Missing texts become a dash, so a card keeps its shape whatever the record lacks.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { NotSignedContract } from '@/services/onlineSignRecords';

/** A contract that waits to be finished, like a ticket with its date on the stub. */
export const DraftCard = ({ contract, onPress }: { contract: NotSignedContract; onPress: () => void }) => (
  <View style={styles.place}>
    <PressableCard style={styles.card} onPress={onPress}>
      <Text style={styles.number} numberOfLines={1}>
        {contract.contractNo || '-'}
      </Text>
      <Fact name="客源编号" value={contract.customerNo} />
      <Fact name="客源姓名" value={contract.customerName} />
      <View style={styles.tear}>
        <View style={[styles.notch, styles.left]} />
        <View style={styles.dots} />
        <View style={[styles.notch, styles.right]} />
      </View>
      <Fact name="创建时间" value={contract.createTime} isSmall />
    </PressableCard>
  </View>
);

/**
 * `||` turns an empty string into the dash too, not only a missing value.
 */
const Fact = ({ name, value, isSmall }: { name: string; value?: string; isSmall?: boolean }) => (
  <View style={styles.fact}>
    <Text style={[styles.name, isSmall && styles.small]}>{name}</Text>
    <Text style={[styles.value, isSmall && styles.small]} numberOfLines={1}>
      {value || '-'}
    </Text>
  </View>
);

/**
 * The content has to fit in here, since the card cuts off what overflows: 84 for the number, 10
 * below it, three facts of 56 and the tear of 20 make 282.
 */
const HEIGHT = scaleSize(285);
const GAP = scaleSize(16);
/**
 * The gap belongs to the row. Each row is this high, with the card filling `HEIGHT` and the rest
 * left free beneath it.
 */
export const CARD_HEIGHT = HEIGHT + GAP;
/**
 * Both the height of the tear line and the diameter of the notches, which keeps the circles
 * centred on the dashes.
 */
const NOTCH = scaleSize(20);

/**
 * The tear line takes back the card's side padding of 28 to reach the edges, and the dashes add it
 * again. Each notch is a circle in the page colour that sits half outside, where the card's hidden
 * overflow clips it to a half.
 */
const styles = StyleSheet.create({
  place: { height: CARD_HEIGHT, paddingHorizontal: scaleSize(24) },
  card: {
    height: HEIGHT,
    paddingHorizontal: scaleSize(28),
    borderRadius: scaleSize(20),
    overflow: 'hidden',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  number: {
    height: scaleSize(84),
    lineHeight: scaleSize(84),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    marginBottom: scaleSize(10),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: '600',
    color: TEXT_COLOR.TITLE,
  },
  fact: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: scaleSize(56) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  value: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  small: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  tear: { height: NOTCH, marginHorizontal: -scaleSize(28), justifyContent: 'center' },
  dots: {
    marginHorizontal: scaleSize(28),
    borderTopWidth: pixelRatio(2),
    borderStyle: 'dashed',
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  notch: {
    position: 'absolute',
    width: NOTCH,
    height: NOTCH,
    borderRadius: NOTCH / 2,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  left: { left: -NOTCH / 2 },
  right: { right: -NOTCH / 2 },
});
