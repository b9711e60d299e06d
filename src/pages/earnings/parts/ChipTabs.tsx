/*
 * Draws names as a row of chips with one of them marked, and reports the position of a chip that
 * is pressed. The caller owns the choice: the mark moves when a new `index` comes in, not by the
 * press itself.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  /**
   * Each name is a key too, so no two may be alike.
   */
  names: readonly string[];
  /**
   * A number outside `names`, such as -1, marks none.
   */
  index: number;
  /**
   * Is also called for the chip that is marked already.
   */
  onChange: (index: number) => void;
}

/** The parts of a page, side by side. */
export const ChipTabs = ({ names, index, onChange }: Props) => (
  <View style={styles.chips} accessibilityRole="tablist">
    {names.map((name, place) => (
      <Pressable
        key={name}
        style={[styles.chip, place === index && styles.shown]}
        onPress={() => onChange(place)}
        hitSlop={6}
        accessibilityRole="tab"
        aria-selected={place === index}
      >
        <Text style={[styles.text, place === index && styles.shownText]}>{name}</Text>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', gap: scaleSize(16) },
  chip: {
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(8),
    borderRadius: scaleSize(26),
    backgroundColor: '#F5F6F8',
  },
  shown: { backgroundColor: '#EAF2FD' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  shownText: { color: TEXT_COLOR.THEME },
});
