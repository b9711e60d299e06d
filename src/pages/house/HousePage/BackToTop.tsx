/*
 * Draws a round button that floats over the lower right corner of its parent and reports presses;
 * the scrolling itself is the caller's work.
 */
import ArrowUpToLine from 'lucide-react-native/icons/arrow-up-to-line';
import { Pressable, StyleSheet, Text } from 'react-native';
import { scaleSize, setSpText } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

export const BackToTop = ({ onPress }: { onPress: () => void }) => (
  <Pressable style={styles.button} onPress={onPress} accessibilityRole="button">
    <ArrowUpToLine size={scaleSize(30)} color={TEXT_COLOR.T_666} strokeWidth={1.75} />
    <Text style={styles.text}>置顶</Text>
  </Pressable>
);

/**
 * Width, height and twice the corner radius all come from this one value, which keeps the button a
 * circle.
 */
const SIZE = scaleSize(88);

/**
 * The absolute position takes the button out of the layout, so showing or hiding it does not move
 * the list.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: scaleSize(24),
    bottom: scaleSize(48),
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 10px rgba(30,50,90,0.16)',
  },
  text: { fontSize: setSpText(20), color: TEXT_COLOR.T_666 },
});
