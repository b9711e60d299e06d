/*
 * Draws either one bar or a row of coloured segments within a rounded track, each as wide as its
 * value's share of a total. `data` decides: when it is given, the segments are not looked at.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { shareOf } from '@/core/utils/shareOf';

interface Part {
  value: number;
}

interface Props {
  /** One bar, filled to this share. */
  data?: Part & { total?: number };
  /** The bar's colour in the palette. */
  indexNum?: number;
  /** Without `data`: at least two segments, which share `currentTotal`. */
  totalData?: readonly Part[];
  /**
   * Not summed up here: the caller gives the total that every segment is measured against.
   */
  currentTotal?: number;
  /** Of the track. */
  style?: StyleProp<ViewStyle>;
  /** Of the bar. */
  containStyle?: StyleProp<ViewStyle>;
}

/**
 * Segments take their colours in this order; a single bar picks one by `indexNum`, and a number
 * outside 0 to 4 gives white.
 */
const palette = ['#337DE0', '#3CB298', '#F5A623', '#FF7000', '#FF3200'];

/**
 * A share of 0.25 becomes "25%"; `as const` keeps the type a percentage, which a plain string
 * would not be for `width`.
 */
const widthOf = ({ value }: Part, total?: number) => `${100 * shareOf(value, total)}%` as const;

export function PercentProgressBar({ data, indexNum = 0, totalData = [], currentTotal, style, containStyle }: Props) {
  // -1 for no segments and 0 for one, so `last > 0` asks for two; otherwise the track stays empty.
  const last = totalData.length - 1;
  return (
    <View style={[styles.track, style]}>
      {data ? (
        <View
          style={[
            styles.bar,
            { width: widthOf(data, data.total), backgroundColor: palette[indexNum] ?? '#FFFFFF' },
            containStyle,
          ]}
        />
      ) : (
        last > 0 &&
        totalData.map((part, index) => (
          <View
            key={index}
            style={[
              styles.segment,
              { width: widthOf(part, currentTotal), backgroundColor: palette[index] },
              index === 0 && styles.first,
              index === last ? styles.last : styles.parted,
              containStyle,
            ]}
          />
        ))
      )}
    </View>
  );
}

const ROUND = scaleSize(12);
/**
 * Segments that add up to 100% would overflow by these gaps, which is why they may shrink.
 */
const GAP = scaleSize(2);

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    width: scaleSize(360),
    height: scaleSize(24),
    marginLeft: scaleSize(12),
    borderRadius: ROUND,
    borderWidth: pixelRatio(1),
    borderColor: '#EEEEEE',
    backgroundColor: '#FFFFFF',
    overflow: 'hidden',
    zIndex: 1,
  },
  bar: { height: scaleSize(24), marginRight: GAP, borderRadius: ROUND },
  segment: { height: scaleSize(24), flexShrink: 1 },
  parted: { marginRight: GAP },
  first: { borderTopLeftRadius: ROUND, borderBottomLeftRadius: ROUND },
  last: { borderTopRightRadius: ROUND, borderBottomRightRadius: ROUND },
});
