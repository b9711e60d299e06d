/*
 * Shows a round tick box whose look depends on isTicked alone; it holds no state and handles no
 * press, so whoever renders it must do both.
 */
import { StyleSheet, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

/** Drawn with plain views: the first screen waits for no icon. */
export function TickBox({ isTicked }: { isTicked: boolean }) {
  return <View style={[styles.circle, isTicked && styles.ticked]}>{isTicked && <View style={styles.tick} />}</View>;
}

/**
 * The tick is a 12 by 7 box with just its left and bottom borders drawn, an L that the turn by -45
 * degrees makes into a tick.
 */
const styles = StyleSheet.create({
  circle: {
    width: scaleSize(28),
    height: scaleSize(28),
    alignItems: 'center',
    borderRadius: scaleSize(14),
    borderWidth: scaleSize(2),
    borderColor: TEXT_COLOR.T_CCC,
  },
  ticked: { borderColor: TEXT_COLOR.THEME },
  tick: {
    width: scaleSize(12),
    height: scaleSize(7),
    marginTop: scaleSize(6),
    borderLeftWidth: scaleSize(3),
    borderBottomWidth: scaleSize(3),
    borderColor: TEXT_COLOR.THEME,
    transform: [{ rotate: '-45deg' }],
  },
});
