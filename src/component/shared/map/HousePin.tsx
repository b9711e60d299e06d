/*
 * Draws a white house on a coloured disc, as a marker without props or state.
 */
import House from 'lucide-react-native/icons/house';
import { StyleSheet, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

/** Stands on the map where the house is. */
export const HousePin = () => (
  <View style={styles.pin}>
    <House size={scaleSize(36)} color="#FFFFFF" strokeWidth={2.25} />
  </View>
);

/**
 * Half of it as radius makes the disc; the border of 5 on both sides leaves 62 of the 72 for the
 * icon of 36.
 */
const PIN = scaleSize(72);

const styles = StyleSheet.create({
  pin: {
    width: PIN,
    height: PIN,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: scaleSize(5),
    borderRadius: PIN / 2,
    borderColor: '#FFFFFF',
    backgroundColor: TEXT_COLOR.TEXT_E64340_COLOR,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.25)',
  },
});
