/*
 * A label and a chevron that act as one button, which TitledCard puts in its heading; where a tap
 * leads is up to the caller's `onPress`.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet } from 'react-native';
import { Text } from '@/component/PQComponent/Text';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** At the right of a heading, to all that stands under it. */
export const MoreLink = ({ text = '查看更多', onPress }: { text?: string; onPress: () => void }) => (
  <Pressable style={styles.link} hitSlop={10} onPress={onPress} accessibilityRole="button">
    <Text style={styles.text}>{text}</Text>
    <ChevronRight size={scaleSize(28)} color={TEXT_COLOR.T_999} />
  </Pressable>
);

/**
 * The link has no padding of its own: only `hitSlop` makes it easier to hit.
 */
const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
});
