/*
 * Small pieces that house cards are put together from: fact lines, label chips, prices, a
 * highlighted feature and a countdown. They keep no state of their own, so the caller settles
 * amounts, trends and dates beforehand. Label rows send each label through one chip, which sets
 * the shape, while the colours come from the tag utilities. `isLarge` picks the bigger sizes by
 * laying a second style over the base one.
 */
import Sparkles from 'lucide-react-native/icons/sparkles';
import TrendingDown from 'lucide-react-native/icons/trending-down';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { CountDown } from '@/component/shared/details/CountDown';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';
import { houseLabel, houseLabelColor } from '@/core/utils/houseTags';
import type { HouseListItem } from '@/services/houseRows';

/** Facts side by side, parted by light strokes. */
export function Facts({ facts, style }: { facts: (string | undefined | false)[]; style?: StyleProp<TextStyle> }) {
  // Filtering comes before drawing, so a missing fact leaves no stray stroke: ['89m²', '', false,
  // '南'] shows as 89m² | 南.
  const shown = facts.filter((fact) => typeof fact === 'string' && fact !== '');
  return (
    <Text style={[styles.facts, style]} numberOfLines={1}>
      {shown.map((fact, position) => (
        <Fragment key={position}>
          {position > 0 && <Text style={styles.stroke}> | </Text>}
          {fact}
        </Fragment>
      ))}
    </Text>
  );
}

/**
 * The cut is made before the tags go to `houseLabel`, so a fifth tag is not looked up.
 */
const SHOWN_LABELS = 4;

export function HouseLabels({ tags, isLarge }: { tags: HouseListItem['tags']; isLarge?: boolean }) {
  // Missing and empty tags give no row at all, so the card doesn't keep the row's fixed height for
  // them.
  if (!tags?.length) return null;
  return (
    <View style={[styles.labels, isLarge && styles.largeLabels]}>
      {houseLabel(tags.slice(0, SHOWN_LABELS)).map((label, position) => (
        <LabelChip key={position} label={label} isLarge={isLarge} />
      ))}
    </View>
  );
}

/** One label of a house in its colours. */
export const LabelChip = ({ label, isLarge }: { label: string | number; isLarge?: boolean }) => (
  <Chip
    text={String(label)}
    color={houseLabelColor(label)}
    background={houseLabelColor(label, true)}
    hasBorder={label === '全员联动'}
    isLarge={isLarge}
  />
);

interface ChipProps {
  text: string;
  color?: string;
  background?: string;
  /**
   * Drawn as an inset shadow in the text colour, so it takes no room and the chip keeps its size.
   */
  hasBorder?: boolean;
  isLarge?: boolean;
}

/**
 * Each colour falls back on its own, so a caller may give `color` and keep the light ground.
 */
export const Chip = ({
  text,
  color = TEXT_COLOR.T_666,
  background = '#F1F2F4',
  hasBorder = false,
  isLarge = false,
}: ChipProps) => (
  <Text
    style={[
      styles.chip,
      isLarge && styles.largeChip,
      { color, backgroundColor: background },
      hasBorder && { boxShadow: `inset 0 0 0 ${pixelRatio(2)}px ${color}` },
    ]}
    numberOfLines={1}
  >
    {text}
  </Text>
);

/**
 * Just the sign counts: -1 gives a falling line in `T_3CB298`, 1 a rising one in the red, and 0 no
 * icon.
 */
function TrendMark({ trend }: { trend: number }) {
  if (trend === 0) return null;
  const Icon = trend < 0 ? TrendingDown : TrendingUp;
  return (
    <Icon size={scaleSize(28)} color={trend < 0 ? TEXT_COLOR.T_3CB298 : TEXT_COLOR.TEXT_RED_VI_COLOR} strokeWidth={2} />
  );
}

interface PriceProps {
  amount: ReactNode;
  unit: string;
  /**
   * Left out, it counts as 0, which is also what `priceTrend` gives when either price is unknown.
   */
  trend?: number;
  /**
   * Compared with undefined, so an empty string still makes a text and takes up the row's gap.
   */
  beside?: string;
  isLarge?: boolean;
}

