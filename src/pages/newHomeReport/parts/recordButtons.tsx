/*
 * Two buttons for the pages of a record: a plain text one for the header and an outlined one for
 * the foot. Both only pass on the press, so asking for confirmation and sending are up to the
 * caller.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  text: string;
  onPress: () => void;
}

/** In the header: takes back what was entered. */
export const InvalidateButton = ({ text, onPress }: Props) => (
  <Pressable style={styles.invalidate} onPress={onPress} hitSlop={12} accessibilityRole="button">
    <Text style={styles.invalidateText}>{text}</Text>
  </Pressable>
);

/** In the foot, beside the main button. */
export const SideButton = ({ text, onPress }: Props) => (
  <Button type="primary" line text={text} onPress={onPress} style={styles.side} />
);

/**
 * The header button keeps its width when space is short, while the side button takes an equal
 * share of the free width beside a neighbour that also has flex 1.
 */
const styles = StyleSheet.create({
  invalidate: { flexShrink: 0, paddingRight: scaleSize(24) },
  invalidateText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.THEME },
  side: { flex: 1 },
});
