/*
 * Draws an icon above its text as one button, dimmed while it is pressed, and leaves the action to
 * `onPress`.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  icon: PictureSource;
  text: string;
  onPress: () => void;
}

/** Stands left of the page's main button. */
export const FooterIcon = ({ icon, text, onPress }: Props) => (
  <Pressable
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    onPress={onPress}
    accessibilityRole="button"
  >
    <Picture source={icon} style={styles.icon} color={TEXT_COLOR.T_666} />
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

/**
 * No width is set: the button grows with its text and keeps 12 free on either side.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: scaleSize(4), paddingHorizontal: scaleSize(12) },
  pressed: { opacity: 0.6 },
  icon: { width: scaleSize(40), height: scaleSize(40) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.T_666 },
});
