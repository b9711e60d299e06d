/*
 * Draws the four steps from building to door as dots joined by lines, with the chosen value under
 * each name, or '--' where nothing is chosen yet.
 */
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  /** Counted from 1. */
  step: number;
  chosen: readonly string[];
}

/** How far the way to the door is, with what was chosen on it. */
export const StepTrail = ({ step, chosen }: Props) => (
  <View style={styles.trail}>
    {['楼栋', '单元', '楼层', '门牌'].map((name, index) => {
      // index counts from 0 and step from 1, so the current step is coloured too: step 2 colours
      // the dots 0 and 1. The line before a dot shares its colour.
      const ground = { backgroundColor: index < step ? TEXT_COLOR.T_337DE0 : TEXT_COLOR.TEXT_EEE_COLOR };
      return (
        <View key={name} style={styles.step}>
          {index > 0 && <View style={[styles.line, ground]} />}
          <View style={[styles.dot, ground]} />
          <Text style={styles.name}>{name}</Text>
          <Text style={styles.chosen} numberOfLines={1}>
            {chosen[index] ?? '--'}
          </Text>
        </View>
      );
    })}
  </View>
);

/**
 * The line is placed by this size as well, so dots and lines stay aligned when it changes.
 */
const DOT = scaleSize(20);

/**
 * Each line belongs to the step on its right: it runs from the middle of the step before to the
 * middle of its own, and the margins of half a dot end it at their edges. Its top is half a dot
 * less half its own height, which centres it on the dots.
 */
const styles = StyleSheet.create({
  trail: {
    flexDirection: 'row',
    paddingVertical: scaleSize(28),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  step: { flex: 1, alignItems: 'center', gap: scaleSize(10) },
  line: {
    position: 'absolute',
    top: DOT / 2 - scaleSize(2),
    left: '-50%',
    right: '50%',
    marginHorizontal: DOT / 2,
    height: scaleSize(4),
  },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  name: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  chosen: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
});
