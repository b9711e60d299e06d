/*
 * Shows a text, such as a chosen month, as a row to tap, with an arrow that points up while the
 * picker is open. The row keeps no state of its own; isPicking can come straight from
 * useMonthPicker.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { Pressable, StyleSheet, Text } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  text: string;
  /** The wheel of months is open. */
  isPicking: boolean;
  onPress: () => void;
}

export function MonthRow({ text, isPicking, onPress }: Props) {
  // The capital letter matters: JSX takes a lower-case tag for the name of a built-in element, not
  // for a variable.
  const Arrow = isPicking ? ChevronUp : ChevronDown;
  return (
    <Pressable style={styles.row} onPress={onPress} accessibilityRole="button">
      <Text style={styles.text}>{text}</Text>
      <Arrow size={scaleSize(32)} color={TEXT_COLOR.THEME} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(8),
    height: scaleSize(88),
    paddingHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.THEME },
});
