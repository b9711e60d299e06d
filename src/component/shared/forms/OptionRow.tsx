/*
 * Draws one option as a full-width row with its text and a mark, and acts as a checkbox for screen
 * readers. The whole row takes the tap, not just the mark.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { ChosenMark } from './ChosenMark';

interface Props {
  text: string;
  isChosen: boolean;
  /**
   * The row keeps no state of its own; the parent must flip `isChosen`, or the mark stays as it
   * was.
   */
  onPress: () => void;
}

/** One of several options, any number of which can be chosen. */
export const OptionRow = ({ text, isChosen, onPress }: Props) => (
  <Pressable
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    onPress={onPress}
    accessibilityRole="checkbox"
    aria-checked={isChosen}
  >
    <Text style={styles.text}>{text}</Text>
    <ChosenMark isChosen={isChosen} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: scaleSize(104),
    paddingHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  pressed: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR },
  text: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
});