/**
 * A null or undefined `amount` becomes a dash while 0 stays 0, and the unit follows in either
 * case. Nested in the amount's text, the unit shares its line and inherits its weight and colour.
 */
export const PriceLine = ({ amount, unit, trend = 0, beside, isLarge = false }: PriceProps) => (
  <View style={styles.priceLine}>
    <Text style={[styles.amount, isLarge && styles.largeAmount]}>
      {amount ?? '-'}
      <Text style={[styles.unit, isLarge && styles.largeUnit]}>{unit}</Text>
    </Text>
    <TrendMark trend={trend} />
    {beside !== undefined && <Text style={[styles.beside, isLarge && styles.largeUnit]}>{beside}</Text>}
  </View>
);

export const FeatureLine = ({ text }: { text: string }) => (
  <View style={styles.feature}>
    <Sparkles size={scaleSize(26)} color={TEXT_COLOR.TEXT_ORANGE_COLOR} strokeWidth={1.75} />
    <Text style={styles.featureText} numberOfLines={1}>
      {text}
    </Text>
  </View>
);

interface ProofProps {
  date: string;
  isLarge?: boolean;
  caption?: string;
}

/**
 * Hands any date on without a check; whether the proof still runs is for the caller to find out,
 * for instance with `isProofRunning`.
 */
export function ProofCountDown({ date, isLarge = false, caption = '举证结束仅剩：' }: ProofProps) {
  // One style array goes to the caption, the digits and the colons, so they keep the same size and
  // colour.
  const text = [styles.proofText, isLarge && styles.largeProofText];
  return (
    <CountDown
      date={date}
      tip={caption}
      hours="时"
      mins="分"
      segs="秒"
      containerStyle={[styles.proof, isLarge && styles.largeProof]}
      tipStyle={text}
      daysStyle={text}
      hoursStyle={text}
      minsStyle={text}
      secsStyle={text}
      firstColonStyle={text}
      secondColonStyle={text}
    />
  );
}

/**
 * `tabular-nums` gives the digits equal width, so the countdown doesn't shift as it ticks.
 * `labels` has a fixed height and hides what overflows, so chips that don't fit are cut off
 * instead of wrapping.
 */
const styles = StyleSheet.create({
  facts: { fontSize: setSpText(26), lineHeight: scaleSize(38), color: TEXT_COLOR.T_666 },
  stroke: { color: '#DDE0E5' },
  labels: { flexDirection: 'row', gap: scaleSize(8), height: scaleSize(36), overflow: 'hidden' },
  largeLabels: { height: scaleSize(46) },
  chip: {
    height: scaleSize(34),
    paddingHorizontal: scaleSize(9),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: setSpText(20),
    lineHeight: scaleSize(33),
  },
  largeChip: { height: scaleSize(46), fontSize: setSpText(28), lineHeight: scaleSize(45) },
  priceLine: { flexDirection: 'row', alignItems: 'baseline', gap: scaleSize(10) },
  amount: {
    fontSize: setSpText(36),
    lineHeight: scaleSize(46),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_PRICE_COLOR,
  },
  largeAmount: { fontSize: setSpText(44), lineHeight: scaleSize(58) },
  unit: { fontSize: setSpText(24) },
  largeUnit: { fontSize: setSpText(30) },
  beside: { fontSize: setSpText(24), color: TEXT_COLOR.T_999 },
  feature: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8), height: scaleSize(50) },
  featureText: { flexShrink: 1, fontSize: setSpText(24), color: TEXT_COLOR.T_666 },
  proof: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    height: scaleSize(34),
    paddingHorizontal: scaleSize(10),
    borderRadius: scaleSize(6),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_ORANGE_V_COLOR,
  },
  largeProof: { height: scaleSize(50) },
  proofText: { fontSize: setSpText(22), color: TEXT_COLOR.TEXT_ORANGE_COLOR, fontVariant: ['tabular-nums'] },
  largeProofText: { fontSize: setSpText(30) },
});
