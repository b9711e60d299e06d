/*
 * Draws a single line of text on a rounded ground, with both colours taken from one pair. The pair
 * comes from the shared tones by name or directly from the caller.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type Tone, tones } from './SoftIcon';

interface Props {
  text: string;
  /**
   * The order matters, since both kinds are unpacked by position: the ground first, then the text.
   */
  tone: Tone | readonly [ground: string, text: string];
  style?: StyleProp<ViewStyle>;
}

/** One word on its own soft colour, such as the state of a record. */
export function ColorLabel({ text, tone, style }: Props) {
  const [backgroundColor, color] = typeof tone === 'string' ? tones[tone] : tone;
  return (
    <View style={[styles.label, { backgroundColor }, style]}>
      <Text style={[styles.text, { color }]} numberOfLines={1}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { paddingHorizontal: scaleSize(10), paddingVertical: scaleSize(4), borderRadius: scaleSize(6) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, lineHeight: TEXT_FONTSIZE.TEXT_11_SIZE * 1.4 },
});
