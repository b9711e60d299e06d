/*
 * Draws a button in the shape of the search field, sharing the style `searchField` so the two keep
 * the same height and rounding. It holds no text input and no state; a press just calls `onPress`.
 */
import Search from 'lucide-react-native/icons/search';
import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { searchField } from './SearchInput';

interface Props {
  placeholder: string;
  onPress: () => void;
  /**
   * Comes last in the list of styles, so it wins over the field's look and the pressed one.
   */
  style?: StyleProp<ViewStyle>;
}

/** Looks like a search field, and opens the screen that has one. */
export const SearchEntry = ({ placeholder, onPress, style }: Props) => (
  <Pressable
    style={({ pressed }) => [searchField, pressed && styles.pressed, style]}
    onPress={onPress}
    accessibilityRole="button"
  >
    <Search size={scaleSize(32)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
    <Text style={styles.text}>{placeholder}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
});
