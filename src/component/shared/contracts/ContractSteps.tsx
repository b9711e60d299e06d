/*
 * Draws a vertical timeline: each step gets a row with an icon or dot at the left, a line running
 * down to the next row, and the name, links and time at the right. ContractSteps picks the row's
 * colours from isOk and isFailure and hands the step to StepIcon, which reads the same two flags.
 * No state is kept, so what shows follows from the props alone.
 */
import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

export interface ContractStep {
  /**
   * Serves as the React key of its row, so no two steps of one list may share a name.
   */
  name: string;
  time: string;
  isOk: boolean;
  /** The contract has come to nothing here. */
  isFailure?: boolean;
}

interface Props<Step> {
  steps: readonly Step[];
  /** What a step offers to open. */
  linksOf?: (step: Step) => { text: string; onPress: () => void }[];
  /** Where the names need the room beside them. */
  hasTimeBelow?: boolean;
}

/** How far a contract has come, step by step. */
export const ContractSteps = <Step extends ContractStep>({ steps, linksOf, hasTimeBelow = false }: Props<Step>) => (
  <View style={styles.steps}>
    {steps.map((step, index) => {
      // The last row gets neither the minimum height nor the connecting line, as nothing follows
      // it.
      const isLast = index === steps.length - 1;
      const { name, time, isOk, isFailure } = step;
      const reached = isOk ? TEXT_COLOR.TITLE : TEXT_COLOR.T_CCC;
      // Failure wins over isOk, here as in StepIcon, so a failed step is red even when isOk is
      // false.
      const color = isFailure ? TEXT_COLOR.TEXT_RED_VIII_COLOR : reached;
      // A reached step's time has a colour of its own; otherwise it takes that of the name.
      const when = <Text style={[styles.time, { color: isOk && !isFailure ? TEXT_COLOR.T_999 : color }]}>{time}</Text>;
      return (
        <View key={name} style={[styles.step, !isLast && styles.joined]}>
          <View style={styles.side}>
            <StepIcon {...step} />
            {!isLast && <View style={styles.line} />}
          </View>
          <View style={styles.texts}>
            <View style={styles.head}>
              <Text style={[styles.name, { color }]}>{name}</Text>
              {linksOf?.(step).map(({ text, onPress }) => (
                <Pressable key={text} onPress={onPress} hitSlop={10} accessibilityRole="button">
                  <Text style={styles.link}>{text}</Text>
                </Pressable>
              ))}
              {!hasTimeBelow && when}
            </View>
            {hasTimeBelow && when}
          </View>
        </View>
      );
    })}
  </View>
);

function StepIcon({ isOk, isFailure }: ContractStep) {
  if (!isOk && !isFailure) return <View style={styles.dot} />;
  const Icon = isFailure ? X : Check;
  return (
    <View style={[styles.icon, isFailure && styles.failure]}>
      <Icon size={scaleSize(20)} color="#FFFFFF" strokeWidth={3} />
    </View>
  );
}

const ICON = scaleSize(32);
const DOT = scaleSize(16);
const FIRST_LINE = scaleSize(40);

/**
 * Before scaling, FIRST_LINE less ICON leaves 8, so the side is padded by 4 to centre the icon
 * beside the 40 high head. The dot's margins of 8 bring its 16 up to the icon's 32, so the line
 * starts equally low under both.
 */
const styles = StyleSheet.create({
  steps: { paddingTop: scaleSize(12) },
  step: { flexDirection: 'row', gap: scaleSize(20) },
  joined: { minHeight: scaleSize(116) },
  side: { width: ICON, alignItems: 'center', paddingTop: (FIRST_LINE - ICON) / 2 },
  icon: {
    width: ICON,
    height: ICON,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ICON / 2,
    backgroundColor: TEXT_COLOR.THEME,
  },
  failure: { backgroundColor: TEXT_COLOR.TEXT_RED_VIII_COLOR },
  dot: {
    width: DOT,
    height: DOT,
    marginVertical: (ICON - DOT) / 2,
    borderRadius: DOT / 2,
    backgroundColor: TEXT_COLOR.T_CCC,
  },
  line: { flex: 1, width: scaleSize(3), backgroundColor: '#E5EDF9' },
  texts: { flex: 1, gap: scaleSize(8) },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20), height: FIRST_LINE },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
  link: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.THEME },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
});
