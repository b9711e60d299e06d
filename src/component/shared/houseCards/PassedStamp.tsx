/*
 * Draws a faded, tilted round stamp from two nested rings with a word in the middle. It is hidden
 * from screen readers and lets touches through to what lies below.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

/** Marks a record that has passed its review. */
export const PassedStamp = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.stamp, style]} aria-hidden>
    <View style={styles.ring}>
      <Text style={styles.text}>已通过</Text>
    </View>
  </View>
);

/**
 * Half of this as the corner radius turns the square into a circle, so width, height and radius
 * have to change together.
 */
const SIZE = scaleSize(136);

const styles = StyleSheet.create({
  stamp: {
    width: SIZE,
    height: SIZE,
    padding: scaleSize(6),
    borderWidth: scaleSize(4),
    borderRadius: SIZE / 2,
    borderColor: TEXT_COLOR.T_3CB298,
    opacity: 0.45,
    transform: [{ rotate: '-20deg' }],
    pointerEvents: 'none',
  },
  ring: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: scaleSize(2),
    borderRadius: SIZE / 2,
    borderColor: TEXT_COLOR.T_3CB298,
  },
  text: { fontSize: scaleSize(30), fontWeight: 'bold', color: TEXT_COLOR.T_3CB298 },
});
