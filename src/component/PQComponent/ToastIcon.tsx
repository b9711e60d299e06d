import { StyleSheet, View } from 'react-native';
import { scaleSize } from '@/core/metrics';

/** A tick or a cross in a ring. It is drawn of plain boxes, so that a failure can be told before any icon has loaded. */
export const ToastIcon = ({ name }: { name: 'success' | 'fail' }) => (
  <View style={styles.ring}>
    {name === 'success' ? (
      <View style={styles.tick} />
    ) : (
      <>
        <View style={[styles.stroke, { transform: [{ rotate: '45deg' }] }]} />
        <View style={[styles.stroke, { transform: [{ rotate: '-45deg' }] }]} />
      </>
    )}
  </View>
);

const LINE = scaleSize(4);

const styles = StyleSheet.create({
  ring: {
    width: scaleSize(48),
    height: scaleSize(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: LINE,
    borderRadius: scaleSize(24),
    borderColor: '#FFFFFF',
  },
  tick: {
    width: scaleSize(20),
    height: scaleSize(12),
    marginBottom: scaleSize(6),
    borderLeftWidth: LINE,
    borderBottomWidth: LINE,
    borderColor: '#FFFFFF',
    transform: [{ rotate: '-45deg' }],
  },
  stroke: { position: 'absolute', width: scaleSize(24), height: LINE, backgroundColor: '#FFFFFF' },
});
