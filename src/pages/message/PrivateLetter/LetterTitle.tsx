/*
 * Sets a letter's title and its state on one line, for the list's card as well as the detail page.
 * The state's colour is looked up by its code, while its wording comes with the letter.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { PrivateLetter } from '@/services/privateLetterService';
import { statusColors } from './letterBoxes';

interface Props {
  letter: PrivateLetter;
  /**
   * Applied after the line's own style, so a caller can override it; LetterRow sets a height this
   * way.
   */
  style?: StyleProp<ViewStyle>;
}

/** The title with the state at the right. */
export const LetterTitle = ({ letter: { title, status, statusText }, style }: Props) => (
  <View style={[styles.line, style]}>
    <Text style={styles.title} numberOfLines={1}>
      {title}
    </Text>
    <Text style={[styles.status, { color: statusColors[status] }]}>{statusText}</Text>
  </View>
);

/**
 * The title takes the room the state leaves and is cut at one line.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(24) },
  title: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.T_333 },
  status: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
});
