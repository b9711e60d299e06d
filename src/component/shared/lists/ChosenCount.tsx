/*
 * Shows a building icon with a count badge beside a caption, all one button.
 */
import Building from 'lucide-react-native/icons/building-2';
import { Pressable, StyleSheet, Text } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { UnreadBadge } from '../details/UnreadBadge';

interface Props {
  /**
   * At zero the badge is left out, while the spoken label still names the count.
   */
  count: number;
  text: string;
  onPress: () => void;
}

/** How many houses were chosen from a list, in the page's bottom bar; a tap shows them. */
export const ChosenCount = ({ count, text, onPress }: Props) => (
  <Pressable style={styles.count} onPress={onPress} accessibilityRole="button" accessibilityLabel={`已选${count}项`}>
    <Building size={scaleSize(48)} color={TEXT_COLOR.THEME} strokeWidth={1.5} />
    {count > 0 && <UnreadBadge value={count} containerStyle={styles.badge} />}
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

/**
 * The badge is taken out of the row's flow so that its coming and going does not shift the text;
 * it starts 26 units in, over the right half of the 48-unit icon.
 */
const styles = StyleSheet.create({
  count: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20), paddingRight: scaleSize(24) },
  badge: { position: 'absolute', left: scaleSize(26), top: -scaleSize(12) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
});
