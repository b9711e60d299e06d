/*
 * Draws a line of text such as "1/5" over the top of a gallery, letting touches pass through.
 */
import { StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Which of how many pictures is in sight, counted from 1. */
export function PicturePosition({ index, count }: { index: number; count: number }) {
  // The text keeps at least 38 from the top: an inset of 20 gives 38, one of 59 gives 59.
  const { top } = useSafeAreaInsets();
  return <Text style={[styles.position, { top: Math.max(top, 38) }]}>{`${index + 1}/${count}`}</Text>;
}

const styles = StyleSheet.create({
  position: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 12,
    textAlign: 'center',
    fontSize: 16,
    color: '#FFFFFF',
    textShadowColor: 'rgba(0,0,0,0.3)',
    textShadowOffset: { width: 0, height: 0.5 },
    textShadowRadius: 2,
    pointerEvents: 'none',
  },
});
