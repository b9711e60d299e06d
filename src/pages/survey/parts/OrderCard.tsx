/*
 * Draws the card of one survey order, along with the small texts and styles that lists of orders
 * share. The caller supplies the title, the lines and a style for them, often built with
 * `roomsText`, `hoursText` and `pastLook`; the card itself adds the status chip and the order's
 * number with its copy button. A card grows with its content unless it is given a height, which
 * then includes the gap above it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { CopyButton } from '@/component/shared/contact/CopyButton';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { Chip } from '@/component/shared/houseCards/cardParts';
import { scaleSize } from '@/core/metrics';
import { SURVEY_STATUS } from '@/core/surveyStatus';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { clainStatusBackgroundColor, clainStatusColor, showClainStatus } from '@/core/utils/statusDictionaries';
import type { SurveyClaim } from '@/services/surveyService';

type Style = StyleProp<TextStyle>;

/**
 * `onPress` and `children` reach the card through its rest argument; the other props are taken by
 * name.
 */
interface Props {
  /**
   * The card itself reads just the status and the number from it; all other text comes in ready
   * through the props below.
   */
  order: SurveyClaim;
  /** Beside the state. */
  title: string;
  /**
   * Laid over the card's own title style, so it wins where both set the same thing.
   */
  titleStyle?: Style;
  /** What `isName` marks is the name of the house. */
  lines: { text: string; isName?: boolean; rows?: number }[];
  /**
   * Comes last on the lines and the stamp, so its colour beats even that of a house name. The
   * title and the order's number don't take it.
   */
  linesStyle?: Style;
  /** Left of the order's number. */
  stamp?: string;
  /** Design units, of a card in a list that measures none. */
  height?: number;
  onPress: () => void;
  /** Below the number. */
  children?: ReactNode;
}

/**
 * Compares by size: a status numbered above `cancelled` counts as dropped too, so a new status for
 * a live order needs a lower number.
 */
export const isDropped = ({ claimStatus }: Pick<SurveyClaim, 'claimStatus'>) => claimStatus >= SURVEY_STATUS.cancelled;

/** Orders that came to nothing are struck through; on some lists those that are done are as pale. */
export function pastLook(order: SurveyClaim, color: string, isPaleWhenDone: boolean): Style {
  // With `isPaleWhenDone` false, a done order keeps its normal colour. With true it turns pale but
  // isn't struck through; a dropped order is both in either case.
  const isPale = isDropped(order) || (isPaleWhenDone && order.claimStatus === SURVEY_STATUS.done);
  // React Native skips the `false` entries, so an order still under way gets no extra style.
  return [isPale && { color }, isDropped(order) && styles.struck];
}

/** "3室2厅1卫1厨", to be followed by the area. */
export const roomsText = ({ rooms = 0, parlor = 0, bathroom = 0, kitchen = 0 }: Partial<SurveyClaim>) =>
  `${rooms}室${parlor}厅${bathroom}卫${kitchen}厨`;

/** "09:00-10:00" */
export const hoursText = ({ orderTimeStart, orderTimeEnd }: Pick<SurveyClaim, 'orderTimeStart' | 'orderTimeEnd'>) =>
  [orderTimeStart, orderTimeEnd].map((time) => time.split(' ')[1]?.slice(0, 5)).join('-');

/** A photographer's order in a list. */
export const OrderCard = ({ order, title, titleStyle, lines, linesStyle, stamp, height, ...card }: Props) => (
  <PressableCard
    holdsButton
    style={[styles.card, height !== undefined && { height: scaleSize(height) - GAP }]}
    onPress={card.onPress}
  >
    <View style={styles.head}>
      <Text style={[styles.title, titleStyle]} numberOfLines={1}>
        {title}
      </Text>
      <StatusChip status={order.claimStatus} />
    </View>
    <DividerLine />
    <View style={styles.body}>
      {lines.map(({ text, isName = false, rows = 1 }, position) => (
        <Text key={position} style={[styles.line, isName && styles.name, linesStyle]} numberOfLines={rows}>
          {text}
        </Text>
      ))}
      <View style={styles.foot}>
        {stamp !== undefined && <Text style={[styles.stamp, linesStyle]}>{stamp}</Text>}
        <OrderNumber number={order.surveyNo} />
      </View>
      {card.children}
    </View>
  </PressableCard>
);

/**
 * Text and both colours are looked up by the same status number, so a new status needs an entry in
 * all three dictionaries.
 */
export const StatusChip = ({ status }: { status: number }) => (
  <Chip
    text={showClainStatus(status)}
    color={clainStatusColor(status)}
    background={clainStatusBackgroundColor(status)}
    isLarge
  />
);

/**
 * Where an order has no number yet, a dash takes its place and there is nothing to copy.
 */
export const OrderNumber = ({ number }: { number?: string | null }) => (
  <View style={styles.number}>
    <Text style={styles.small}>{`订单编号：${number || '-'}`}</Text>
    {number && <CopyButton text={number} />}
  </View>
);

/**
 * Used twice, as the margin above a card and as the part taken off a fixed height; the two must
 * stay equal for rows to match the height a list reckons with. It has to stand before the styles,
 * which read it as soon as the module loads.
 */
const GAP = scaleSize(20);

/**
 * A fixed height must hold all of this. Four lines of one row each and the foot need 84 + 16 + 4 ×
 * 38 + 4 × 8 + 36 + 16 = 336 design units, plus the divider, of the 360 that a row of 380 leaves.
 * Larger line heights or another line call for a higher card.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: GAP,
    paddingHorizontal: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scaleSize(16),
    height: scaleSize(84),
  },
  title: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  body: { gap: scaleSize(8), paddingVertical: scaleSize(16) },
  line: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, lineHeight: scaleSize(38), color: TEXT_COLOR.TEXT_VVIII_COLOR },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  struck: { textDecorationLine: 'line-through' },
  foot: { flexDirection: 'row', justifyContent: 'space-between', gap: scaleSize(16) },
  stamp: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, lineHeight: scaleSize(36), color: TEXT_COLOR.T_999 },
  number: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  small: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, lineHeight: scaleSize(36), color: TEXT_COLOR.T_999 },
});
