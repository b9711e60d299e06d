/*
 * Draws one column for each step, with a circle above its title. A column owns the two half lines
 * beside its circle, so the line between two steps is the right half of one column and the left
 * half of the next. Steps before the current one get a tick, the current one keeps its number on
 * the highlight, and later ones stay grey. All of it is derived from `currentSteps`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  /**
   * The titles also serve as React keys, so no two steps may share one.
   */
  steps: string[];
  /** Counted from 0. */
  currentSteps?: number;
}

/** The numbered steps above a form of several pages. */
export const StepsHeader = ({ steps, currentSteps = 0 }: Props) => (
  <View style={styles.header}>
    {steps.map((title, index) => (
      <View key={title} style={styles.item}>
        <View style={styles.marks}>
          <HalfLine isShown={index > 0} isReached={index <= currentSteps} />
          <HalfLine
            isShown={index < steps.length - 1}
            isReached={index < currentSteps || (index === currentSteps && index === 0)}
          />
          <Circle index={index} currentSteps={currentSteps} />
        </View>
        <Text style={[styles.title, index <= currentSteps && styles.reached]} numberOfLines={1}>
          {title}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * A half that is not shown stays as an uncoloured view; if it were left out, the other half would
 * stretch across the whole column. At step 2 of four, the line is coloured up to circle 2 and grey
 * after it. At step 0 the first right half is coloured although the half it meets is grey.
 */
const HalfLine = ({ isShown, isReached }: { isShown: boolean; isReached: boolean }) => (
  <View style={[styles.line, isShown && styles.shownLine, isShown && isReached && styles.reachedLine]} />
);

/**
 * Positioned absolutely and rendered after the half lines, so it covers the point where they meet.
 * The highlight is its first child and therefore lies under the tick or number.
 */
const Circle = ({ index, currentSteps }: { index: number; currentSteps: number }) => (
  <View style={styles.circle}>
    {index <= currentSteps && <Highlight />}
    {index < currentSteps ? (
      <View>
        <Check size={scaleSize(28)} color={TEXT_COLOR.T_FFF} strokeWidth={2.5} />
      </View>
    ) : (
      <Text style={styles.number}>{index + 1}</Text>
    )}
  </View>
);

const Highlight = () => (
  <LinearGradient colors={['#31AFFF', '#1677FF']} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />
);

const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };
const CIRCLE = scaleSize(44);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    paddingVertical: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  item: { flex: 1, minWidth: scaleSize(140), alignItems: 'center', gap: scaleSize(12) },
  marks: { flexDirection: 'row', width: '100%', height: CIRCLE, alignItems: 'center' },
  line: { flex: 1, height: scaleSize(4) },
  shownLine: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_I_COLOR },
  /** Of one colour, so that its halves have no seam. */
  reachedLine: { backgroundColor: TEXT_COLOR.T_1677FF },
  circle: {
    position: 'absolute',
    left: '50%',
    marginLeft: -CIRCLE / 2,
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
    overflow: 'hidden',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_III_COLOR,
  },
  number: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, fontWeight: '600', color: TEXT_COLOR.T_FFF },
  title: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  reached: { color: TEXT_COLOR.T_1677FF },
});
