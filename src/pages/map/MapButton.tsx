/*
 * Draws a square button with an icon above a short text. It has no position of its own: the caller
 * places it through the style property, which is applied last and so wins over the base and the
 * pressed look.
 */
import type { LucideIcon } from 'lucide-react-native';
import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  /**
   * The icon component itself, not an element, since the button sets its size and colour.
   */
  icon: LucideIcon;
  text: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Floats over a map. */
export const MapButton = ({ icon: Icon, text, onPress, style }: Props) => (
  <Pressable
    style={({ pressed }) => [styles.button, pressed && styles.pressed, style]}
    onPress={onPress}
    accessibilityRole="button"
  >
    <Icon size={scaleSize(36)} color={TEXT_COLOR.THEME} />
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    width: scaleSize(92),
    height: scaleSize(92),
    borderRadius: scaleSize(16),
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(4),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.12)',
  },
  pressed: { opacity: 0.8 },
  text: { fontSize: setSpText(20), color: TEXT_COLOR.T_666 },
});
