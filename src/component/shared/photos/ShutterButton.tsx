/*
 * A round shutter button, a disc within a ring of the same colour, that fades while pressed.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { scaleSize } from '@/core/metrics';

interface Props {
  onPress: () => void;
  /** Of the ring and what it holds. */
  color?: string;
}

export const ShutterButton = ({ onPress, color = '#FFFFFF' }: Props) => (
  <Pressable
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel="拍照"
    style={({ pressed }) => [styles.ring, { borderColor: color }, pressed && styles.pressed]}
  >
    <View style={[styles.disc, { backgroundColor: color }]} />
  </Pressable>
);

/**
 * Border and padding lie within this width, so before scaling the disc measures 132 - 2 × 8 - 2 ×
 * 8 = 100.
 */
const RING = scaleSize(132);

const styles = StyleSheet.create({
  ring: { width: RING, height: RING, padding: scaleSize(8), borderWidth: scaleSize(8), borderRadius: RING / 2 },
  disc: { flex: 1, borderRadius: RING / 2 },
  pressed: { opacity: 0.6 },
});
