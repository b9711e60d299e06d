/*
 * Draws a bar with a pressable answer at either end and a title of one line between them. The left
 * answer is grey and the right one has the theme colour; a press goes straight to the caller's
 * handler.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BORDER_COLOR, FONT_SIZE, FONT_WEIGHT, TEXT_COLOR } from './KitThemeConstants';

interface Answer {
  text: string;
  onPress: () => void;
}

interface Props {
  /**
   * When it is missing, its empty text still takes up the free width and keeps the answers at the
   * edges.
   */
  title?: string;
  left: Answer;
  right: Answer;
}

/** The head of a sheet: two answers, and between them what they are about. */
export const SheetToolbar = ({ title, left, right }: Props) => (
  <View style={styles.toolbar}>
    <ToolbarButton {...left} color={TEXT_COLOR.T_999} />
    <Text numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    <ToolbarButton {...right} color={TEXT_COLOR.THEME} />
  </View>
);

/**
 * Stretches over the full height of the bar, so a press above or below the words counts too.
 */
const ToolbarButton = ({ text, color, onPress }: Answer & { color: string }) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Text style={[styles.buttonText, { color }]}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  toolbar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(96),
    borderBottomWidth: pixelRatio(1),
    borderColor: BORDER_COLOR.B_EEE,
  },
  title: { flex: 1, textAlign: 'center', fontSize: FONT_SIZE.PX_32, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  button: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: scaleSize(32) },
  pressed: { opacity: 0.5 },
  buttonText: { fontSize: FONT_SIZE.PX_32 },
});
