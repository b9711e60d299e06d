import { Pressable, StyleSheet } from 'react-native';
import { windowSize } from '@/core/metrics';

/** Dims a screen while a wheel is up; a tap tells the screen to put the wheel away. */
export const Backdrop = ({ touchView }: { touchView?: () => void }) => (
  <Pressable style={[styles.layer, windowSize()]} tabIndex={-1} onPress={touchView} />
);

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, zIndex: 100, backgroundColor: 'rgba(0,0,0,0.625)' },
});
