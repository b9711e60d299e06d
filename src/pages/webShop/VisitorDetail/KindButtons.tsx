/*
 * Draws a button for each entry of `houseKinds` within one frame and reports the position of the
 * pressed one. It keeps no choice itself: the parent holds `index`, and the filled button moves
 * only when a new one comes down.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { houseKinds } from '../parts/houseKinds';

interface Props {
  /**
   * Position in `houseKinds`, from 0; a value outside it leaves all buttons unfilled.
   */
  index: number;
  onChange: (index: number) => void;
}

/** The kinds of houses as buttons that are joined to one. */
export const KindButtons = ({ index, onChange }: Props) => (
  <View style={styles.buttons} accessibilityRole="tablist">
    {houseKinds.map((name, position) => {
      const isChosen = position === index;
      return (
        <Pressable
          key={name}
          style={[styles.button, position > 0 && styles.parted, isChosen && styles.chosen]}
          onPress={() => onChange(position)}
          accessibilityRole="tab"
          aria-selected={isChosen}
        >
          <Text style={[styles.name, isChosen && styles.chosenName]}>{name}</Text>
        </Pressable>
      );
    })}
  </View>
);

/**
 * `overflow` cuts the square corners of a filled outer button to the frame's rounding. `parted`
 * starts at the second button, so three buttons get two dividers.
 */
const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    borderWidth: pixelRatio(1),
    borderColor: TEXT_COLOR.THEME,
    borderRadius: scaleSize(8),
    overflow: 'hidden',
  },
  button: { width: scaleSize(104), height: scaleSize(54), alignItems: 'center', justifyContent: 'center' },
  parted: { borderLeftWidth: pixelRatio(1), borderColor: TEXT_COLOR.THEME },
  chosen: { backgroundColor: TEXT_COLOR.THEME },
  name: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.THEME },
  chosenName: { color: '#FFFFFF' },
});
