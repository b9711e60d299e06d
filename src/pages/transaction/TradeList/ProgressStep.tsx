/*
 * Draws one row of the transfer's timeline: a dot and connecting line on the left, and the texts,
 * materials and completion button on the right. A step can hold two stages, its own and a
 * registration result, and counts as done only when both are. The row holds no state: the parent
 * decides which step waits, passes `completion` for it alone, and learns its position through
 * `onPlace`.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { MaterialBox } from './MaterialBox';
import type { ProcessStep } from './processSteps';

interface Props {
  step: ProcessStep;
  isLast: boolean;
  warrantId: string;
  /** What must be brought can still be written down. */
  isWritable: boolean;
  /** How the step that waits stands. */
  openText?: string;
  /** Told how far from the top it stands. */
  onPlace?: (top: number) => void;
  /** For the officer, on the step that waits. */
  completion?: { note?: string; isEnabled: boolean; onPress: () => void };
}

/** One step of a transfer: done, waiting, or still to come. */
export function ProgressStep({ step, isLast, warrantId, isWritable, openText, onPlace, completion }: Props) {
  const { name, content, status, isShow, registrationResultsIsShow } = step;
  // A status, whatever its value, means the transfer has got as far as this step; 0 would count
  // too, hence the comparison with undefined.
  const isReached = status !== undefined;
  // An undefined result means the step has no second stage and does not hold it back; only an
  // explicit false does. With `isShow` true and the result false, the dot has a coloured rim but
  // no tick, the first line shows its time, and the second shows `openText`.
  const isDone = Boolean(isShow) && registrationResultsIsShow !== false;
  // `y` is measured from the top of the parent view, not of the screen. The handler is attached
  // only when `onPlace` is given, and runs again whenever the layout of this row changes.
  return (
    <View style={styles.step} onLayout={onPlace && (({ nativeEvent }) => onPlace(nativeEvent.layout.y))}>
      <View style={styles.rail}>
        <View style={[styles.dot, isReached && styles.reached, isDone && styles.done]}>
          {isDone && <Check size={scaleSize(24)} color="#FFFFFF" strokeWidth={3} />}
        </View>
        {!isLast && <View style={[styles.line, isDone && styles.done]} />}
      </View>
      <View style={styles.facts}>
        <Text style={[styles.name, !isReached && styles.coming]}>{name}</Text>
        <Line text={content} time={step.time} isReached={isReached} isDone={Boolean(isShow)} desc={step.desc} />
        {registrationResultsIsShow !== undefined && (
          <Line
            text={step.registrationResultsName ?? ''}
            time={step.registrationResultsTime}
            isReached
            isDone={registrationResultsIsShow}
            desc={openText}
          />
        )}
        <MaterialBox step={step} warrantId={warrantId} isWritable={isWritable} />
        {completion && (
          <View style={styles.completion}>
            {completion.note && <Text style={styles.note}>{completion.note}</Text>}
            <Button
              type="primary"
              size="small"
              text="确认完成"
              disabled={!completion.isEnabled}
              onPress={completion.onPress}
              style={styles.button}
            />
          </View>
        )}
      </View>
    </View>
  );
}

interface LineProps {
  text: string;
  time?: string;
  desc?: string;
  isReached: boolean;
  /**
   * Concerns this line's own stage, not the whole step, so the first line can be done while the
   * second is still open.
   */
  isDone: boolean;
}

/**
 * A step not yet reached shows no right-hand text. Once reached, the time appears only if the
 * stage is done and a time is known; otherwise `desc` takes its place. The highlight follows
 * `isDone` alone, so a finished stage without a time shows `desc` in the quiet colour.
 */
const Line = ({ text, time, desc, isReached, isDone }: LineProps) => (
  <View style={styles.row}>
    <Text style={styles.text}>{text}</Text>
    {isReached && <Text style={[styles.time, !isDone && styles.open]}>{isDone && time ? time : desc}</Text>}
  </View>
);

const DOT = scaleSize(36);

/**
 * `done` comes after `reached` in the style arrays and fills the dot. The connecting line
 * stretches with the height of the facts, and their bottom padding, rather than a gap between
 * rows, separates the steps so that the line runs through unbroken.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: scaleSize(24) },
  rail: { width: DOT, alignItems: 'center' },
  dot: {
    width: DOT,
    height: DOT,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: scaleSize(4),
    borderRadius: DOT / 2,
    borderColor: LINE_COLOR.LINE_DDDDDD,
    backgroundColor: '#FFFFFF',
  },
  reached: { borderColor: TEXT_COLOR.THEME },
  done: { borderColor: TEXT_COLOR.THEME, backgroundColor: TEXT_COLOR.THEME },
  line: { flex: 1, width: pixelRatio(2), backgroundColor: LINE_COLOR.LINE_DDDDDD },
  facts: { flex: 1, gap: scaleSize(8), paddingBottom: scaleSize(40) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  coming: { color: TEXT_COLOR.T_999 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: scaleSize(16) },
  text: { flex: 1, fontSize: setSpText(26), color: TEXT_COLOR.T_666 },
  time: { fontSize: setSpText(24), color: TEXT_COLOR.T_999 },
  open: { color: TEXT_COLOR.TEXT_FF6010_COLOR },
  completion: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: scaleSize(20),
    marginTop: scaleSize(8),
  },
  note: { fontSize: setSpText(24), color: TEXT_COLOR.TEXT_FF6010_COLOR },
  button: { width: 'auto', paddingHorizontal: scaleSize(28) },
});
