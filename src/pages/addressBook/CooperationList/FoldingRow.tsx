/*
 * Draws the head of something that folds and leaves the folding to its caller: it keeps no state,
 * shows what `isOpen` says and reports each press. Whatever unfolds is drawn by the caller beneath
 * the row. Departments and channels share it, with another icon and a deeper indent for the
 * latter.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import Waypoints from 'lucide-react-native/icons/waypoints';
import { Pressable, StyleSheet, Text } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  name: string;
  count: number;
  /**
   * Turns the arrow and also sets `aria-expanded`, by which a screen reader learns the state.
   */
  isOpen: boolean;
  onPress: () => void;
  /** A channel, which stands within its department. */
  isWithin?: boolean;
}

/** A team that opens and closes in place. */
export function FoldingRow({ name, count, isOpen, onPress, isWithin = false }: Props) {
  // The names are capitalised because JSX takes a lower-case tag for a built-in element.
  const Icon = isWithin ? Waypoints : Building2;
  const Arrow = isOpen ? ChevronUp : ChevronDown;
  return (
    <Pressable
      style={({ pressed }) => [styles.row, isWithin && styles.within, pressed && styles.pressed]}
      onPress={onPress}
      accessibilityRole="button"
      aria-expanded={isOpen}
    >
      <Icon size={scaleSize(40)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
      <Text style={styles.name}>{`${name}（${count}人）`}</Text>
      <Arrow size={scaleSize(32)} color={TEXT_COLOR.T_CCC} />
    </Pressable>
  );
}

/**
 * `within` changes only the left side: its `paddingLeft` of 64 outranks the `paddingHorizontal` of
 * 32, which still holds on the right. `pressed` has to come after `row` in the style array to
 * replace its background.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    minHeight: scaleSize(104),
    paddingHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  within: { paddingLeft: scaleSize(64) },
  pressed: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
});
